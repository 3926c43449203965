import { expect, test } from 'vitest';
import { Combobox } from './Combo';

const countries = [
  { code: 'ES', name: 'Spain' },
  { code: 'US', name: 'United States' },
];

test.each([
  [{ values: countries, defaultValue: 'US' }, 'United States'],
  [{ values: countries, defaultValue: { code: 'US' } }, 'United States'],
  [{ values: countries, defaultValue: 'XX' }, undefined],
  [{ values: countries, defaultValue: null }, 'Spain'],
  [{ values: ['2024', '2025'], defaultValue: '2025' }, '2025'],
])('with the options %j, the select element shows %s', (options, shown) => {
  const el = document.createElement('select');
  el.add(new Option('Choose'));
  new Combobox({ el, comboId: 'code', ...options });
  expect(el.options).toHaveLength(2);
  expect(el.selectedOptions[0]?.text).toBe(shown);
});
