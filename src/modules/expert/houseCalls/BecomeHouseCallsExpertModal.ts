import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { Newsletter } from '@/util/Newsletter';
import { sendForm } from '@/views/forms';
import dialog from './becomeHouseCallsExpert.html?template';

/** The dialog in which vets enter their email address, to learn how they can make house calls for Brindlo. */
export class BecomeHouseCallsExpertModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#houseCall__interestedVet';
    this.template = dialog;
    this.events = { submit: this.becomeHouseCallsExpert };
  }

  becomeHouseCallsExpert(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ email }) => ({ email: !email && 'Invalid email' }),
      send: ({ email }) => Newsletter.addSubscriber({ email, source: 'HOUSECALLS_EXPERT' }),
      done: () => {
        this.hide();
        AnalyticsManager.event('house-calls-expert-subscribe', 'subscribed', '');
        ErrorManager.renderModalSuccess(
          'Check out your inbox; we have sent you an email with details about the next steps towards working with us!',
        );
      },
    });
  }
}
