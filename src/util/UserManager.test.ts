import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { type User, UserManager } from '@/util/UserManager';

beforeEach(() => localStorage.clear());

test('when nobody is signed in, there is no account data', async () => {
  expect(UserManager.getUser()).toEqual({});
  expect(UserManager.hasUser()).toBe(false);
  expect(UserManager.isUserMordor()).toBe(false);
  expect(UserManager.getPractice()).toBeNull();
  expect(UserManager.hasMembership()).toBe(false);
  expect(UserManager.getUserPhoneNumber()).toBe('');
  expect(await UserManager.reloadUser()).toBe(false);
});

test.each<{ user: object; has: boolean }>([
  { user: { has_wellness_plan: true, practice: null }, has: true },
  { user: { has_wellness_plan: true, practice: { id: 4 } }, has: false },
  { user: { has_wellness_plan: 'true' }, has: false },
  { user: { has_wellness_plan: 1 }, has: false },
])('the account $user has a wellness plan: $has', ({ user, has }) => {
  UserManager.saveUser(user as User);
  expect(UserManager.hasWellnessPlan()).toBe(has);
});

test('an owner with a practice keeps the wellness plan on the ask-a-vet pages, but is not sponsored', () => {
  UserManager.saveUser({
    has_wellness_plan: true,
    has_membership: true,
    practice: { id: 4, name: 'Willow Vets' },
  });
  expect(UserManager.getAskAVetInformation()).toMatchObject({ hasWellnessPlan: true, isSponsored: false });
  expect(UserManager.isAskAVetSponsored(1)).toBe(true);
});

test('an account that arrives after signing out is not stored', async () => {
  localStorage.setItem('access_token', 'secret');
  UserManager.saveUser({ id: 5 });
  vi.spyOn($, 'ajax').mockImplementation((() => {
    localStorage.clear();
    return Promise.resolve({ data: { id: 5 } });
  }) as never);
  await UserManager.reloadUser();
  expect(UserManager.hasUser()).toBe(false);
});

test('when two responses arrive in the wrong order, the newer account stays', async () => {
  localStorage.setItem('access_token', 'secret');
  const answers: ((answer: object) => void)[] = [];
  vi.spyOn($, 'ajax').mockImplementation((() => new Promise((done) => answers.push(done))) as never);
  const requests = [UserManager.requestUser(), UserManager.requestUser()];
  answers[1]!({ data: { id: 5, has_membership: true } });
  answers[0]!({ data: { id: 5, has_membership: false } });
  await Promise.all(requests);
  expect(UserManager.hasMembership()).toBe(true);
});
