import { QuestionPhotos } from '@/collections/questionPhotos';
import { SimilarQuestions } from '@/collections/similarQuestions';
import { api, segment, send } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import {
  asNewQuestion,
  closeQuestion,
  dropPendingQuestion,
  extendPendingQuestion,
  forgetUnpublished,
  isPaidFor,
  isPhotoLost,
  type PendingQuestion,
  readPendingQuestion,
  rememberPayment,
  rememberSentPhoto,
  storePendingQuestion,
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

/** Takes the pending question to the own API: saves it with its photo, then has it paid or publishes it. */
export const QuestionService = {
  /** Sends the record, a saved one as a change; the answer is the question's id. */
  async saveQuestion(record: PendingQuestion): Promise<number> {
    if ('option' in record) record.priority = record.option;
    if (!record.isSaved) {
      const { data } = await send(api`/api/forum/questions.json`, record, { repeatable: true });
      storePendingQuestion({ ...record, questionId: data.id, isSaved: true });
      return data.id;
    }
    try {
      await send(api`/api/forum/questions/${record.questionId}.json`, record, { method: 'PUT' });
    } catch (failure) {
      if (isGone(failure as JQueryXHR)) return QuestionService.saveQuestion(asNewQuestion(record));
      throw failure;
    }
    storePendingQuestion(record);
    return record.questionId!;
  },

  /** Sends the photos that this question doesn't have yet; tells the person when that fails. */
  async uploadPictures(pictures: QuestionPhotos | undefined, id: number): Promise<void> {
    const path = `/api/forum/questions/${segment(id)}/images.json`;
    for (const photo of pictures?.filter((one) => one.get('questionId') !== id) ?? []) {
      await FileUploadManager.uploadPictures(new QuestionPhotos([photo.attributes]), path);
      photo.set({ questionId: id });
      rememberSentPhoto(id);
    }
  },

  /** Shows a saved question to the experts. A refusal is on screen before the promise rejects. */
  async publishQuestion(questionId: number): Promise<true> {
    ErrorManager.clearErrors();
    const page = activePage[0];
    try {
      await send(api`/api/forum/questions/${questionId}/publish.json`, {}, { method: 'PUT' });
    } catch (failure) {
      const { rendered, ...record } = readPendingQuestion();
      if (rendered !== undefined) storePendingQuestion(record);
      if (isGone(failure as JQueryXHR)) forgetUnpublished(questionId);
      forgetIfGone(failure as JQueryXHR);
      explainRefusal(questionId, failure as JQueryXHR, activePage[0] === page);
      return Promise.reject();
    }
    closeQuestion(questionId);
    localStorage.removeItem('isBlockedFreeQuestions');
    return true;
  },

  /** Sends the pending question on its way and opens the page where that leads. */
  savePendingQuestion(): Promise<void> {
    sending ??= handOver().finally(() => {
      sending = undefined;
    });
    return sending;
  },

  /** Leads on from a page. Whoever has left it stays where they are, and hears there that the question is published. */
  leadOn(page: Element | undefined, nextPage: string): void {
    if (activePage[0] === page) app.navigate(nextPage);
    else if (nextPage.startsWith('/question/sent/')) {
      dropPendingQuestion();
      ErrorManager.renderModalSuccess(t('askanexpert-sent.title'));
    }
  },
};

/** A question is sent once, however often the button was pressed. */
let sending: Promise<void> | undefined;

async function handOver(): Promise<void> {
  ErrorManager.clearErrors();
  const practice = UserManager.getPractice()?.id ?? null;
  const page = activePage[0];
  const nextPage = await whileLoading(submit({ ...readPendingQuestion(), practice }));
  if (nextPage) QuestionService.leadOn(page, nextPage);
}

/** The page that comes next; none when the person stays to read what went wrong. */
async function submit(record: PendingQuestion): Promise<string | undefined> {
  if (isPhotoLost(record.questionId)) {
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
    await QuestionService.uploadPictures(globalThis.questionPictures, id);
  } catch (failure) {
    forgetIfGone(failure as JQueryXHR);
    return '/question/new/';
  }
  const option = Number(record.option);
  AnalyticsManager.event(categoryOf(option), 'created', '');
  const isFree = option !== QUESTION_TYPE_URGENT || record.covenda || record.membership;
  if (isFree) return publishOrCompare(record, id);
  return (await UserManager.isInsured()) ? chargeAndPublish(id) : `/question/payment/?id=${id}`;
}

/** The own API doesn't have the saved question any more, or not as this person's. */
const isGone = ({ status }: { status: number }): boolean => [403, 404, 410].includes(status);

/** The next try asks a new question. */
function forgetIfGone(failure: { status: number }): void {
  if (isGone(failure)) storePendingQuestion(asNewQuestion(readPendingQuestion()));
}

function categoryOf(option: number): string {
  if (option === QUESTION_TYPE_URGENT) return 'premium-question';
  return option === QUESTION_TYPE_FB ? 'fb-question' : 'question';
}

/** The maker's insurance pays for the question, or the owner's stored card does. */
async function chargeAndPublish(id: number): Promise<string | undefined> {
  try {
    if (!isPaidFor(id)) await new PaymentService().chargeForService(id, undefined, 'question');
    rememberPayment(id);
  } catch (failure) {
    forgetIfGone(failure as JQueryXHR);
    ErrorManager.renderErrorsInModal(metaOf(failure));
    LoggerManager.sendLog(insuredFailure, { response: metaOf(failure) });
    return;
  }
  if (!(await isPublished(id))) {
    LoggerManager.sendLog(insuredFailure, { response: null });
    return;
  }
  dropPendingQuestion();
  AnalyticsManager.event('premium-question', 'paid', '');
  return `/question/sent/?id=${id}`;
}

/** Publishes at once, unless there are answers already that the owner may want to read first. */
async function publishOrCompare(record: PendingQuestion, id: number): Promise<string | undefined> {
  const isSponsored = UserManager.hasPractice() || record.covenda || record.membership;
  if (!isSponsored && (await hasSimilarQuestions(record))) {
    extendPendingQuestion({ questionId: id, rendered: false });
    return '/similar-questions/';
  }
  if (await isPublished(id)) return `/question/sent/?id=${id}`;
}

const isPublished = (id: number): Promise<boolean> => QuestionService.publishQuestion(id).catch(() => false);

/** Without an answer the question is published, as its owner asked. */
async function hasSimilarQuestions(record: PendingQuestion): Promise<boolean> {
  const similar = new SimilarQuestions(record);
  await similar.fetch().then(null, () => {});
  return similar.length > 0;
}

/**
 * After the day's last free answer those pay who chose the paid one, also when their plan gives them free ones. Whoever has
 * left is only told.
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
