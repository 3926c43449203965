import $ from 'jquery';
import { beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { addElementOperations } from '@/lib/loading';
import { Thread } from '@/models/thread';
import type { Room } from '@/platform/messaging';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { StatusTransitionManager } from '@/util/StatusTransitionManager';

const emit = vi.fn();
let ajax: MockInstance<typeof $.ajax>;
const thread = () => new Thread({ id: 7, status: 6, channel_uuid: 'room-7' });

type Change = (transitions: StatusTransitionManager) => Promise<void>;
const changes: [kind: string, path: string, message: object, change: Change][] = [
  ['stylers', 'accept', { from: 2, status: 3, sender: 1 }, (it) => it.accept()],
  ['stylers', 'reject', { from: 2, status: 4, msg: 'No time' }, (it) => it.reject('No time')],
  ['stylers', 'endrequest', { from: 3, status: 6 }, (it) => it.endRequest()],
  ['users', 'finish', { from: 3, status: 7, sender: 0 }, (it) => it.finish()],
  ['users', 'rate/4', { from: 7, status: 9 }, (it) => it.rated(4)],
];

addElementOperations();

beforeEach(() => {
  emit.mockClear();
  ajax = vi.spyOn($, 'ajax').mockReturnValue(Promise.resolve({}) as never);
  ChatConnectionManager.chat = { name: 'room-7', emit } as unknown as Room;
});

test.each(changes)('only %s can %s, and the chat room is informed', async (kind, path, message, change) => {
  localStorage.setItem('kind', kind === 'users' ? 'stylers' : 'users');
  const transitions = new StatusTransitionManager(thread());
  await change(transitions);
  expect(ajax).not.toHaveBeenCalled();

  localStorage.setItem('kind', kind);
  await Promise.all([change(transitions), change(transitions)]);
  expect(ajax).toHaveBeenCalledTimes(1);
  expect(ajax.mock.calls[0]![0]).toMatchObject({ type: 'GET', cache: false });
  expect(ajax.mock.calls[0]![0]!.url).toContain(`/api/${kind}/me/threads/7/${path}.json`);
  expect(emit.mock.calls).toEqual([
    ['message', expect.objectContaining({ type: 2, threadId: 7, ...message })],
  ]);
});

test('an error stays until the next attempt succeeds; the room of another consultation gets no message', async () => {
  localStorage.setItem('kind', 'users');
  ajax.mockReturnValueOnce(
    Promise.reject({ status: 400, responseJSON: { meta: { message: 'Too late' } } }) as never,
  );
  document.body.innerHTML = '<div id="errormanager"></div>';
  await new StatusTransitionManager(thread()).finish();
  expect(document.body.textContent).toContain('Too late');
  ChatConnectionManager.chat = { name: 'room-8', emit } as unknown as Room;
  await new StatusTransitionManager(thread()).finish();
  expect(document.body.textContent).toBe('');
  expect(emit).not.toHaveBeenCalled();
});
