import {
  memberShare,
  products,
  type Product as ShelfProduct,
  type Variant,
} from '../../library/products/index.ts';
import { dollars } from '../money.ts';
import type { Product } from './state.ts';

function offer(product: ShelfProduct, { id, price, stock }: Variant): Product {
  const { slug, name, prescription, repeatWeeks = [], variants, storesOnly } = product;
  // Each label has its own entry, because the app shows only the first label of an entry in the cart.
  const values = variants.flatMap((variant) =>
    Object.entries(variant.values).map(([label, value]) => ({
      variant_id: variant.id,
      values: { [label]: value },
    })),
  );
  return {
    id,
    name,
    slug,
    thumbnail_image: `/-/commerce/prod/pictures/${product.id}`,
    unit_price: dollars(price * memberShare),
    list_price: price,
    is_rx: !!prescription,
    is_rx_food: prescription === 'food',
    is_rx_pharma: prescription === 'medicine',
    repeat_delivery_eligible_ind: repeatWeeks.length > 0,
    repeat_delivery_available_intervals: repeatWeeks.map((value) => ({ value, unit: 'weeks' })),
    ...(values.length && { variants: { values } }),
    stock: storesOnly ? 0 : stock,
  };
}

/** Returns everything that the shop sells. Each size or color of a product is a separate item. */
export const seeds = (): Product[] =>
  products.flatMap((product) => product.variants.map((variant) => offer(product, variant)));
