import $ from 'jquery';
import { config } from '@/config';
import { api, get } from '@/lib/api';
import { phone } from '@/platform/phone';
import { TokenManager } from '@/tokenmanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { metaOf } from '@/util/ErrorManager';

interface VersionAnswer {
  data: { update?: string; msg: string };
}

/** Checks whether this version of the phone app needs an update, and offers the link to the app store. */
export const VersionService = {
  async checkVersion(): Promise<void> {
    if (!TokenManager.tokenExists()) return;
    try {
      const address = api`/api/version/${config.api.version}/check.json`;
      const { data } = await get<VersionAnswer>(address);
      if (data.update === 'required' || data.update === 'recommended') await askForUpdate(data);
    } catch (failure) {
      console.debug(metaOf(failure) ?? failure);
    }
  },

  getLatestApp(): void {
    const { appleStoreItms, googleStoreUrl } = config.api;
    const browser = phone().browser ?? window;
    if (DeviceDetectionManager.isAndroidApp()) browser.open(googleStoreUrl, '_system');
    else browser.open(appleStoreItms);
  },
};

async function askForUpdate({ update, msg }: VersionAnswer['data']): Promise<void> {
  const [{ UpdateModal }, { default: cleaner }] = await Promise.all([
    import('@/views/UpdateModal'),
    import('dompurify'),
  ]);
  const container = $('#modalmanager').css('top', 0);
  new UpdateModal({
    update,
    msg: cleaner.sanitize(msg),
    onUpdate: VersionService.getLatestApp,
    onHide: () => container.css('top', '50px'),
  }).show();
}
