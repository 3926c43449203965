import $ from 'jquery';
import { expect, it, vi } from 'vitest';
import { Profile } from '@/models/profile';

it.each([
  [undefined, '-'],
  ['soon', '-'],
  [0, '-'],
  [30, '1<i>min</i>'],
  [119, '1<i>min</i>'],
  [120, '2<i>mins</i>'],
  [3600, '1<i>h</i>'],
  [3660, '+1<i>h</i>'],
  [7200, '2<i>hs</i>'],
])('shows %s seconds as %s', (seconds, text) => {
  expect(new Profile().timeFromSeconds(seconds)).toBe(text);
});

it('returns the picture in the requested size, else the full-size one, else the default', () => {
  const profile = new Profile();
  const image = { file: 'full', thumbnails: { big: 'big' } };
  expect(profile.getAvatar({ kind: 'big', image })).toBe('big');
  expect(profile.getAvatar({ image })).toBe('full');
  expect(profile.getAvatar()).toBe(profile.get('default_avatar_image'));
  expect(profile.getAvatar({ default: false })).toBeNull();
});

it("an expert's own fields replace the same fields of the nested user", () => {
  const profile = new Profile({ kind: 'stylers' });
  const user = { first_name: 'Hannah', twitter: 'old' };
  profile.set(profile.parse({ data: { user, twitter: 'new' } }));
  expect(profile.attributes).toMatchObject({ first_name: 'Hannah', twitter: 'new', user });
});

it.each([
  ['users', 'firstName=Emma&zipCode=&website=&phoneNumbers[1][number]=5035550142'],
  ['stylers', 'user[firstName]=Emma&user[zipCode]=&website=&phoneNumbers[1][number]=5035550142'],
] as const)('sends the profile form of %s under the field names that the service expects', (kind, body) => {
  const ajax = vi.spyOn($, 'ajax').mockReturnValue($.Deferred() as unknown as JQueryXHR);
  const phoneNumbers = [{}, { number: '5035550142' }];
  new Profile({ kind }).save({ firstName: 'Emma', zipCode: '', website: '', phoneNumbers });
  const request = ajax.mock.calls[0]![0] as JQuery.AjaxSettings;
  expect(request.url).toContain(`/api/${kind}/me/profile.json`);
  expect(decodeURIComponent($.param(request.data as object))).toBe(body);
});
