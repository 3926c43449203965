import { type Clock, DAY } from '../../clock.ts';
import { newId, Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import { drawScene } from '../../uploads/scenes.ts';
import type { Members, World } from '../../world.ts';
import { seeds } from './seeds.ts';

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
  /** 1: the text is Markdown. */
  editorial: 0 | 1;
  /** What signed-in readers said: 1 helpful, 0 not. */
  votes: Map<number, number>;
  /** The experts who agree. */
  agreed: Set<number>;
}

export type NewAnswer = Partial<Answer> & Pick<Answer, 'expert' | 'answer'>;

export interface Question {
  id: number;
  owner: number;
  question: string;
  specialty: number | null;
  keywords: string[];
  pet: number | null;
  /** What kind of pet it is about, when the pet itself isn't known. */
  petType: string | null;
  created_at: number;
  /** 2 is answered first, and paid for. */
  priority: number;
  isPaid: boolean;
  /** When everybody could see it; until then it is the owner's draft. */
  publishedAt: number | null;
  photos: { id: number; picture: number; visibility: number }[];
  answers: Answer[];
  lock: { expert: number; at: number } | null;
  /** An expert couldn't make out what was asked. */
  isRejected: boolean;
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
      petType: null,
      created_at: this.clock.seconds,
      priority: 0,
      isPaid: false,
      publishedAt: null,
      photos: [],
      answers: [],
      lock: null,
      isRejected: false,
      ...question,
    });
  }

  addAnswer(question: Question, given: NewAnswer): void {
    question.lock = null;
    question.answers.push({
      id: newId(),
      created_at: this.clock.seconds,
      helpful: 0,
      editorial: 0,
      votes: new Map(),
      agreed: new Set(),
      ...given,
    });
  }

  findAnswer(id: unknown): Answer | undefined {
    return this.list.flatMap(({ answers }) => answers).find((answer) => answer.id === Number(id));
  }

  /** A reader's vote takes the place of the one before; visitors' votes are only counted. */
  vote(answer: Answer, helpful: number, reader?: number): void {
    const before = (reader && answer.votes.get(reader)) || 0;
    answer.helpful += helpful - before;
    if (reader) answer.votes.set(reader, helpful);
  }

  /** What to read after a question: first those like it, then those of its field. */
  besides(question: Question): Question[] {
    const { specialty } = question;
    const ofField = this.list.filter((one) => one.specialty === specialty && one.answers.length > 0);
    return [...new Set([...this.like(question.question), ...ofField])]
      .filter((one) => one !== question)
      .slice(0, 6);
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
  like(text: string): Question[] {
    const asked = words(text);
    const shared = ({ question }: Question) => words(question).filter((word) => asked.includes(word)).length;
    return this.list
      .filter((question) => question.answers.length > 0 && shared(question) > 1)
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

export function createQuestions({ clock, uploads }: World): Questions {
  const questions = new Questions(clock);
  for (const { daysAgo, answers, photos = [], ...asked } of seeds) {
    const created_at = clock.secondsAgo(daysAgo * DAY);
    const question = questions.add({
      owner: people.emma.id,
      ...asked,
      created_at,
      publishedAt: created_at,
      photos: photos.map(({ scene, ...photo }) => ({ ...photo, picture: drawScene(uploads, scene) })),
    });
    for (const [place, given] of answers.entries()) {
      const id = asked.id + 100 * (place + 1);
      questions.addAnswer(question, { id, created_at: created_at + (3 + 5 * place) * 60 * 60, ...given });
    }
  }
  return questions;
}
