import { type Food, foods } from '../../library/foods/index.ts';

/** The filters of a food search, as they come in the query of the address. */
export type Query = Partial<
  Record<
    | 'pet_type'
    | 'lifestage'
    | 'form'
    | 'proteins'
    | 'dietary_preferences'
    | 'special_needs'
    | 'search'
    | 'ordering',
    string
  >
>;

export interface RankedFood extends Food {
  /** How well the food suits the pet, from 0 to 100. */
  fit: number;
  price: number;
}

const list = (text = ''): string[] => text.split(',').filter(Boolean);

/** Returns the foods that match the query. The best food comes first, unless the query asks for an order by price. */
export function rank(query: Query): RankedFood[] {
  const ranked = foods
    .filter((food) => suits(food, query))
    .map((food) => ({ ...food, fit: fitOf(food, query) }));
  const byPrice = query.ordering === 'guest_price' ? 1 : query.ordering === '-guest_price' ? -1 : 0;
  return ranked.sort((one, other) => byPrice * (one.price - other.price) || other.fit - one.fit);
}

function suits(food: Food, query: Query): boolean {
  const { pet_type, lifestage, form, special_needs, search = '' } = query;
  const proteins = list(query.proteins);
  const name = `${food.brand} ${food.name}`.toLowerCase();
  return (
    (!pet_type || food.petType === pet_type) &&
    (!lifestage || food.stage === lifestage) &&
    (!form || food.form === form) &&
    (!special_needs || food.need === special_needs) &&
    // A search with a `lifestage` is for a certain pet.
    // It finds a prescription food only if the owner has chosen the special need that the food treats.
    (!lifestage || !food.prescription || food.need === special_needs) &&
    (!proteins.length || food.proteins.some((protein) => proteins.includes(protein))) &&
    list(query.dietary_preferences).every((wish) => food.preferences.some((one) => one === wish)) &&
    search
      .toLowerCase()
      .split(/\s+/)
      .every((word) => name.includes(word))
  );
}

/** Returns the food's score. A food gets 3 points more when the owner has chosen all the proteins in it. */
function fitOf({ score, proteins }: Food, query: Query): number {
  const wanted = list(query.proteins);
  const isPure = wanted.length > 0 && proteins.every((protein) => wanted.includes(protein));
  return Math.min(100, score + (isPure ? 3 : 0));
}
