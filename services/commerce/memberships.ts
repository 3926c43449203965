/*
 * Lets a signed-in customer see their memberships, change the card that pays them and cancel one.
 * The handlers find the list by the id of the signed-in account and change its entries in place,
 * so the next request sees the result.
 */
import { type Call, field, found, routes, signedIn } from '../http.ts';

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

/** The memberships of each account, by its id. */
export type Memberships = Map<number, Membership[]>;

/**
 * Each call builds a new object. The routes change memberships in place, so a shared one would
 * carry changes from one world to another.
 */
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

/**
 * The account comes from the sign-in, not from the user in the path. One without memberships gets
 * an empty list.
 */
const own = (c: Call): Membership[] => c.var.world.memberships.get(signedIn(c).id) ?? [];

export const memberships = routes()
  .get('/membership/user/:user', (c) => c.json(own(c)))
  .post('/membership', (c) => {
    for (const membership of own(c)) membership.wallet_card_id = Number(field(c, 'wallet_card_id'));
    return c.json({}, 201);
  })
  .put('/membership/user/:user/membership/:id/cancel', (c) => {
    // A cancelled membership stays in the list, with only its status changed.
    found(own(c).find(({ id }) => id === Number(c.req.param('id')))).status = 'cancelled';
    return c.json({});
  });
