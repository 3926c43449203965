import { type Food, foods } from '../foods/index.ts';
import type { Product } from './product.ts';

const words = (keys: readonly string[]): string => keys.map((key) => key.replace('_', ' ')).join(', ');
const ages = { puppy_kitten: 'Growing pets', adult: 'Adults', senior: 'Seniors' };

const describe = ({ petType, proteins, grain, prescription }: Food): string =>
  `Complete food for ${petType}s, made with ${words(proteins)}${grain ? ` and ${grain}` : ', without grain'}.\nChange over slowly, within a week, and keep fresh water beside it.${prescription ? '\nFor pets whose vet has recommended it.' : ''}`;

/** The foods of the food tool as products of the shop. */
export const foodProducts: Product[] = foods.map((food, place) => ({
  id: food.id,
  slug: food.slug,
  name: `${food.brand} ${food.name}`,
  brand: food.brand,
  category: `${food.petType}-food`,
  pack: food.pack,
  description: describe(food),
  details: { 'Life stage': ages[food.stage], Form: words([food.form]), Protein: words(food.proteins) },
  variants: food.sizes.map(({ id, name, price, isDefault }) => ({
    id,
    values: { Weight: name },
    price,
    // Every eleventh food is sold out in all sizes, so that the shop has some examples of it.
    stock: place % 11 === 10 ? 0 : 24,
    isDefault,
  })),
  prescription: food.prescription ? 'food' : undefined,
  repeatWeeks: [2, 4, 6, 8],
  bestseller: food.score > 90,
  rating: Math.round(food.score / 10) / 2,
}));
