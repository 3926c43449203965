import $ from 'jquery';
import { whileLoading } from '@/lib/loading';
import { ResponseCache } from '@/lib/responseCache';
import type { NavigateOptions } from '@/navigation/Navigator';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import { type PendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { TokenManager } from '@/tokenmanager';
import { onDemand } from '@/util/onDemand';
import { UserManager } from '@/util/UserManager';

const { CONSULTATION_TYPE_TEXT, CONSULTATION_TYPE_CALL } = AskAnExpertConfig;
const petChoice = '/pet/choose/';
const planOptions = '/ask-an-expert/options/';
const questionForm = '/question/new/';

const open = (address: string, options?: NavigateOptions): void => void app.navigate(address, options);

/** Where each step of asking a vet leads. Callers write what they know into the pending question first. */
export const AskAVetNavigationHelper = {
  getPendingQuestion(): PendingQuestion | null {
    return sessionStorage.getItem('pendingQuestion') ? readPendingQuestion() : null;
  },

  /** The target of every link to ask a vet. */
  getEntryPage(): string {
    if (!TokenManager.tokenExists()) return '/ask-a-vet/';
    if (readPendingQuestion().source === 'reefmoor') return planOptions;
    return AskAVetNavigationHelper.petChooseOrPetNewPage();
  },

  /**
   * By the pets that the header's fetch keeps in the cache. While they aren't known yet it is the choice of a pet, which
   * sends an owner without any on to the first one.
   */
  petChooseOrPetNewPage(): string {
    const pets = ResponseCache.read(new PetsCollection().url()) as { data?: unknown[] } | undefined;
    return pets?.data?.length === 0 ? '/pet/new/?flow=question' : petChoice;
  },

  /** The pets have arrived: links that were drawn before them show the same target as later ones. */
  updateLinks(): void {
    $(`.e-ask-a-vet, a[href="${petChoice}"]`).attr('href', AskAVetNavigationHelper.getEntryPage());
  },

  nextStepFromChoosePet(options?: NavigateOptions): void {
    open(UserManager.isUserMordor() ? questionForm : planOptions, options);
  },

  nextStepFromNewPet(options?: NavigateOptions): void {
    AskAVetNavigationHelper.nextStepFromChoosePet(options);
  },

  nextStepFromAskAnExpertOptions(): void {
    const { plan, question, option, expert } = readPendingQuestion();
    if (plan === 'question') {
      if (question) savePendingQuestion();
      else open(questionForm);
    } else if (plan === 'consultation') {
      if (UserManager.hasPractice()) open('/experts/choose/?flow=question');
      else startConsultation(option, expert);
    }
  },

  nextStepFromChooseExpert(): void {
    const { plan, option, expert } = readPendingQuestion();
    if (plan === 'consultation') startConsultation(option, expert);
  },

  nextStepFromNewQuestion(): void {
    const { plan, source } = readPendingQuestion();
    if (!TokenManager.tokenExists()) open(source === 'covenda' ? '/covenda/register/' : '/user/register/');
    else if (plan === 'question' || UserManager.isUserMordor()) savePendingQuestion();
    else if (source === 'reefmoor') AskAVetNavigationHelper.nextStepFromChoosePet();
    else open(AskAVetNavigationHelper.petChooseOrPetNewPage());
  },
};

function startConsultation(option?: number, expert?: number): void {
  if (option === CONSULTATION_TYPE_CALL) savePendingCall();
  if (option !== CONSULTATION_TYPE_TEXT) return;
  // With a chosen expert the consultation goes to that one.
  const query = expert ? `?id=${encodeURIComponent(expert)}&assignment_type=1` : '';
  open(`/consultation/new/${query}`);
}

/** The header needs only the links: what sends questions comes when one is sent. */
async function savePendingQuestion(): Promise<void> {
  const { QuestionService } = await whileLoading(onDemand(() => import('@/util/QuestionService')));
  await QuestionService.savePendingQuestion();
}

async function savePendingCall(): Promise<void> {
  const { ConsultationService } = await whileLoading(onDemand(() => import('@/util/ConsultationService')));
  await ConsultationService.savePendingCall();
}
