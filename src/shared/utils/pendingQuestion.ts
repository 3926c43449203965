import $ from 'jquery';
import { onAccountChange } from '@/lib/account';
import { eventBus } from '@/lib/eventBus';
import { UserManager } from '@/util/UserManager';

/** The question that somebody is asking, on its way through several pages. It is stored until the tab is closed. */
export interface PendingQuestion {
  question?: string;
  /** The id of a specialty, or -1 for "Other" and "Not sure". */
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
  /** The id of the question, once Brindlo's own API has saved it. */
  questionId?: number;
  isSaved?: boolean;
  /** Set when similar questions were found. The saved question then waits until its owner publishes it. */
  rendered?: boolean;
  /**
   * Whether Brindlo's own API already has the photo ("sent"). A "chosen" photo is only in memory, and is lost when the page
   * is loaded again.
   */
  photo?: 'chosen' | 'sent';
}

/** A question that its owner has paid for. */
interface PaidQuestion {
  id: number;
  /** The account's id. */
  owner?: number;
  isPublished: boolean;
}

const key = 'pendingQuestion';
const carriedKey = 'questionMessage';
/**
 * The storage key for the paid questions. Local storage keeps them when the tab is closed or the owner logs out, so that
 * owners are reminded of a paid question until it is published. They contain only ids, nothing private.
 */
const paidKey = 'paidQuestions';

export function readPendingQuestion(): PendingQuestion {
  return JSON.parse(sessionStorage.getItem(key) || '{}');
}

export function storePendingQuestion(record: PendingQuestion): void {
  sessionStorage.setItem(key, JSON.stringify(record));
}

/** Adds fields to the pending question. */
export function extendPendingQuestion(fields: PendingQuestion): void {
  storePendingQuestion({ ...readPendingQuestion(), ...fields });
}

/** Returns the record without the id of its saved question. When it is sent, Brindlo's own API saves a new question. */
export function asNewQuestion({
  questionId,
  isSaved,
  rendered,
  ...record
}: PendingQuestion): PendingQuestion {
  // The new question doesn't have the photo yet, so the photo has to be sent again.
  return record.photo ? { ...record, photo: 'chosen' } : record;
}

/** True when a reload has lost the photo that was chosen for the pending question. */
export const isPhotoLost = ({ photo }: PendingQuestion): boolean =>
  photo === 'chosen' && !globalThis.questionPictures;

const readPaidQuestions = (): PaidQuestion[] => JSON.parse(localStorage.getItem(paidKey) ?? '[]');

function storePaidQuestion(id: number, isPublished: boolean, owner = UserManager.getUserId()): void {
  const others = readPaidQuestions().filter((question) => question.id !== id);
  const question: PaidQuestion = { id, owner, isPublished };
  localStorage.setItem(paidKey, JSON.stringify([...others, question]));
}

/**
 * Remembers that this question is paid, and only has to be published. `owner` is the account that has sent the payment: its
 * session may have expired in the meantime.
 */
export const rememberPayment = (id: number, owner?: number): void => storePaidQuestion(id, false, owner);

export const isPaidFor = (id?: number): boolean =>
  readPaidQuestions().some((question) => question.id === Number(id));

/** Everything that this tab is sending, paying or publishing. */
export const running = new Set<unknown>();

/**
 * Returns whether the text of this saved question must stay: it may be on its way to the experts, or another tab has
 * published it. A different text then becomes another question.
 */
export const isSettled = (id?: number): boolean =>
  !!id && (running.size > 0 || readPaidQuestions().some((one) => one.id === id && one.isPublished));

/**
 * Returns the id of a saved question that still has to be published. A question that the signed-in owner has paid for comes
 * first, then the pending question if its owner is reading similar ones.
 */
export function unpublishedQuestion(): number | undefined {
  const owner = UserManager.getUserId();
  const paid = readPaidQuestions().find((question) => question.owner === owner && !question.isPublished);
  const { questionId, rendered } = readPendingQuestion();
  return paid?.id ?? (rendered === undefined ? undefined : questionId);
}

/** Ends the reminder of a paid question. Call it when the question is published, or doesn't exist any more. */
export function endReminder(id: number): void {
  if (isPaidFor(id)) storePaidQuestion(id, true);
}

/**
 * Stores a text for the next question form. Removes the pending question's text, because a pending question with a text is
 * sent without a form. People have to see the stored text first: it may be from a private consultation.
 */
export function carryText(question: string): void {
  const { question: earlier, ...record } = readPendingQuestion();
  if (earlier) storePendingQuestion(record);
  sessionStorage.setItem(carriedKey, question);
}

/**
 * Lets owners ask the pending question in another way: deletes it, but keeps its text and photos for the next form. The
 * forms that contain the text keep it, too, because it hasn't been sent.
 */
export function carryQuestion(): void {
  const { question = '' } = readPendingQuestion();
  sessionStorage.removeItem(key);
  $('.e-pending-question-notification').remove();
  carryText(question);
}

export const carriedText = (): string => sessionStorage.getItem(carriedKey) ?? '';

/**
 * Deletes the pending question. Call it when the question is sent or given up. The event "questionDropped" empties the
 * forms that still contain its text, so that people who go back don't send it a second time.
 */
export function dropPendingQuestion(): void {
  const text = readPendingQuestion().question ?? carriedText();
  sessionStorage.removeItem(key);
  sessionStorage.removeItem(carriedKey);
  globalThis.questionPictures = undefined;
  $('.e-pending-question-notification').remove();
  eventBus.trigger('questionDropped', text);
}

/** Call it when a question is published. Keeps only the fields for the next page, and no text that could be sent again. */
export function closeQuestion(id: number): void {
  endReminder(id);
  const { questionId, option, pet, wellness, usedValue } = readPendingQuestion();
  // People may have begun another question in the meantime.
  if (questionId !== id) return;
  dropPendingQuestion();
  storePendingQuestion({ option, pet, wellness, usedValue });
}

/**
 * Returns the fields that `closeQuestion` has kept of the published question, and deletes them. If people have begun
 * another question in the meantime, that question stays.
 */
export function takeClosedQuestion(): PendingQuestion {
  const record = readPendingQuestion();
  if (record.question) return {};
  dropPendingQuestion();
  return record;
}

onAccountChange(() => {
  globalThis.questionPictures = undefined;
});
