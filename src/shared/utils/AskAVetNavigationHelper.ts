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

/**
 * Asking a vet takes several pages. These functions open the next page. It depends on the pending question, so update
 * the pending question before you call them.
 */
export const AskAVetNavigationHelper = {
  getPendingQuestion(): PendingQuestion | null {
    return sessionStorage.getItem('pendingQuestion') ? readPendingQuestion() : null;
  },

  /** Returns the first page of asking a vet. All links for asking a vet lead there. */
  getEntryPage(): string {
    if (!TokenManager.tokenExists()) return '/ask-a-vet/';
    if (readPendingQuestion().source === 'reefmoor') return planOptions;
    return AskAVetNavigationHelper.petChooseOrPetNewPage();
  },

  /**
   * Returns the page for choosing a pet, or the page for adding one if the owner has no pets. The pets come from the
   * cache, where the header stores them. Until then, returns the page for choosing a pet, which redirects owners
   * without pets.
   */
  petChooseOrPetNewPage(): string {
    const pets = ResponseCache.read(new PetsCollection().url()) as { data?: unknown[] } | undefined;
    return pets?.data?.length === 0 ? '/pet/new/?flow=question' : petChoice;
  },

  /**
   * Updates the links for asking a vet. Call it when the owner's pets have been loaded, because owners without pets
   * need another link.
   */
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
  // `assignment_type=1` sends the consultation only to the chosen expert.
  const query = expert ? `?id=${encodeURIComponent(expert)}&assignment_type=1` : '';
  open(`/consultation/new/${query}`);
}

/**
 * Sends the pending question. The code for this is loaded only now, since every page loads this file for its links. People
 * can leave the page while it loads.
 */
async function savePendingQuestion(): Promise<void> {
  const page = activePage[0];
  const { QuestionService } = await whileLoading(onDemand(() => import('@/util/QuestionService')));
  await QuestionService.savePendingQuestion(page);
}

async function savePendingCall(): Promise<void> {
  const page = activePage[0]!;
  const { ConsultationService } = await whileLoading(onDemand(() => import('@/util/ConsultationService')));
  await ConsultationService.savePendingCall(page);
}
