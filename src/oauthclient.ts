import $ from 'jquery';
import { type AccountKind, config } from '@/config';
import { api } from '@/lib/api';
import type { AppleSignInRecord } from '@/platform/signIn';
import { TokenManager } from '@/tokenmanager';
import { CacheManager } from '@/util/CacheManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { PushNotificationManager } from '@/util/PushNotificationManager';
import { UrlManager } from '@/util/UrlManager';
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

  /** Renews the tokens; everything else that is stored stays. */
  async refreshToken(): Promise<void> {
    const answer = await requestToken({
      grant_type: 'refresh_token',
      refresh_token: TokenManager.getRefreshToken() ?? '',
    });
    TokenManager.saveToken(answer.access_token, answer.refresh_token);
  },

  async facebookAuthentication(): Promise<SignInAnswer> {
    const accessToken = await socialToken();
    if (!accessToken) return Promise.reject();
    const address = api`/api/users/facebook/connect.json`;
    if (DeviceDetectionManager.isNativeApp()) return signedIn($.post(address, { accessToken }));
    return signedIn($.post(address, { accessToken, ...origin() }), showErrors);
  },

  async appleAuthentication(data: AppleSignInRecord): Promise<SignInAnswer> {
    return signedIn(postJson(api`/api/users/appleid/signin.json`, data), showErrors);
  },

  async googleAuthentication(data: { id_token: string }): Promise<SignInAnswer> {
    return signedIn(postJson(api`/api/users/google/signin.json`, data), showErrors);
  },

  /** Starts the new session: nothing of the last one stays in local storage. */
  loginSuccess(answer: TokenAnswer): void {
    CacheManager.clearSessionRelatedData();
    TokenManager.saveToken(answer.access_token, answer.refresh_token);
    PushNotificationManager.init();
  },

  logout(reload = true): void {
    CacheManager.clearSessionRelatedData();
    if (reload) location.assign(DeviceDetectionManager.isNativeApp() ? 'index.html' : '/');
  },
};

/** Whether the account is an owner's or an expert's; asks the own API once a session and stores the record. */
async function check(access_token: string): Promise<AccountKind> {
  const stored = localStorage.getItem('kind') as AccountKind | null;
  if (stored) return stored;
  const { data }: ProfileAnswer = await $.get(api`/api/me/profile.json`, { access_token });
  const kind = data.user ? 'stylers' : 'users';
  UserManager.saveUser(data.user ?? data);
  localStorage.setItem('kind', kind);
  return kind;
}

const requestToken = (fields: Record<string, string>): JQueryXHR =>
  $.post(config.urls.ownerLogin, { ...config.urls.ownerLoginData, ...fields });

const postJson = (url: string, data: object): JQueryXHR =>
  $.ajax({
    url,
    method: 'POST',
    contentType: 'application/json',
    dataType: 'json',
    data: JSON.stringify(data),
  });

const showErrors = (failure: JQueryXHR) => ErrorManager.renderErrors(failure.responseJSON?.meta);

/** Waits for a sign-in's answer and starts the session. Callers learn only that it failed, never with what. */
async function signedIn(request: JQueryXHR, onFailure?: (failure: JQueryXHR) => void): Promise<SignInAnswer> {
  let answer: SignInAnswer;
  try {
    answer = await request;
  } catch (failure) {
    onFailure?.(failure as JQueryXHR);
    return Promise.reject();
  }
  OAuthClient.loginSuccess(answer);
  return answer;
}

/** The social network's access token; none when the person cancelled or the network can't be reached. */
async function socialToken(): Promise<string | undefined> {
  try {
    const { signInWithSocialNetwork } = await import('@/platform/signIn');
    return await signInWithSocialNetwork();
  } catch (error) {
    if (!DeviceDetectionManager.isNativeApp()) LoggerManager.send(error as Error);
  }
}

/** Where a sign-up began: the question's source, and the practice to join when that is why the person signs in. */
function origin(): { source?: string; practice?: number } {
  const { source } = JSON.parse(sessionStorage.getItem('pendingQuestion') || '{}');
  const practice = JSON.parse(localStorage.getItem('practice') || 'null');
  const joins = practice && UrlManager.isInFlow(previousUrl, 'practice');
  if (!joins) localStorage.removeItem('practice');
  return { ...(source && { source }), ...(joins && { practice: practice.id }) };
}
