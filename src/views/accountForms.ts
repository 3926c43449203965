import { t } from '@/lib/phrases';
import { currentAddress } from '@/navigation/returnAddress';
import type { TokenAnswer } from '@/oauthclient';
import { TokenManager } from '@/tokenmanager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { FormError } from '@/views/forms';
import './accountForm.scss';

/** How a sign-in goes on; the sign-in manager chooses the next page by it. */
interface SignInOptions {
  status?: 'register';
  source?: 'form';
  redirectUrl?: string;
}

/** Signs in with what a form holds; the sign-in manager then leaves the page. `refusal` names the fields that are wrong. */
export async function signIn(
  email: string,
  password: string,
  { redirectUrl, ...origin }: SignInOptions = {},
  refusal?: Record<string, string>,
): Promise<void> {
  let tokens: TokenAnswer;
  try {
    tokens = await LoginManager.ownerOauthAuthentication(email, password);
  } catch (failure) {
    if (failure instanceof Error) throw new FormError(failure.message);
    throw new FormError(t('login.error.refused'), refusal);
  }
  await LoginManager.loginSuccess({ ...tokens, ...origin }, redirectUrl);
}

/**
 * Signs in with the password that a form has just set. When only that fails, people hear what is `done` already and log in
 * themselves: the form would refuse them a second time.
 */
export async function signInAfter(
  done: string,
  email: string,
  password: string,
  options?: SignInOptions,
): Promise<void> {
  await signIn(email, password, options).catch((failure) => {
    if (!(failure instanceof FormError)) throw failure;
  });
  if (TokenManager.tokenExists()) return;
  if (!currentAddress().startsWith('/login/')) app.navigate('/login/');
  ErrorManager.renderModalSuccess(done);
}
