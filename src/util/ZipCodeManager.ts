import { config } from '@/config';
import { api, send } from '@/lib/api';
import { isDialogOpen } from '@/lib/dialogs';
import { DAY } from '@/lib/durations';
import { CookieManager } from '@/util/CookieManager';
import { UserManager } from '@/util/UserManager';

/** Asks owners in the United States for a missing zip code, at most once in 30 days a browser. */
export const ZipCodeManager = {
  async checkHasZipCode(): Promise<void> {
    if (!isDue()) return;
    const { ZipCodeModal } = await import('@/views/ZipCodeModal');
    // What people do in another dialog comes first.
    if (isDialogOpen()) return void window.setTimeout(ZipCodeManager.checkHasZipCode, 3000);
    if (!isDue()) return;
    new ZipCodeModal({ onSend: ZipCodeManager.registerZipcode }).show();
    CookieManager.addCookie('zipCodeModal', 'true', 30 * DAY);
  },

  /** Sends the dialog's zip code, and asks for the record that has it now. */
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
