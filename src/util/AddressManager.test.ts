/*
 * Checks the lists of countries and states, and the conversion of addresses, names and errors
 * between our forms and the shop. The conversions return new objects, but the email address can
 * also come from the account in `localStorage`, which ties the order of steps in the shipping
 * test.
 */
import { expect, test } from 'vitest';
import { selectCountries } from '@/shared/data/countries';
import { AddressManager } from './AddressManager';

test('every country is listed once, and the most frequently chosen ones come first', () => {
  const codes = AddressManager.getCountries().map((country) => country.country_code);
  expect(codes.slice(0, 7)).toEqual(['US', 'GB', 'CA', 'ES', 'MX', 'BR', 'AF']);
  expect(codes).toHaveLength(244);
  expect(new Set(codes).size).toBe(244);
  expect(AddressManager.getStates()).toHaveLength(52);
});

test('changing the returned list of countries does not affect the next call', () => {
  // `reverse` works in place, so this would spoil a shared array. `getCountries` builds a new one
  // on each call.
  AddressManager.getCountries().reverse();
  expect(AddressManager.getCountries()[0]).toEqual({ name: 'United States', country_code: 'US' });
});

test('the country field lists the most frequently chosen countries first, and again in alphabetical order', () => {
  const rows = selectCountries();
  const names = rows.map(([, name]) => name);
  expect(rows).toHaveLength(252);
  expect(names.filter((name) => name === 'United States')).toHaveLength(2);
  // The six frequent countries take the indexes 0 to 5, so the alphabetical list starts at 6.
  expect(names.slice(6, 9)).toEqual(['Afghanistan', 'Åland Islands', 'Albania']);
  expect(names).toContain('Saint Martin');
  expect(names).toContain('Rwanda');
});

test('an address is converted for the shop: an empty phone number is left out, and an email address is added', () => {
  const address = {
    first_name: 'Zoe',
    street_address: '1 Elm Street',
    zipcode: '',
    zip_code: '97201',
    phone_number: '',
  };
  // The empty `zipcode` gives way to `zip_code`. The email address is empty only as long as no
  // account is stored.
  expect(AddressManager.toShippingBody(address)).toMatchObject({
    first_name: 'Zoe',
    street1: '1 Elm Street',
    postal_code: '97201',
    phone: undefined,
    email: '',
  });
  localStorage.setItem('user', '{"email":"emma@brindlo.test"}');
  expect(AddressManager.toShippingBody(address).email).toBe('emma@brindlo.test');
  expect(AddressManager.toShippingBody({ ...address, email: 'zoe@brindlo.test' }).email).toBe(
    'zoe@brindlo.test',
  );
});

test.each([
  ['Ada Maria Bell', 'Ada', 'Maria Bell'],
  ['Ada', 'Ada', ''],
  [undefined, '', ''],
])('the full name "%s" on a card becomes a first and a last name', (full_name, first_name, last_name) => {
  // The result also contains `user`, which depends on the stored account, so only some fields are
  // compared.
  expect(AddressManager.formatCardBillingAddress({ full_name })).toMatchObject({
    first_name,
    last_name,
    country: 'US',
  });
});

test('for each refused field, the first message is returned under our name for the field', () => {
  // `postal_code` is looked up before `zip`, so "Too short." wins. The empty list of `region_code`
  // yields no message, so `state` supplies it, and `detail` belongs to no field.
  const responseJSON = {
    postal_code: ['Too short.', 'Wrong.'],
    zip: ['Other.'],
    region_code: [],
    state: ['Which?'],
    detail: 'No.',
  };
  expect(AddressManager.parseEcommerceErrorData({ responseJSON })).toEqual({
    errors: { zipCode: 'Too short.', state: 'Which?' },
  });
  expect(AddressManager.parseEcommerceErrorData({ responseJSON: undefined })).toEqual({ errors: {} });
});
