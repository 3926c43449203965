import '@/styles/main.scss';
import $ from 'jquery';
import { phrases } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import reasons from '../../phrases/en-US/core.json';

/** What the page does with a card, by the `route` of its address. It gets the address's other values. */
interface Variant {
  onCreate(options: Record<string, string>): Promise<unknown>;
}

declare global {
  /** The phone app calls this once the page has loaded: the access token stands in no address. */
  var startCardEntry: (token: string) => Promise<void>;
}

// No start-up loads them here.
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
    // The app looks for this, and closes the window.
    localStorage.setItem('isCardSaved', 'true');
  } catch {
    ErrorManager.renderModalError('Something wrong occurred, please try again!');
  }
};
