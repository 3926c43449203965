import { config } from '@/config';
import { ResponseCache } from '@/lib/responseCache';
import { phone } from '@/platform/phone';
import { wallet } from '@/shared/utils/cardSession';
import { TokenManager } from '@/tokenmanager';
import { UrlManager } from '@/util/UrlManager';

const cardEntryPage = `${config.constants.APP_URL}/webview/payment.html`;
const pollInterval = 500;

/**
 * Lets customers of the phone app enter a card. Opens a page of our web site in a browser window over the app, and
 * resolves to true when that page has saved the card, or to false when the customer closes the window. `route` tells
 * the page whether the card is for the account only, or also for the current checkout.
 */
export function enterCardOnPhone(query: { route: 'account' | 'checkout' } & Record<string, string>) {
  const address = UrlManager.addParamsToUrl(cardEntryPage, query);
  const browser = phone().browser!.open(address, '_blank', 'location=yes');
  return new Promise<boolean>((resolve) => {
    let timer: number | undefined;
    let isOver = false;
    const finish = (isSaved: boolean) => {
      isOver = true;
      window.clearInterval(timer);
      if (isSaved) ResponseCache.removeBelow(wallet);
      resolve(isSaved);
    };
    const poll = async () => {
      const isSaved = await browser.run("localStorage.getItem('isCardSaved')");
      if (!isSaved || isOver) return;
      finish(true);
      browser.close();
    };
    browser.onClose(() => finish(false));
    browser.onLoadStop(async () => {
      window.clearInterval(timer);
      // A link may have opened another site in the window. Only our own page may get the access token.
      const shown = String(await browser.run('location.href'));
      if (isOver || shown.split('?')[0] !== cardEntryPage) return;
      await browser.run("localStorage.removeItem('isCardSaved')");
      await browser.run(`startCardEntry(${JSON.stringify(TokenManager.getToken())})`);
      window.clearInterval(timer);
      if (!isOver) timer = window.setInterval(poll, pollInterval);
    });
  });
}
