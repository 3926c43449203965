import {
  type Attributes,
  Collection,
  type FetchOptions,
  type Model,
  View,
  type ViewOptions,
} from '@/lib/framework';
import { SmartCollectionView as ListView } from '@/lib/SmartCollectionView';

/**
 * A view that draws itself again whenever its model changes. `elements` gives names to parts of the view: after
 * `{ counter: '.count' }`, the element is `this.$counter`, and `events` can have the key "click $counter".
 */
export class SmartView<M extends Model = Model> extends View<M> {
  elements?: Record<string, string>;

  constructor(options?: ViewOptions<M>) {
    super(options);
    if (this.model) this.listenTo(this.model, 'change sync', () => this.render());
  }

  override setElement(element: HTMLElement | JQuery): this {
    super.setElement(element);
    return this.gatherElements();
  }

  gatherElements(elements = this.elements ?? {}): this {
    const found = Object.entries(elements).map(([name, selector]) => [`$${name}`, this.$(selector)]);
    return Object.assign(this, Object.fromEntries(found));
  }

  override delegateEvents(events = this.events): this {
    const map: Backbone.EventsHash = (typeof events === 'function' ? events.call(this) : events) ?? {};
    const bound = Object.entries(map).map(([key, handler]) => [
      key.replace(/(?<= )\$(.+)$/, (selector, name) => this.elements?.[name] ?? selector),
      handler,
    ]);
    return super.delegateEvents(Object.fromEntries(bound));
  }

  override render(overrideData?: object): this {
    const data = overrideData ?? this.selectRenderingData();
    return super.render({ model: this.model ?? { attributes: {} }, ...data }).gatherElements();
  }

  selectRenderingData(): Attributes {
    return this.model?.for_template() ?? {};
  }
}

/** A view of the collection given as `model`. It draws itself again whenever the collection changes. */
export class SmartCollectionView<M extends Model = Model> extends ListView<M> {
  constructor({ model, ...options }: { model: Collection<M> } & Omit<ViewOptions, 'model' | 'collection'>) {
    super({ ...options, collection: model as unknown as Collection });
    this.listenTo(this.collection, 'add remove change sync', () => this.render());
  }
}

/** A collection whose `fetch` resolves with the collection itself. */
export class SmartCollection<M extends Model = Model> extends Collection<M> {
  override parse(response: Attributes[], filter?: unknown): Attributes[] {
    const { prototype } = this.model as unknown as { prototype: M };
    const parsed = response.map((record) => prototype.parse(record));
    return typeof filter === 'function' ? parsed.map((record) => filter(record)) : parsed;
  }

  // @ts-expect-error: the base class returns the request
  override fetch(options?: FetchOptions): PromiseLike<this> {
    return super.fetch(options).then(() => this);
  }
}
