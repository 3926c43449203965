import { commerce } from '@/lib/api';
import { Collection, type Model } from '@/lib/framework';
import type { ShippingMethod } from '@/modules/shop/shared/models/CheckoutModel';
import { CartModel } from '@/shared/models/CartModel';

interface Answer {
  STANDARD?: { shipping_methods?: ShippingMethod[] };
}

/** The shipping methods for the current cart and its shipping address. */
export class ShippingMethodsCollection extends Collection<Model<ShippingMethod>> {
  override url = (): string => commerce`/checkout/${CartModel.getSingleton().id}/shipping-methods/`;

  override parse(answer: Answer): ShippingMethod[] {
    return answer.STANDARD?.shipping_methods ?? [];
  }
}
