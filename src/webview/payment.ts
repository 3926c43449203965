import '@/styles/main.scss';
import $ from 'jquery';
import { phrases } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import reasons from '../../phrases/en-US/core.json';

/** A module that saves the card. `route` in the query chooses the module, and `onCreate` gets the other parameters. */
interface Variant {
  onCreate(options: Record<string, string>): Promise<unknown>;
}

declare global {
  /**
   * The phone app calls this when the page has loaded. It passes the access token here, so that no address contains it.
   */
  var startCardEntry: (token: string) => Promise<void>;
}

// The texts of error messages. Other pages get them when the app starts, which doesn't happen here.
phrases.extend(reasons);

const variants = import.meta.glob<Variant>('./*/newPaymentMethod.ts');
let isStarted = false;

globalThis.startCardEntry = async (token) => {
  if (isStarted) return;
  isStarted = true;
  $.ajaxSetup({ headers: { Authorization: `token ${token}` } });
  const { route, ...options } = Object.fromEntries(new URLSearchParams(location.search));
  try {
    const variant = await variants[`./${route === 'account' ? route : 'checkout'}/newPaymentMethod.ts`]!();
    await variant.onCreate(options);
    // The phone app waits for this entry, and then closes the window.
    localStorage.setItem('isCardSaved', 'true');
  } catch {
    ErrorManager.renderModalError('Something wrong occurred, please try again!');
  }
};
