/**
 * How the aside stands beside the page; `aside.scss` has the rest. The browser itself keeps it in view, by its top edge or
 * by its bottom edge. An aside taller than the window moves with the page ("free") between the two.
 */
type Position = 'top' | 'bottom' | 'free' | 'still';

/** How far below the top of the page container the aside stands. */
let offset = 0;

const findAside = () => document.querySelector<HTMLElement>('#page-container > .page-aside');

/** A new aside starts at the page's top; a still one stays there. */
export function resetAside(position: 'top' | 'still'): void {
  offset = 0;
  const aside = findAside();
  if (aside) place(aside, position);
}

/** Runs at every scroll: it reads three sizes, and writes only where the aside turns. */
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
