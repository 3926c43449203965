import $ from 'jquery';
import { config } from '@/config';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { MiscManager } from '@/util/MiscManager';
import { sendForm } from '@/views/forms';
import dialog from './bookAppointment.html?template';

/** The data for analytics: the page ("House Calls"), its slug ("housecalls"), and the button that opened the dialog. */
export interface Opening {
  pageName?: string;
  pageNameSlug?: string;
  dataAction?: string;
}

/** Starts a phone call to the house-call service, whose vets visit pets at home. */
export function callHouseCalls(event: JQuery.TriggeredEvent, { pageName, pageNameSlug }: Opening = {}): void {
  event.preventDefault();
  MiscManager.openExternalLink(`tel:${config.constants.HOUSE_CALL_PHONE}`);
  AnalyticsManager.event('phone-link', 'click', pageNameSlug);
  AnalyticsManager.trackEvent({ name: pageName, category: 'Click to Call', value: 1 });
}

/** The dialog to request a vet's visit at home. People can leave their phone number, or call the service at once. */
export class BookAppointmentModalView extends ModalComponent<Opening> {
  override preinitialize(): void {
    this.modalId = '#houseCall__bookAppointment';
    this.template = dialog;
    this.events = {
      submit: this.bookAppointment,
      'click .call-housecall': (event: JQuery.TriggeredEvent) => callHouseCalls(event, this.data),
    };
  }

  override show(): this {
    super.show();
    AnalyticsManager.event(this.data.dataAction ?? '', 'click', 'housecalls');
    AnalyticsManager.event('house-calls-user-subscribe', 'click', '');
    return this;
  }

  bookAppointment(event: JQuery.TriggeredEvent): Promise<void> {
    const sending = sendForm(event, {
      check: ({ email, phone, name }) => {
        if (!email) return { email: 'Email cannot be blank' };
        if (!phone) return { phone: 'Phone cannot be blank' };
        return { name: !name && 'Name cannot be blank' };
      },
      send: async ({ email, name, zipCode, phone }) => {
        try {
          await $.post(api`/api/housecalls/appointment.json`, { email, name, zipcode: zipCode, phone });
        } catch (failure) {
          throw withErrors(failure as JQueryXHR);
        }
      },
      done: () => {
        this.hide();
        AnalyticsManager.event('house-calls-user-subscribe', 'subscribed', '');
        ErrorManager.renderModalSuccess(t('house-calls.user.feedback'));
      },
    });
    AnalyticsManager.event('book-appointment-modal', 'click', '');
    return sending;
  }
}

/** Moves the error messages to `errors`, where forms expect them. This endpoint returns them in `message`, by field. */
function withErrors(failure: JQueryXHR): JQueryXHR {
  const meta = failure.responseJSON?.meta;
  if (meta?.message && typeof meta.message === 'object') failure.responseJSON.meta = { errors: meta.message };
  return failure;
}
