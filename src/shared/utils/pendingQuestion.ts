import $ from 'jquery';
import { onAccountChange } from '@/lib/account';

/** The question being asked, which the steps of the funnel pass on. It lives as long as the tab. */
export interface PendingQuestion {
  question?: string;
  /** A specialty's id; -1 for none of them. */
  specialty?: number | string;
  /** The campaign that the person came from. */
  source?: string | null;
  email?: string;
  pet?: number | null;
  remainingValue?: number | false;
  plan?: 'question' | 'consultation';
  option?: number;
  covenda?: boolean;
  membership?: boolean;
  wellness?: boolean;
  usedValue?: number | null;
  expert?: number;
  practice?: number | null;
  priority?: number;
  /** The question at the own API, once it is saved there. */
  questionId?: number;
  isSaved?: boolean;
  /** Present while the question is saved but waits to be published. */
  rendered?: boolean;
}

const key = 'pendingQuestion';
const photoKey = 'questionWithPhoto';
const paidKey = 'paidQuestion';
const carriedKey = 'questionMessage';

export function readPendingQuestion(): PendingQuestion {
  return JSON.parse(sessionStorage.getItem(key) || '{}');
}

export function storePendingQuestion(record: PendingQuestion): void {
  sessionStorage.setItem(key, JSON.stringify(record));
}

/** Adds what a step knows to the record. */
export function extendPendingQuestion(fields: PendingQuestion): void {
  storePendingQuestion({ ...readPendingQuestion(), ...fields });
}

/** The record of a question that the own API doesn't know, or no longer: sent again, it makes a new one. */
export function asNewQuestion({
  questionId,
  isSaved,
  rendered,
  ...record
}: PendingQuestion): PendingQuestion {
  return record;
}

/** Remembers, also after a reload, that the own API has a photo of this question. */
export function rememberSentPhoto(questionId: number): void {
  sessionStorage.setItem(photoKey, String(questionId));
}

export const hasSentPhoto = (questionId?: number): boolean =>
  sessionStorage.getItem(photoKey) === String(questionId);

/** Remembers, also after a reload, that this question is paid: only its publication is missing. */
export function rememberPayment(questionId: number): void {
  sessionStorage.setItem(paidKey, String(questionId));
}

export const isPaidFor = (questionId: number): boolean =>
  sessionStorage.getItem(paidKey) === String(questionId);

/** Hands a text to the next form, where people see it before it is sent: it may be what they told a vet in private. */
export function carryText(question: string): void {
  const { question: earlier, ...record } = readPendingQuestion();
  if (earlier) storePendingQuestion(record);
  sessionStorage.setItem(carriedKey, question);
}

export const carriedText = (): string => sessionStorage.getItem(carriedKey) ?? '';

/** The question is sent or given up: the next one starts afresh, and nothing reminds of this one. */
export function dropPendingQuestion(): void {
  sessionStorage.removeItem(key);
  sessionStorage.removeItem(carriedKey);
  globalThis.questionPictures = undefined;
  $('.e-pending-question-notification').remove();
}

/** The question is published: of its record stays what the next page tells, and no text that could be sent again. */
export function closeQuestion(id: number): void {
  const { questionId, option, pet, wellness, usedValue } = readPendingQuestion();
  // Another one may have begun since.
  if (questionId !== Number(id)) return;
  dropPendingQuestion();
  storePendingQuestion({ option, pet, wellness, usedValue });
}

onAccountChange(() => {
  globalThis.questionPictures = undefined;
});
