/*
 * Checks when a stored token is due for a refresh and what `saveToken` keeps, with `localStorage`
 * emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { TokenManager } from '@/tokenmanager';

/**
 * This must match `OAUTH_EXPIRATION` in the config to within a minute, because the last two rows
 * lie just on either side of it.
 */
const expiration = 15_768_000_000;

beforeEach(() => localStorage.clear());

test.each([
  { stamp: undefined, due: true },
  { stamp: '0', due: true },
  { stamp: 'yesterday', due: true },
  { stamp: String(Date.now() - expiration - 1), due: true },
  { stamp: String(Date.now() - expiration + 60_000), due: false },
])('a token saved at $stamp is due for a refresh: $due', ({ stamp, due }) => {
  // A missing stamp is read as 0 and "yesterday" as `NaN`, and both count as due.
  if (stamp) localStorage.setItem('oauth_updated_at', stamp);
  expect(TokenManager.shouldRefreshToken()).toBe(false);
  localStorage.setItem('access_token', 'secret');
  expect(TokenManager.shouldRefreshToken()).toBe(due);
});

test('a new access token that comes without a refresh token keeps the old one', () => {
  TokenManager.saveToken('first', 'refresh');
  TokenManager.saveToken('second');
  expect(TokenManager.getToken()).toBe('second');
  expect(TokenManager.getRefreshToken()).toBe('refresh');
  expect(TokenManager.shouldRefreshToken()).toBe(false);
});
