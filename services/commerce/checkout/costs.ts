/*
 * Works out what shipping costs for a cart and which tax rate its address has. Both are pure
 * functions that Checkouts.of calls again on each access, so a stored choice follows changes of
 * the cart or address.
 */
import type { Cart } from '../cart/state.ts';
import type { CommerceAddress } from './state.ts';

export interface ShippingMethod {
  method_type: string;
  description: string;
  shipping_cost: number;
}

/** From this subtotal, in dollars, ground shipping is free. The banner above the shop's pages names the same amount. */
const freeFrom = 19;

/**
 * A subtotal of exactly 19 already ships free by ground, while 18.99 costs 5.95.
 */
export const methodsFor = ({ subtotal }: Cart): ShippingMethod[] => [
  {
    method_type: 'UPS_GROUND',
    description: 'Arrives in 3 to 5 business days',
    shipping_cost: subtotal >= freeFrom ? 0 : 5.95,
  },
  { method_type: 'FEDEX_2_DAY', description: 'Arrives in 2 business days', shipping_cost: 12.95 },
  { method_type: 'UPS_NEXT_DAY_AIR', description: 'Arrives on the next business day', shipping_cost: 24.95 },
];

const taxRates: Record<string, number> = { CA: 0.0725, IL: 0.0625, NY: 0.04, TX: 0.0625, WA: 0.065 };
const taxFree = ['AK', 'DE', 'MT', 'NH', 'OR'];

/**
 * Without an address the rate is 0. States in neither list get 0.05, so "OR" gives 0, "CA" 0.0725
 * and "FL" 0.05.
 */
export const taxRateOf = (address?: CommerceAddress): number =>
  !address || taxFree.includes(address.region_code) ? 0 : (taxRates[address.region_code] ?? 0.05);
