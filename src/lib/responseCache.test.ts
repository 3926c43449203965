import { expect, it } from 'vitest';
import { installResponseCache, ResponseCache, watchReads } from '@/lib/responseCache';
import { PetModel } from '@/shared/models/PetModel';

it('recognizes that the data of a page is outdated, even if its response is not in the cache', () => {
  installResponseCache();
  const pet = new PetModel({ id: 7 });
  const isOld = watchReads(() => pet.fetch());
  ResponseCache.removeBelow(new PetModel({ id: 8 }).url());
  expect(isOld()).toBe(false);
  ResponseCache.removeBelow(pet.url());
  expect(isOld()).toBe(true);
});
