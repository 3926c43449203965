import $ from 'jquery';
import { type AccountKind, config } from '@/config';
import { beginAccount } from '@/lib/account';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { expiredRefreshToken, isRefused } from '@/lib/requests';
import type { AppleSignInRecord } from '@/platform/signIn';
import { signUpOrigin } from '@/shared/utils/signUpOrigin';
import { TokenManager } from '@/tokenmanager';
import { CacheManager } from '@/util/CacheManager';
import { openChatConnection } from '@/util/chatConnection';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { loadCode } from '@/util/onDemand';
import { PushNotificationManager } from '@/util/PushNotificationManager';
import { keepTypedText } from '@/util/typedText';
import { type ProfileAnswer, UserManager } from '@/util/UserManager';

export interface TokenAnswer {
  access_token: string;
  refresh_token: string;
}

/** The response to a sign-in. `status` is "register" for a new account. `source` is the origin of its registration. */
export interface SignInAnswer extends TokenAnswer {
  status?: string;
  source?: string;
}

/** Signs in with Brindlo's own API and stores the tokens, and signs out. Other code uses `LoginManager` for this. */
export const OAuthClient = {
  whatAmI: { check },

  async ownerAuthentication(username: string, password: string): Promise<TokenAnswer> {
    return signedIn(requestToken({ username, password }));
  },

  /** Renews the tokens. When several tabs need this at once, one of them does it, and the others use the new tokens. */
  async refreshToken(): Promise<void> {
    const token = TokenManager.getToken();
    const refresh = () => renew(token);
    await (navigator.locks ? navigator.locks.request('refresh_token', refresh) : refresh());
  },

  async facebookAuthentication(): Promise<SignInAnswer> {
    const accessToken = await socialToken();
    if (!accessToken) return Promise.reject();
    const address = api`/api/users/facebook/connect.json`;
    if (DeviceDetectionManager.isNativeApp()) return signedIn($.post(address, { accessToken }));
    return signedIn($.post(address, { accessToken, ...signUpOrigin() }), showErrors);
  },

  async appleAuthentication(data: AppleSignInRecord): Promise<SignInAnswer> {
    return signedIn(postJson(api`/api/users/appleid/signin.json`, data), showErrors);
  },

  async googleAuthentication(data: { id_token: string }): Promise<SignInAnswer> {
    return signedIn(postJson(api`/api/users/google/signin.json`, data), showErrors);
  },

  /** Stores the tokens of the new session, after the data of the previous account has been removed. */
  loginSuccess(answer: TokenAnswer): void {
    keepTypedText(leaveAccount);
    TokenManager.saveToken(answer.access_token, answer.refresh_token);
    beginAccount();
    PushNotificationManager.init();
  },

  logout(reload = true): void {
    leaveAccount();
    if (reload) openStart();
  },
};

/**
 * Removes the data of the current account and the kept pages. A visitor's pages are removed, too: they don't show the
 * new account, and the login page can contain a password.
 */
function leaveAccount(): void {
  CacheManager.clearSessionRelatedData();
  globalThis.app?.forgetPages();
}

/** Starts the app again at its first page, which replaces the page on screen in the browser's history. */
export function openStart(): void {
  globalThis.previousUrl = null;
  location.replace(DeviceDetectionManager.isNativeApp() ? 'index.html' : '/');
}

/** Returns the kind of the account: owner or expert. The first call of a session loads the account and stores it. */
async function check(access_token: string): Promise<AccountKind> {
  const stored = UserManager.getKind();
  if (stored) return stored;
  const { data }: ProfileAnswer = await $.get(api`/api/me/profile.json`, { access_token });
  const kind = data.user ? 'stylers' : 'users';
  UserManager.saveUser(data.user ?? data);
  localStorage.setItem('kind', kind);
  openChatConnection();
  return kind;
}

async function renew(token: string | null): Promise<void> {
  // Another tab has renewed the token already, or the person has signed out.
  if (TokenManager.getToken() !== token) return;
  let answer: TokenAnswer;
  try {
    answer = await requestToken(
      { grant_type: 'refresh_token', refresh_token: TokenManager.getRefreshToken() ?? '' },
      { quiet: true },
    );
  } catch (failure) {
    if ((failure as JQueryXHR).responseJSON?.error_description !== expiredRefreshToken) throw failure;
    if (!(await isRenewedElsewhere(token))) OAuthClient.logout();
    return;
  }
  if (TokenManager.getToken() === token) TokenManager.saveToken(answer.access_token, answer.refresh_token);
}

/**
 * Returns whether another tab has renewed the tokens. Waits up to two seconds for this: if that tab has used the
 * refresh token, the service refuses it here, maybe before the new tokens have reached this tab.
 */
function isRenewedElsewhere(token: string | null): Promise<boolean> {
  return new Promise((resolve) => {
    const look = () => TokenManager.getToken() !== token && resolve(true);
    window.addEventListener('storage', look);
    window.setTimeout(() => {
      window.removeEventListener('storage', look);
      resolve(false);
    }, 2000);
    look();
  });
}

/** Requests new tokens. A response that isn't JSON, such as the login page of a hotel's Wi-Fi, counts as a failure. */
const requestToken = (fields: Record<string, string>, options?: JQuery.AjaxSettings): JQueryXHR =>
  $.post({
    ...options,
    url: config.urls.ownerLogin,
    data: { ...config.urls.ownerLoginData, ...fields },
    dataType: 'json',
  });

const postJson = (url: string, data: object): JQueryXHR =>
  $.ajax({
    url,
    method: 'POST',
    contentType: 'application/json',
    dataType: 'json',
    data: JSON.stringify(data),
  });

const showErrors = (failure: JQueryXHR) => ErrorManager.renderErrors(metaOf(failure));

/**
 * Waits for the response to a sign-in and starts the session. Rejects with an error message if the service can't be
 * reached or has failed, and without one if the service has refused the sign-in.
 */
async function signedIn(request: JQueryXHR, onFailure?: (failure: JQueryXHR) => void): Promise<SignInAnswer> {
  let answer: SignInAnswer;
  try {
    answer = await request;
  } catch (failure) {
    onFailure?.(failure as JQueryXHR);
    const { status } = failure as JQueryXHR;
    return Promise.reject(isRefused(status) ? undefined : new Error(t('login.error.connection')));
  }
  OAuthClient.loginSuccess(answer);
  return answer;
}

/** Returns the social network's access token, or undefined if the person cancels or the network can't be reached. */
async function socialToken(): Promise<string | undefined> {
  try {
    const { signInWithSocialNetwork } = await loadCode(() => import('@/platform/signIn'));
    return await signInWithSocialNetwork();
  } catch (error) {
    // On phones, this also happens when the person cancels.
    if (DeviceDetectionManager.isNativeApp()) return;
    LoggerManager.send(error as Error);
    ErrorManager.renderModalError(t('login.provider.unavailable'));
  }
}
