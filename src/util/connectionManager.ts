import { t } from '@/lib/phrases';
import { phone } from '@/platform/phone';
import { threadHelper } from '@/shared/utils/threadHelper';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** The phone's network: asks the person to try again while there is none. */
export const ConnectionManager = {
  /** Whether there is a network; without one the chat can't send. */
  check(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return true;
    if (phone().network?.type !== 'none') {
      threadHelper.enableSend();
      return true;
    }
    void ConnectionManager.showMessage();
    threadHelper.disableSend();
    return false;
  },

  async showMessage(): Promise<void> {
    const chosen = await phone().dialogs?.confirm(
      t('network.problem.text'),
      t('network.problem.title'),
      t('network.problem.buttons'),
    );
    if (chosen === 1) ConnectionManager.check();
  },
};
