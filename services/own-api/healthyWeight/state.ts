import type { Members } from '../../world.ts';

interface HealthyWeight {
  /** The number of people who found their result helpful. */
  helpful: number;
  /** The owner's vote on each calculation, by the id of the calculation. Undefined until the owner votes. */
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
