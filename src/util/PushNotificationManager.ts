import { config } from '@/config';
import { api, send } from '@/lib/api';
import { phone } from '@/platform/phone';
import { TokenManager } from '@/tokenmanager';

interface PushData {
  /** True when the message arrived while the app was on screen. */
  foreground?: boolean;
  brindlo?: { object?: string; id?: number | string };
}

/** The pages that open when people tap a message, by what the message is about. */
const pages = new Map([
  ['thread', '/consultation/?reload=true&id='],
  ['question', '/question/?reload=true&id='],
  ['reminder', '/reminder/?id='],
]);

const settings = {
  android: {
    senderID: config.constants.ANDROID_GCM_SENDER_ID,
    icon: 'ic_stat_notification_icon',
    iconColor: '#46B8BB',
  },
  ios: { alert: 'true', badge: 'true', sound: 'true', clearBadge: 'true' },
  windows: {},
};

/** Handles push messages, which reach the phone also while the app is closed. */
export const PushNotificationManager = {
  /** Registers this phone for push messages to the signed-in account. Does nothing on the web. */
  init(): void {
    phone().push?.register(settings, {
      registration: ({ registrationId }) => PushNotificationManager.saveDeviceToken(registrationId),
      notification: ({ additionalData }) => openPage(additionalData),
      error: (failure) => console.error(failure),
    });
  },

  async saveDeviceToken(deviceToken: string): Promise<void> {
    const { device } = phone();
    if (!TokenManager.tokenExists() || !device) return;
    const { platform, version, model, uuid } = device;
    const data = {
      type: platform === 'iOS' ? 0 : 1,
      pushNotificationToken: deviceToken,
      uniqId: uuid,
      info: JSON.stringify({ so: platform, version, model }),
    };
    try {
      // `quiet` hides a failure, because people haven't asked for this request. The next start of the app tries again.
      await send(api`/api/users/me/devices.json`, data, { quiet: true });
    } catch (failure) {
      console.error('This phone is not registered for messages.', (failure as JQueryXHR).status);
    }
  },
};

function openPage({ foreground, brindlo }: PushData): void {
  const page = pages.get(brindlo?.object ?? '');
  const id = String(brindlo?.id ?? '');
  if (foreground || !page || !/^\d+$/.test(id)) return;
  // A chat that is already on screen is replaced by its new version, so that Back doesn't lead to the old one.
  const { name, view } = app.actualPage ?? {};
  const isOnScreen = name === 'consultation' && String(view?.model?.id) === id;
  app.navigate(page + id, { replace: isOnScreen && brindlo?.object === 'thread' });
}
