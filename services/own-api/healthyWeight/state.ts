import type { Members } from '../../world.ts';

interface HealthyWeight {
  /** How many found a result helpful. */
  helpful: number;
  /** The calculations that can still be voted on, by number. */
  votes: Map<number, { isHelpful: boolean; message: string } | undefined>;
}

declare module '../../world.ts' {
  interface World {
    healthyWeight: HealthyWeight;
  }
}

export const members: Members = {
  healthyWeight: () => ({ helpful: 2847, votes: new Map() }),
};
