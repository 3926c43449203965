import { commerce } from '@/lib/api';
import { Collection, type Model } from '@/lib/framework';
import type { ShippingMethod } from '@/modules/shop/shared/models/CheckoutModel';
import { CartModel } from '@/shared/models/CartModel';

interface Answer {
  STANDARD?: { shipping_methods?: ShippingMethod[] };
}

/** The ways in which the present cart can reach the address of its checkout. */
export class ShippingMethodsCollection extends Collection<Model<ShippingMethod>> {
  override url = (): string => commerce`/checkout/${CartModel.getSingleton().id}/shipping-methods/`;

  override parse(answer: Answer): ShippingMethod[] {
    return answer.STANDARD?.shipping_methods ?? [];
  }
}
