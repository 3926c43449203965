import { config } from '@/config';

/** The tokens of the own API. A stored access token means: someone is signed in. */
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

  /** Whether this start has to renew the token before the first page asks for anything. */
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
