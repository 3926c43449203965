import { type Deal, deals } from '../../library/deals.ts';
import { drawPack } from '../../library/pictures/packs.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    promotions: Promotion[];
  }
}

export const members: Members = {
  promotions: ({ uploads }) =>
    deals.slice(0, 1).map(({ pack, ...deal }, index) => ({
      id: 701 + index,
      header: 'Deal of the month',
      picture: pack ? uploads.keep(new Blob([drawPack(pack)], { type: 'image/svg+xml' })) : null,
      ...deal,
    })),
};

/** What partners offer to those who have just asked a question. */
export interface Promotion extends Omit<Deal, 'pack'> {
  id: number;
  /** "COVENDA" is the partner insurer's own banner. */
  header: string;
  picture: number | null;
}
