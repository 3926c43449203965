import $ from 'jquery';
import { type AccountKind, config } from '@/config';
import { beginAccount } from '@/lib/account';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { expiredRefreshToken } from '@/lib/requests';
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

/** What a sign-in answers; `status` is "register" when it made the account, `source` is where that began. */
export interface SignInAnswer extends TokenAnswer {
  status?: string;
  source?: string;
}

/** Gets tokens from the own API and stores them; signs out. Only the sign-in manager calls it. */
export const OAuthClient = {
  whatAmI: { check },

  async ownerAuthentication(username: string, password: string): Promise<TokenAnswer> {
    return signedIn(requestToken({ username, password }));
  },

  /** Renews the tokens; everything else that is stored stays. Of several tabs one asks, the others take what it stored. */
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

  /** Starts the new session: nothing of the last one stays in local storage. */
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

/** Also a visitor's pages end at a sign-in: they show nothing of the account, and may hold what was typed to get in. */
function leaveAccount(): void {
  CacheManager.clearSessionRelatedData();
  globalThis.app?.forgetPages();
}

/** Starts the app again at its first page, which replaces the page on screen in the browser's history. */
export function openStart(): void {
  globalThis.previousUrl = null;
  location.replace(DeviceDetectionManager.isNativeApp() ? 'index.html' : '/');
}

/** Whether the account is an owner's or an expert's; asks the own API once a session and stores the record. */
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
  // Another tab was faster, or the person signed out.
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

/** What another tab stores can arrive here after the refusal of the refresh token that it has used. */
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

/** An answer that isn't JSON, such as the login page of a hotel's network, counts as a failure. */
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

/** Waits for a sign-in's answer and starts the session. Only a lost connection rejects with an error to show. */
async function signedIn(request: JQueryXHR, onFailure?: (failure: JQueryXHR) => void): Promise<SignInAnswer> {
  let answer: SignInAnswer;
  try {
    answer = await request;
  } catch (failure) {
    onFailure?.(failure as JQueryXHR);
    const { status } = failure as JQueryXHR;
    return Promise.reject(status >= 400 && status < 500 ? undefined : new Error(t('login.error.connection')));
  }
  OAuthClient.loginSuccess(answer);
  return answer;
}

/** The social network's access token; none when the person cancelled or the network can't be reached. */
async function socialToken(): Promise<string | undefined> {
  try {
    const { signInWithSocialNetwork } = await loadCode(() => import('@/platform/signIn'));
    return await signInWithSocialNetwork();
  } catch (error) {
    // The phone's sign-in fails when it is cancelled, too.
    if (DeviceDetectionManager.isNativeApp()) return;
    LoggerManager.send(error as Error);
    ErrorManager.renderModalError(t('login.provider.unavailable'));
  }
}
