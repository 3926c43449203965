import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The memberships of each account, by its id. */
    memberships: Map<number, Membership[]>;
  }
}

export const members: Members = {
  memberships: () => new Map(),
};

/** An in-store membership and the saved card that pays it. */
export interface Membership {
  id: number;
  status: 'active' | 'expired' | 'cancelled';
  wallet_card_id: number;
  wallet_card: { card_name: string; nickname: string; lastfour: string };
  membership_type: {
    sku_id: string;
    price_amount: number;
    next_payment_date: string;
    pricing_frequency: 'D' | 'W' | 'M' | 'A';
  };
}

export const yearlyMembership = (): Membership => ({
  id: 71,
  status: 'active',
  wallet_card_id: 81,
  wallet_card: { card_name: 'Visa', nickname: 'Groceries', lastfour: '4242' },
  membership_type: {
    sku_id: 'MEMBER-YEAR',
    price_amount: 49,
    next_payment_date: '2027-03-01',
    pricing_frequency: 'A',
  },
});
