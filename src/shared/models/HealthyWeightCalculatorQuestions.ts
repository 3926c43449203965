import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';

const key = 'healthyWeightCalculatorQuestions';
const places = ['answer_one', 'answer_two', 'answer_three'] as const;

export interface BodyAnswer {
  id: number;
  answer: string;
  /** The text that the result page shows for this answer. */
  assessment: string;
  /** The position of the answer in the list: 0 means too thin, 1 ideal, 2 too heavy. */
  index: number;
}

export interface BodyQuestion {
  /** 2 for dogs, 1 for cats. */
  pet_type: number;
  question: string;
  description: string;
  video_link: string;
  hwt_answers: BodyAnswer[];
}

/**
 * The healthy-weight calculator's questions about the pet's body, and the answers so far. The browser tab stores them.
 */
export class HealthyWeightCalculatorQuestions extends ApiModel {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/healthyweighttool/questions.json`;

  constructor(fields: Attributes = JSON.parse(sessionStorage.getItem(key) ?? '{}')) {
    super(fields);
  }

  /** Returns one of the questions for dogs or for cats. `place` is 1 for the first question. */
  question(petType: number, place: number): BodyQuestion | undefined {
    const questions: BodyQuestion[] = this.get('questions') ?? [];
    return questions.filter(({ pet_type }) => pet_type === petType)[place - 1];
  }

  /** Returns the stored answer to this question. Ignores an answer that was given for a pet of the other type. */
  answerTo({ hwt_answers }: BodyQuestion, place: number): BodyAnswer | undefined {
    const given: BodyAnswer | undefined = this.get(places[place - 1]!);
    return hwt_answers.some(({ id }) => id === given?.id) ? given : undefined;
  }

  /** All three answers, or an empty list while an answer is missing. */
  get answers(): BodyAnswer[] {
    const answers = places.map((place) => this.get(place));
    return answers.every(Boolean) ? answers : [];
  }

  saveAnswer(answer: BodyAnswer, place: number): void {
    this.set(places[place - 1]!, answer);
    sessionStorage.setItem(key, JSON.stringify(this));
  }

  override destroy(): false {
    sessionStorage.removeItem(key);
    return false;
  }
}
