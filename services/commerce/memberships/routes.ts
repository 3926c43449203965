import { type Call, field, found, routes, signedIn } from '../../http.ts';
import type { Membership } from './state.ts';

const own = (c: Call): Membership[] => c.var.world.memberships.get(signedIn(c).id) ?? [];

export const memberships = routes()
  .get('/membership/user/:user', (c) => c.json(own(c)))
  .post('/membership', (c) => {
    for (const membership of own(c)) membership.wallet_card_id = Number(field(c, 'wallet_card_id'));
    return c.json({}, 201);
  })
  .put('/membership/user/:user/membership/:id/cancel', (c) => {
    found(own(c).find(({ id }) => id === Number(c.req.param('id')))).status = 'cancelled';
    return c.json({});
  });
