import { describe, expect, it } from 'vitest';
import { config } from '@/config';
import { ResponseCache } from '@/lib/responseCache';
import { PetManager } from '@/util/PetManager';

const beagle = { pet_type: { name: 'Dog' }, breed: { name: 'Beagle' }, gender: 0, neutered: 1, weight: 20 };
const ferret = { pet_type: { name: 'Other' }, breed: null, custom_breed: 'Ferret', gender: null };

describe('the summary of a pet', () => {
  it.each([
    ['everything known', beagle, true, 'Dog | Beagle | Male | Neutered | 20 lbs'],
    ['without the breed', beagle, false, 'Male | Neutered | 20 lbs'],
    ['only the typed breed for a type that is not listed', ferret, true, 'Ferret'],
    ['a typed breed of blanks only', { ...ferret, custom_breed: '  ' }, true, ''],
    ['a female that is not spayed', { gender: 1, neutered: 0 }, false, 'Female | Not spayed'],
    ['neutered, gender unknown', { gender: null, neutered: 1 }, false, 'Neutered'],
    ['an unknown answer about neutering', { gender: 0, neutered: 2 }, false, 'Male'],
  ])('%s', (_case, pet, withBreed, text) => {
    expect(PetManager.getPetInfo(pet, withBreed)).toBe(text);
  });

  it('contains the age on the day when a question was asked', () => {
    const question_created = Date.UTC(2020, 2, 7, 12) / 1000;
    expect(PetManager.getPetInfo({ birthday: '2015-03-07', question_created }, false)).toBe('5 years old');
  });
});

describe('cached responses', () => {
  const address = (path: string) => config.urls.base + path;
  const left = () => ResponseCache.keys().map((key) => key.replace(config.urls.base, ''));

  it('are removed for a changed pet, the list of pets, and single records such as reminders', () => {
    const stale = ['/api/pets/7.json', '/api/pets.json', '/api/pets/7/reminders.json?limit=10&page=2'];
    const good = ['/api/pets/8.json', '/api/users/42/pets.json'];
    for (const path of [...stale, '/api/reminder/55.json', ...good]) ResponseCache.store(address(path), {});
    PetManager.cleanPetRelatedCache(7);
    expect(left()).toEqual(good);
    PetManager.cleanPetsRelatedCache(42);
    expect(left()).toEqual([]);
  });
});
