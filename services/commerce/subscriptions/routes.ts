/*
 * Lists the auto-deliveries of the signed-in account, and stops or resumes one of them. New ones
 * don't start here but when an order is placed.
 */
import { field, own, refuse, type SignedInCall, signedInRoutes } from '../../http.ts';
import { pictureAddress } from '../cart/record.ts';
import type { Subscription } from './state.ts';

/**
 * Makes a copy without the owner and with a full picture address, so the stored subscription keeps
 * its own path.
 */
function record(c: SignedInCall, { owner: _, ...subscription }: Subscription) {
  const { name, thumbnail_image } = subscription.product;
  return { ...subscription, product: { name, thumbnail_image: pictureAddress(c, thumbnail_image) } };
}

export const signedIn = signedInRoutes()
  .get('/repeat_delivery', (c) =>
    c.json(c.var.world.subscriptions.of(c.var.account.id).map((subscription) => record(c, subscription))),
  )
  .put('/repeat_delivery/:id', (c) => {
    const subscription = own(c, c.var.world.subscriptions);
    const status = field(c, 'status');
    // Checked before anything is assigned, so a wrong status leaves the subscription as it was.
    if (status !== 'A' && status !== 'C') refuse(400, 'Please say whether it goes on.');
    Object.assign(subscription, { status, reason: field(c, 'reason') });
    return c.json(record(c, subscription));
  });
