import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { t } from '@/lib/phrases';
import { petRequest, readBirthday } from './petRequest';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 4, 20, 12) }));
afterEach(() => vi.useRealTimers());

const invalid = { error: t('pet-profile-edit.error.invalid-date') };
const future = { error: t('pet-profile-edit.error.future-birthdate') };

test.each([
  ['2016', '-1', '', { birthday: '2016-01-01' }],
  ['2016', '03', '', { birthday: '2016-03-01' }],
  ['2014', '03', '9', { birthday: '2014-03-09' }],
  ['', '03', '9', { birthday: '' }],
  ['2026', '05', '20', { birthday: '2026-05-20' }],
  ['2026', '05', '21', future],
  ['2019', '02', '31', invalid],
  ['15', '01', '01', invalid],
  ['soon', '01', '01', invalid],
])('a birthday of year "%s", month %s, day "%s"', (year, month, day, result) => {
  expect(readBirthday({ year, month, day })).toEqual(result);
});

const open = { name: 'Momo', pet_type: '2', year: '', month: '-1', day: '', gender: '-1', neutered: '-1' };
const sent = { name: 'Momo', pet_type: '2', birthday: '', insurance: '', insurance_policy_number: '' };

test.each([
  ['nothing but a name and a kind', {}, { breed: -1 }],
  ['a picked breed, whatever was written before', { breed: '22', custom_breed: 'x' }, { breed: '22' }],
  ['own words for the breed', { breed: '', custom_breed: 'Lop' }, { breed: -1, custom_breed: 'Lop' }],
  [
    'all else',
    { weight: '9.5', gender: '0', neutered: '0', insurance_policy_number: 'CV-1' },
    { breed: -1, weight: '9.5', gender: '0', neutered: '0', insurance_policy_number: 'CV-1' },
  ],
])('a pet form with %s', (_what, typed, more) => {
  expect(petRequest({ ...open, ...typed })).toEqual({ ...sent, ...more });
});
