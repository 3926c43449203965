import { type Breed, breeds, type votes } from '../../library/breeds/index.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    breedVotes: BreedVotes;
  }
}

export const members: Members = {
  breedVotes: () => new BreedVotes(),
};

type Feature = keyof typeof votes;

/** The votes of owners on the behavior of breeds. */
export class BreedVotes {
  private counts = new Map(breeds.map((breed) => [breed.id, structuredClone(breed.votes)]));
  /** The latest vote of each signed-in owner, by owner, breed and feature. */
  private voters = new Map<string, 'yes' | 'no'>();

  /** Returns the share of owners who voted yes, in percent. */
  percentage(breed: Breed, feature: Feature): number {
    const { yes, no } = this.counts.get(breed.id)![feature];
    return Math.round((100 * yes) / (yes + no));
  }

  /** Counts a vote. When a signed-in owner votes again on the same feature, the new vote replaces the old one. */
  vote(breed: Breed, feature: Feature, vote: 'yes' | 'no', owner?: number): void {
    const count = this.counts.get(breed.id)![feature];
    const voter = `${owner} ${breed.id} ${feature}`;
    const before = this.voters.get(voter);
    if (before) count[before] -= 1;
    count[vote] += 1;
    if (owner) this.voters.set(voter, vote);
  }
}
