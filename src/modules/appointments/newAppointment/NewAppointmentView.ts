import { api, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import { growWithText } from '@/views/growWithText';
import { TextareaInputView } from '@/views/textareaInputView';
import page from './newAppointment.html?template';
import '../shared/booking.scss';

/**
 * The answers to "How soon?" that Brindlo's own API expects. The texts that owners see, `appointment-new.when.options`,
 * have the same order.
 */
const times = ['As soon as possible', 'This week or next', 'This month'];

/** The form for requesting an appointment from an expert. */
export class NewAppointmentView extends PageView {
  constructor(private readonly expertId: string | number) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.submit, 'click .e-cancel': this.leave };
  }

  override load(): void {
    this.fill(page({ times }));
    for (const element of this.$('.e-message-el').get()) this.own(new TextareaInputView({ element }));
    growWithText(this, 'textarea');
  }

  private submit(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => this.request(fields),
      done: () => {
        this.leave();
        ErrorManager.renderModalSuccess(
          'Thank you for your request, the expert will get back to you shortly.',
        );
      },
    });
  }

  private async request(fields: Attributes): Promise<void> {
    await send(api`/api/users/me/appointment.json`, { expertId: this.expertId, ...fields });
    AnalyticsManager.event('appointment', 'created', '');
  }

  private leave(): void {
    app.goBackOr(`/expert/profile/?id=${encodeURIComponent(this.expertId)}`);
  }
}
