import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import dialog from './phoneModal.html?template';

export interface PhoneEntry {
  /** The name of the store. */
  name: string;
  /** The address of the store's page: "locations/poway". */
  link?: string;
  /** The phone number to dial. */
  number: string;
  /** The phone number as people read it. */
  display: string;
}

/** The phone numbers for the dialog, and the data that it sends to analytics. */
export interface CallRequest {
  /** The name of the page that opens the dialog. */
  page: string;
  /** The name of the button that opens the dialog. */
  component: string;
  title: string;
  /** The phone numbers of several stores. For a single number, use `phone` and `displayPhone` instead. */
  phones?: PhoneEntry[];
  phone?: string;
  displayPhone?: string;
  /** `name`, `category` and `value` describe a tracking event. It is sent only if all three are present. */
  name?: string;
  category?: string;
  value?: number;
}

/** A dialog with phone numbers to call: `new PhoneModalView({ page: 'grooming', …, phones }).show()`. */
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
    // The call-tracking tool replaces the phone numbers on the page with its own numbers. This call makes it do so in
    // the new dialog, too.
    globalThis.CallTrk?.swap();
    return this;
  }

  /** Reports the click. The link itself calls the number, or opens the page of the store. */
  phoneRefClick(): void {
    this.reportInterest();
    AnalyticsManager.event(this.data.page, `${this.data.component}-clicked`, '');
  }

  private reportInterest(): void {
    const { name, category, value } = this.data;
    if (name && category && value) AnalyticsManager.trackEvent({ name, category, value });
  }
}
