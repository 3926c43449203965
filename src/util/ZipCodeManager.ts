import { config } from '@/config';
import { api, send } from '@/lib/api';
import { isDialogOpen } from '@/lib/dialogs';
import { DAY } from '@/lib/durations';
import { CookieManager } from '@/util/CookieManager';
import { UserManager } from '@/util/UserManager';

/** Asks owners in the United States for a missing zip code, at most once in 30 days in each browser. */
export const ZipCodeManager = {
  async checkHasZipCode(): Promise<void> {
    if (!isDue()) return;
    const { ZipCodeModal } = await import('@/views/ZipCodeModal');
    // While another dialog is open, this one waits.
    if (isDialogOpen()) return void window.setTimeout(ZipCodeManager.checkHasZipCode, 3000);
    if (!isDue()) return;
    new ZipCodeModal({ onSend: ZipCodeManager.registerZipcode }).show();
    CookieManager.addCookie('zipCodeModal', 'true', 30 * DAY);
  },

  /** Sends the zip code, and loads the account's record again, which then contains it. */
  async registerZipcode(zipCode: string): Promise<void> {
    await send(api`/api/users/me/zipcode.json`, { zipCode });
    UserManager.requestUser().catch(() => {});
  },
};

function isDue(): boolean {
  return (
    UserManager.getKind() === config.constants.USER_KIND &&
    !CookieManager.hasCookie('zipCodeModal') &&
    UserManager.getZipCode() === null &&
    UserManager.getCountry() === 'US'
  );
}
