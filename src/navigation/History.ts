import Backbone from 'backbone';

interface NavigateOptions {
  trigger?: boolean;
  replace?: boolean;
}

/** What an entry of the browser's history knows of itself; pages may keep more there. */
interface EntryState {
  /** Its place among the entries of this tab, counted from the first. */
  navigationId?: number;
  /** Its address doesn't say what stands there: a link to that address leads somewhere else. */
  isForgotten?: boolean;
}

/**
 * The browser's history: real paths on the web, hash addresses in the phone app. Every entry carries its place, so that a
 * move is known by where it leads: over how many entries ever, after a reload, and between entries with one address.
 */
export class History extends Backbone.History {
  /** The address that was routed last, in the form that `getFragment` gives. */
  declare fragment: string | undefined;
  private hasPaths = true;

  /** Without `pushState` the addresses are hashes. */
  override start({ pushState = false }: Backbone.HistoryOptions = {}): boolean {
    this.hasPaths = pushState;
    this.note({ navigationId: this.state.navigationId ?? 0 });
    const findPlace = () => this.setCurrentNavigationId(this.state.navigationId!);
    findPlace();
    // Shown again, after another document in this tab.
    window.addEventListener('pageshow', findPlace);
    return super.start({ pushState: true, hashChange: false });
  }

  get state(): EntryState {
    return window.history.state ?? {};
  }

  /** Keeps something with the entry on screen. */
  note(more: object): void {
    window.history.replaceState({ ...this.state, ...more }, '');
  }

  /** Changes the address, and with `trigger` runs its route; false when there was nothing to do. */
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

  /** Runs the route of an address as it is written; only the note of where we are is normalised. */
  override loadUrl(address?: string): boolean {
    const fragment = this.getFragment(address).replace(/#.*$/, '');
    this.fragment = this.decodeFragment(fragment);
    const handler = this.handlers.find(({ route }) => route.test(fragment));
    handler?.callback(fragment);
    return !!handler;
  }

  /** Makes the next navigation to the address on screen run its route again. */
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
