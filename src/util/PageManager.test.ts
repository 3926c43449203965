import Backbone from 'backbone';
import { expect, test, vi } from 'vitest';
import { Model } from '@/lib/framework';
import type { PageRecord } from '@/navigation/Navigator';
import { PageManager } from './PageManager';

test.each([
  ['/article/fleas/3/', 'article', '/article/fleas/'],
  ['/ask-a-vet/', 'ask-a-vet', '/'],
  ['/ask-a-vet/?utm_source=mail', 'ask-a-vet', '/ask-a-vet/'],
  ['/question/?id=4', 'question', undefined],
  ['/pet/profile/?page=2&pet_id=12&x=1', 'pet/profile', '/pet/profile/?id=12'],
])('the canonical address of %s', (address, name, path) => {
  history.replaceState(null, '', address);
  const view = { model: new Model({ slug: 'fleas' }) };
  const page = { name, fragment: address.slice(1), view } as unknown as PageRecord;
  expect(PageManager.getCanonicalUrl(page)).toBe(path && location.origin + path);
});

test.each([
  ['consultation/?id=7', true],
  ['consultation/payment/?id=7', true],
  ['consultation/?id=77', false],
  ['consultations/?id=7', false],
])('the address %s shows the chat of consultation 7 or its payment page: %s', (address, isOnScreen) => {
  vi.spyOn(Backbone.history, 'getFragment').mockReturnValue(address);
  expect(PageManager.onActualThread(7)).toBe(isOnScreen);
});
