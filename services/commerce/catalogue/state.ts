import { Records } from '../../records.ts';
import type { Members } from '../../world.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    /** What can be put into a cart: a product without variants, or one variant. */
    catalogue: Records<Product>;
  }
}

export const members: Members = {
  catalogue: () => new Records(seeds()),
};

/** What the shop sells, as a line of a cart shows it. */
export interface Product {
  id: number;
  name: string;
  slug: string;
  /** A path on this server. */
  thumbnail_image: string;
  /** What people pay; the product page calls it `member_price`. */
  unit_price: number;
  /** `guest_price` there. */
  list_price: number;
  is_rx: boolean;
  is_rx_food: boolean;
  is_rx_pharma: boolean;
  repeat_delivery_eligible_ind: boolean;
  repeat_delivery_available_intervals: { value: number; unit: 'days' | 'weeks' | 'months' }[];
  variants?: { values: { variant_id: number; values: Record<string, string> }[] };
  stock: number;
}
