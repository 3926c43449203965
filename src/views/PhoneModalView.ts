import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import dialog from './phoneModal.html?template';

export interface PhoneEntry {
  /** A store, as people call it. */
  name: string;
  /** Its page: "locations/poway". */
  link?: string;
  /** As a phone dials it, and as people read it. */
  number: string;
  display: string;
}

/** Whom to call, and what analytics hears of it. */
export interface CallRequest {
  /** The page that asks. */
  page: string;
  /** What was pressed there. */
  component: string;
  title: string;
  /** Several stores to choose from; else one number. */
  phones?: PhoneEntry[];
  phone?: string;
  displayPhone?: string;
  /** For the customer data, which take all three or nothing. */
  name?: string;
  category?: string;
  value?: number;
}

/** Numbers to call: `new PhoneModalView({ page: 'grooming', …, phones }).show()`. */
export class PhoneModalView extends ModalComponent<CallRequest> {
  override preinitialize(): void {
    this.template = dialog;
    this.events = { 'click .e-phone': this.phoneRefClick };
  }

  override initialize(request: CallRequest): void {
    this.modalId = request.phones
      ? '#storeLandingPage__bookAppointmentCTA'
      : '#storeLandingPage__bookAppointment';
    super.initialize(request);
  }

  override show(): this {
    super.show();
    AnalyticsManager.event(this.data.page, 'open-modal-phone', '');
    this.reportInterest();
    // What has just been drawn shows the stores' own numbers.
    globalThis.CallTrk?.swap();
    return this;
  }

  /** The link itself calls, or opens the store's page. */
  phoneRefClick(): void {
    this.reportInterest();
    AnalyticsManager.event(this.data.page, `${this.data.component}-clicked`, '');
  }

  private reportInterest(): void {
    const { name, category, value } = this.data;
    if (name && category && value) AnalyticsManager.trackEvent({ name, category, value });
  }
}
