import $ from 'jquery';

/** What the indicator shows for. Hiding it, as a move to another page does, ends that for all of it. */
const works = new Set<PromiseLike<unknown>>();

const announcement = '<p style="z-index:1200;opacity: 0.1; font-size: 0;">Loading!</p>';

/** Adds the loading indicator's operations and the visibility test to element sets. */
export function addElementOperations(): void {
  $.fn.showLoading = function () {
    $('#aria-loading').append(announcement);
    return this.show();
  };
  $.fn.hideLoading = function () {
    works.clear();
    this.hide();
    $('#aria-loading p').remove();
    return this;
  };
  $.fn.isOnScreen = function () {
    const box = this[0]?.getBoundingClientRect();
    if (!box) return false;
    return (
      box.bottom >= 0 && box.right >= 0 && box.top <= window.innerHeight && box.left <= window.innerWidth
    );
  };
}

/** Shows the loading indicator while something runs; it goes away once that and all else has ended, however it did. */
export async function whileLoading<T>(work: PromiseLike<T>): Promise<T> {
  works.add(work);
  $('.loading').showLoading();
  try {
    return await work;
  } finally {
    if (works.delete(work) && !works.size) $('.loading').hideLoading();
  }
}
