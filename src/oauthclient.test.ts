import $ from 'jquery';
import { expect, test, vi } from 'vitest';
import { OAuthClient } from '@/oauthclient';
import { TokenManager } from '@/tokenmanager';

test('people who sign out while their token is being renewed stay signed out', async () => {
  TokenManager.saveToken('old', 'refresh');
  vi.spyOn($, 'post').mockImplementation((() => {
    localStorage.clear();
    return Promise.resolve({ access_token: 'new', refresh_token: 'next' });
  }) as never);
  await OAuthClient.refreshToken();
  expect(TokenManager.tokenExists()).toBe(false);
});

test('a refresh token that was used already does not sign people out', async () => {
  TokenManager.saveToken('good', 'used');
  const responseJSON = { error: 'invalid_grant', error_description: 'Invalid refresh token' };
  vi.spyOn($, 'post').mockRejectedValue({ status: 400, responseJSON } as never);
  await OAuthClient.refreshToken().catch(() => {});
  expect(TokenManager.getToken()).toBe('good');
});
