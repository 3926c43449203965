import _ from 'underscore';
import { api, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import {
  dropPendingAppointment,
  extendPendingAppointment,
  readPendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import { addressAfterBooking } from '../shared/bookingSteps';
import page from './appointmentContact.html?template';
import '../shared/booking.scss';

/** The location that stands for the owner's home: the practice comes there. */
const HOME = -1;

/** An owner asks the own practice for the appointment that the earlier steps describe. */
export class AppointmentContactView extends PageView {
  constructor(private readonly practiceName: string) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.saveContact };
  }

  override load(): void {
    const { location, contact } = readPendingAppointment();
    const { phone = UserManager.getUserPhoneNumber(), address = '' } = contact ?? {};
    const place = location?.id === HOME ? 'home' : 'practice';
    this.fill(page({ practiceName: this.practiceName, place, phone, address }));
  }

  private saveContact(event: JQuery.TriggeredEvent): Promise<void> {
    const { pet } = readPendingAppointment();
    return sendForm(event, {
      send: (fields) => this.saveAppointment(fields),
      done: () => {
        ErrorManager.renderModalSuccess(
          'Your request have been received. The practice will contact you soon to confirm your appointment',
        );
        return addressAfterBooking(pet);
      },
    });
  }

  private async saveAppointment({ phone_number: phone, address }: Attributes): Promise<void> {
    const { location, service, datetime, pet, expert } = extendPendingAppointment({
      contact: { phone, address },
    });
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
    // The service wants every field; one without a value is empty.
    const fields = _.mapObject(request, (value) => value ?? '');
    await send(api`/api/appointments/request.json`, fields);
    dropPendingAppointment();
  }
}
