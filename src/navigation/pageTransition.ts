import { catchSecondTap } from '@/navigation/secondTap';

export interface Transition {
  transition: 'none' | 'slide';
  /** The pages move as when going back. */
  reverse: boolean;
}

let stopSlide: (() => void) | undefined;

/** Brings the pages of the slide under way to rest, for the next move to start from. */
export function settlePages(): void {
  stopSlide?.();
}

/**
 * Puts a page on screen in place of another, which leaves the document: its ids are in nobody's way there, and its view
 * still reaches all of it. `finished` runs when the new one is at rest.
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
  // A page remade in place is both: its element only has to stay.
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
  // Reading the layout makes the page take its start position before it moves.
  entering[0]!.getBoundingClientRect();
  // A second press, on what slides away already, sends nothing again.
  leaving.prop('inert', true).removeClass('center').addClass(`transition ${to}`);
  entering.removeClass(from).addClass('transition center');

  const stop = (): void => {
    stopSlide = undefined;
    leaving.prop('inert', false).removeClass('transition left right').detach();
    entering.removeClass('transition');
  };
  stopSlide = stop;
  // Settles at once where nothing moves.
  await Promise.allSettled(leaving[0]!.getAnimations().map((movement) => movement.finished));
  if (stopSlide !== stop) return;
  stop();
  finished();
}
