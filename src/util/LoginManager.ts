import Backbone from 'backbone';
import $ from 'jquery';
import { config } from '@/config';
import { noteEnd } from '@/lib/account';
import { api } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { currentAddress, isEntrance, returnAddress } from '@/navigation/returnAddress';
import { OAuthClient, openStart, type SignInAnswer, type TokenAnswer } from '@/oauthclient';
import type { AppleSignIn } from '@/platform/phone';
import type { AppleSignInRecord, GoogleClient } from '@/platform/signIn';
import { PrivatedPages } from '@/screens';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { chosenPractice, type Practice } from '@/shared/utils/chosenPractice';
import { TokenManager } from '@/tokenmanager';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ConnectionManager } from '@/util/connectionManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { onDemand, startAgain } from '@/util/onDemand';
import { keepTypedText, returnTypedText } from '@/util/typedText';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import { ZipCodeManager } from '@/util/ZipCodeManager';

/** Signs people in and out, and opens the page that follows. Triggers "loginSuccess:rendermenu" after a sign-in. */
export const LoginManager = Object.assign({} as Backbone.Events, Backbone.Events, {
  googleClient: undefined as GoogleClient | undefined,

  ownerOauthAuthentication: (email: string, password: string): Promise<TokenAnswer> =>
    OAuthClient.ownerAuthentication(email, password),

  refreshOauthToken: (): Promise<void> => OAuthClient.refreshToken(),

  oauthLogout: (reload = true): void => OAuthClient.logout(reload),

  /** Opens the login page when the session has expired. The login leads back to the same page with the typed text. */
  endSession(): void {
    // Several requests may fail at once: only the first one gets here with a token.
    if (!TokenManager.tokenExists()) return;
    noteEnd();
    keepTypedText(() => OAuthClient.logout(false));
    globalThis.previousUrl = currentAddress();
    globalThis.app?.navigate('/login/', { replace: true });
    ErrorManager.renderModalError(t('login.expired'));
  },

  /**
   * Runs at every start of the app. Loads the account if it is missing, because the tab was closed in the middle of a
   * sign-in. Then fills in the text that people had typed before a reload.
   */
  async finishSignIn(): Promise<void> {
    const token = TokenManager.getToken();
    if (token) await OAuthClient.whatAmI.check(token).catch(() => {});
    returnTypedText();
  },

  /**
   * Loads the app again after another tab has signed out or signed somebody in. `goesOn` is true for visitors and after an
   * expired session: people then keep their page and typed text. Otherwise, a page that needs a login is closed.
   */
  startAgain(follow: () => void, goesOn: boolean): void {
    if (goesOn) keepTypedText(follow);
    else follow();
    const isPrivate = !goesOn && PrivatedPages.includes(app.actualPage?.name ?? '');
    // After a sign-in in the other tab, the router leaves a login page of this tab, but only if `previousUrl` is set.
    if (isEntrance(currentAddress().split('?')[0]!)) globalThis.previousUrl ??= '/';
    if (isPrivate) openStart();
    else location.reload();
  },

  async loginFb(redirectUrl?: string): Promise<void> {
    ConnectionManager.check();
    await finish(OAuthClient.facebookAuthentication(), { redirectUrl });
  },

  async loginAppleInit(): Promise<void> {
    if (DeviceDetectionManager.isNativeApp()) return;
    const { prepareApple } = await import('@/platform/signIn');
    // When Apple's script doesn't load, people read about it after they press the button.
    prepareApple().catch(() => {});
  },

  isShowAppleButton(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return true;
    // An iPad that reports itself as a computer hides its version. Only new versions do that, so 13 is safe.
    const [major] = DeviceDetectionManager.getVersion() ?? [13];
    return DeviceDetectionManager.isIosApp() && major >= 13;
  },

  /** Signs in with Apple's response. Its format in the phone app differs from the one on the web. */
  async loginApple(data: AppleSignIn | AppleSignInRecord): Promise<void> {
    ConnectionManager.check();
    const record = 'identityToken' in data ? recordOfPhone(data) : data;
    await finish(OAuthClient.appleAuthentication(record), { failure: 'Apple Authentication' });
  },

  isShowGoogleButton: (): boolean => !DeviceDetectionManager.isNativeApp(),

  async initGoogleLogin(lateInitCallback?: () => void): Promise<void> {
    if (DeviceDetectionManager.isNativeApp()) return;
    try {
      const { makeGoogleClient } = await import('@/platform/signIn');
      LoginManager.googleClient ??= await makeGoogleClient();
    } catch {
      if (lateInitCallback) ErrorManager.renderModalError(t('login.provider.unavailable'));
      return;
    }
    lateInitCallback?.call(LoginManager);
  },

  async callGoogleLogin(): Promise<void> {
    const client = LoginManager.googleClient;
    if (!client) return LoginManager.initGoogleLogin(LoginManager.callGoogleLogin);
    let id_token: string;
    try {
      id_token = await client.signIn();
    } catch (error) {
      LoggerManager.sendLog('GoogleLoginError', { error: String((error as { error?: string }).error) });
      return;
    }
    await finish(OAuthClient.googleAuthentication({ id_token }), { failure: 'GoogleLoginServerError' });
  },

  /** Whether people have to log in before they see this page. Remembers the page, so that the login leads back to it. */
  isLoginRequired(pageName: string): boolean {
    if (TokenManager.tokenExists() || !PrivatedPages.includes(pageName)) return false;
    globalThis.previousUrl = currentAddress();
    return true;
  },

  /** Signs in with the one-time token of a link, and returns to the link's page. */
  async autoLogin({ autoLogin: token, ...params }: PageParams): Promise<void> {
    const query = $.param(params);
    const address = currentAddress().split('?')[0]! + (query && `?${query}`);
    globalThis.previousUrl = address;
    // The token is removed from the address at once, so that it doesn't get into the history, a log or a referrer.
    const isPhone = DeviceDetectionManager.isNativeApp();
    history.replaceState(history.state, '', isPhone ? address.replace('/', '#') : address);
    let answer: SignInAnswer;
    try {
      answer = await whileLoading($.post(api`/api/users/autologin.json`, { token }));
    } catch (failure) {
      app.navigate('/login/');
      const message = metaOf(failure)?.message;
      if (message) ErrorManager.renderModalError(message);
      return;
    }
    OAuthClient.loginSuccess(answer);
    await LoginManager.loginSuccess(answer, undefined, params);
  },

  /** Loads the account after every sign-in, once its tokens are stored, and opens the next page. */
  async loginSuccess(data: SignInAnswer, redirectUrl?: string, params: PageParams = {}): Promise<void> {
    try {
      await whileLoading(OAuthClient.whatAmI.check(data.access_token));
    } catch {
      ErrorManager.renderModalError(t('login.error.connection'));
      OAuthClient.logout(false);
      // If a link with a one-time token has opened the app, there is no page yet that could show the error.
      if (!app.actualPage) app.navigate('/login/');
      return;
    }
    returnTypedText();
    UserManager.updateLastLogin();
    const isNew = data.status === 'register';
    if (isNew && data.source) AnalyticsManager.event('user', 'created', data.source);
    AnalyticsManager.setUserId();
    LoginManager.trigger('loginSuccess:rendermenu');
    if (!params.hideZipCode) window.setTimeout(() => ZipCodeManager.checkHasZipCode(), 3000);
    const target = redirectUrl ?? (await whileLoading(nextPage(isNew)));
    // People may have gone back while they waited, and have begun to type. Their page stays, and loads again for the
    // account.
    if (app.actualPage && !isEntrance(currentAddress().split('?')[0]!)) return startAgain();
    // The next page replaces the login page in the history, because people who are signed in don't need that page.
    app.navigate(target, { replace: true, params: { leaveAnyway: true } });
  },
});

/** Completes a sign-in with a provider such as Apple. If it fails, people already see the error, and `failure` is logged. */
async function finish(
  signIn: Promise<SignInAnswer>,
  { redirectUrl, failure }: { redirectUrl?: string; failure?: string },
): Promise<void> {
  let answer: SignInAnswer;
  try {
    answer = await whileLoading(signIn);
  } catch {
    if (failure) LoggerManager.sendLog(failure);
    return;
  }
  await LoginManager.loginSuccess(answer, redirectUrl);
}

function recordOfPhone(data: AppleSignIn): AppleSignInRecord {
  return {
    authorization: { state: data.state, code: data.authorizationCode, id_token: data.identityToken },
    user: {
      email: data.email,
      name: { firstName: data.fullName?.givenName, lastName: data.fullName?.familyName },
    },
    client_id: config.constants.APPLE_BUNDLE_ID,
  };
}

/** Returns the address of the page that follows a sign-in. */
async function nextPage(isNew: boolean): Promise<string> {
  const isOwner = config.session.kind === config.constants.USER_KIND;
  const practice = chosenPractice.ofVisitor();
  if (practice && !(isOwner && (await hasJoined(practice)))) {
    chosenPractice.forget();
    globalThis.previousUrl = `/practice/?id=${practice.id}`;
  }
  const question = isOwner && AskAVetNavigationHelper.getPendingQuestion();
  // A saved question already has a pet and a plan, so its owner returns to the page on which the session expired.
  if (question && !question.isSaved) return AskAVetNavigationHelper.getEntryPage();
  if (UrlManager.isInFlow(currentAddress(), 'membership')) return '/pet/new/?flow=membership';
  if (isNew) return pageOfNewOwner();
  const target = returnAddress() ?? '/educational-center/questions/';
  globalThis.previousUrl = null;
  return target;
}

/** Joins the practice for which the owner has signed in, unless the registration has done that. Returns false when it fails. */
async function hasJoined(practice: Practice): Promise<boolean> {
  if (UserManager.getPractice()?.id === practice.id) return true;
  try {
    await chosenPractice.join(practice);
  } catch (failure) {
    ErrorManager.renderErrorsInModal(metaOf(failure));
    return false;
  }
  await UserManager.reloadUser();
  return true;
}

/** Returns the first page for a new owner: the choice of a practice, or the pet form if there is none to choose. */
async function pageOfNewOwner(): Promise<string> {
  if (UserManager.hasPractice()) return '/what-to-do-next/?flow=practice';
  const { MatchPracticesCollection } = await onDemand(
    () => import('@/shared/collections/MatchPracticesCollection'),
  );
  const practices = new MatchPracticesCollection();
  await practices.fetch().then(null, () => {});
  return practices.length ? '/practices/match/' : '/pet/new';
}
