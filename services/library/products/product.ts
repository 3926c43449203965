import type { Pack } from '../pictures/packs.ts';

export interface Variant {
  id: number;
  /** What was chosen, by label, such as "Size". */
  values: Record<string, string>;
  price: number;
  /** How many there are; none is out of stock. */
  stock: number;
  isDefault: boolean;
}

export interface Product {
  /** A product with several variants isn't sold itself; one without has its only variant's number. */
  id: number;
  slug: string;
  name: string;
  brand: string;
  /** Slug of the innermost category. */
  category: string;
  pack: Pack;
  description: string;
  details: Record<string, string>;
  variants: Variant[];
  prescription?: 'food' | 'medicine';
  /** What people should know before a vet prescribes it. */
  guide?: { question: string; answer: string }[];
  storesOnly?: boolean;
  /** Can come again by itself, every so many weeks. */
  repeatWeeks?: number[];
  bestseller?: boolean;
  onHomepage?: boolean;
  /** Stars, of 5. */
  rating?: number;
}

/** What members pay of a price. */
export const memberShare = 0.9;

type Offer = [price: number, stock: number];

/** A product without a choice. */
export const single = (id: number, price: number, stock: number): Variant[] => [
  { id, values: {}, price, stock, isDefault: true },
];

/** One choice; the first offer is the default. */
export const choices = (id: number, label: string, offers: Record<string, Offer>): Variant[] =>
  Object.entries(offers).map(([value, [price, stock]], index) => ({
    id: id + index + 1,
    values: { [label]: value },
    price,
    stock,
    isDefault: index === 0,
  }));

/** Sizes in colors; not every size comes in every color. */
export const sizesAndColors = (
  id: number,
  offers: Record<string, { price: number; colors: Record<string, number> }>,
): Variant[] =>
  Object.entries(offers)
    .flatMap(([Size, { price, colors }]) =>
      Object.entries(colors).map(([Color, stock]) => ({ values: { Size, Color }, price, stock })),
    )
    .map((offer, index) => ({ id: id + index + 1, ...offer, isDefault: index === 0 }));
