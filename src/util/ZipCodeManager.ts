import $ from 'jquery';
import { config } from '@/config';
import { api, withToken } from '@/lib/api';
import { hideDialog } from '@/lib/dialogs';
import { DAY } from '@/lib/durations';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { CookieManager } from '@/util/CookieManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';

/** Asks owners in the United States for a missing zip code, at most once in 30 days a browser. */
export const ZipCodeManager = {
  async checkHasZipCode(): Promise<void> {
    if (!isDue()) return;
    const { ZipCodeModal } = await import('@/views/ZipCodeModal');
    if (!isDue()) return;
    new ZipCodeModal({ onSend: ZipCodeManager.registerZipcode }).show();
    CookieManager.addCookie('zipCodeModal', 'true', 30 * DAY);
  },

  /** Sends the dialog's zip code. A refused one leaves the dialog open for another try. */
  async registerZipcode(): Promise<void> {
    const zipCode = $('#modalmanager #tessaron_form_zipCode').val();
    const address = withToken(api`/api/users/me/zipcode.json`);
    try {
      await whileLoading($.post(address, { zipCode }));
    } catch (failure) {
      ErrorManager.renderErrors(metaOf(failure), { container: '#modalmanager form' });
      return;
    }
    UserManager.requestUser().catch(() => {});
    hideDialog();
    ErrorManager.renderModalSuccess(t('update-zip-code-modal.success'));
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
