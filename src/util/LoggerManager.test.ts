import { beforeEach, expect, test, vi } from 'vitest';
import { logClient } from '@/platform/logClient';
import { LoggerManager } from './LoggerManager';

const record = () => vi.mocked(logClient.push).mock.lastCall?.[0];

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(logClient, 'push').mockReturnValue();
});

test.each([
  ['nobody', null, null, { id: 'anonymous' }],
  ['an expert', '{"id":5}', 'stylers', { id: 5, kind: 'experts' }],
  ['an owner', '{"id":6}', 'users', { id: 6, kind: 'users' }],
  ['an account without kind', '{"id":6}', null, { id: 6, kind: null }],
])('a log record contains the user when %s is signed in', (_who, user, kind, expected) => {
  if (user) localStorage.setItem('user', user);
  if (kind) localStorage.setItem('kind', kind);
  LoggerManager.sendLog('Paypal');
  expect(record()).toMatchObject({ type: 'Log', category: 'Paypal', log: {}, userData: { user: expected } });
});

test('an uncaught script error is reported if its line is known', () => {
  LoggerManager.init('brindlo.client.test');
  window.onerror?.('Oh no', 'app.js', 0);
  expect(logClient.push).not.toHaveBeenCalled();
  window.onerror?.('Oh no', 'app.js', 12, 3, new Error('Oh no'));
  expect(record()).toMatchObject({
    category: 'BrowserJsException',
    exception: { message: 'Oh no', url: 'app.js', line: 12, column: 3 },
  });
});

test('a category that is not a text shows an error on the console, and is still sent', () => {
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  LoggerManager.sendLog(7 as unknown as string);
  expect(complain).toHaveBeenCalledWith('Wrong params on sendLog function call.');
  expect(record()).toMatchObject({ category: 7 });
});
