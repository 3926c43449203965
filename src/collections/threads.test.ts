/*
 * Follows fetched lists of consultations into the two caches that `Threads` fills. `Backbone.sync`
 * is mocked, so the test decides when an answer arrives and can change the storage before it does.
 */
import Backbone from 'backbone';
import { expect, test, vi } from 'vitest';
import { Threads } from '@/collections/threads';
import { ResponseCache } from '@/lib/responseCache';
import { ChatCacheManager } from '@/util/ChatCacheManager';

const record = { id: 7, status: 3, unread: true, user: { id: 101, first_name: 'Emma', last_name: 'Carter' } };
/**
 * Holds the success callback of the latest request.
 */
let arrive: (answer: object) => void;

test('a fetched list replaces the stored consultations, unless the user has signed out', () => {
  vi.spyOn(Backbone, 'sync').mockImplementation((_method, _list, options) => {
    arrive = options!.success as typeof arrive;
    return {} as JQueryXHR;
  });
  localStorage.setItem('kind', 'users');
  localStorage.setItem('user', '{"id":101}');
  new Threads().getActiveConsultations();
  arrive({ data: [record] });
  expect(ChatCacheManager.getCachedConsultation(7)).toMatchObject({ status: 3, unread: 'active' });
  // Each record is also stored under the address of its own thread, in the form `{ data: record
  // }`.
  const kept = ResponseCache.read('https://brindlo.test/-/brindlo/api/users/me/threads/7.json');
  expect(kept).toEqual({ data: record });

  new Threads().getFinishedConsultations();
  arrive({ data: [] });
  expect(ChatCacheManager.getCachedConsultations()).toEqual({});

  new Threads().getActiveConsultations();
  // The request began with user 101. Signing out before the answer changes the user's id, so
  // nothing may be written.
  localStorage.clear();
  arrive({ data: [record] });
  expect(localStorage).toHaveLength(0);
});
