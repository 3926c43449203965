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

/** A saved card, as the shop shows it. */
export interface WalletCard {
  id: number;
  owner: number;
  nickname: string;
  card_name: string;
  lastfour: string;
  is_default: boolean;
}

type NewCard = Pick<WalletCard, 'nickname' | 'card_name' | 'lastfour'>;

/** One visit to the hosted card page. */
export interface CardSession {
  id: string;
  /** Where the page goes when it is done. */
  returnAddress: string;
  /** Whose wallet the card is for; a guest has none. */
  owner?: number;
  /** What the person entered, once the bank accepted it. */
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

/** The cards that people saved, and the sessions in which they enter new ones. */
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

  /** Keeps the card of a session, which is over then; nothing when none was entered. */
  save({ id, owner, card }: CardSession): WalletCard | undefined {
    if (!card || !owner) return undefined;
    this.sessions.delete(id);
    return this.add({ ...card, id: newId(), owner, is_default: !this.of(owner).length });
  }

  makeDefault(chosen: WalletCard): void {
    for (const card of this.of(chosen.owner)) card.is_default = card === chosen;
  }
}
