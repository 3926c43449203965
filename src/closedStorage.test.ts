/*
 * Checks that the storages wrapped by `withMemory` behave the same whether the browser accepts a
 * text, refuses it or has no storage at all. A mocked `setItem` decides when the browser refuses,
 * while `stored` reaches the browser's storage without the wrapper. The tests then compare what
 * the wrapper returns with what the browser really holds.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { withMemory } from '@/closedStorage';
import { ResponseCache } from '@/lib/responseCache';

/** The browser's own local storage, which other tabs use, too. */
const stored = vi.hoisted(() => window.localStorage);
/**
 * Kept from before the mock, which would otherwise call itself when it passes a text on.
 */
const { setItem } = Storage.prototype;

/** Makes the browser's storages refuse every text while `isFull` returns true. */
const refuseWhile = (isFull: (stored: Storage) => boolean) =>
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, ...entry) {
    if (isFull(this)) throw new DOMException('Full', 'QuotaExceededError');
    setItem.apply(this, entry);
  });

// The wrappers' memory outlives a test, so clearing goes through them and empties both places.
afterEach(() => {
  vi.restoreAllMocks();
  for (const storage of [localStorage, sessionStorage]) storage.clear();
});

test.each([
  ['a full local storage', () => localStorage],
  ['a full session storage', () => sessionStorage],
  ['a storage that the browser blocks', () => withMemory()],
])('%s works like an empty one', (_name, open) => {
  const storage = open();
  storage.setItem('kind', 'users');
  storage.setItem('tour', 'true');
  // From here on, new texts go to memory. In the first two cases, `tour` stays in the browser's
  // storage, so the length 3 below is one stored name plus two in memory.
  const refusal = refuseWhile(() => true);
  storage.setItem('kind', 'stylers');
  storage.setItem('practice', 7 as unknown as string);
  expect(['kind', 'tour', 'practice', 'none'].map((name) => storage.getItem(name))).toEqual([
    'stylers',
    'true',
    '7',
    null,
  ]);
  expect(storage).toHaveLength(3);
  const names = [0, 1, 2].map((index) => storage.key(index));
  // Sorted, because `setItem` moves a refused name behind the stored ones.
  expect(names.sort()).toEqual(['kind', 'practice', 'tour']);
  expect(storage.key(3)).toBeNull();
  storage.removeItem('kind');
  expect(storage.getItem('kind')).toBeNull();
  storage.clear();
  expect(storage).toHaveLength(0);

  storage.setItem('kind', 'users');
  refusal.mockRestore();
  // The browser's storage accepts texts again. The copy in memory must go, or `kind` would count
  // twice.
  storage.setItem('kind', 'stylers');
  expect(storage.getItem('kind')).toBe('stylers');
  expect(storage).toHaveLength(1);
});

test('a full storage loses the cached responses, and then the older version of a text that does not fit', () => {
  localStorage.setItem('cart', 'one toy');
  localStorage.setItem(ResponseCache.storageKey, '{}');
  refuseWhile((stored) => stored.getItem(ResponseCache.storageKey) !== null);
  localStorage.setItem('cart', 'two toys');
  expect({ ...localStorage }).toEqual({ cart: 'two toys' });
  // Now removing the cached responses doesn't help. 'three toys' stays in memory and 'two toys' is
  // removed, so the spread, which shows only the browser's data, is empty.
  refuseWhile(() => true);
  localStorage.setItem('cart', 'three toys');
  expect(localStorage.getItem('cart')).toBe('three toys');
  expect({ ...localStorage }).toEqual({});
});

test('a value from another tab replaces an older one that did not fit into the storage', () => {
  const refusal = refuseWhile(() => true);
  localStorage.setItem('user', 'Emma');
  refusal.mockRestore();
  stored.setItem('user', 'Hannah');
  // Browsers send this event only to other documents, so the test sends it itself. Until then,
  // 'Emma' in memory hides 'Hannah'.
  window.dispatchEvent(new StorageEvent('storage', { key: 'user', storageArea: stored }));
  expect(localStorage.getItem('user')).toBe('Hannah');
});
