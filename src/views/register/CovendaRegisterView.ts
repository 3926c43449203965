import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import page from '@/templates/covenda/covendaRegister.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { signInAfter } from '@/views/accountForms';
import { sendForm } from '@/views/forms';

/** A policy holder of the insurance Covenda who has asked a question. If `email` is empty, the form asks for it. */
export interface PolicyHolder {
  email: string;
  source: string;
}

/** The registration for policy holders of the insurance Covenda. It needs only an email address and a password. */
export class CovendaRegisterView extends PageView {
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
    return sendForm(event, {
      send: async ({ email, plainPassword, importPets }) => {
        await send(api`/api/covendausers.json`, {
          email,
          'plainPassword[first]': plainPassword,
          'plainPassword[second]': plainPassword,
          importPets,
          source: this.holder.source,
        });
        AnalyticsManager.event('user', 'create', 'covenda');
        return { email, plainPassword };
      },
      done: ({ email, plainPassword }) =>
        signInAfter(t('register.done'), email, plainPassword, { status: 'register' }),
    });
  }
}
