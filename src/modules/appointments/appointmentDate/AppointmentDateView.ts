import type { Instance } from 'flatpickr/dist/types/instance';
import { commerce, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import {
  dropPendingAppointment,
  readPendingAppointment,
  storePendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { DateManager } from '@/util/DateManager';
import { ErrorManager } from '@/util/ErrorManager';
import { PetManager } from '@/util/PetManager';
import { addDateField, dateTimeFields } from '@/views/dateField';
import { sendForm } from '@/views/forms';
import { addressAfterBooking, stepsBar } from '../shared/bookingSteps';
import page from './appointmentDate.html?template';
import '../shared/booking.scss';

/**
 * The step in which owners select the date and time. It then books the appointment. When owners request an appointment
 * from their own practice, it opens the step for the contact data instead.
 */
export class AppointmentDateView extends PageView {
  private picker?: Instance;
  /** The choices of the earlier steps. */
  private readonly booking = readPendingAppointment();

  constructor(private readonly pet?: string | number) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click .e-calendar': () => this.picker?.open(), 'submit form': this.saveDate };
  }

  override async load(): Promise<void> {
    const fields = dateTimeFields({
      label: 'Appointment',
      date: t('appointment-date.date'),
      time: 'Select time',
      minutes: [0, 15, 30, 45],
      hour: 9,
    });
    // The progress bar shows the steps of a booking. A request to the owner's practice has other steps.
    const progress = this.booking.partner ? stepsBar('date') : '';
    this.fill(page({ fields, progress }));
    this.picker = await addDateField(this, '#tessaron_form_date');
  }

  private async saveDate(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    ErrorManager.clearErrors();
    const date = DateManager.getDateTimeValueFromStandardDateForm(this.el, this.picker);
    if (!date) return;
    if (date < new Date()) return ErrorManager.renderModalError('Wrong Date');
    const datetime = date.toISOString();
    const { contact } = readPendingAppointment();
    // The owner may have begun another booking since. Its choices must not get into this one.
    storePendingAppointment({ ...this.booking, contact, datetime });
    if (!this.booking.partner) return void app.navigate('/appointment/contact/');
    await sendForm(event, {
      send: () => this.book(datetime),
      done: () => {
        // The booking service has no field for notes, so the message reminds the owner to tell the team about them.
        const notes = this.booking.service?.description;
        ErrorManager.renderModalSuccess(t(`appointment-date.${notes ? 'tell' : 'success'}`, { notes }));
        return addressAfterBooking(this.pet);
      },
    });
  }

  private async book(datetime: string): Promise<void> {
    const { partner, service, location } = this.booking;
    const appointment = {
      start_time: datetime,
      stop_time: datetime,
      service_partner: partner?.id,
      item: service?.id,
      pet: this.pet ? String(this.pet) : null,
      location: location?.id,
    };
    const stale = PetManager.addressesWith(this.pet);
    await send(commerce`/scheduling/appointment/`, appointment, { stale });
    dropPendingAppointment();
  }
}
