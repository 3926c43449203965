import { config } from '@/config';
import { type AppleSignIn, phone } from '@/platform/phone';
import { loadScript } from '@/platform/scripts';

/** The data of a sign-in with Apple, as Brindlo's own API gets it. */
export interface AppleSignInRecord {
  authorization: { state?: string; code: string; id_token: string };
  user?: { email?: string; name?: { firstName?: string; lastName?: string } };
  client_id?: string;
}

/** Opens Google's sign-in and returns the account's id token. */
export interface GoogleClient {
  signIn(): Promise<string>;
}

interface GoogleAuth {
  signIn(): PromiseLike<{ getAuthResponse(): { id_token: string } }>;
}

interface SocialNetwork {
  init(settings: { appId: string; version: string; cookie: boolean }): void;
  login(
    done: (answer: { authResponse?: { accessToken: string } | null }) => void,
    options: { scope: string },
  ): void;
  ui?(dialog: object, done: () => void): void;
  /** Draws the network's boxes inside an element. */
  XFBML?: { parse(element: Element): void };
}

declare global {
  var AppleID: { auth: { init(settings: object): void; signIn(): Promise<unknown> } } | undefined;
  var gapi:
    | {
        load(part: string, done: () => void): void;
        auth2: { init(settings: object): PromiseLike<GoogleAuth> };
      }
    | undefined;
  var FB: SocialNetwork | undefined;
}

export async function prepareApple(): Promise<void> {
  if (globalThis.AppleID) return;
  await loadScript(config.constants.APPLE_SIGNIN_SCRIPT);
  AppleID!.auth.init({
    clientId: config.constants.APPLE_CLIENT_ID,
    scope: 'name email',
    redirectURI: config.constants.APP_URL,
    state: 'login',
    usePopup: true,
  });
}

/** Opens Apple's pop-up. When people have signed in, the document gets the event "AppleIDSignInOnSuccess". */
export async function openApple(): Promise<void> {
  await prepareApple();
  // The promise rejects when people close the pop-up, which is no error.
  AppleID!.auth.signIn().catch(() => {});
}

/** Signs in with the phone's own Apple account. The two scopes are the full name and the email address. */
export const signInWithApplePhone = (): Promise<AppleSignIn> =>
  phone().appleSignIn!.signIn({ requestedScopes: [0, 1] });

export async function makeGoogleClient(): Promise<GoogleClient> {
  await loadScript(config.constants.GOOGLE_SIGNIN_SCRIPT);
  await new Promise<void>((loaded) => gapi!.load('auth2', loaded));
  const auth = gapi!.auth2.init({ client_id: config.constants.GOOGLE_SIGNIN_CLIENT_ID });
  // Google's object has a `then` that passes on the object itself. A promise that resolves with it would never settle.
  return new Promise((resolve, reject) =>
    auth.then(
      (google) => resolve({ signIn: async () => (await google.signIn()).getAuthResponse().id_token }),
      reject,
    ),
  );
}

/** Returns the social network's access token, or undefined when people canceled the sign-in. */
export async function signInWithSocialNetwork(): Promise<string | undefined> {
  const { social } = phone();
  if (social) return (await social.login(['email'])).authResponse?.accessToken;
  if (!globalThis.FB) {
    await loadScript(config.constants.FACEBOOK_SCRIPT);
    FB!.init({ appId: config.constants.FACEBOOK_APP_ID, version: 'v12.0', cookie: true });
  }
  const answer = await new Promise<{ authResponse?: { accessToken: string } | null }>((done) =>
    FB!.login(done, { scope: 'email' }),
  );
  return answer.authResponse?.accessToken;
}
