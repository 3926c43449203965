import { config } from '@/config';
import { loadScript } from '@/platform/scripts';

const { CARD_PAYMENT_SCRIPT, WALLET_SCRIPT, PAYPAL_CLIENT_ID_PRODUCTION } = config.constants;

/** The data of a card, as people have typed it. */
export interface Card {
  number: string;
  name: string;
  exp_month: string;
  exp_year: string;
  cvc: string;
}

/** The reason why the card service refuses a card. `param` is the field with the error. */
export interface CardRefusal {
  message: string;
  param?: keyof Card;
}

/** The functions of the script at the address in the setting `CARD_PAYMENT_SCRIPT`. */
interface CardService {
  setKey(key: string): void;
  /** Returns a token that stands for the card. Rejects with a `CardRefusal`. */
  makeToken(card: Card): Promise<string>;
}

export interface WalletHandlers {
  /** Returns the order. The wallet asks for it at each press of its button. */
  createOrder(): object;
  /** Called when people have agreed in the wallet's window. No money is reserved before `authorize` is called. */
  onApprove(approval: { orderID: string }, authorize: () => Promise<object>): void;
}

/** The functions of the script at the address in the setting `WALLET_SCRIPT`. */
interface Wallet {
  drawButtons(element: Element, handlers: WalletHandlers): void;
}

declare global {
  var cardPayments: CardService | undefined;
  var walletPayments: Wallet | undefined;
}

export async function loadCardService(): Promise<CardService> {
  await loadScript(CARD_PAYMENT_SCRIPT);
  return cardPayments!;
}

/** Draws the wallet's buttons. Rejects when the wallet can't be loaded; people can then still pay by card. */
export async function drawWalletButtons(element: Element, handlers: WalletHandlers): Promise<void> {
  const query = new URLSearchParams({
    'client-id': PAYPAL_CLIENT_ID_PRODUCTION,
    intent: 'authorize',
    commit: 'true',
    'disable-funding': 'card',
  });
  await loadScript(`${WALLET_SCRIPT}?${query}`);
  walletPayments!.drawButtons(element, handlers);
}
