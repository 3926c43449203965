import Backbone from 'backbone';
import { type SendOptions, send } from '@/lib/api';
import { whenOnScreen } from '@/lib/onScreen';
import { staleWith } from '@/lib/responseCache';
import type { Template } from '@/lib/template';

// biome-ignore lint/suspicious/noExplicitAny: attributes of records whose shape a model does not state
export type Attributes = Record<string, any>;

/**
 * Options of every fetch. A record or list with a `lifetime` needs none: `cache: false` asks the service anew and keeps the
 * answer. `expires` is another lifetime.
 */
export interface FetchOptions extends Backbone.ModelFetchOptions {
  cache?: boolean;
  expires?: number;
}

/** The callback of a `save(data, success, error)`, in the place where the framework's own `save` has options. */
export type OnSaved = ((answer: Attributes) => void) & Backbone.ModelSaveOptions;

const withLifetime = <O extends FetchOptions>(lifetime: number | undefined, options?: O) =>
  lifetime ? { cache: true, expires: lifetime, ...options } : options;

/** A record of a remote service. A subclass's `defaults()` adds to its parent's: `{ ...super.defaults(), … }`. */
export class Model<A extends Attributes = Attributes> extends Backbone.Model<A> {
  /** How long its answer may be kept, in seconds: `override lifetime = 5 * DAY`. Without it every fetch asks the service. */
  lifetime?: number;
  /** Addresses beside its own and its list's whose kept answers are old once it changes, with all below them. */
  stale?: () => string[];

  /** Has the service do something with this record: `pet.sendTo(pet.url(), fields)`. What changes with it is then asked for anew. */
  sendTo<T>(address: string, fields?: object, options: SendOptions = {}): JQuery.jqXHR<T> {
    return send<T>(address, fields, { ...options, stale: [...staleWith(this), ...(options.stale ?? [])] });
  }

  override defaults(): Partial<A> {
    return {};
  }

  /** What a template renders with: the attributes, and operations that the template may call. */
  for_template(): Attributes {
    return { ...this.attributes };
  }

  override fetch(options?: FetchOptions): JQueryXHR {
    return super.fetch(withLifetime(this.lifetime, options));
  }
}

/** A record of the own API, whose answers wrap the payload in `data`. */
export class ApiModel<A extends Attributes = Attributes> extends Model<A> {
  override parse(response: { data?: Partial<A> } & Attributes): Attributes {
    return response && 'data' in response ? (response.data ?? {}) : response;
  }
}

export interface Pagination {
  total?: number;
  /** How the consultations' lists call it. */
  total_items?: number;
  page?: number;
  /** How many the answer holds. */
  page_items?: number;
  limit?: number;
}

export class Collection<M extends Model = Model> extends Backbone.Collection<M> {
  /** As a model's. */
  lifetime?: number;

  static {
    // Of the lists that name none.
    Object.assign(Collection.prototype, { model: Model });
  }

  override fetch(options?: FetchOptions & Backbone.CollectionFetchOptions): JQueryXHR {
    return super.fetch(withLifetime(this.lifetime, options));
  }
}

/** A list of the own API; `pagination` is that of the last answer. */
export class ApiCollection<M extends Model = Model> extends Collection<M> {
  pagination?: Pagination;

  override parse(response: { data?: Attributes[]; pagination?: Pagination }): Attributes[] {
    this.pagination = response.pagination;
    return response.data ?? [];
  }
}

export type ViewOptions<M extends Model = Model> = Backbone.ViewOptions<M>;

// biome-ignore-start lint/suspicious/noExplicitAny: lists of any model, drawn by views with any options
/** The view class that draws one model of a list. */
export type ItemView = new (options: any) => View<any>;
type AnyCollection = Collection<any>;
// biome-ignore-end lint/suspicious/noExplicitAny: as above

/**
 * The base of every view. Set `className`, `tagName`, `events` and other framework members in `preinitialize()`;
 * state in `initialize()`. What a view starts it owns: listeners by `listenTo`, views by `own`, timers by `later`,
 * answers by `when`; removing the view ends them all.
 */
export class View<M extends Model = Model> extends Backbone.View<M> {
  template?: Template;
  isRemoved?: boolean;
  private endings?: Set<() => void>;
  private items?: Map<AnyCollection, View[]>;

  /** What a handler returns means nothing: jQuery would take `false` for "prevent the default". */
  override delegate(...[name, selector, listener]: Parameters<Backbone.View['delegate']>): this {
    return super.delegate(name, selector, (event) => void listener(event));
  }

  /** Runs when this view is removed, or at once if it is gone; call the result when there is nothing left to end. */
  onRemove(ending: () => void): () => void {
    this.endings ??= new Set();
    if (this.isRemoved) ending();
    else this.endings.add(ending);
    return () => this.endings?.delete(ending);
  }

  /** Takes a child view (or anything removable) into this view's care. */
  own<T extends { remove(): unknown }>(child: T): T {
    const forget = this.onRemove(() => child.remove());
    if (child instanceof View) child.onRemove(forget);
    return child;
  }

  /** Runs an action after a while; call the result to drop it. */
  later(milliseconds: number, action: () => void): () => void {
    const timer = window.setTimeout(() => {
      cancel();
      action();
    }, milliseconds);
    const cancel = () => {
      window.clearTimeout(timer);
      this.endings?.delete(cancel);
    };
    this.onRemove(cancel);
    return cancel;
  }

  /**
   * One item view for every model of a list, as elements to insert. The options reach every item.
   * Drawing the same list again ends its earlier items.
   */
  renderItems(list: AnyCollection, Item: ItemView, options: object = {}): HTMLElement[] {
    this.items ??= new Map();
    for (const item of this.items.get(list) ?? []) item.remove();
    const items = list.map((model) => this.own(new Item({ model, ...options })).render());
    this.items.set(list, items);
    return items.map((item) => item.el);
  }

  /**
   * The answer of a request, for what people see: on a page that they have left, whatever waits for it goes on when they come
   * back, and never if this view is removed first.
   */
  when<T>(request: PromiseLike<T>): Promise<T> {
    const goOn = (action: () => void) => whenOnScreen(this.el, () => this.isRemoved || action());
    return new Promise((resolve, reject) => {
      request.then(
        (answer) => goOn(() => resolve(answer)),
        (failure) => goOn(() => reject(failure)),
      );
    });
  }

  override remove(): this {
    this.isRemoved = true;
    for (const end of this.endings ?? []) end();
    this.endings?.clear();
    return super.remove();
  }

  override render(data: object = this.model?.for_template() ?? {}): this {
    if (this.template) this.$el.html(this.template(data));
    return this;
  }
}

/** A view that needs more than a model or an element: `options` is what it was made with, once `initialize()` is over. */
export class ViewWith<Options extends object, M extends Model = Model> extends View<M> {
  constructor(protected readonly options: Options) {
    super(options as ViewOptions<M>);
  }
}
