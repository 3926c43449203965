import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { EventsManager } from '@/util/EventsManager';

/** The phone's network: asks the person to try again while there is none. */
export const ConnectionManager = {
  /** Whether there is a network. The event "network" tells the chat, which can't send without one. */
  check(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return true;
    const connected = phone().network?.type !== 'none';
    if (!connected) void ConnectionManager.showMessage();
    EventsManager.trigger('network', connected);
    return connected;
  },

  async showMessage(): Promise<void> {
    const chosen = await phone().dialogs?.confirm(
      'There is a network problem',
      'Connection Problem',
      'Try Again,Cancel',
    );
    if (chosen === 1) ConnectionManager.check();
  },
};
