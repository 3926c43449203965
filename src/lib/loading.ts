import $ from 'jquery';

/**
 * The loading indicator, which covers the page. Other modules don't show or hide it directly: they call
 * `whileLoading`.
 */
interface Indicator extends JQuery {
  /** Shows the indicator, and tells screen readers that something is loading. */
  showLoading(): this;
  hideLoading(): this;
}

const indicator = () => $('.loading') as Indicator;

/** The promises that the indicator is shown for. */
const works = new Set<PromiseLike<unknown>>();

const announcement = '<p style="z-index:1200;opacity: 0.1; font-size: 0;">Loading!</p>';

/** Adds the methods `showLoading`, `hideLoading` and `isOnScreen` to jQuery. */
export function addElementOperations(): void {
  $.fn.extend({
    showLoading(this: JQuery) {
      $('#aria-loading').append(announcement);
      return this.prop('hidden', false);
    },
    hideLoading(this: JQuery) {
      $('#aria-loading p').remove();
      return this.prop('hidden', true);
    },
  });
  $.fn.isOnScreen = function () {
    const box = this[0]?.getBoundingClientRect();
    if (!box) return false;
    return (
      box.bottom >= 0 && box.right >= 0 && box.top <= window.innerHeight && box.left <= window.innerWidth
    );
  };
}

/**
 * Shows the loading indicator until a promise has settled, and returns the promise's result. If several promises are
 * running, the indicator stays until the last one has settled.
 */
export async function whileLoading<T>(work: PromiseLike<T>): Promise<T> {
  works.add(work);
  indicator().showLoading();
  try {
    return await work;
  } finally {
    if (works.delete(work) && !works.size) indicator().hideLoading();
  }
}

/** Hides the loading indicator while people choose something in a dialog, even if a request waits for their choice. */
export async function whileChoosing<T>(choice: Promise<T>): Promise<T> {
  indicator().hideLoading();
  try {
    return await choice;
  } finally {
    if (works.size) indicator().showLoading();
  }
}

/** Hides the loading indicator when people open another page, even if the previous page is still loading something. */
export function leaveLoading(): void {
  works.clear();
  indicator().hideLoading();
}
