import { newId } from '../records.ts';
import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    paymentProviders: PaymentProviders;
  }
}

export const members: Members = {
  paymentProviders: () => new PaymentProviders(),
};

interface WalletOrder {
  id: string;
  /** In dollars. */
  amount: number;
  isAuthorized: boolean;
}

/** The state of the card service and the wallet. Brindlo's own API charges cards and wallets here. */
export class PaymentProviders {
  /** The number of each card, by its token. */
  private cards = new Map<string, string>();
  private refusedOnce = new Set<string>();
  orders: WalletOrder[] = [];

  addCard(number: string): string {
    const token = `card-${newId()}`;
    this.cards.set(token, number);
    return token;
  }

  last4(token: string): string | undefined {
    return this.cards.get(token)?.slice(-4);
  }

  /** Charges a card. Returns false when the bank refuses it, which happens once to each card that ends in 0003. */
  chargeCard(token: string): boolean {
    const number = this.cards.get(token)!;
    if (!number.endsWith('0003') || this.refusedOnce.has(number)) return true;
    this.refusedOnce.add(number);
    return false;
  }

  addOrder(amount: number): WalletOrder {
    const order = { id: `order-${newId()}`, amount, isAuthorized: false };
    this.orders.push(order);
    return order;
  }

  /** Whether the wallet pays this amount. Its owner must have authorized the order for at least this amount. */
  chargeWallet(id: string, amount: number): boolean {
    return this.orders.some((order) => order.id === id && order.isAuthorized && order.amount >= amount);
  }
}
