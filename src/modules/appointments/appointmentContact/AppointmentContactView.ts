import _ from 'underscore';
import { api, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import {
  dropPendingAppointment,
  readPendingAppointment,
  storePendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import { addressAfterBooking } from '../shared/bookingSteps';
import page from './appointmentContact.html?template';
import '../shared/booking.scss';

/** The id of the location "Home". If owners select it, the vet visits them. */
const HOME = -1;

/**
 * The last step when owners request an appointment from their practice. They enter their contact data here, and send
 * the request with the choices of the earlier steps.
 */
export class AppointmentContactView extends PageView {
  /** The choices of the earlier steps. Owners may have begun another appointment before they send this one. */
  private readonly booking = readPendingAppointment();

  constructor(private readonly practiceName: string) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.saveContact };
  }

  override load(): void {
    const { location, contact } = this.booking;
    const { phone = UserManager.getUserPhoneNumber(), address = '' } = contact ?? {};
    const place = location?.id === HOME ? 'home' : 'practice';
    this.fill(page({ practiceName: this.practiceName, place, phone, address }));
  }

  private saveContact(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => this.saveAppointment(fields),
      done: () => {
        ErrorManager.renderModalSuccess(
          'Your request have been received. The practice will contact you soon to confirm your appointment',
        );
        return addressAfterBooking(this.booking.pet);
      },
    });
  }

  private async saveAppointment({ phone_number: phone, address }: Attributes): Promise<void> {
    storePendingAppointment({ ...this.booking, contact: { phone, address } });
    const { location, service, datetime, pet, expert } = this.booking;
    const request = {
      location: location?.name,
      service: service?.name,
      service_description: service?.description,
      date: datetime,
      pet_id: pet,
      expert,
      phone,
      address,
    };
    // Brindlo's own API expects every field, so fields without a value are sent as empty text.
    const fields = _.mapObject(request, (value) => value ?? '');
    await send(api`/api/appointments/request.json`, fields);
    dropPendingAppointment();
  }
}
