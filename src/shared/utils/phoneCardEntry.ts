import { config } from '@/config';
import { ResponseCache } from '@/lib/responseCache';
import { phone } from '@/platform/phone';
import { wallet } from '@/shared/utils/cardSession';
import { TokenManager } from '@/tokenmanager';
import { UrlManager } from '@/util/UrlManager';

const cardEntryPage = `${config.constants.APP_URL}/webview/payment.html`;
const pollInterval = 500;

/**
 * In the phone app a card is entered on a page of our web site, in a browser window over the app. True once the card is
 * saved and all else that the page does for its `route` is done; false when the person closes the window before.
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
      // Wherever a link has led the window: the token is for our own page alone.
      const shown = String(await browser.run('location.href'));
      if (isOver || shown.split('?')[0] !== cardEntryPage) return;
      await browser.run("localStorage.removeItem('isCardSaved')");
      await browser.run(`startCardEntry(${JSON.stringify(TokenManager.getToken())})`);
      window.clearInterval(timer);
      if (!isOver) timer = window.setInterval(poll, pollInterval);
    });
  });
}
