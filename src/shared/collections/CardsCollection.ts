/*
 * Loads the saved cards from the address in `wallet` and copies the list to `localStorage` after
 * each sync. Removing a card and choosing the default share one request helper, which names
 * `wallet` as stale and leaves the models held here as they are.
 */
import { segment, send } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { Card } from '@/models/card';
import { wallet } from '@/shared/utils/cardSession';

/** The payment cards that the signed-in customer has saved at the e-commerce service. */
export class CardsCollection extends Collection<Card> {
  override url = (): string => wallet;

  override preinitialize(): void {
    this.model = Card;
  }

  override initialize(): void {
    this.on('sync', () => localStorage.setItem('wallet', JSON.stringify(this)));
  }

  removeCard(id: string | number) {
    return this.setDefaultCardOrRemoveCard('DELETE', id);
  }

  setDefaultCard(id: string | number) {
    return this.setDefaultCardOrRemoveCard('PATCH', id, { is_default: true });
  }

  private setDefaultCardOrRemoveCard(method: 'DELETE' | 'PATCH', id: string | number, change = {}) {
    return send(`${wallet}${segment(id)}/`, change, { method, stale: [wallet] });
  }
}
