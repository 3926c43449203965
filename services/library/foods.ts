import type { Pack } from './pictures/packs.ts';

/** What owners can ask of a food; the keys go through addresses. */
export const foodWishes = {
  form: ['dry', 'wet', 'freeze_dried'],
  proteins: ['chicken', 'turkey', 'duck', 'beef', 'lamb', 'salmon', 'whitefish'],
  special_needs: ['weight', 'stomach', 'joints', 'urinary', 'skin', 'teeth', 'kidneys'],
  dietary_preferences: ['grain_free', 'gluten_free', 'high_protein', 'few_ingredients'],
} as const;

type Wish<Kind extends keyof typeof foodWishes> = (typeof foodWishes)[Kind][number];

interface Recipe {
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

interface Line {
  brand: string;
  petType: 'dog' | 'cat';
  form: Wish<'form'>;
  pack: Pack;
  prescription?: boolean;
  recipes: Recipe[];
}

const lines: Line[] = [
  {
    brand: 'Fernhill',
    petType: 'dog',
    form: 'dry',
    pack: { form: 'bag', brand: 'Fernhill', colour: 'pine', accent: 'marigold' },
    recipes: [
      {
        name: 'Puppy Chicken & Oats',
        stage: 'puppy_kitten',
        proteins: ['chicken'],
        grain: 'oats',
        score: 91,
        calories: 405,
        price: 46.99,
      },
      {
        name: 'Large Puppy Turkey & Rice',
        stage: 'puppy_kitten',
        proteins: ['turkey'],
        grain: 'rice',
        need: 'joints',
        score: 89,
        calories: 372,
        price: 48.99,
      },
      {
        name: 'Chicken & Oats',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'oats',
        score: 90,
        calories: 378,
        price: 44.99,
      },
      {
        name: 'Lamb & Brown Rice',
        stage: 'adult',
        proteins: ['lamb'],
        grain: 'rice',
        need: 'skin',
        score: 88,
        calories: 366,
        price: 49.99,
      },
      {
        name: 'Light Turkey & Barley',
        stage: 'adult',
        proteins: ['turkey'],
        grain: 'barley',
        need: 'weight',
        score: 86,
        calories: 298,
        price: 45.99,
      },
      {
        name: 'Senior Salmon & Oats',
        stage: 'senior',
        proteins: ['salmon'],
        grain: 'oats',
        need: 'joints',
        score: 92,
        calories: 341,
        price: 52.99,
      },
      {
        name: 'Senior Chicken & Rice',
        stage: 'senior',
        proteins: ['chicken'],
        grain: 'rice',
        score: 87,
        calories: 337,
        price: 46.49,
      },
    ],
  },
  {
    brand: 'Brackenbow',
    petType: 'dog',
    form: 'dry',
    pack: { form: 'bag', brand: 'Brackenbow', colour: 'clay', accent: 'cream' },
    recipes: [
      {
        name: 'Young Hound Beef',
        stage: 'puppy_kitten',
        proteins: ['beef'],
        extra: 'high_protein',
        score: 83,
        calories: 428,
        price: 58.99,
      },
      {
        name: 'Beef & Sweet Potato',
        stage: 'adult',
        proteins: ['beef'],
        extra: 'high_protein',
        score: 81,
        calories: 412,
        price: 57.99,
      },
      {
        name: 'Duck & Pumpkin',
        stage: 'adult',
        proteins: ['duck'],
        need: 'stomach',
        extra: 'few_ingredients',
        score: 85,
        calories: 384,
        price: 61.99,
      },
      {
        name: 'Three Rivers Fish',
        stage: 'adult',
        proteins: ['salmon', 'whitefish'],
        need: 'skin',
        score: 84,
        calories: 391,
        price: 63.49,
      },
      {
        name: 'Old Friend Lamb',
        stage: 'senior',
        proteins: ['lamb'],
        extra: 'few_ingredients',
        score: 82,
        calories: 352,
        price: 59.99,
      },
    ],
  },
  {
    brand: 'Nibblewick',
    petType: 'dog',
    form: 'dry',
    pack: { form: 'bag', brand: 'Nibblewick', colour: 'lagoon', accent: 'coral' },
    recipes: [
      {
        name: 'Puppy Dinner',
        stage: 'puppy_kitten',
        proteins: ['chicken'],
        grain: 'wheat',
        score: 66,
        calories: 388,
        price: 21.99,
      },
      {
        name: 'Daily Chicken',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'wheat',
        score: 63,
        calories: 362,
        price: 19.99,
      },
      {
        name: 'Daily Beef',
        stage: 'adult',
        proteins: ['beef'],
        grain: 'wheat',
        score: 61,
        calories: 365,
        price: 19.99,
      },
      {
        name: 'Crunchy Teeth',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'rice',
        need: 'teeth',
        score: 70,
        calories: 340,
        price: 24.99,
      },
      {
        name: 'Golden Years',
        stage: 'senior',
        proteins: ['chicken', 'turkey'],
        grain: 'barley',
        score: 65,
        calories: 322,
        price: 22.49,
      },
    ],
  },
  {
    brand: 'Fernhill',
    petType: 'dog',
    form: 'wet',
    pack: { form: 'can', brand: 'Fernhill', colour: 'pine', accent: 'marigold' },
    recipes: [
      {
        name: 'Puppy Chicken Stew',
        stage: 'puppy_kitten',
        proteins: ['chicken'],
        grain: 'rice',
        score: 90,
        calories: 262,
        price: 33.99,
      },
      {
        name: 'Chicken & Carrot Stew',
        stage: 'adult',
        proteins: ['chicken'],
        score: 89,
        calories: 238,
        price: 32.99,
      },
      {
        name: 'Beef & Barley Stew',
        stage: 'adult',
        proteins: ['beef'],
        grain: 'barley',
        score: 85,
        calories: 246,
        price: 33.99,
      },
      {
        name: 'Soft Senior Turkey',
        stage: 'senior',
        proteins: ['turkey'],
        need: 'teeth',
        score: 91,
        calories: 221,
        price: 34.99,
      },
    ],
  },
  {
    brand: 'Brackenbow',
    petType: 'dog',
    form: 'wet',
    pack: { form: 'can', brand: 'Brackenbow', colour: 'clay', accent: 'cream' },
    recipes: [
      {
        name: 'Pure Duck',
        stage: 'adult',
        proteins: ['duck'],
        extra: 'few_ingredients',
        need: 'stomach',
        score: 86,
        calories: 251,
        price: 41.99,
      },
      {
        name: 'Pure Lamb',
        stage: 'adult',
        proteins: ['lamb'],
        extra: 'few_ingredients',
        need: 'skin',
        score: 84,
        calories: 259,
        price: 41.99,
      },
      {
        name: 'Gentle Whitefish',
        stage: 'senior',
        proteins: ['whitefish'],
        extra: 'few_ingredients',
        score: 83,
        calories: 214,
        price: 42.99,
      },
    ],
  },
  {
    brand: 'Harrowby',
    petType: 'dog',
    form: 'freeze_dried',
    pack: { form: 'pouch', brand: 'Harrowby', colour: 'dusk', accent: 'peach' },
    recipes: [
      {
        name: 'Chicken Morsels',
        stage: 'adult',
        proteins: ['chicken'],
        extra: 'high_protein',
        score: 80,
        calories: 486,
        price: 38.99,
      },
      {
        name: 'Beef Morsels',
        stage: 'adult',
        proteins: ['beef'],
        extra: 'high_protein',
        score: 78,
        calories: 502,
        price: 39.99,
      },
    ],
  },
  {
    brand: 'Larkmoor Clinic',
    petType: 'dog',
    form: 'dry',
    prescription: true,
    pack: { form: 'bag', brand: 'Larkmoor', colour: 'spruce', accent: 'sky' },
    recipes: [
      {
        name: 'Stomach Care for Dogs',
        stage: 'adult',
        proteins: ['turkey'],
        grain: 'rice',
        need: 'stomach',
        score: 88,
        calories: 351,
        price: 62.99,
      },
      {
        name: 'Weight Care for Dogs',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'barley',
        need: 'weight',
        score: 87,
        calories: 257,
        price: 61.99,
      },
      {
        name: 'Kidney Care for Dogs',
        stage: 'senior',
        proteins: ['chicken'],
        grain: 'rice',
        need: 'kidneys',
        score: 86,
        calories: 396,
        price: 64.99,
      },
    ],
  },
  {
    brand: 'Tidewhisker',
    petType: 'cat',
    form: 'dry',
    pack: { form: 'bag', brand: 'Tidewhisker', colour: 'dusk', accent: 'coral' },
    recipes: [
      {
        name: 'Kitten Chicken & Fish',
        stage: 'puppy_kitten',
        proteins: ['chicken', 'whitefish'],
        grain: 'rice',
        extra: 'high_protein',
        score: 90,
        calories: 452,
        price: 31.99,
      },
      {
        name: 'Indoor Chicken',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'rice',
        need: 'weight',
        score: 86,
        calories: 362,
        price: 29.99,
      },
      {
        name: 'Salmon & Oats',
        stage: 'adult',
        proteins: ['salmon'],
        grain: 'oats',
        need: 'skin',
        score: 88,
        calories: 418,
        price: 32.99,
      },
      {
        name: 'Clear Water',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'rice',
        need: 'urinary',
        score: 87,
        calories: 401,
        price: 33.99,
      },
      {
        name: 'Quiet Years Turkey',
        stage: 'senior',
        proteins: ['turkey'],
        grain: 'rice',
        score: 89,
        calories: 388,
        price: 32.49,
      },
    ],
  },
  {
    brand: 'Nibblewick',
    petType: 'cat',
    form: 'dry',
    pack: { form: 'bag', brand: 'Nibblewick', colour: 'lagoon', accent: 'peach' },
    recipes: [
      {
        name: 'Kitten Crunch',
        stage: 'puppy_kitten',
        proteins: ['chicken'],
        grain: 'wheat',
        score: 64,
        calories: 421,
        price: 14.99,
      },
      {
        name: 'Cat Crunch Chicken',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'wheat',
        score: 60,
        calories: 384,
        price: 12.99,
      },
      {
        name: 'Cat Crunch Fish',
        stage: 'adult',
        proteins: ['whitefish'],
        grain: 'wheat',
        score: 62,
        calories: 380,
        price: 13.49,
      },
      {
        name: 'Cat Crunch Senior',
        stage: 'senior',
        proteins: ['chicken'],
        grain: 'barley',
        score: 63,
        calories: 361,
        price: 13.99,
      },
    ],
  },
  {
    brand: 'Tidewhisker',
    petType: 'cat',
    form: 'wet',
    pack: { form: 'can', brand: 'Tidewhisker', colour: 'dusk', accent: 'coral' },
    recipes: [
      {
        name: 'Kitten Mousse',
        stage: 'puppy_kitten',
        proteins: ['chicken'],
        extra: 'high_protein',
        score: 93,
        calories: 276,
        price: 25.99,
      },
      {
        name: 'Chicken in Broth',
        stage: 'adult',
        proteins: ['chicken'],
        extra: 'high_protein',
        score: 92,
        calories: 224,
        price: 24.99,
      },
      {
        name: 'Salmon in Broth',
        stage: 'adult',
        proteins: ['salmon'],
        need: 'skin',
        score: 90,
        calories: 231,
        price: 26.99,
      },
      {
        name: 'Whitefish & Pumpkin',
        stage: 'adult',
        proteins: ['whitefish'],
        need: 'stomach',
        score: 89,
        calories: 208,
        price: 25.99,
      },
      {
        name: 'Turkey Supper',
        stage: 'adult',
        proteins: ['turkey'],
        need: 'urinary',
        score: 91,
        calories: 219,
        price: 25.49,
      },
      {
        name: 'Senior Chicken Mousse',
        stage: 'senior',
        proteins: ['chicken'],
        need: 'teeth',
        score: 92,
        calories: 236,
        price: 26.49,
      },
    ],
  },
  {
    brand: 'Harrowby',
    petType: 'cat',
    form: 'wet',
    pack: { form: 'pouch', brand: 'Harrowby', colour: 'coral', accent: 'marigold' },
    recipes: [
      {
        name: 'Kitten Duck Pâté',
        stage: 'puppy_kitten',
        proteins: ['duck'],
        extra: 'few_ingredients',
        score: 85,
        calories: 268,
        price: 28.99,
      },
      {
        name: 'Duck Pâté',
        stage: 'adult',
        proteins: ['duck'],
        extra: 'few_ingredients',
        score: 84,
        calories: 245,
        price: 27.99,
      },
      {
        name: 'Lamb Pâté',
        stage: 'adult',
        proteins: ['lamb'],
        extra: 'few_ingredients',
        need: 'stomach',
        score: 83,
        calories: 252,
        price: 28.49,
      },
      {
        name: 'Beef Pâté',
        stage: 'adult',
        proteins: ['beef'],
        extra: 'high_protein',
        score: 81,
        calories: 258,
        price: 27.99,
      },
      {
        name: 'Senior Salmon Pâté',
        stage: 'senior',
        proteins: ['salmon'],
        need: 'joints',
        score: 86,
        calories: 229,
        price: 29.49,
      },
    ],
  },
  {
    brand: 'Harrowby',
    petType: 'cat',
    form: 'freeze_dried',
    pack: { form: 'pouch', brand: 'Harrowby', colour: 'spruce', accent: 'coral' },
    recipes: [
      {
        name: 'Chicken Flakes',
        stage: 'adult',
        proteins: ['chicken'],
        extra: 'high_protein',
        score: 82,
        calories: 471,
        price: 24.99,
      },
      {
        name: 'Salmon Flakes',
        stage: 'adult',
        proteins: ['salmon'],
        extra: 'high_protein',
        score: 81,
        calories: 483,
        price: 26.99,
      },
    ],
  },
  {
    brand: 'Larkmoor Clinic',
    petType: 'cat',
    form: 'wet',
    prescription: true,
    pack: { form: 'can', brand: 'Larkmoor', colour: 'spruce', accent: 'sky' },
    recipes: [
      {
        name: 'Kidney Care for Cats',
        stage: 'senior',
        proteins: ['chicken'],
        grain: 'rice',
        need: 'kidneys',
        score: 90,
        calories: 262,
        price: 38.99,
      },
      {
        name: 'Bladder Care for Cats',
        stage: 'adult',
        proteins: ['turkey'],
        grain: 'rice',
        need: 'urinary',
        score: 89,
        calories: 227,
        price: 37.99,
      },
      {
        name: 'Stomach Care for Cats',
        stage: 'adult',
        proteins: ['duck'],
        need: 'stomach',
        extra: 'few_ingredients',
        score: 88,
        calories: 233,
        price: 38.49,
      },
      {
        name: 'Weight Care for Cats',
        stage: 'adult',
        proteins: ['chicken'],
        grain: 'barley',
        need: 'weight',
        score: 87,
        calories: 189,
        price: 37.49,
      },
    ],
  },
  {
    brand: 'Brackenbow',
    petType: 'cat',
    form: 'dry',
    pack: { form: 'bag', brand: 'Brackenbow', colour: 'amber', accent: 'cream' },
    recipes: [
      {
        name: 'Barn Cat Beef',
        stage: 'adult',
        proteins: ['beef'],
        extra: 'high_protein',
        score: 79,
        calories: 446,
        price: 36.99,
      },
      {
        name: 'Barn Cat Duck',
        stage: 'adult',
        proteins: ['duck'],
        extra: 'few_ingredients',
        score: 80,
        calories: 432,
        price: 37.99,
      },
      {
        name: 'Barn Cat Fish',
        stage: 'adult',
        proteins: ['salmon', 'whitefish'],
        need: 'skin',
        score: 82,
        calories: 438,
        price: 38.49,
      },
      {
        name: 'Barn Cat Senior',
        stage: 'senior',
        proteins: ['turkey'],
        need: 'joints',
        score: 81,
        calories: 398,
        price: 37.49,
      },
      {
        name: 'Barn Kitten',
        stage: 'puppy_kitten',
        proteins: ['chicken', 'duck'],
        extra: 'high_protein',
        score: 83,
        calories: 467,
        price: 38.99,
      },
    ],
  },
];

/** How much is in a pack, and what it costs compared with the middle size. */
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
  id: number;
  slug: string;
  /** Each is sold under its own number; the default one costs what the recipe says. */
  sizes: { id: number; name: string; weight: number; unit: 'LB' | 'OZ'; price: number; isDefault: boolean }[];
  preferences: Wish<'dietary_preferences'>[];
  gluten: boolean;
}

export const slugOf = (...names: string[]): string =>
  names
    .join(' ')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9 ]/g, '')
    .replace(/ +/g, '-');

/** New recipes go to the end of the last line: their numbers follow from their place. */
export const foods: Food[] = lines
  .flatMap(({ recipes, ...line }) => recipes.map((recipe) => ({ ...line, ...recipe })))
  .map((food, place) => {
    const id = 20000 + place * 10;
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

/** By its own number, or that of one of its sizes. */
export const findFood = (id: number): Food | undefined =>
  foods.find((food) => food.id === id || food.sizes.some((size) => size.id === id));
