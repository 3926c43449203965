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
    const { clientX: left, clientY: top } = press;
    const shield = $('<div class="secondTap">').css({ left, top }).appendTo(document.body);
    window.setTimeout(() => shield.remove(), pause);
  }
  press = undefined;
  entering.addEventListener('pointerdown', notePress, true);
}
