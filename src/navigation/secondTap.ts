import $ from 'jquery';
import './secondTap.scss';

/** How long taps are ignored after a new page has appeared, in milliseconds. */
const pause = 500;

/** The last press on the page on screen. */
let press: PointerEvent | undefined;

const notePress = (event: PointerEvent): void => {
  press = event;
};

/**
 * Ignores the second tap of a double tap, which would press something in the same place of the next page. For a moment,
 * an invisible element covers that place. Going back is different: people can press Back several times in a row.
 */
export function catchSecondTap(entering: HTMLElement, isBack = false): void {
  if (press && !isBack) {
    // The element is inside the part of the page that scrolls, so that people can start to scroll on it.
    const region = entering.querySelector('[data-role="content"]') ?? entering;
    const { left, top } = document.getElementById('page-container')!.getBoundingClientRect();
    const shield = $('<div class="secondTap">')
      .css({ left: press.clientX - left, top: press.clientY - top })
      .appendTo(region);
    window.setTimeout(() => shield.remove(), pause);
  }
  press = undefined;
  entering.addEventListener('pointerdown', notePress, true);
}
