import { config } from '@/config';
import { loadScript } from '@/platform/scripts';

const { CARD_PAYMENT_SCRIPT, WALLET_SCRIPT, PAYPAL_CLIENT_ID_PRODUCTION } = config.constants;

/** The card fields, as typed. */
export interface Card {
  number: string;
  name: string;
  exp_month: string;
  exp_year: string;
  cvc: string;
}

/** Why the card service refuses a card; `param` is the field at fault. */
export interface CardRefusal {
  message: string;
  param?: keyof Card;
}

/** What the script offers that the setting CARD_PAYMENT_SCRIPT names. */
interface CardService {
  setKey(key: string): void;
  /** A token that stands for the card; rejects with a `CardRefusal`. */
  makeToken(card: Card): Promise<string>;
}

export interface WalletHandlers {
  /** What the person is about to pay, asked for at each press. */
  createOrder(): object;
  /** The person agreed; nothing is held until `authorize` runs. */
  onApprove(approval: { orderID: string }, authorize: () => Promise<object>): void;
}

/** What the script offers that the setting WALLET_SCRIPT names. */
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

/** Fails when the wallet can't be loaded: people pay by card then. */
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
