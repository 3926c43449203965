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

it('reads the stored responses again when people go back to a document that the browser has kept', () => {
  installResponseCache();
  const pet = new PetModel({ id: 7 });
  const isOld = watchReads(() => pet.fetch());
  ResponseCache.store(pet.url(), { name: 'Biscuit' });
  // A later document of the same tab has changed the pet.
  localStorage.removeItem(ResponseCache.storageKey);
  expect(ResponseCache.read(pet.url())).toEqual({ name: 'Biscuit' });
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  expect(ResponseCache.read(pet.url())).toBeUndefined();
  expect(isOld()).toBe(true);
});
