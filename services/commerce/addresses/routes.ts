import { field, routes } from '../../http.ts';
import { checkAddress } from '../checkout/routes.ts';

/** Abbreviations in street names, with the full word that the post office uses. */
const fullWords: Record<string, string> = { St: 'Street', Ave: 'Avenue', Rd: 'Road', Dr: 'Drive' };
const abbreviation = /\b(St|Ave|Rd|Dr)\b\.?/i;

/**
 * Checks an address.
 * When its street has an abbreviation, the address counts as unknown, and similar ones are suggested.
 */
export const open = routes().post('/address', (c) => {
  const address = c.var.call.body as Record<string, string>;
  checkAddress(address, { street1: 'street', city: 'city', state: 'state' }, 'zip');
  const street = field(c, 'street1').trim();
  const [, short = ''] = abbreviation.exec(street) ?? [];
  if (!short) return c.json({ is_valid: true, suggested_addresses: [] });
  const full = street.replace(
    abbreviation,
    fullWords[short[0]!.toUpperCase() + short.slice(1).toLowerCase()]!,
  );
  const streets = [full, ...['North', 'South', 'East'].map((side) => full.replace(/^(\S+) /, `$1 ${side} `))];
  const suggested_addresses = streets.map((street1) => ({ ...address, street1, country: 'USA' }));
  return c.json({ is_valid: false, suggested_addresses });
});
