/*
 * Serves the membership types and lets signed-in customers manage their own memberships. Changes
 * go straight into the stored objects.
 */
import { field, found, refuse, type SignedInCall, signedInRoutes } from '../../http.ts';
import { type Membership, membershipTypes } from './state.ts';

const own = (c: SignedInCall): Membership[] => c.var.world.memberships.get(c.var.account.id) ?? [];

export const signedIn = signedInRoutes()
  .get('/membership/types', (c) => c.json(membershipTypes))
  .get('/membership/user/:user', (c) => c.json(own(c)))
  .post('/membership', (c) => {
    const id = Number(field(c, 'wallet_card_id'));
    // Searching only the account's own wallet keeps customers from paying with a card of someone
    // else.
    const card = c.var.world.wallet.of(c.var.account.id).find((saved) => saved.id === id);
    if (!card) refuse(400, 'Please choose a card.');
    // The id and the card details are set together, so that they keep describing the same card.
    for (const membership of own(c)) Object.assign(membership, { wallet_card_id: id, wallet_card: card });
    return c.json({}, 201);
  })
  .put('/membership/user/:user/membership/:id/cancel', (c) => {
    found(own(c).find(({ id }) => id === Number(c.req.param('id')))).status = 'cancelled';
    c.var.account.has_membership = false;
    return c.json({});
  });
