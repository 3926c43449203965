import { field, found, type SignedInCall, signedInRoutes } from '../../http.ts';
import type { Membership } from './state.ts';

const own = (c: SignedInCall): Membership[] => c.var.world.memberships.get(c.var.account.id) ?? [];

export const signedIn = signedInRoutes()
  .get('/membership/user/:user', (c) => c.json(own(c)))
  .post('/membership', (c) => {
    for (const membership of own(c)) membership.wallet_card_id = Number(field(c, 'wallet_card_id'));
    return c.json({}, 201);
  })
  .put('/membership/user/:user/membership/:id/cancel', (c) => {
    found(own(c).find(({ id }) => id === Number(c.req.param('id')))).status = 'cancelled';
    return c.json({});
  });
