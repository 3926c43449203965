import { membershipTypes } from '../../commerce/memberships/state.ts';
import { answer, field, refuseAny, signedInRoutes } from '../../http.ts';
import { newId } from '../../records.ts';

/** Starts a membership in the program of Brindlo's stores. All other requests about it go to the e-commerce service. */
export const signedIn = signedInRoutes().post('/api/users/membership', (c) => {
  const { account, world } = c.var;
  const card = world.wallet.of(account.id).find(({ id }) => id === Number(field(c, 'wallet_id')));
  const type = membershipTypes.find(({ sku_id }) => sku_id === field(c, 'membership_id'));
  refuseAny({ wallet_id: !card && 'Unknown card.', membership_id: !type && 'Unknown membership.' });
  world.memberships.set(account.id, [
    {
      id: newId(),
      status: 'active',
      wallet_card_id: card!.id,
      wallet_card: card!,
      membership_type: { ...type!, next_payment_date: world.clock.dayIn(30) },
    },
  ]);
  account.has_membership = true;
  return answer(c, {});
});
