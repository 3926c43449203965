import { beforeEach, expect, test } from 'vitest';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';

const emma = { id: 101, first_name: 'Emma', last_name: 'Carter', avatar_image: null };
const hannah = {
  id: 103,
  first_name: 'Hannah',
  last_name: 'Lindqvist',
  avatar_image: { file: 'hannah.svg' },
};
const record = { id: 7, status: 3, unread: true, user: emma, styler: { id: 9, user: hannah } };

const signInAs = (kind: string, id: number) => {
  localStorage.setItem('kind', kind);
  localStorage.setItem('user', JSON.stringify({ id }));
};
const threadOf = (data: object) => new Thread({ data }, { parse: true });

beforeEach(() => localStorage.clear());

test('a consultation shows each person the name of the other', () => {
  signInAs('users', emma.id);
  const own = { username: 'Hannah Lindqvist', styler_id: 9, user_id: 101, unread: 'active' };
  expect(threadOf(record).attributes).toMatchObject(own);
  expect(threadOf(record).for_template()).toMatchObject({
    otherUser: 'Hannah Lindqvist',
    msgStatus: 'Active',
  });
  signInAs('stylers', hannah.id);
  expect(threadOf(record).for_template()).toMatchObject({
    username: 'Emma Carter',
    otherUser: 'Emma Carter',
  });
});

test('a consultation is blocked for an expert when another expert has accepted it', () => {
  signInAs('stylers', 12);
  expect(threadOf(record).attributes).toMatchObject({ isBlocked: true, username: '' });
  expect(threadOf({ ...record, status: 2, styler: null }).has('isBlocked')).toBe(false);
});

test('a consultation that no expert has accepted shows no name and the default picture', () => {
  signInAs('users', emma.id);
  const thread = threadOf({ ...record, status: 2, styler: null });
  const { otherUser, avatar_image: image, getAvatar, msgStatus } = thread.for_template();
  expect([otherUser, getAvatar({ image }), msgStatus]).toEqual([
    '',
    'images/thumb-alt.png',
    'Waiting for Vet',
  ]);
});

test('a message has the signed-in user as its sender, and reads times in seconds and milliseconds', () => {
  localStorage.setItem('kind', 'stylers');
  expect([new Message().get('sender'), new Message({ sender: 0 }).get('sender')]).toEqual([1, 0]);
  const noon = new Date(2026, 2, 5, 15, 7).getTime();
  for (const sent of [noon, noon / 1000]) expect(new Message({ sent }).sentFormatted()).toBe('03:07 pm');
  const picture = new Message().setImage({ id: 4, file: 'a', thumbnails: { medium: 'm', big: 'b' } });
  expect(JSON.parse(picture.get('msg'))).toEqual({ file: 'a', thumbnails: { medium: 'm' } });
  expect(picture.get('uniqHash')).toMatch(/^[0-9A-Za-z]{20}$/);
});
