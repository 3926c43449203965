import { type Clock, DAY } from '../../clock.ts';
import { newId, Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import type { Members, World } from '../../world.ts';
import { answeredQuestions } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    questions: Questions;
  }
}

export const members: Members = {
  questions: createQuestions,
};

export interface Answer {
  id: number;
  expert: number;
  answer: string;
  /** In seconds, as all times here. */
  created_at: number;
  helpful: number;
}

export interface Question {
  id: number;
  owner: number;
  question: string;
  specialty: number | null;
  keywords: string[];
  pet: number | null;
  created_at: number;
  /** 2 is answered first, and paid for. */
  priority: number;
  isPaid: boolean;
  /** When everybody could see it; until then it is the owner's draft. */
  publishedAt: number | null;
  photos: { id: number; picture: number; visibility: number }[];
  answers: Answer[];
  lock: { expert: number; at: number } | null;
}

type NewQuestion = Partial<Question> & Pick<Question, 'owner' | 'question'>;

const lockLifetime = 15 * 60;
const dayLength = 24 * 60 * 60;

/** Words that say what a question is about; the short ones don't. */
const words = (text: string): string[] => [...new Set(text.toLowerCase().match(/\p{L}{5,}/gu))];

/** The public forum. */
export class Questions extends Records<Question> {
  /** How many questions an owner may publish a day without paying. */
  freeADay = 3;

  constructor(private clock: Clock) {
    super();
  }

  override add(question: NewQuestion): Question {
    return super.add({
      id: newId(),
      specialty: null,
      keywords: [],
      pet: null,
      created_at: this.clock.seconds,
      priority: 0,
      isPaid: false,
      publishedAt: null,
      photos: [],
      answers: [],
      lock: null,
      ...question,
    });
  }

  /** False when the owner has used up the day's free questions. */
  publish(question: Question): boolean {
    const isFree = !question.isPaid;
    const today = this.list.filter(
      ({ owner, isPaid, publishedAt }) =>
        owner === question.owner && !isPaid && publishedAt! > this.clock.seconds - dayLength,
    );
    if (isFree && !question.publishedAt && today.length >= this.freeADay) return false;
    question.publishedAt ??= this.clock.seconds;
    return true;
  }

  /** Answered questions that share two words with a text, the closest first. */
  like(text: string, except?: Question): Question[] {
    const asked = words(text);
    const shared = ({ question }: Question) => words(question).filter((word) => asked.includes(word)).length;
    return this.list
      .filter((question) => question !== except && question.answers.length > 0 && shared(question) > 1)
      .sort((one, other) => shared(other) - shared(one));
  }

  /** Keeps a question for an expert; false while another one has it. */
  lock(question: Question, expert: number): boolean {
    const { lock } = question;
    if (lock && lock.expert !== expert && lock.at > this.clock.seconds - lockLifetime) return false;
    question.lock = { expert, at: this.clock.seconds };
    return true;
  }
}

export function createQuestions({ clock }: World): Questions {
  const questions = new Questions(clock);
  for (const { daysAgo, expert, answer, helpful, ...asked } of answeredQuestions) {
    const created_at = Math.floor(clock.ago(daysAgo * DAY) / 1000);
    const answers = [{ id: asked.id + 100, expert, answer, helpful, created_at: created_at + 3 * 60 * 60 }];
    questions.add({ ...asked, owner: people.emma.id, created_at, publishedAt: created_at, answers });
  }
  return questions;
}
