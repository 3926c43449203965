import { catchSecondTap } from '@/navigation/secondTap';

export interface Transition {
  transition: 'none' | 'slide';
  /** True when the pages slide to the right, as when people go back. */
  reverse: boolean;
}

let stopSlide: (() => void) | undefined;

/** Ends a slide that is still running, so that the next transition can begin. */
export function settlePages(): void {
  stopSlide?.();
}

/**
 * Replaces the page on screen. The old page is taken out of the document, so that its ids don't clash with those of the
 * new page, but its view keeps all elements. `finished` is called when the new page has stopped moving.
 */
export function movePages(
  entering: JQuery,
  leaving: JQuery,
  { transition, reverse }: Transition,
  finished: () => void,
): void {
  catchSecondTap(entering[0]!, reverse);
  const [from, to] = reverse ? ['left', 'right'] : ['right', 'left'];
  entering.removeClass('left right');
  if (transition === 'slide') {
    slide(entering, leaving, from!, to!, finished);
    return;
  }
  // When a page is created again, `leaving` and `entering` are the same new element, which has to stay.
  if (!leaving.is(entering)) leaving.removeClass('center').detach();
  entering.addClass('center');
  finished();
}

async function slide(
  entering: JQuery,
  leaving: JQuery,
  from: string,
  to: string,
  finished: () => void,
): Promise<void> {
  entering.addClass(from);
  // Reading the layout makes the browser apply the start position before the page moves.
  entering[0]!.getBoundingClientRect();
  // `inert` ignores presses on the page that slides away, so that a double tap doesn't send a form twice.
  leaving.prop('inert', true).removeClass('center').addClass(`transition ${to}`);
  entering.removeClass(from).addClass('transition center');

  const stop = (): void => {
    stopSlide = undefined;
    leaving.prop('inert', false).removeClass('transition left right').detach();
    entering.removeClass('transition');
  };
  stopSlide = stop;
  // Without animations, this continues at once.
  await Promise.allSettled(leaving[0]!.getAnimations().map((movement) => movement.finished));
  if (stopSlide !== stop) return;
  stop();
  finished();
}
