import Backbone from 'backbone';
import $ from 'jquery';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import type { TokenAnswer } from '@/oauthclient';
import { ErrorManager, type ErrorMeta, metaOf } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { UrlManager } from '@/util/UrlManager';
import './accountForm.scss';

/** How a sign-in began; the sign-in manager chooses the next page by it. */
interface SignInOrigin {
  status?: 'register';
  source?: 'form';
}

/** A page whose form people fill before they are signed in: joining, invitations and passwords. */
export class AccountFormView extends PageView {
  private isSending?: boolean;

  protected value(id: string): string {
    return String(this.$(`#${id}`).val() ?? '');
  }

  /** Does a form's work, once at a time: its button is busy, old messages and the phone's keyboard are gone. */
  protected async submit(event: JQuery.TriggeredEvent, work: () => Promise<void>): Promise<void> {
    event.preventDefault();
    if (this.isSending) return;
    this.isSending = true;
    const button = $(event.currentTarget).find('[type="submit"]').attr('aria-busy', 'true');
    this.$(':focus').trigger('blur');
    ErrorManager.clearErrors();
    try {
      await work();
    } finally {
      this.isSending = false;
      button.removeAttr('aria-busy');
    }
  }

  /** The answer of a request; nothing when the page was left, or when `onRefusal` has shown why it was refused. */
  protected async send<T>(
    request: PromiseLike<T>,
    onRefusal: (meta: ErrorMeta | undefined, failure: JQueryXHR) => void,
  ): Promise<{ answer: T } | undefined> {
    try {
      const answer = await this.when(whileLoading(request));
      if (this.isCurrent) return { answer };
    } catch (failure) {
      if (this.isCurrent) onRefusal(metaOf(failure), failure as JQueryXHR);
    }
  }

  /** Signs the form's account in; the sign-in manager then leaves the page. */
  protected async signIn(
    email: string,
    password: string,
    refusal: string | (() => void),
    origin: SignInOrigin = {},
    redirectUrl?: string,
  ): Promise<void> {
    let tokens: TokenAnswer;
    try {
      tokens = await whileLoading(LoginManager.ownerOauthAuthentication(email, password));
    } catch (failure) {
      if (!this.isCurrent) return;
      if (failure instanceof Error) ErrorManager.renderModalError(failure.message);
      else if (typeof refusal === 'string') ErrorManager.renderModalError(refusal);
      else refusal();
      return;
    }
    // Also when the page was left meanwhile: the tokens are stored, and the account has to follow them.
    await LoginManager.loginSuccess({ ...tokens, ...origin }, redirectUrl);
  }
}

/** A value of the address's query as it was written: the code of an e-mail's link. */
export function queryValue(name: string): string {
  const query = Backbone.history.getFragment().split('?')[1] ?? '';
  return UrlManager.getQueryParams(query)[name] ?? '';
}
