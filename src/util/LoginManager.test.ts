import Backbone from 'backbone';
import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { addElementOperations } from '@/lib/loading';
import type { Router } from '@/navigation/Router';
import { LoginManager } from '@/util/LoginManager';
import { UserManager } from '@/util/UserManager';

const forum = '/educational-center/questions/';
const navigate = vi.fn();

beforeEach(() => {
  addElementOperations();
  document.body.innerHTML = '<div class="loading"></div>';
  localStorage.clear();
  history.replaceState(null, '', '/login/');
  localStorage.setItem('kind', 'users');
  globalThis.app = { navigate } as unknown as Router;
  navigate.mockReset();
  vi.spyOn(UserManager, 'updateLastLogin').mockReturnValue();
});

const answer = { access_token: 'a', refresh_token: 'r' };

test.each([
  { from: null, to: forum },
  { from: '/', to: forum },
  { from: '/?utm_source=mail', to: forum },
  { from: '/login/', to: forum },
  { from: '/login/?flow=practice', to: forum },
  { from: '/user/register/?flow=practice', to: forum },
  { from: '//elsewhere.example/profile/', to: forum },
  { from: '/\\elsewhere.example/', to: forum },
  { from: 'https://elsewhere.example/', to: forum },
  { from: '/profile/?tab=pets', to: '/profile/?tab=pets' },
])('with the return address $from, a login opens $to', async ({ from, to }) => {
  globalThis.previousUrl = from;
  await LoginManager.loginSuccess(answer);
  expect(navigate.mock.calls.map(([address]) => address)).toEqual([to]);
  expect(previousUrl).toBeNull();
});

test('after a login for a membership or from the checkout, the next step opens instead of the return address', async () => {
  globalThis.previousUrl = '/settings/';
  history.replaceState(null, '', '/login/?flow=membership');
  await LoginManager.loginSuccess(answer);
  await LoginManager.loginSuccess(answer, '/shop/shipping-address/');
  expect(navigate.mock.calls.map(([address]) => address)).toEqual([
    '/pet/new/?flow=membership',
    '/shop/shipping-address/',
  ]);
  expect(previousUrl).toBe('/settings/');
});

test('after a login, an owner continues with the pending question, but an expert does not', async () => {
  sessionStorage.setItem('pendingQuestion', '{"source":"reefmoor"}');
  localStorage.setItem('access_token', 'a');
  globalThis.previousUrl = '/settings/';
  await LoginManager.loginSuccess(answer);
  localStorage.setItem('kind', 'stylers');
  await LoginManager.loginSuccess(answer);
  sessionStorage.clear();
  expect(navigate.mock.calls.map(([address]) => address)).toEqual(['/ask-an-expert/options/', '/settings/']);
});

test('when the practices cannot be loaded, a new owner continues with the form for a first pet', async () => {
  Backbone.ajax = () => $.Deferred().reject().promise() as JQueryXHR;
  await LoginManager.loginSuccess({ ...answer, status: 'register' });
  expect(navigate.mock.calls.map(([address]) => address)).toEqual(['/pet/new']);
  expect($('.loading').css('display')).toBe('none');
});
