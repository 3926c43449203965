import Backbone from 'backbone';
import { type SendOptions, send } from '@/lib/api';
import { whenOnScreen } from '@/lib/onScreen';
import { staleWith } from '@/lib/responseCache';
import type { Template } from '@/lib/template';

// biome-ignore lint/suspicious/noExplicitAny: the attributes of models that don't define their type
export type Attributes = Record<string, any>;

/** Options of `fetch`. A model or collection with a `lifetime` uses the response cache without any options. */
export interface FetchOptions extends Backbone.ModelFetchOptions {
  /** True if `fetch` may use a cached response. With false, it always sends the request. */
  cache?: boolean;
  /** How long the new response may be cached, in seconds. */
  expires?: number;
}

/**
 * The type of `success` in our own `save(data, success, error)`. The second parameter of Backbone's `save` is for
 * options, so this type has to fit both.
 */
export type OnSaved = ((answer: Attributes) => void) & Backbone.ModelSaveOptions;

const withLifetime = <O extends FetchOptions>(lifetime: number | undefined, options?: O) =>
  lifetime ? { cache: true, expires: lifetime, ...options } : options;

/**
 * The base class of a single record. Use `ApiModel` for the records of Brindlo's own API, and this class for all
 * others. A subclass with its own `defaults()` includes those of its parent: `{ ...super.defaults(), … }`.
 */
export class Model<A extends Attributes = Attributes> extends Backbone.Model<A> {
  /** How long the response may be cached, in seconds: `override lifetime = 5 * DAY`. By default, nothing is cached. */
  lifetime?: number;
  /**
   * Returns the beginnings of further addresses whose cached responses are outdated after a change of this record.
   * The addresses of the record and of its collection are always included.
   */
  stale?: () => string[];

  /**
   * Sends a request that changes this record: `pet.sendTo(pet.url(), fields)`. Afterwards, removes the cached
   * responses that are outdated.
   */
  sendTo<T>(address: string, fields?: object, options: SendOptions = {}): JQuery.jqXHR<T> {
    return send<T>(address, fields, { ...options, stale: [...staleWith(this), ...(options.stale ?? [])] });
  }

  override defaults(): Partial<A> {
    return {};
  }

  /** Returns the data for a template: the attributes, and in some subclasses also functions that the template calls. */
  for_template(): Attributes {
    return { ...this.attributes };
  }

  override fetch(options?: FetchOptions): JQueryXHR {
    return super.fetch(withLifetime(this.lifetime, options));
  }
}

/** The base class of records from Brindlo's own API, whose responses contain the record in `data`. */
export class ApiModel<A extends Attributes = Attributes> extends Model<A> {
  override parse(response: { data?: Partial<A> } & Attributes): Attributes {
    return response && 'data' in response ? (response.data ?? {}) : response;
  }
}

export interface Pagination {
  total?: number;
  /** Some responses have this instead of `total`. */
  total_items?: number;
  page?: number;
  /** The number of records on this page. */
  page_items?: number;
  limit?: number;
}

/** The base class of lists of records. Use `ApiCollection` for the lists of Brindlo's own API. */
export class Collection<M extends Model = Model> extends Backbone.Collection<M> {
  /** How long the response may be cached, in seconds, as in a model. */
  lifetime?: number;

  static {
    // The default for collections that don't set a `model`.
    Object.assign(Collection.prototype, { model: Model });
  }

  override fetch(options?: FetchOptions & Backbone.CollectionFetchOptions): JQueryXHR {
    return super.fetch(withLifetime(this.lifetime, options));
  }
}

/** The base class of lists from Brindlo's own API. `pagination` comes from the last response. */
export class ApiCollection<M extends Model = Model> extends Collection<M> {
  pagination?: Pagination;

  override parse(response: { data?: Attributes[]; pagination?: Pagination }): Attributes[] {
    this.pagination = response.pagination;
    return response.data ?? [];
  }
}

export type ViewOptions<M extends Model = Model> = Backbone.ViewOptions<M>;

// biome-ignore-start lint/suspicious/noExplicitAny: lists of any model, drawn by views with any options
/** A view class that shows one model of a list. */
export type ItemView = new (options: any) => View<any>;
type AnyCollection = Collection<any>;
// biome-ignore-end lint/suspicious/noExplicitAny: as above

/**
 * The base class of all views. Pages extend `PageView`.
 *
 * Set `className`, `tagName`, `events` and `template` in `preinitialize()`, because Backbone's constructor reads
 * them. A class field such as `count = 0` gets its value only after `initialize()`. If `initialize()` uses the field,
 * set its value in `preinitialize()` instead.
 *
 * Use `listenTo` for listeners, `own` for child views, `later` for timers and `when` for requests. `remove()` then
 * ends them all.
 */
export class View<M extends Model = Model> extends Backbone.View<M> {
  template?: Template;
  isRemoved?: boolean;
  private endings?: Set<() => void>;
  private items?: Map<AnyCollection, View[]>;

  /** Ignores what event handlers return. Otherwise, jQuery would cancel the event when a handler returns `false`. */
  override delegate(...[name, selector, listener]: Parameters<Backbone.View['delegate']>): this {
    return super.delegate(name, selector, (event) => void listener(event));
  }

  /**
   * Runs `ending` when this view is removed, or at once if it already is. Call the returned function if `ending` is
   * no longer needed.
   */
  onRemove(ending: () => void): () => void {
    this.endings ??= new Set();
    if (this.isRemoved) ending();
    else this.endings.add(ending);
    return () => this.endings?.delete(ending);
  }

  /** Removes a child view, or any other object with a `remove()`, together with this view. Returns the child. */
  own<T extends { remove(): unknown }>(child: T): T {
    const forget = this.onRemove(() => child.remove());
    if (child instanceof View) child.onRemove(forget);
    return child;
  }

  /** Runs an action after a delay, unless this view is removed first. Returns a function that cancels the action. */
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
   * Creates a view of the class `Item` for each model of a list, and returns their elements. The caller inserts them
   * into the page. Every item view gets the `options`. A second call for the same list removes the item views of the
   * first.
   */
  renderItems(list: AnyCollection, Item: ItemView, options: object = {}): HTMLElement[] {
    this.items ??= new Map();
    for (const item of this.items.get(list) ?? []) item.remove();
    const items = list.map((model) => this.own(new Item({ model, ...options })).render());
    this.items.set(list, items);
    return items.map((item) => item.el);
  }

  /**
   * Waits for a request whose response changes what people see. If they have left the page in the meantime, the
   * promise resolves when they come back. If this view has been removed, it never resolves, so the code after it
   * doesn't run.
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

/**
 * The base class of views that need more than a model or an element. The options of the constructor are in
 * `this.options`. `initialize()` can't use `this.options` yet, but gets the options as its parameter.
 */
export class ViewWith<Options extends object, M extends Model = Model> extends View<M> {
  constructor(protected readonly options: Options) {
    super(options as ViewOptions<M>);
  }
}
