/**
 * How the aside stands beside the page; `aside.scss` has the rest. The browser itself keeps it in view, by its top edge or
 * by its bottom edge; it moves with the page ("free") while an aside taller than the window is on the way between the two.
 */
type Position = 'top' | 'bottom' | 'free' | 'still';

let previousScroll = 0;

const findAside = () => document.querySelector<HTMLElement>('#page-container > .page-aside');

export function placeAside(position: Position): void {
  const aside = findAside();
  if (aside && aside.dataset['position'] !== position) aside.dataset['position'] = position;
}

/** Runs at every scroll: it reads two places, and writes only where the aside turns. */
export function followScroll(): void {
  const scrolled = window.scrollY - previousScroll;
  previousScroll = window.scrollY;
  const aside = findAside();
  if (!aside?.hasChildNodes() || aside.dataset['position'] === 'still') return;

  const { top, bottom, height } = aside.getBoundingClientRect();
  const header = document.getElementById('main-header')?.offsetHeight ?? 0;
  if (height <= window.innerHeight - header) placeAside('top');
  else if (scrolled > 0) turn(aside, bottom <= window.innerHeight, 'bottom');
  else if (scrolled < 0) turn(aside, top >= header, 'top');
}

/** Keeps the edge that the reader scrolls towards once it is in view; until then the aside moves with the page. */
function turn(aside: HTMLElement, isEdgeInView: boolean, edge: 'top' | 'bottom'): void {
  const position = aside.dataset['position'];
  if (isEdgeInView) placeAside(edge);
  else if (position !== 'free' && position !== edge) {
    const offset = aside.getBoundingClientRect().top - aside.parentElement!.getBoundingClientRect().top;
    aside.style.setProperty('--aside-offset', `${offset}px`);
    placeAside('free');
  }
}
