/*
 * Holds the fixed lists by which the shop sorts its products: brands, categories and price ranges.
 * Categories refer to each other by slug, and products name their category in the same way:
 * foods.ts builds `dog-food` from the pet type `dog`. These links are plain strings that the
 * compiler doesn't check, so a renamed slug has to change everywhere at once. Neighbouring price
 * ranges share a limit, such as 15, so the code that filters decides to which one that price
 * belongs. The last range has no `to` and is open at the top.
 */
import type { Pack, Tint } from '../pictures/packs.ts';

/**
 * In the list below, the slug is the name in lower case, with hyphens for spaces and without the
 * `&`.
 */
export interface Brand {
  id: number;
  slug: string;
  name: string;
  /**
   * The name of a tint, not a CSS colour. Brands can share one, as Harrowby and Tidewhisker do, so
   * it doesn't identify a brand.
   */
  colour: Tint;
  /**
   * Brands that leave this out have `undefined` here, which counts as false in a condition.
   */
  onHomepage?: boolean;
}

export const brands: Brand[] = [
  { id: 1, slug: 'fernhill', name: 'Fernhill', colour: 'pine', onHomepage: true },
  { id: 2, slug: 'brackenbow', name: 'Brackenbow', colour: 'clay', onHomepage: true },
  { id: 3, slug: 'nibblewick', name: 'Nibblewick', colour: 'lagoon' },
  { id: 4, slug: 'harrowby', name: 'Harrowby', colour: 'dusk' },
  { id: 5, slug: 'larkmoor-clinic', name: 'Larkmoor Clinic', colour: 'spruce', onHomepage: true },
  { id: 6, slug: 'tidewhisker', name: 'Tidewhisker', colour: 'dusk', onHomepage: true },
  { id: 7, slug: 'cloverline', name: 'Cloverline', colour: 'leaf', onHomepage: true },
  { id: 8, slug: 'moss-muddle', name: 'Moss & Muddle', colour: 'bark' },
  { id: 9, slug: 'waggonmill', name: 'Waggonmill', colour: 'coral', onHomepage: true },
  { id: 10, slug: 'pebblefin', name: 'Pebblefin', colour: 'lagoon' },
  { id: 11, slug: 'seedlark', name: 'Seedlark', colour: 'amber' },
  { id: 12, slug: '9-meadows', name: '9 Meadows', colour: 'sage' },
];

/**
 * A category without `parent` is at the top level. `gathers` doesn't change where the gathered
 * categories belong: `dog-pharmacy` keeps `dog` as its parent, although `pet-pharmacy` gathers it
 * too.
 */
export interface Category {
  id: number;
  slug: string;
  name: string;
  /**
   * Describes the category's picture by its form and the names of its tints; it is not finished
   * markup.
   */
  pack: Pack;
  /** The slug of the category to which this one belongs. */
  parent?: string;
  /** The slugs of more categories that appear in this one, although they belong to others. */
  gathers?: string[];
  onHomepage?: boolean;
}

/**
 * Fills in the accent and the brand, so `pack('bag', 'pine')` gets a marigold accent. Every call
 * returns a new object, so no two categories share one. The function has to stay above
 * `categories`, which calls it while the module loads; a `const` can't be used before its own line
 * has run.
 */
const pack = (form: Pack['form'], colour: Tint, accent: Tint = 'marigold', brand = 'Brindlo'): Pack => ({
  form,
  colour,
  accent,
  brand,
});

/**
 * The tree has two levels: each `parent` here is the slug of a category that has no parent itself.
 * Names can repeat, as "Flea & Tick" does under dogs and cats, so only the id or the slug tells
 * categories apart. Many ids follow their parent's, such as 101 under 100, but others, such as
 * 5620 under 100, don't, so the parent can't be worked out from the id.
 */
export const categories: Category[] = [
  { id: 100, slug: 'dog', name: 'Dog', pack: pack('collar', 'pine') },
  { id: 101, slug: 'dog-food', name: 'Dog Food', parent: 'dog', pack: pack('bag', 'pine'), onHomepage: true },
  { id: 102, slug: 'dog-treats', name: 'Dog Treats', parent: 'dog', pack: pack('chew', 'clay') },
  {
    id: 103,
    slug: 'dog-toys',
    name: 'Dog Toys',
    parent: 'dog',
    pack: pack('ball', 'coral', 'lagoon'),
    onHomepage: true,
  },
  { id: 104, slug: 'dog-beds', name: 'Dog Beds', parent: 'dog', pack: pack('bed', 'dusk', 'cream') },
  { id: 105, slug: 'dog-walking', name: 'Collars & Leashes', parent: 'dog', pack: pack('leash', 'coral') },
  { id: 106, slug: 'dog-grooming', name: 'Dog Grooming', parent: 'dog', pack: pack('brush', 'pine') },
  {
    id: 107,
    slug: 'dog-pharmacy',
    name: 'Dog Pharmacy',
    parent: 'dog',
    pack: pack('tablets', 'lagoon', 'coral'),
    onHomepage: true,
  },
  { id: 5620, slug: 'bowls-feeders', name: 'Bowls & Feeders', parent: 'dog', pack: pack('dish', 'pine') },
  { id: 21865, slug: 'flea-tick', name: 'Flea & Tick', parent: 'dog', pack: pack('tube', 'pine') },
  { id: 200, slug: 'cat', name: 'Cat', pack: pack('tower', 'pine', 'coral') },
  {
    id: 201,
    slug: 'cat-food',
    name: 'Cat Food',
    parent: 'cat',
    pack: pack('can', 'dusk', 'coral'),
    onHomepage: true,
  },
  { id: 202, slug: 'cat-treats', name: 'Cat Treats', parent: 'cat', pack: pack('pouch', 'coral') },
  { id: 203, slug: 'cat-toys', name: 'Cat Toys', parent: 'cat', pack: pack('rope', 'lagoon', 'marigold') },
  {
    id: 204,
    slug: 'cat-furniture',
    name: 'Trees & Beds',
    parent: 'cat',
    pack: pack('tower', 'clay', 'leaf'),
  },
  {
    id: 205,
    slug: 'cat-litter',
    name: 'Litter & Boxes',
    parent: 'cat',
    pack: pack('tray', 'lagoon', 'cream'),
  },
  {
    id: 206,
    slug: 'cat-pharmacy',
    name: 'Cat Pharmacy',
    parent: 'cat',
    pack: pack('bottle', 'clay', 'lagoon'),
  },
  {
    id: 5638,
    slug: 'bowls-feeding-supplies',
    name: 'Bowls & Feeding Supplies',
    parent: 'cat',
    pack: pack('dish', 'dusk'),
  },
  { id: 21853, slug: 'cat-flea-tick', name: 'Flea & Tick', parent: 'cat', pack: pack('tube', 'coral') },
  { id: 300, slug: 'fish', name: 'Fish', pack: pack('tank', 'lagoon', 'coral') },
  {
    id: 301,
    slug: 'fish-tanks',
    name: 'Tanks',
    parent: 'fish',
    pack: pack('tank', 'lagoon', 'coral'),
    onHomepage: true,
  },
  { id: 302, slug: 'fish-food', name: 'Fish Food', parent: 'fish', pack: pack('can', 'lagoon', 'coral') },
  {
    id: 400,
    slug: 'small-animal',
    name: 'Small Animal',
    pack: pack('house', 'wood', 'pine'),
  },
  {
    id: 401,
    slug: 'small-animal-homes',
    name: 'Homes & Hideouts',
    parent: 'small-animal',
    pack: pack('house', 'wood', 'pine'),
    onHomepage: true,
  },
  {
    id: 402,
    slug: 'small-animal-food',
    name: 'Hay & Food',
    parent: 'small-animal',
    pack: pack('bag', 'leaf'),
  },
  { id: 500, slug: 'reptile', name: 'Reptile', pack: pack('tank', 'wood', 'leaf') },
  {
    id: 501,
    slug: 'reptile-homes',
    name: 'Terrariums & Warmth',
    parent: 'reptile',
    pack: pack('tank', 'wood', 'leaf'),
  },
  { id: 600, slug: 'bird', name: 'Bird', pack: pack('cage', 'pine', 'lagoon') },
  { id: 601, slug: 'bird-cages', name: 'Cages', parent: 'bird', pack: pack('cage', 'pine', 'lagoon') },
  { id: 602, slug: 'bird-food', name: 'Bird Food', parent: 'bird', pack: pack('bag', 'amber', 'lagoon') },
  // This category has no products, as an example of an empty one.
  { id: 700, slug: 'exotic', name: 'Exotic', pack: pack('house', 'clay', 'sage') },
  {
    id: 16109,
    slug: 'pet-pharmacy',
    name: 'Pet Pharmacy',
    pack: pack('tablets', 'pine'),
    gathers: ['dog-pharmacy', 'cat-pharmacy'],
  },
];

/** The price ranges for filtering a list of products, in dollars. */
export const priceSteps: { name: string; from: number; to?: number }[] = [
  { name: 'Under $15', from: 0, to: 15 },
  { name: '$15 to $30', from: 15, to: 30 },
  { name: '$30 to $50', from: 30, to: 50 },
  { name: '$50 and more', from: 50 },
];
