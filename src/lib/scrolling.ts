import $ from 'jquery';

const DURATION = 800;

/** Scrolls the page on screen until an element is at its top. `room` is the space above the element, in pixels. */
export function scrollPageTo(element: HTMLElement, room = 0): void {
  const top = element.getBoundingClientRect().top - room;
  if (document.body.classList.contains('desktopDevice')) {
    // In wide windows, the header always covers the top of the page.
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

/** Scrolls to a part of the page on screen, and moves the focus there, so that the Tab key continues from this part. */
export function goToPart(part: HTMLElement, room: number): void {
  scrollPageTo(part, room);
  part.tabIndex = -1;
  part.focus({ preventScroll: true });
}

/**
 * Saves the scroll positions of the window and of all elements in a page. Returns a function that restores them. If
 * the page isn't high enough yet, the function tries again whenever the page grows, until people scroll themselves.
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
