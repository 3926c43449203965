import type { Call } from '../../../http.ts';
import { foods } from '../../../library/foods/index.ts';
import { brands, memberShare, type Product } from '../../../library/products/index.ts';
import { pictureAddress } from '../../cart/record.ts';
import { dollars } from '../../money.ts';
import { trailTo } from '../shelves/record.ts';

/** Returns the variant with this id, or the default variant. */
export const variantOf = ({ variants }: Product, id?: number) =>
  variants.find((variant) => variant.id === id) ?? variants.find(({ isDefault }) => isDefault)!;

export const memberPrice = (product: Product, id?: number): number =>
  dollars(variantOf(product, id).price * memberShare);

/** Returns a product for a response. With the id of a variant, it has that variant's price and details. */
export function productRecord(c: Call, product: Product, id = product.id) {
  const { slug, name, details, guide, prescription, repeatWeeks = [], storesOnly, variants } = product;
  const brand = brands.find((one) => one.name === product.brand)!;
  const picture = pictureAddress(c, `/-/commerce/prod/pictures/${product.id}`);
  const { price, values } = variantOf(product, id);
  return {
    id,
    sku: id,
    slug,
    name,
    brand: brand.id,
    brand_name: brand.name,
    brand_slug: brand.slug,
    category_breadcrumbs: [trailTo(product.category)],
    images: [{ url_thumbnail: picture }],
    thumbnail_image: picture,
    status: storesOnly ? 'In-Store' : 'Available',
    member_price: memberPrice(product, id),
    guest_price: price,
    repeat_delivery_eligible_ind: repeatWeeks.length > 0,
    repeat_delivery_available_intervals: repeatWeeks.map((value) => ({ value, unit: 'weeks' })),
    is_rx_food: prescription === 'food',
    is_rx_pharma: prescription === 'medicine',
    pharmainfo: guide && {
      html: guide.map((one) => `<h3>${one.question}</h3><p>${one.answer}</p>`).join(''),
    },
    long_description: product.description,
    traits: Object.entries(details).map(([label, value]) => ({
      code: label.toUpperCase().replaceAll(' ', '_'),
      label,
      value,
    })),
    weight: values['Weight'] ?? '',
    variants: variants.some((variant) => variant.id === product.id) ? [] : family(product),
    bestseller: !!product.bestseller,
    rating: product.rating,
    score: foods.find((food) => food.id === product.id)?.score,
  };
}

const family = ({ variants }: Product) => ({
  labels: [...new Set(variants.flatMap(({ values }) => Object.keys(values)))],
  values: variants.map(({ id, isDefault, values }) => ({ variant_id: id, default: isDefault, values })),
});
