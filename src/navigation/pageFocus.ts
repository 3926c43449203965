import type { PageView } from '@/lib/PageView';

/** Where the focus was in a page when it was left. */
const left = new WeakMap<PageView, HTMLElement>();

/**
 * Once a page is ready, keys and screen readers go on in it: at the link that the person had followed from there, else at
 * its heading. A page or dialog that has taken the focus itself keeps it.
 */
export function moveFocus(entering: PageView, leaving: PageView): void {
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && leaving.el.contains(focused)) left.set(leaving, focused);
  entering.once('pageReady', async () => {
    // Many a page draws its heading right after its frame.
    await null;
    if (
      !entering.isCurrent ||
      document.activeElement?.closest('[aria-modal="true"], [data-role="page"].center')
    )
      return;
    const followed = left.get(entering);
    const target = followed?.matches('a, button') && followed.isConnected ? followed : headOf(entering.el);
    target.focus({ preventScroll: true });
  });
}

/** What had the focus is gone: keys and screen readers go on at the heading of the page on screen, not above its header. */
export function catchFocus(): void {
  const page = globalThis.activePage?.[0];
  if (page && document.activeElement === document.body) headOf(page).focus({ preventScroll: true });
}

const scrollKeys = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End', ' '];

/** In narrow windows a page scrolls by itself, and keys reach it only while the focus is inside: it takes one that nobody has. */
export function scrollByKeys({ key }: JQuery.TriggeredEvent): void {
  if (scrollKeys.includes(key!) && !document.body.classList.contains('desktopDevice')) catchFocus();
}

/** Where reading a page begins, ready to take the focus: what a tool asks or tells has a name of its own below the tool's. */
export function headOf(page: HTMLElement): HTMLElement {
  const head = page.querySelector<HTMLElement>('.e-head') ?? page.querySelector('h1') ?? page;
  head.tabIndex = -1;
  return head;
}
