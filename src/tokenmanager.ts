import { config } from '@/config';

/** The stored tokens for Brindlo's own API. People are signed in if there is an access token. */
export const TokenManager = {
  getToken,

  getTokenPromise(): Promise<string | null> {
    return Promise.resolve(getToken());
  },

  getRefreshToken(): string | null {
    return localStorage.getItem('refresh_token');
  },

  tokenExists(): boolean {
    return !!getToken();
  },

  /** Returns whether the access token is so old that it must be renewed before the first page opens. */
  shouldRefreshToken(): boolean {
    if (!getToken()) return false;
    const savedAt = Number(localStorage.getItem('oauth_updated_at'));
    return !savedAt || Date.now() - savedAt > Number(config.constants.OAUTH_EXPIRATION);
  },

  saveToken(token: string, refreshToken?: string): void {
    localStorage.setItem('access_token', token);
    localStorage.setItem('oauth_updated_at', String(Date.now()));
    if (refreshToken) localStorage.setItem('refresh_token', refreshToken);
  },
};

function getToken(): string | null;
function getToken<T>(use: (token: string | null) => T): T;
function getToken<T>(use?: (token: string | null) => T): T | string | null {
  const token = localStorage.getItem('access_token');
  return use ? use(token) : token;
}
