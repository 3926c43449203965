import { expect, test } from 'vitest';
import { selectCountries } from '@/shared/data/countries';
import { AddressManager } from './AddressManager';

test('offers every country once, the most chosen first', () => {
  const codes = AddressManager.getCountries().map((country) => country.country_code);
  expect(codes.slice(0, 7)).toEqual(['US', 'GB', 'CA', 'ES', 'MX', 'BR', 'AF']);
  expect(codes).toHaveLength(244);
  expect(new Set(codes).size).toBe(244);
  expect(AddressManager.getStates()).toHaveLength(52);
});

test('what a caller does to a list stays with the caller', () => {
  AddressManager.getCountries().reverse();
  expect(AddressManager.getCountries()[0]).toEqual({ name: 'United States', country_code: 'US' });
});

test('the country select repeats the most chosen in their places by name', () => {
  const rows = selectCountries();
  const names = rows.map(([, name]) => name);
  expect(rows).toHaveLength(252);
  expect(names.filter((name) => name === 'United States')).toHaveLength(2);
  expect(names.slice(6, 9)).toEqual(['Afghanistan', 'Åland Islands', 'Albania']);
  expect(names).toContain('Saint Martin');
  expect(names).toContain('Rwanda');
});
