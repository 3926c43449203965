import type { Pack } from '../pictures/packs.ts';

/** What owners can ask of a food; the keys go through addresses. */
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
  /** Beside those that follow from its grain. */
  extra?: Wish<'dietary_preferences'>;
  /** Of 100. */
  score: number;
  /** Kilocalories in a cup. */
  calories: number;
  /** Dollars for the middle size. */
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
