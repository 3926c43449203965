import $ from 'jquery';

const DURATION = 800;

/** Scrolls the page on screen until an element stands at its top, with some room above it. */
export function scrollPageTo(element: HTMLElement, room = 0): void {
  const top = element.getBoundingClientRect().top - room;
  if (document.body.classList.contains('desktopDevice')) {
    // The header stays at the top of wide windows.
    const header = $('#main-header').outerHeight() ?? 0;
    $('html')
      .stop()
      .animate({ scrollTop: window.scrollY + top - header }, DURATION);
    return;
  }
  const region = $(element).closest('[data-role="content"]');
  const regionTop = region[0]?.getBoundingClientRect().top ?? 0;
  region.stop().animate({ scrollTop: (region.scrollTop() ?? 0) + top - regionTop }, DURATION);
}

/** Takes a reader to a part of the page on screen; the next Tab goes on from there. */
export function goToPart(part: HTMLElement, room: number): void {
  scrollPageTo(part, room);
  part.tabIndex = -1;
  part.focus({ preventScroll: true });
}

/**
 * Notes where the window and the regions of a page are scrolled to; the result scrolls them there again. Where what comes
 * late has to make room first, that goes on until they are there, or people scroll themselves.
 */
export function keepScroll(page: Element): () => void {
  const regions = [document.documentElement, ...page.querySelectorAll('*')]
    .map((element) => ({ element, left: element.scrollLeft, top: element.scrollTop }))
    .filter(({ left, top }) => left || top);
  const scroll = () => {
    for (const { element, left, top } of regions) element.scrollTo({ left, top, behavior: 'instant' });
  };
  const isThere = () => regions.every(({ element, top }) => element.scrollTop >= top);
  return () => {
    $('html, body').stop();
    scroll();
    if (isThere()) return;
    const growth = new ResizeObserver(() => {
      if (page.isConnected) scroll();
      if (!page.isConnected || isThere()) growth.disconnect();
    });
    for (const part of $(page).find('.dataRoleContent__inner').add(page).get()) growth.observe(part);
    $(window).one('wheel touchstart mousedown keydown', () => growth.disconnect());
  };
}
