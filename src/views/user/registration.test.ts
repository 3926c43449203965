/*
 * Checks which errors a registration gets, starting from complete data and changing one or two
 * fields per case. Each case compares the whole list of errors, so an unexpected extra error fails
 * it as well.
 */
import { expect, test } from 'vitest';
import { missingFields } from './registration';

const full = {
  firstName: 'Zoé',
  lastName: 'Muñoz-Lée',
  email: 'zoe@brindlo.test',
  'plainPassword[first]': 'purring-loudly',
  'plainPassword[second]': 'purring-loudly',
  country: 'US',
  zipCode: '97201',
};

test.each([
  ['all data', {}, []],
  ['no first name', { firstName: '' }, ['firstName: Please provide first name.']],
  [
    'a digit in the name',
    { lastName: 'Le3' },
    [
      'lastName: The string "Le3" contains illegal characters: it can only contain letters, spaces and hyphens.',
    ],
  ],
  ['an apostrophe', { firstName: "D'Arcy" }, [expect.stringContaining("D'Arcy")]],
  ['a letter beyond ÿ', { firstName: 'Łucja' }, [expect.stringContaining('Łucja')]],
  ['no zip code in the United States', { zipCode: '' }, ['zipCode: Please enter a zip code']],
  ['no zip code in another country', { zipCode: '', country: 'GB' }, []],
])('the errors of a registration with %s', (_case, change, expected) => {
  // Fields without an error hold false, so they are dropped before the comparison. What remains
  // becomes "field: message", as in "zipCode: Please enter a zip code".
  const errors = Object.entries(missingFields({ ...full, ...change })).filter(([, message]) => message);
  expect(errors.map((error) => error.join(': '))).toEqual(expected);
});
