import { t } from '@/lib/phrases';
import { currentAddress } from '@/navigation/returnAddress';
import type { TokenAnswer } from '@/oauthclient';
import { TokenManager } from '@/tokenmanager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { FormError } from '@/views/forms';
import './accountForm.scss';

/** The circumstances of a sign-in. They decide which page `LoginManager` opens next. */
interface SignInOptions {
  status?: 'register';
  source?: 'form';
  redirectUrl?: string;
}

/**
 * Signs in with the email address and the password from a form. `LoginManager` then opens the next page. `refusal`
 * contains the errors to show at the fields if the password is wrong.
 */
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
 * Signs in after a form has set the password, such as a registration. If only the sign-in fails, people can't send the
 * form again. So the login page opens and shows the text `done`, which says what has succeeded.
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
