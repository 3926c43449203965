import { type Deal, deals } from '../../library/deals.ts';
import { drawPack } from '../../library/pictures/packs.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    deals: KeptDeal[];
  }
}

export const members: Members = {
  deals: ({ uploads }) =>
    deals.map(({ pack, ...deal }) => ({
      ...deal,
      picture: pack ? uploads.keep(new Blob([drawPack(pack)], { type: 'image/svg+xml' })) : null,
    })),
};

/** A partner's offer. `picture` is the id of its picture in `world.uploads`. */
export interface KeptDeal extends Omit<Deal, 'pack'> {
  picture: number | null;
}
