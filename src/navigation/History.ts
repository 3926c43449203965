import Backbone from 'backbone';

interface NavigateOptions {
  trigger?: boolean;
  replace?: boolean;
}

/**
 * The browser's history: real paths on the web, hash addresses in the phone app. On the web every entry that the app
 * makes carries a growing number, by which going back and forward are told apart.
 */
export class History extends Backbone.History {
  /** The address that was routed last, in the form that `getFragment` gives. */
  declare fragment: string | undefined;
  private isForgotten = false;

  override start(options: Backbone.HistoryOptions = {}): boolean {
    // On the web "#" only leads to a place within the page.
    return super.start({ hashChange: !options.pushState, ...options });
  }

  /** Changes the address, and with `trigger` runs its route; false when there was nothing to do. */
  override navigate(fragment: string, options: NavigateOptions | boolean = false): boolean {
    const { trigger = false, replace = false } =
      typeof options === 'boolean' ? { trigger: options } : options;
    if (this.isForgotten) this.fragment = undefined;
    this.isForgotten = false;
    const before = this.fragment;
    if (this.options?.pushState) this.changePath(this.getFragment(fragment), replace);
    else super.navigate(fragment, { replace });
    if (this.fragment === before) return false;
    if (trigger) this.loadUrl(fragment);
    return true;
  }

  private changePath(path: string, replace: boolean): void {
    const fragment = this.decodeFragment(path.replace(/#.*$/, ''));
    if (fragment === this.fragment) return;
    this.fragment = fragment;
    // A replaced entry keeps its number: those after it must stay higher.
    const navigationId = replace ? this.getCurrentNavigationId() : this.incrementCurrentNavigationId();
    const state = { navigationId };
    if (replace) window.history.replaceState(state, '', `/${path}`);
    else window.history.pushState(state, '', `/${path}`);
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
    this.isForgotten = true;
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
