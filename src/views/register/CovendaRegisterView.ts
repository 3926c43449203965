import $ from 'jquery';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import page from '@/templates/covenda/covendaRegister.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { AccountFormView } from '@/views/AccountFormView';

/** What the question form learned about the policy holder; without an e-mail address the person types it. */
export interface PolicyHolder {
  email: string;
  source: string;
}

/** The account of someone insured with Covenda: their address is known, only a password is missing. */
export class CovendaRegisterView extends AccountFormView {
  private holder: PolicyHolder;

  constructor(holder: PolicyHolder) {
    super();
    this.holder = holder;
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.register };
  }

  override renderPage(): this {
    return this.open().fill(page(this.holder));
  }

  private register(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const email = this.value('tessaron_form_email');
      const password = this.value('tessaron_form_plainPassword');
      const body = {
        email,
        'plainPassword[first]': password,
        'plainPassword[second]': password,
        importPets: this.$('#tessaron_form_importPets').is(':checked'),
        source: this.holder.source,
      };
      const made = await this.send($.post(api`/api/covendausers.json`, body), (meta) =>
        ErrorManager.renderErrors(meta),
      );
      if (!made) return;
      AnalyticsManager.event('user', 'create', 'covenda');
      await this.signIn(email, password, t('covenda-register.error.login'), { status: 'register' });
    });
  }
}
