import type { PageView } from '@/lib/PageView';

/** The element of a page that had the focus when people left the page. */
const lastFocused = new WeakMap<PageView, HTMLElement>();

/**
 * Moves the focus into a page when it is ready, for people who use the keyboard or a screen reader. If they have been
 * there before, the focus returns to the link that they followed. Otherwise it goes to the heading of the page. If the
 * page or a dialog has the focus already, it stays where it is.
 */
export function moveFocus(entering: PageView, leaving: PageView): void {
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && leaving.el.contains(focused)) lastFocused.set(leaving, focused);
  entering.once('pageReady', async () => {
    // Waits a moment, because many pages draw their heading right after this event.
    await null;
    if (
      !entering.isCurrent ||
      document.activeElement?.closest('[aria-modal="true"], [data-role="page"].center')
    )
      return;
    const followed = lastFocused.get(entering);
    const target = followed?.matches('a, button') && followed.isConnected ? followed : headOf(entering.el);
    target.focus({ preventScroll: true });
  });
}

/**
 * Moves the focus to the heading of the page on screen when the element with the focus has been removed. Otherwise,
 * people with a keyboard or a screen reader would have to start again above the header.
 */
export function catchFocus(): void {
  const page = globalThis.activePage?.[0];
  if (page && document.activeElement === document.body) headOf(page).focus({ preventScroll: true });
}

const scrollKeys = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End', ' '];

/**
 * Makes the keyboard scroll the page in narrow windows. There the content of the page scrolls and not the window, so
 * the browser needs the focus inside the page.
 */
export function scrollByKeys({ key }: JQuery.TriggeredEvent): void {
  if (scrollKeys.includes(key!) && !document.body.classList.contains('desktopDevice')) catchFocus();
}

/**
 * Returns the heading of a page, and makes it possible to focus it. In the questionnaire tools, that is the heading of
 * the question or result (`.e-head`), and not the name of the tool.
 */
export function headOf(page: HTMLElement): HTMLElement {
  const head = page.querySelector<HTMLElement>('.e-head') ?? page.querySelector('h1') ?? page;
  head.tabIndex = -1;
  return head;
}
