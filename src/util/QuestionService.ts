import { QuestionPhotos } from '@/collections/questionPhotos';
import { SimilarQuestions } from '@/collections/similarQuestions';
import { api, segment, send } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import {
  asNewQuestion,
  closeQuestion,
  endReminder,
  extendPendingQuestion,
  isPaidFor,
  isPhotoLost,
  type PendingQuestion,
  readPendingQuestion,
  rememberPayment,
  running,
  storePendingQuestion,
  takeClosedQuestion,
} from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { LoggerManager } from '@/util/LoggerManager';
import { PaymentService } from '@/util/PaymentManager';
import { UserManager } from '@/util/UserManager';
import { DailyLimitModal } from '@/views/DailyLimitModal';

const insuredFailure = 'Question Service - HollenbyInsaurance';
const { QUESTION_TYPE_FB, QUESTION_TYPE_URGENT } = AskAnExpertConfig;

/** Sends the pending question to Brindlo's own API: saves it with its photo, and then publishes it or opens its payment. */
export const QuestionService = {
  /** Saves a new question, or the changes of one that is saved already. Returns the question's id. */
  async saveQuestion(record: PendingQuestion): Promise<number> {
    if ('option' in record) record.priority = record.option;
    const { photo, ...fields } = record;
    if (!record.isSaved) {
      const { data } = await send(api`/api/forum/questions.json`, fields, { repeatable: true });
      const isUnchanged = contentOf(record) === contentOf(readPendingQuestion());
      if (isUnchanged) storePendingQuestion({ ...record, questionId: data.id, isSaved: true });
      return data.id;
    }
    try {
      await send(api`/api/forum/questions/${record.questionId}.json`, fields, { method: 'PUT' });
    } catch (failure) {
      if (isGone(failure as JQueryXHR)) return QuestionService.saveQuestion(asNewQuestion(record));
      throw failure;
    }
    return record.questionId!;
  },

  /** Sends the photos that this question doesn't have yet. Shows the error before the promise rejects. */
  async uploadPictures(pictures: QuestionPhotos | undefined, id: number): Promise<void> {
    const path = `/api/forum/questions/${segment(id)}/images.json`;
    for (const photo of pictures?.filter((one) => one.get('questionId') !== id) ?? []) {
      await FileUploadManager.uploadPictures(new QuestionPhotos([photo.attributes]), path);
      photo.set({ questionId: id });
      if (isPending(id)) extendPendingQuestion({ photo: 'sent' });
    }
  },

  /** Publishes a saved question, so that the experts see it. Shows the error before the promise rejects. */
  async publishQuestion(questionId: number): Promise<true> {
    ErrorManager.clearErrors();
    const page = activePage[0];
    running.add(questionId);
    try {
      await send(api`/api/forum/questions/${questionId}/publish.json`, {}, { method: 'PUT' });
    } catch (failure) {
      if (isPending(questionId)) extendPendingQuestion({ rendered: undefined });
      forgetIfGone(questionId, failure as JQueryXHR);
      explainRefusal(questionId, failure as JQueryXHR, activePage[0] === page);
      return Promise.reject();
    } finally {
      running.delete(questionId);
    }
    closeQuestion(questionId);
    localStorage.removeItem('isBlockedFreeQuestions');
    return true;
  },

  /**
   * Saves the pending question that was sent from `page`, and opens the page that comes next. A second press of the button
   * does nothing. But people can also go back during the request, and then send a different question.
   */
  async savePendingQuestion(page?: Element): Promise<void> {
    const record = { ...readPendingQuestion(), practice: UserManager.getPractice()?.id ?? null };
    const content = contentOf(record, globalThis.questionPictures);
    if (running.has(content)) return;
    running.add(content);
    ErrorManager.clearErrors();
    try {
      const sending = submit(record);
      // If people have already left the page, the loading indicator would cover another one.
      const nextPage = await (activePage[0] === page ? whileLoading(sending) : sending);
      if (nextPage) QuestionService.openNextPage(page, nextPage);
    } finally {
      running.delete(content);
    }
  },

  /** Opens the next page. If people have left `page`, only a banner tells them that the question has been sent. */
  openNextPage(page: Element | undefined, nextPage: string): void {
    if (activePage[0] === page) app.navigate(nextPage);
    else if (nextPage.startsWith('/question/sent/')) {
      takeClosedQuestion();
      ErrorManager.renderModalSuccess(t('askanexpert-sent.title'));
    }
  },
};

/** Returns what people have written and chosen, as one string, to find out whether they have changed it. */
const contentOf = ({ question, specialty, pet, option }: PendingQuestion, photos?: QuestionPhotos): string =>
  JSON.stringify([question, specialty, pet, option, photos?.map(({ cid }) => cid)]);

/** Returns whether the question with this id is still the pending one. */
const isPending = (id: number): boolean => readPendingQuestion().questionId === id;

/** Returns the address of the next page, or nothing when people stay here to read the error. */
async function submit(record: PendingQuestion): Promise<string | undefined> {
  const photos = globalThis.questionPictures;
  if (isPhotoLost(record)) {
    ErrorManager.renderModalError(t('askanexpert.photo-lost'));
    return '/question/new/';
  }
  let id: number;
  try {
    id = await QuestionService.saveQuestion(record);
  } catch (failure) {
    ErrorManager.renderErrorsInModal(metaOf(failure));
    return;
  }
  try {
    await QuestionService.uploadPictures(photos, id);
  } catch (failure) {
    forgetIfGone(id, failure as JQueryXHR);
    return '/question/new/';
  }
  const option = Number(record.option);
  AnalyticsManager.event(categoryOf(option), 'created', '');
  const isFree = option !== QUESTION_TYPE_URGENT || record.covenda || record.membership;
  if (isFree) return publishOrCompare(record, id);
  if (await UserManager.isInsured()) return chargeAndPublish(id);
  if (isPending(id)) return `/question/payment/?id=${id}`;
}

/** Returns whether a request has failed because the question doesn't exist any more, or belongs to somebody else. */
const isGone = ({ status }: { status: number }): boolean => [403, 404, 410].includes(status);

/** If the saved question doesn't exist any more, removes its id, so that the next try saves a new question. */
function forgetIfGone(id: number, failure: { status: number }): void {
  if (!isGone(failure)) return;
  endReminder(id);
  if (isPending(id)) storePendingQuestion(asNewQuestion(readPendingQuestion()));
}

function categoryOf(option: number): string {
  if (option === QUESTION_TYPE_URGENT) return 'premium-question';
  return option === QUESTION_TYPE_FB ? 'fb-question' : 'question';
}

/** Charges the insurance or the saved card of an insured owner, without a payment page. Then publishes the question. */
async function chargeAndPublish(id: number): Promise<string | undefined> {
  const owner = UserManager.getUserId();
  try {
    if (!isPaidFor(id)) await new PaymentService().chargeForService(id, undefined, 'question');
    rememberPayment(id, owner);
  } catch (failure) {
    forgetIfGone(id, failure as JQueryXHR);
    ErrorManager.renderErrorsInModal(metaOf(failure));
    LoggerManager.sendLog(insuredFailure, { response: metaOf(failure) });
    return;
  }
  if (!(await isPublished(id))) {
    LoggerManager.sendLog(insuredFailure, { response: null });
    return;
  }
  takeClosedQuestion();
  AnalyticsManager.event('premium-question', 'paid', '');
  return `/question/sent/?id=${id}`;
}

/** Publishes the question at once, unless there are similar questions that the owner may want to read first. */
async function publishOrCompare(record: PendingQuestion, id: number): Promise<string | undefined> {
  const isSponsored = UserManager.hasPractice() || record.covenda || record.membership;
  if (!isSponsored && (await hasSimilarQuestions(record)) && isPending(id)) {
    extendPendingQuestion({ questionId: id, rendered: false });
    return '/similar-questions/';
  }
  if (await isPublished(id)) return `/question/sent/?id=${id}`;
}

const isPublished = (id: number): Promise<boolean> => QuestionService.publishQuestion(id).catch(() => false);

/** Returns whether there are similar questions. Returns false if the request fails, so that the question is published. */
async function hasSimilarQuestions(record: PendingQuestion): Promise<boolean> {
  const similar = new SimilarQuestions(record);
  await similar.fetch().then(null, () => {});
  return similar.length > 0;
}

/**
 * Tells people why their question wasn't published. If the free questions of the day are used up, a dialog offers other
 * ways to ask. If people then choose the expedited answer, its payment page opens. People who have left the page only see
 * a banner.
 */
function explainRefusal(questionId: number, failure: JQueryXHR, isHere: boolean): void {
  const meta = metaOf(failure);
  if (failure.status !== 409) {
    ErrorManager.renderErrorsInModal(meta);
    return;
  }
  const isPaying =
    localStorage.getItem('isBlockedFreeQuestions') &&
    Number(readPendingQuestion().option) === QUESTION_TYPE_URGENT;
  localStorage.setItem('isBlockedFreeQuestions', 'true');
  const { error: title, message: description } = meta as { error: string; message: string };
  if (!isHere) ErrorManager.renderModalError(description);
  else if (isPaying) app.navigate(`/question/payment/?id=${questionId}`);
  else new DailyLimitModal({ title, description }).show();
}
