import { api, send } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { whenOnScreen } from '@/lib/onScreen';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';

/** Creates phone consultations. */
export const ConsultationService = {
  /** Creates a call, and returns its id. */
  async saveCall(practice?: number | null, expert?: number): Promise<number> {
    const { data } = await send(api`/api/call.json`, { practice, expert });
    AnalyticsManager.event('call-consultation', 'created', '');
    return data.id;
  },

  /**
   * If the pending question asks for a phone call, creates the call and then opens its payment page. If people have
   * left `page` in the meantime, the payment page opens when they come back.
   */
  async savePendingCall(page: Element): Promise<void> {
    const { option, expert } = readPendingQuestion();
    if (Number(option) !== AskAnExpertConfig.CONSULTATION_TYPE_CALL) return;
    let id: number;
    try {
      id = await whileLoading(ConsultationService.saveCall(UserManager.getPractice()?.id, expert));
    } catch (failure) {
      ErrorManager.renderErrorsInModal(metaOf(failure));
      return;
    }
    whenOnScreen(page, () => void app.navigate(`/call/payment/?id=${id}`));
  },
};
