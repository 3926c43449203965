/*
 * Joins the groups of products into one list and passes on the product types, brands, categories
 * and price steps, so that importers need only this module.
 */
import { everyday } from './everyday.ts';
import { foodProducts } from './foods.ts';
import { pharmacy } from './pharmacy.ts';
import type { Product } from './product.ts';
import { smallPets } from './smallPets.ts';
import { supplies } from './supplies.ts';

export { memberShare, type Product, type Variant } from './product.ts';
export { type Brand, brands, type Category, categories, priceSteps } from './shelves.ts';

/**
 * The groups keep this order in the list.
 */
export const products: Product[] = [...supplies, ...everyday, ...foodProducts, ...pharmacy, ...smallPets];
