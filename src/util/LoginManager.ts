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
import { onDemand } from '@/util/onDemand';
import { keepTypedText, returnTypedText } from '@/util/typedText';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import { ZipCodeManager } from '@/util/ZipCodeManager';

/** Signs people in and out and takes them on from there; triggers "loginSuccess:rendermenu" after a sign-in. */
export const LoginManager = Object.assign({} as Backbone.Events, Backbone.Events, {
  googleClient: undefined as GoogleClient | undefined,

  ownerOauthAuthentication: (email: string, password: string): Promise<TokenAnswer> =>
    OAuthClient.ownerAuthentication(email, password),

  refreshOauthToken: (): Promise<void> => OAuthClient.refreshToken(),

  oauthLogout: (reload = true): void => OAuthClient.logout(reload),

  /** The service has ended this sign-in: people log in again, and go on where they were, with what they have typed. */
  endSession(): void {
    // Of several requests the first one tells.
    if (!TokenManager.tokenExists()) return;
    noteEnd();
    keepTypedText(() => OAuthClient.logout(false));
    globalThis.previousUrl = currentAddress();
    globalThis.app?.navigate('/login/', { replace: true });
    ErrorManager.renderModalError(t('login.expired'));
  },

  /**
   * A sign-in that ended with its tokens, since its tab was closed, gets the account that belongs to them, and every start
   * what people had typed when the app itself began it.
   */
  async finishSignIn(): Promise<void> {
    const token = TokenManager.getToken();
    if (token) await OAuthClient.whatAmI.check(token).catch(() => {});
    returnTypedText();
  },

  /**
   * Another tab has signed out, or somebody else in: this one starts again as theirs. Who `goesOn` does so on this page, with
   * what was typed; nobody else gets to a private page of the last one.
   */
  startAgain(follow: () => void, goesOn: boolean): void {
    if (goesOn) keepTypedText(follow);
    else follow();
    const isPrivate = !goesOn && PrivatedPages.includes(app.actualPage?.name ?? '');
    // Whoever is on the way in is led on.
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
    // Without Apple's script the button tells so when it is pressed.
    prepareApple().catch(() => {});
  },

  isShowAppleButton(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return true;
    // A tablet that gives itself out for a computer hides its version; only new ones do.
    const [major] = DeviceDetectionManager.getVersion() ?? [13];
    return DeviceDetectionManager.isIosApp() && major >= 13;
  },

  /** Goes on with what Apple answered, through the phone or on the web. */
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

  /** Whether this page has to wait for a sign-in, which then returns to it. */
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
    // The token leaves the address at once: nobody may find it in the history, a log or a referrer.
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

  /** What follows every sign-in, once its tokens are stored. */
  async loginSuccess(data: SignInAnswer, redirectUrl?: string, params: PageParams = {}): Promise<void> {
    try {
      await whileLoading(OAuthClient.whatAmI.check(data.access_token));
    } catch {
      ErrorManager.renderModalError(t('login.error.connection'));
      OAuthClient.logout(false);
      // Whoever came by a link has no page yet.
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
    // Going back skips the form, which has nothing to say to someone who is signed in.
    app.navigate(target, { replace: true, params: { leaveAnyway: true } });
  },
});

/** Waits for a provider's sign-in. Its errors are on screen already; `failure` is their name in the log. */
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

/** The page that a sign-in leads to. */
async function nextPage(isNew: boolean): Promise<string> {
  const isOwner = config.session.kind === config.constants.USER_KIND;
  const practice = chosenPractice.ofVisitor();
  if (practice && !(isOwner && (await hasJoined(practice)))) {
    chosenPractice.forget();
    globalThis.previousUrl = `/practice/?id=${practice.id}`;
  }
  const question = isOwner && AskAVetNavigationHelper.getPendingQuestion();
  // A saved question has been through these pages: its owner, whose session had ended, goes back to where that happened.
  if (question && !question.isSaved) return AskAVetNavigationHelper.getEntryPage();
  if (UrlManager.isInFlow(currentAddress(), 'membership')) return '/pet/new/?flow=membership';
  if (isNew) return pageOfNewOwner();
  const target = returnAddress() ?? '/educational-center/questions/';
  globalThis.previousUrl = null;
  return target;
}

/** Whether the owner belongs to the practice for which they have signed in. A registration by e-mail has joined it already. */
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

/** Whoever can't be matched with a practice now goes on without one: the account is made, and its form is done. */
async function pageOfNewOwner(): Promise<string> {
  if (UserManager.hasPractice()) return '/what-to-do-next/?flow=practice';
  const { MatchPracticesCollection } = await onDemand(
    () => import('@/shared/collections/MatchPracticesCollection'),
  );
  const practices = new MatchPracticesCollection();
  await practices.fetch().then(null, () => {});
  return practices.length ? '/practices/match/' : '/pet/new';
}
