import {
  answer,
  answerPage,
  type Call,
  field,
  found,
  refuseAny,
  routes,
  signedInRoutes,
} from '../../http.ts';
import { noteLine, noteRecord } from '../medicalHistory/notes.ts';
import { ofPatient, patient } from '../pets/patients.ts';
import { summarize } from '../pets/summary.ts';
import type { Appointment } from './state.ts';

/** Appointments of pets at their practices, and requests for new appointments. */
export const signedIn = signedInRoutes();
export const open = routes();

signedIn.get('/api/pets/:id/appointments', (c) => {
  return answerPage(
    c,
    c.var.world.appointments.ofPet(patient(c)).map((appointment) => appointmentRecord(c, appointment)),
  );
});

signedIn.get('/api/appointments/:id', (c) =>
  answer(c, appointmentRecord(c, ofPatient(c, c.var.world.appointments))),
);

/** Asks the owner's practice for an appointment. The practice calls back. */
signedIn.post('/api/appointments/request', (c) => {
  refuseAny({ phone_number: !isPhoneNumber(field(c, 'phone')) && 'Please enter your phone number.' });
  return answer(c, {});
});

/** Asks one expert for an appointment. This works without an account, too. */
open.post('/api/users/me/appointment', (c) => {
  found(c.var.world.accounts.list.find(({ id }) => id === Number(field(c, 'expertId'))));
  refuseAny({
    details: !field(c, 'details').trim() && 'Please say what the appointment is about.',
    phoneNumber: !isPhoneNumber(field(c, 'phoneNumber')) && 'Please enter your phone number.',
  });
  return answer(c, {});
});

summarize('appointments', (c, pet) =>
  c.var.world.appointments
    .ofPet(pet)
    .slice(0, 3)
    .map((appointment) => noteLine(c, appointment)),
);

function appointmentRecord(c: Call, appointment: Appointment) {
  const reminder = c.var.world.reminders.find(appointment.reminder);
  return {
    ...noteRecord(c, appointment),
    reminder: reminder && { id: reminder.id, enabled: Boolean(reminder.enabled) },
  };
}

const isPhoneNumber = (text: string): boolean => text.replace(/\D/g, '').length >= 10;
