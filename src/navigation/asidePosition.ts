/**
 * The position of the aside next to the page; `aside.scss` has the styles. While people scroll, the browser keeps the
 * top edge ("top") or the bottom edge ("bottom") of the aside in view. An aside that is higher than the window scrolls
 * with the page until one of its edges is reached ("free"). A "still" aside always scrolls with the page.
 */
type Position = 'top' | 'bottom' | 'free' | 'still';

/** The distance from the top of the page container to the aside, in pixels. */
let offset = 0;

const findAside = () => document.querySelector<HTMLElement>('#page-container > .page-aside');

/** Moves the aside to the top of the page, because it gets new content. */
export function resetAside(position: 'top' | 'still'): void {
  offset = 0;
  const aside = findAside();
  if (aside) place(aside, position);
}

/** Updates the position of the aside. This runs at every scroll, so it changes the document only if necessary. */
export function followScroll(): void {
  const aside = findAside();
  if (!aside?.hasChildNodes() || aside.dataset['position'] === 'still') return;
  const container = aside.parentElement!.getBoundingClientRect();
  const height = aside.offsetHeight;
  const highest = document.getElementById('main-header')?.offsetHeight ?? 0;
  const lowest = Math.min(window.innerHeight - height, highest);

  const top = container.top + offset;
  if (top > lowest && top < highest) {
    place(aside, 'free');
    return;
  }
  const isAtTop = top >= highest || lowest === highest;
  place(aside, isAtTop ? 'top' : 'bottom');
  const kept = (isAtTop ? highest : lowest) - container.top;
  offset = Math.max(0, Math.min(kept, container.height - height));
}

function place(aside: HTMLElement, position: Position): void {
  if (aside.dataset['position'] === position) return;
  aside.style.setProperty('--aside-offset', `${offset}px`);
  aside.dataset['position'] = position;
}
