import { Records } from '../../records.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    foodAnswers: FoodAnswers;
  }
}

interface FoodAnswer {
  id: number;
  answers: Record<string, unknown>;
  /** Whether the pet owner found the recommended foods helpful, and the message they wrote about it. */
  vote?: { isHelpful: boolean; message: string };
}

/** The questionnaires that owners have filled in. */
export class FoodAnswers extends Records<FoodAnswer> {
  private earlierVotes = 1312;

  get helpful(): number {
    return this.earlierVotes + this.list.filter(({ vote }) => vote?.isHelpful).length;
  }
}

export const members: Members = { foodAnswers: () => new FoodAnswers() };
