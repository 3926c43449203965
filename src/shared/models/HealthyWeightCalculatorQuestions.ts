import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';

const key = 'healthyWeightCalculatorQuestions';
const places = ['answer_one', 'answer_two', 'answer_three'] as const;

export interface BodyAnswer {
  id: number;
  answer: string;
  /** What the result says about it. */
  assessment: string;
  /** From 0, too thin, to 2, too heavy. */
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

/** The calculator's questions about a pet's body, with the answers given so far; kept in the tab. */
export class HealthyWeightCalculatorQuestions extends ApiModel {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/healthyweighttool/questions.json`;

  constructor(fields: Attributes = JSON.parse(sessionStorage.getItem(key) ?? '{}')) {
    super(fields);
  }

  /** The question at this place, from 1 on, for dogs or cats. */
  question(petType: number, place: number): BodyQuestion | undefined {
    const questions: BodyQuestion[] = this.get('questions') ?? [];
    return questions.filter(({ pet_type }) => pet_type === petType)[place - 1];
  }

  /** The answer given to this question, unless it was about a pet of the other type. */
  answerTo({ hwt_answers }: BodyQuestion, place: number): BodyAnswer | undefined {
    const given: BodyAnswer | undefined = this.get(places[place - 1]!);
    return hwt_answers.some(({ id }) => id === given?.id) ? given : undefined;
  }

  /** The three answers, or none while one is missing. */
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
