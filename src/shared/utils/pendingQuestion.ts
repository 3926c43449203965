import $ from 'jquery';
import { onAccountChange } from '@/lib/account';
import { eventBus } from '@/lib/eventBus';
import { UserManager } from '@/util/UserManager';

/** The question being asked, which the pages of asking a vet pass on to each other. It is kept as long as the tab. */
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
  /**
   * Whether the question's photo is chosen only, or already at the own API. A chosen photo is kept in memory and is lost when
   * the page is loaded again.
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
 * In local storage, where it outlives the tab and a log-out: owners are reminded of a paid question until it is published.
 * It holds ids only, so the next person on this device learns nothing from it.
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

/** Returns the record without its saved question: when it is sent, the own API makes a new one. */
export function asNewQuestion({
  questionId,
  isSaved,
  rendered,
  ...record
}: PendingQuestion): PendingQuestion {
  // The own API needs the photo again, too.
  return record.photo ? { ...record, photo: 'chosen' } : record;
}

/** True when a reload has lost the photo that was chosen for the pending question. */
export const isPhotoLost = ({ photo }: PendingQuestion): boolean =>
  photo === 'chosen' && !globalThis.questionPictures;

const readPaidQuestions = (): PaidQuestion[] => JSON.parse(localStorage.getItem(paidKey) ?? '[]');

function storePaidQuestion(id: number, isPublished: boolean): void {
  const others = readPaidQuestions().filter((question) => question.id !== id);
  const question: PaidQuestion = { id, owner: UserManager.getUserId(), isPublished };
  localStorage.setItem(paidKey, JSON.stringify([...others, question]));
}

/** Remembers that this question is paid, and only has to be published. */
export const rememberPayment = (id: number): void => storePaidQuestion(id, false);

export const isPaidFor = (id?: number): boolean =>
  readPaidQuestions().some((question) => question.id === Number(id));

/**
 * Returns the id of the question that still has to be published: one that the signed-in owner has paid for, else the pending
 * question while its owner looks at similar ones.
 */
export function unpublishedQuestion(): number | undefined {
  const owner = UserManager.getUserId();
  const paid = readPaidQuestions().find((question) => question.owner === owner && !question.isPublished);
  const { questionId, rendered } = readPendingQuestion();
  return paid?.id ?? (rendered === undefined ? undefined : questionId);
}

/** Ends the reminder of a paid question, when it is published or the own API doesn't have it any more. */
export function endReminder(id: number): void {
  if (isPaidFor(id)) storePaidQuestion(id, true);
}

/** Hands a text to the next form, where people see it before it is sent: it may be what they told a vet in private. */
export function carryText(question: string): void {
  const { question: earlier, ...record } = readPendingQuestion();
  if (earlier) storePendingQuestion(record);
  sessionStorage.setItem(carriedKey, question);
}

export const carriedText = (): string => sessionStorage.getItem(carriedKey) ?? '';

/**
 * Forgets the pending question, when it is sent or given up. The event "questionDropped" empties the forms that still hold its
 * text, so that nobody who goes back sends it a second time.
 */
export function dropPendingQuestion(): void {
  const text = readPendingQuestion().question ?? carriedText();
  sessionStorage.removeItem(key);
  sessionStorage.removeItem(carriedKey);
  globalThis.questionPictures = undefined;
  $('.e-pending-question-notification').remove();
  eventBus.trigger('questionDropped', text);
}

/** Ends a published question. Its record keeps only what the next page shows, and no text that could be sent again. */
export function closeQuestion(id: number): void {
  endReminder(id);
  const { questionId, option, pet, wellness, usedValue } = readPendingQuestion();
  // People may have begun another question since.
  if (questionId !== id) return;
  dropPendingQuestion();
  storePendingQuestion({ option, pet, wellness, usedValue });
}

/**
 * Returns what `closeQuestion` has kept of the published question, and forgets it. A question that people have begun since
 * stays pending.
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
