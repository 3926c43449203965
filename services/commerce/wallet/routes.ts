import {
  type Call,
  field,
  found,
  named,
  own,
  refuse,
  routes,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import type { CardSession } from './state.ts';

/**
 * Returns a session and the address of its card page.
 * The card page has another host name than the app, so that the app can't read the card details.
 */
function answerOf({ id }: CardSession, address: string) {
  const page = new URL(`/-/card-page/${id}`, address);
  if (page.hostname === 'localhost') page.hostname = '127.0.0.1';
  return { SessionId: id, RequestURL: page.href };
}

const paysMembership = (c: SignedInCall, card: number): boolean =>
  !!c.var.world.memberships
    .get(c.var.account.id)
    ?.some(({ status, wallet_card_id }) => status === 'active' && wallet_card_id === card);

export const signedIn = signedInRoutes()
  .get('/payment/wallet', (c) =>
    c.json(
      c.var.world.wallet
        .of(c.var.account.id)
        .map((card) => ({ ...card, is_membership_card: paysMembership(c, card.id) })),
    ),
  )
  .post('/payment/wallet/init-session', (c) =>
    c.json(answerOf(c.var.world.wallet.open(field(c, 'ReturnURL'), c.var.account.id), c.req.url)),
  )
  .post('/payment/wallet/new-token', (c) => {
    const { wallet } = c.var.world;
    const session = found(wallet.session(field(c, 'SessionID')));
    if (session.owner !== c.var.account.id) refuse(403, 'This session belongs to someone else.');
    return c.json(wallet.save(session) ?? refuse(400, 'No card was entered.'), 201);
  })
  .patch('/payment/wallet/:id', (c) => {
    c.var.world.wallet.makeDefault(own(c, c.var.world.wallet));
    return c.json({});
  })
  .delete('/payment/wallet/:id', (c) => {
    c.var.world.wallet.remove(own(c, c.var.world.wallet));
    return c.json({});
  });

const checkoutOf = (c: Call) => c.var.world.checkouts.of(named(c, c.var.world.shop.carts, 'cart'));

export const guests = routes()
  .post('/payment/init-session', (c) =>
    c.json(answerOf(c.var.world.wallet.open(field(c, 'ReturnURL')), c.req.url)),
  )
  // The phone app sends the next two requests with the data from the response to `/checkout/:cart/payment`.
  .post('/checkout/:cart/billing-address', (c) => {
    Object.assign(checkoutOf(c), { billing_address: c.var.call.body });
    return c.json({});
  })
  .post('/checkout/:cart/payment-method', (c) => {
    Object.assign(checkoutOf(c), { payment_method: c.var.call.body });
    return c.json({});
  });
