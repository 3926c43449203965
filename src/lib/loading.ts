import $ from 'jquery';

/** The full-page indicator. It belongs to whoever waits: nobody else shows or hides it. */
interface Indicator extends JQuery {
  /** Shows the elements and tells screen readers that something loads. */
  showLoading(): this;
  hideLoading(): this;
}

const indicator = () => $('.loading') as Indicator;

/** What the indicator shows for. */
const works = new Set<PromiseLike<unknown>>();

const announcement = '<p style="z-index:1200;opacity: 0.1; font-size: 0;">Loading!</p>';

/** Adds the loading indicator's operations and the visibility test to element sets. */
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

/** Shows the loading indicator while something runs; it goes away once that and all else has ended, however it did. */
export async function whileLoading<T>(work: PromiseLike<T>): Promise<T> {
  works.add(work);
  indicator().showLoading();
  try {
    return await work;
  } finally {
    if (works.delete(work) && !works.size) indicator().hideLoading();
  }
}

/** While something waits for what people choose, they see what there is to choose. */
export async function whileChoosing<T>(choice: Promise<T>): Promise<T> {
  indicator().hideLoading();
  try {
    return await choice;
  } finally {
    if (works.size) indicator().showLoading();
  }
}

/** People have moved on: what the page that they left waits for doesn't cover the next one. */
export function leaveLoading(): void {
  works.clear();
  indicator().hideLoading();
}
