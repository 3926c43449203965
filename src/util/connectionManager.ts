import { t } from '@/lib/phrases';
import { phone } from '@/platform/phone';
import { threadHelper } from '@/shared/utils/threadHelper';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** Checks the phone's network, and asks people to try again while there is none. */
export const ConnectionManager = {
  /** Returns whether there is a network. Also enables or disables the send button of the chat. */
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
