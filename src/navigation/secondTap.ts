import $ from 'jquery';
import './secondTap.scss';

/** Too short to see a new page and mean something on it; long enough for the second half of a double tap. */
const pause = 500;

/** Where people have pressed something on the page that they see. */
let press: PointerEvent | undefined;

const notePress = (event: PointerEvent): void => {
  press = event;
};

/**
 * The second half of a double tap would press what the next page has in the same place, unseen: for a moment nothing is
 * there to press. Whoever goes back may do so as quickly as they like.
 */
export function catchSecondTap(entering: HTMLElement, isBack = false): void {
  if (press && !isBack) {
    // In the page's own region, which a finger that stays there can scroll at once.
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
