import type { Pack } from '../pictures/packs.ts';

/** The properties by which owners can filter foods, with the values that appear in page addresses. */
export const foodWishes = {
  form: ['dry', 'wet', 'freeze_dried'],
  proteins: ['chicken', 'turkey', 'duck', 'beef', 'lamb', 'salmon', 'whitefish'],
  special_needs: ['weight', 'stomach', 'joints', 'urinary', 'skin', 'teeth', 'kidneys'],
  dietary_preferences: ['grain_free', 'gluten_free', 'high_protein', 'few_ingredients'],
} as const;

export type Wish<Kind extends keyof typeof foodWishes> = (typeof foodWishes)[Kind][number];

export interface Recipe {
  name: string;
  stage: 'puppy_kitten' | 'adult' | 'senior';
  proteins: Wish<'proteins'>[];
  grain?: 'wheat' | 'barley' | 'oats' | 'rice';
  need?: Wish<'special_needs'>;
  /** A dietary preference that the food meets, besides those that follow from its `grain`. */
  extra?: Wish<'dietary_preferences'>;
  /** The quality of the food, from 0 to 100. */
  score: number;
  /** Kilocalories per cup. */
  calories: number;
  /** The price of the default size, in dollars. */
  price: number;
}

export interface Line {
  brand: string;
  petType: 'dog' | 'cat';
  form: Wish<'form'>;
  pack: Pack;
  prescription?: boolean;
  recipes: Recipe[];
}
