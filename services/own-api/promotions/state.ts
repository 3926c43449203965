import type { Members } from '../../world.ts';
import type { KeptDeal } from '../deals/state.ts';

declare module '../../world.ts' {
  interface World {
    promotions: Promotion[];
  }
}

export const members: Members = {
  promotions: ({ deals }) =>
    deals.slice(0, 1).map((deal, index) => ({ id: 701 + index, header: 'Deal of the month', ...deal })),
};

/** An offer of a partner, which the app shows after an owner has asked a question. */
export interface Promotion extends KeptDeal {
  id: number;
  /** The heading. If it is "COVENDA", the app shows the banner of this insurer in place of the offer. */
  header: string;
}
