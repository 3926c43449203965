import { expect, it } from 'vitest';
import { isOutdated, ResponseCache } from '@/lib/responseCache';
import { PetModel } from '@/shared/models/PetModel';

it('tells a record on screen from what another page got since', () => {
  const pet = new PetModel({ id: 7, weight: 24 });
  const get = (weight: number) => ResponseCache.store(pet.url(), { data: { id: 7, weight } });
  get(24);
  expect(isOutdated(pet)).toBe(false);
  ResponseCache.remove(pet.url());
  expect(isOutdated(pet)).toBe(true);
  get(26);
  expect(isOutdated(pet)).toBe(true);
});
