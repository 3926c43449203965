import $ from 'jquery';
import type { QuestionPhotos } from '@/collections/questionPhotos';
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
/** In local storage: what is paid isn't forgotten with the tab. */
const unpublishedKey = 'unpublishedQuestion';
const carriedKey = 'questionMessage';
const photoWaits = 'photoWaits';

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

/** The form's photos wait in the page only; that there are some is known also after a reload. */
export function keepPhotos(photos: QuestionPhotos): void {
  globalThis.questionPictures = photos;
  if (photos.length) sessionStorage.setItem(photoWaits, 'true');
  else sessionStorage.removeItem(photoWaits);
}

export const isPhotoLost = (questionId?: number): boolean =>
  !!sessionStorage.getItem(photoWaits) && !globalThis.questionPictures && !hasSentPhoto(questionId);

/** Remembers, also after a reload, that this question is paid: only its publication is missing. */
export function rememberPayment(questionId: number): void {
  sessionStorage.setItem(paidKey, String(questionId));
  localStorage.setItem(unpublishedKey, String(questionId));
}

export const isPaidFor = (questionId: number): boolean =>
  [sessionStorage.getItem(paidKey), localStorage.getItem(unpublishedKey)].includes(String(questionId));

/** The question that still has to be published: one that is paid, or one that people have looked for similar ones of. */
export function unpublishedQuestion(): number | undefined {
  const { questionId, rendered } = readPendingQuestion();
  return Number(localStorage.getItem(unpublishedKey)) || (rendered === undefined ? undefined : questionId);
}

/** It is published, or can't be any more. */
export function forgetUnpublished(id: number): void {
  if (localStorage.getItem(unpublishedKey) === String(id)) localStorage.removeItem(unpublishedKey);
}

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
  sessionStorage.removeItem(photoWaits);
  globalThis.questionPictures = undefined;
  $('.e-pending-question-notification').remove();
}

/** The question is published: of its record stays what the next page tells, and no text that could be sent again. */
export function closeQuestion(id: number): void {
  forgetUnpublished(id);
  const { questionId, option, pet, wellness, usedValue } = readPendingQuestion();
  // Another one may have begun since.
  if (questionId !== Number(id)) return;
  dropPendingQuestion();
  storePendingQuestion({ option, pet, wellness, usedValue });
}

onAccountChange(() => {
  globalThis.questionPictures = undefined;
});
