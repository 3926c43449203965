import type { Pack } from '../pictures/packs.ts';

export interface Variant {
  id: number;
  /** The choices that lead to this variant, by label: `{ Size: 'Small' }`. */
  values: Record<string, string>;
  price: number;
  /** The number of pieces in stock. With 0, the variant is out of stock. */
  stock: number;
  isDefault: boolean;
}

export interface Product {
  /** A product without options has the same id as its only variant. */
  id: number;
  slug: string;
  name: string;
  brand: string;
  /** The slug of the most specific category. */
  category: string;
  pack: Pack;
  description: string;
  details: Record<string, string>;
  variants: Variant[];
  prescription?: 'food' | 'medicine';
  /** Common questions about buying a prescription product, with answers. */
  guide?: { question: string; answer: string }[];
  storesOnly?: boolean;
  /** The intervals that customers can choose for an automatic delivery, in weeks. */
  repeatWeeks?: number[];
  bestseller?: boolean;
  onHomepage?: boolean;
  /** The number of stars, from 0 to 5. */
  rating?: number;
}

/** The part of the regular price that members pay. */
export const memberShare = 0.9;

type Offer = [price: number, stock: number];

/** Returns the only variant of a product without options. */
export const single = (id: number, price: number, stock: number): Variant[] => [
  { id, values: {}, price, stock, isDefault: true },
];

/** Returns the variants of a product with one option, such as its size. The first one is the default. */
export const choices = (id: number, label: string, offers: Record<string, Offer>): Variant[] =>
  Object.entries(offers).map(([value, [price, stock]], index) => ({
    id: id + index + 1,
    values: { [label]: value },
    price,
    stock,
    isDefault: index === 0,
  }));

/**
 * Returns the variants of a product with sizes and colors. Each size lists its colors, with the number of pieces in
 * stock.
 */
export const sizesAndColors = (
  id: number,
  offers: Record<string, { price: number; colors: Record<string, number> }>,
): Variant[] =>
  Object.entries(offers)
    .flatMap(([Size, { price, colors }]) =>
      Object.entries(colors).map(([Color, stock]) => ({ values: { Size, Color }, price, stock })),
    )
    .map((offer, index) => ({ id: id + index + 1, ...offer, isDefault: index === 0 }));
