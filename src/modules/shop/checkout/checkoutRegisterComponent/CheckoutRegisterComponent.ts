import { api, send } from '@/lib/api';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { needsAccount } from '@/modules/shop/shared/needsAccount';
import { CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { signInAfter } from '@/views/accountForms';
import { sendForm } from '@/views/forms';
import { createAccount, declareRegistrationFields, registrationOf } from '@/views/user/registration';
import guestForm from './guest.html?template';
import registrationForm from './registration.html?template';

const nextPage = '/shop/shipping-address/';

const emailAddress = /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)*$/i;

/**
 * The form with which customers who are signed out continue to the checkout. Guests enter only their email address. If
 * something in the cart needs an account, customers create one.
 */
export class CheckoutRegisterComponent extends View {
  /** Whether the cart needed an account when the form was drawn. */
  forceLogin!: boolean;

  override initialize(): void {
    declareRegistrationFields();
  }

  override render(): this {
    this.forceLogin = needsAccount();
    this.$el.html(this.forceLogin ? registrationForm() : guestForm());
    // The handler is on the form and not on `el`, so that it is removed together with the form.
    this.$('form').on('submit', (event) =>
      this.forceLogin ? this.registerGuestUser(event) : this.saveGuestUserEmail(event),
    );
    return this;
  }

  private saveGuestUserEmail(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ email }) => ({ email: !emailAddress.test(email) && t('login.error.invalid-email') }),
      send: async ({ email }) => {
        localStorage.setItem('guestUserEmail', email);
        const source = `guest-shop-cart-${CartModel.getSingleton().id ?? ''}`;
        // Signs the guest up for the newsletter. The checkout doesn't wait for this, and ignores errors.
        send(api`/api/subscribe.json`, { email, source }, { quiet: true }).catch(() => {});
      },
      done: () => app.navigate(nextPage),
    });
  }

  private registerGuestUser(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async (fields) => {
        const data = await createAccount(registrationOf(fields));
        AnalyticsManager.event('user', 'created', 'form');
        return data;
      },
      done: (data) => {
        const options = { status: 'register', redirectUrl: nextPage } as const;
        return signInAfter(t('register.done'), data.email, data['plainPassword[first]'], options);
      },
    });
  }
}
