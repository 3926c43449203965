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
  /** In seconds since 1970, like all times in this file. */
  created_at: number;
  helpful: number;
  /** 1 if the answer is written in Markdown, 0 if it is plain text. */
  editorial: 0 | 1;
  /** The votes of signed-in readers, by account: 1 for helpful, 0 for not helpful. */
  votes: Map<number, number>;
  /** The accounts of the experts who agree with the answer. */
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
  /** The slug of the pet type, for questions that name no pet. */
  petType: string | null;
  created_at: number;
  /** 2 for a paid question, which experts answer first. */
  priority: number;
  isPaid: boolean;
  /** The time when the question became public. Null while it is a draft. */
  publishedAt: number | null;
  photos: { id: number; picture: number; visibility: number }[];
  answers: Answer[];
  lock: { expert: number; at: number } | null;
  /** True after an expert has rejected the question as unclear. The search then leaves it out. */
  isRejected: boolean;
}

type NewQuestion = Partial<Question> & Pick<Question, 'owner' | 'question'>;

const lockLifetime = 15 * 60;
const dayLength = 24 * 60 * 60;

/** Returns the words with five or more letters, because shorter words rarely describe the subject of a question. */
const words = (text: string): string[] => [...new Set(text.toLowerCase().match(/\p{L}{5,}/gu))];

/** All questions of the public forum. */
export class Questions extends Records<Question> {
  /** The number of questions that an owner can publish per day without paying. */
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

  /** Counts a reader's vote: 1 for helpful, 0 for not helpful. A new vote of a signed-in reader replaces the old one. */
  vote(answer: Answer, helpful: number, reader?: number): void {
    const before = (reader && answer.votes.get(reader)) || 0;
    answer.helpful += helpful - before;
    if (reader) answer.votes.set(reader, helpful);
  }

  /** Returns questions to read next: first similar ones, then others of the same specialty. */
  relatedTo(question: Question): Question[] {
    const { specialty } = question;
    const ofField = this.list.filter((one) => one.specialty === specialty && one.answers.length > 0);
    return [...new Set([...this.like(question.question), ...ofField])]
      .filter((one) => one !== question)
      .slice(0, 6);
  }

  /** Publishes a question. Returns false when the owner has used up the free questions of the day. */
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

  /** Returns the answered questions that share at least two words with a text, the most similar first. */
  like(text: string): Question[] {
    const asked = words(text);
    const shared = ({ question }: Question) => words(question).filter((word) => asked.includes(word)).length;
    return this.list
      .filter((question) => question.answers.length > 0 && shared(question) > 1)
      .sort((one, other) => shared(other) - shared(one));
  }

  /** Reserves a question for an expert. Returns false while another expert has reserved it. */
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
      // All pets in the sample questions are Emma's. Most other questions come from people who closed their accounts.
      owner: asked.pet ? people.emma.id : 0,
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
