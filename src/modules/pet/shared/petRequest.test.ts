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
])('the birthday of a pet form with year "%s", month %s, day "%s"', (year, month, day, result) => {
  expect(readBirthday({ year, month, day })).toEqual(result);
});

const open = { name: 'Momo', pet_type: '2', year: '', month: '-1', day: '', gender: '-1', neutered: '-1' };
const sent = { name: 'Momo', pet_type: '2', birthday: '', insurance: '', insurance_policy_number: '' };

test.each([
  ['only a name and a type', {}, { breed: -1 }],
  ['a breed from the list, also after a typed one', { breed: '22', custom_breed: 'x' }, { breed: '22' }],
  ['a typed breed', { breed: '', custom_breed: 'Lop' }, { breed: -1, custom_breed: 'Lop' }],
  [
    'weight, gender, neutered and policy number',
    { weight: '9.5', gender: '0', neutered: '0', insurance_policy_number: 'CV-1' },
    { breed: -1, weight: '9.5', gender: '0', neutered: '0', insurance_policy_number: 'CV-1' },
  ],
])('the request for a pet form with %s', (_what, typed, more) => {
  expect(petRequest({ ...open, ...typed })).toEqual({ ...sent, ...more });
});
