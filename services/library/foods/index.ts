/*
 * Turns the lines of dog and cat food into one flat list, in which each recipe is merged with the
 * data of its line. Ids, slugs, preferences and sizes are worked out once, when the module loads,
 * so a lookup only searches the finished list.
 */
import { catLines } from './cats.ts';
import { dogLines } from './dogs.ts';
import type { Line, Recipe, Wish } from './line.ts';

export { foodWishes } from './line.ts';

/** The sizes in which a food is sold: name, weight, unit, and price compared with the default size. */
const packSizes = {
  dog: {
    dry: [
      ['5 LB', 5, 'LB', 0.45],
      ['15 LB', 15, 'LB', 1],
      ['30 LB', 30, 'LB', 1.75],
    ],
    wet: [
      ['6 cans', 78, 'OZ', 0.55],
      ['12 cans', 156, 'OZ', 1],
    ],
    freeze_dried: [
      ['14 OZ', 14, 'OZ', 1],
      ['25 OZ', 25, 'OZ', 1.6],
    ],
  },
  cat: {
    dry: [
      ['3 LB', 3, 'LB', 0.55],
      ['7 LB', 7, 'LB', 1],
      ['14 LB', 14, 'LB', 1.75],
    ],
    wet: [
      ['12 pieces', 36, 'OZ', 0.55],
      ['24 pieces', 72, 'OZ', 1],
    ],
    freeze_dried: [['8 OZ', 8, 'OZ', 1]],
  },
} satisfies Record<Line['petType'], Record<Line['form'], [string, number, 'LB' | 'OZ', number][]>>;

export interface Food extends Recipe, Omit<Line, 'recipes'> {
  /**
   * Follows from the recipe's place in its list, so inserting or moving a recipe changes the ids
   * of those behind it.
   */
  id: number;
  slug: string;
  /** Each size has its own id. The default size costs the `price` of the recipe. */
  sizes: { id: number; name: string; weight: number; unit: 'LB' | 'OZ'; price: number; isDefault: boolean }[];
  preferences: Wish<'dietary_preferences'>[];
  gluten: boolean;
}

/**
 * NFD splits an accented letter into letter and mark, and the filter drops the mark: “Pâté & Rice”
 * becomes `pate-rice`.
 */
const slugOf = (...names: string[]): string =>
  names
    .join(' ')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9 ]/g, '')
    .replace(/ +/g, '-');

/**
 * A recipe at 39.99 costs Math.round(39.99 × 0.45) − 0.01 = 17.99 in the 5 LB bag.
 */
const numbered = (lines: Line[], first: number): Food[] =>
  lines
    .flatMap(({ recipes, ...line }) => recipes.map((recipe) => ({ ...line, ...recipe })))
    .map((food, place) => {
      // Steps of ten leave room for nine sizes: place 2 after 20000 gives 20020, with sizes from
      // 20021.
      const id = first + place * 10;
      // False without a grain, so such a food counts as both grain-free and gluten-free.
      const gluten = food.grain === 'wheat' || food.grain === 'barley';
      return {
        ...food,
        id,
        slug: slugOf(food.brand, food.name, ...(food.form === 'dry' ? [] : [food.form.replace('_', ' ')])),
        gluten,
        preferences: [
          ...(food.grain ? [] : ['grain_free' as const]),
          ...(gluten ? [] : ['gluten_free' as const]),
          ...(food.extra ? [food.extra] : []),
        ],
        sizes: packSizes[food.petType][food.form].map(([name, weight, unit, share], index) => ({
          id: id + index + 1,
          name,
          weight,
          unit,
          price: share === 1 ? food.price : Math.round(food.price * share) - 0.01,
          isDefault: share === 1,
        })),
      };
    });

/**
 * Dog foods would run into the ids of cat foods after 500 recipes.
 */
export const foods: Food[] = [...numbered(dogLines, 20000), ...numbered(catLines, 25000)];

/** Finds a food by its id, or by the id of one of its sizes. */
export const findFood = (id: number): Food | undefined =>
  foods.find((food) => food.id === id || food.sizes.some((size) => size.id === id));
