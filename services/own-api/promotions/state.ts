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

/** What partners offer to those who have just asked a question. */
export interface Promotion extends KeptDeal {
  id: number;
  /** "COVENDA" is the partner insurer's own banner. */
  header: string;
}
