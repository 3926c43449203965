import { Records } from '../../records.ts';
import type { Members } from '../../world.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    /** Everything that can be put into a cart: products without variants, and single variants of the other products. */
    catalogue: Records<Product>;
  }
}

export const members: Members = {
  catalogue: () => new Records(seeds()),
};

/** A product or variant, with everything that a line of the cart shows about it. */
export interface Product {
  id: number;
  name: string;
  slug: string;
  /** A path on this server. */
  thumbnail_image: string;
  /** The price that customers pay. Responses for the product page call it `member_price`. */
  unit_price: number;
  /** The regular price, which the app shows crossed out. Responses for the product page call it `guest_price`. */
  list_price: number;
  is_rx: boolean;
  is_rx_food: boolean;
  is_rx_pharma: boolean;
  repeat_delivery_eligible_ind: boolean;
  repeat_delivery_available_intervals: { value: number; unit: 'days' | 'weeks' | 'months' }[];
  variants?: { values: { variant_id: number; values: Record<string, string> }[] };
  stock: number;
}
