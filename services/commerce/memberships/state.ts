import type { Clock } from '../../clock.ts';
import { people } from '../../seeds/people.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The memberships of each account, by its id. */
    memberships: Map<number, Membership[]>;
  }
}

export const members: Members = {
  memberships: ({ clock }) => new Map([[people.grace.id, [yearlyMembership(clock)]]]),
};

/** A customer's membership in the program of Brindlo's stores, and the saved card that pays for it. */
export interface Membership {
  id: number;
  status: 'active' | 'expired' | 'past_due' | 'cancelled';
  wallet_card_id: number;
  wallet_card: { card_name: string; nickname: string; lastfour: string };
  membership_type: MembershipType & { next_payment_date: string };
}

interface MembershipType {
  sku_id: string;
  price_amount: number;
  pricing_frequency: 'D' | 'W' | 'M' | 'A';
}

/** The memberships that exist. The app's page for new members always sells the first one. */
export const membershipTypes: MembershipType[] = [
  { sku_id: 'MEMBER-MONTH', price_amount: 19, pricing_frequency: 'M' },
  { sku_id: 'MEMBER-YEAR', price_amount: 49, pricing_frequency: 'A' },
];

export const yearlyMembership = (clock: Clock): Membership => ({
  id: 71,
  status: 'active',
  wallet_card_id: 83,
  wallet_card: { card_name: 'Visa', nickname: 'Groceries', lastfour: '4242' },
  membership_type: { ...membershipTypes[1]!, next_payment_date: clock.dayIn(66) },
});
