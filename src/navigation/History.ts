import Backbone from 'backbone';

interface NavigateOptions {
  trigger?: boolean;
  replace?: boolean;
}

/** The state of an entry in the browser's history. Pages can add more to it with `note`. */
interface EntryState {
  /** The position of the entry in the history of this tab. The first entry has 0. */
  navigationId?: number;
  /**
   * True when the page on screen isn't the one that belongs to the address, for example because that page couldn't be
   * loaded. A link to the address then opens its page, although the address doesn't change.
   */
  isForgotten?: boolean;
}

/**
 * The browser's history. Addresses are real paths on the web site, and hashes in the phone app. Every entry has its
 * position in its state. The router compares positions to find out whether people went back or forward.
 */
export class History extends Backbone.History {
  /** The current address, in the form that `getFragment` returns. */
  declare fragment: string | undefined;
  private hasPaths = true;

  /** Starts to react to changes of the address. Without `pushState`, addresses are hashes, such as `#settings/`. */
  override start({ pushState = false }: Backbone.HistoryOptions = {}): boolean {
    this.hasPaths = pushState;
    this.note({ navigationId: this.state.navigationId ?? 0, isForgotten: undefined });
    const findPlace = () => this.setCurrentNavigationId(this.state.navigationId!);
    findPlace();
    // All documents in this tab share the stored position. When people come back to this document, its own position has
    // to be stored again.
    window.addEventListener('pageshow', findPlace);
    return super.start({ pushState: true, hashChange: false });
  }

  get state(): EntryState {
    return window.history.state ?? {};
  }

  /** Adds data to the state of the current entry. */
  note(more: object): void {
    window.history.replaceState({ ...this.state, ...more }, '');
  }

  /** Changes the address, and with `trigger` also runs its route. Returns false if the address is already current. */
  override navigate(address: string, options: NavigateOptions | boolean = false): boolean {
    const { trigger = false, replace = false } =
      typeof options === 'boolean' ? { trigger: options } : options;
    const path = this.getFragment(address);
    const fragment = this.decodeFragment(path.replace(/#.*$/, ''));
    if (!Backbone.History.started || (fragment === this.fragment && !this.state.isForgotten)) return false;
    this.fragment = fragment;
    const navigationId = replace ? this.getCurrentNavigationId() : this.incrementCurrentNavigationId();
    const url = `${this.hasPaths ? '/' : '#'}${path}`;
    if (replace) window.history.replaceState({ navigationId }, '', url);
    else window.history.pushState({ navigationId }, '', url);
    if (trigger) this.loadUrl(address);
    return true;
  }

  /** Runs the route of an address. The route gets the address as it is written, but `fragment` stores it decoded. */
  override loadUrl(address?: string): boolean {
    const fragment = this.getFragment(address).replace(/#.*$/, '');
    this.fragment = this.decodeFragment(fragment);
    const handler = this.handlers.find(({ route }) => route.test(fragment));
    handler?.callback(fragment);
    return !!handler;
  }

  /** Makes the next navigation to the current address open its page again. Usually, such a navigation does nothing. */
  forgetAddress(): void {
    this.note({ isForgotten: true });
  }

  override getPath(): string {
    return this.hasPaths ? super.getPath() : this.getHash();
  }

  override getHash(): string {
    return this.decodeFragment(super.getHash());
  }

  override decodeFragment(fragment: string): string {
    try {
      return super.decodeFragment(fragment);
    } catch {
      return fragment;
    }
  }

  getCurrentNavigationId(): number {
    return Number(sessionStorage.getItem('currentNavigationId'));
  }

  setCurrentNavigationId(id: number): void {
    sessionStorage.setItem('currentNavigationId', String(id));
  }

  incrementCurrentNavigationId(): number {
    const id = this.getCurrentNavigationId() + 1;
    this.setCurrentNavigationId(id);
    return id;
  }
}
