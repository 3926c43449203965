import { newId, Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    wallet: Wallet;
  }
}

export const members: Members = {
  wallet: () => new Wallet(),
};

/** A card that a customer has saved. */
export interface WalletCard {
  id: number;
  owner: number;
  nickname: string;
  card_name: string;
  lastfour: string;
  is_default: boolean;
}

type NewCard = Pick<WalletCard, 'nickname' | 'card_name' | 'lastfour'>;

/** A customer's visit to the hosted page for entering a card. */
export interface CardSession {
  id: string;
  /** The address of the app that the card page opens at the end. */
  returnAddress: string;
  /** The id of the account that saves the card. A guest has none. */
  owner?: number;
  /** The card that the customer entered, after the bank has accepted it. */
  card?: NewCard;
}

const saved = (
  id: number,
  owner: number,
  nickname: string,
  card_name: string,
  lastfour: string,
): WalletCard => ({
  id,
  owner,
  nickname,
  card_name,
  lastfour,
  is_default: false,
});

/** The cards that customers have saved, and their visits to the page for entering new ones. */
export class Wallet extends Records<WalletCard> {
  private sessions = new Map<string, CardSession>();

  constructor() {
    super([
      saved(81, people.emma.id, 'Groceries', 'Visa', '4242'),
      saved(82, people.emma.id, '', 'Mastercard', '5100'),
      saved(83, people.grace.id, 'Groceries', 'Visa', '4242'),
      saved(84, people.grace.id, 'Pets', 'Mastercard', '5454'),
    ]);
    this.makeDefault(this.find(81)!);
    this.makeDefault(this.find(83)!);
  }

  of(owner: number): WalletCard[] {
    return this.list.filter((card) => card.owner === owner);
  }

  open(returnAddress: string, owner?: number): CardSession {
    const session = { id: `cards-${newId()}`, returnAddress, owner };
    this.sessions.set(session.id, session);
    return session;
  }

  session(id: unknown): CardSession | undefined {
    return this.sessions.get(String(id));
  }

  /**
   * Saves the card that was entered in a session, and ends the session.
   * Returns undefined when there is no card to save.
   */
  save({ id, owner, card }: CardSession): WalletCard | undefined {
    if (!card || !owner) return undefined;
    this.sessions.delete(id);
    return this.add({ ...card, id: newId(), owner, is_default: !this.of(owner).length });
  }

  makeDefault(chosen: WalletCard): void {
    for (const card of this.of(chosen.owner)) card.is_default = card === chosen;
  }
}
