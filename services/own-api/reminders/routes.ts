/*
 * Lists, adds, switches and deletes reminders, and supplies a few of them to the pet summary.
 * Reading goes through `patient` and `ofPatient`, while changes go through `own` and `ofOwnPet`.
 * Responses start from `reminderLine`, which adds words to the stored numbers, and
 * `reminderRecord` puts the whole pet with them.
 */
import {
  answer,
  answerPage,
  type Call,
  field,
  found,
  own,
  refuse,
  refuseAny,
  signedInRoutes,
} from '../../http.ts';
import { newId } from '../../records.ts';
import { ofOwnPet } from '../medicalHistory/notes.ts';
import { ofPatient, patient } from '../pets/patients.ts';
import { reminderTypes } from '../pets/reference.ts';
import { petRecord } from '../pets/routes.ts';
import { summarize } from '../pets/summary.ts';
import type { Reminder } from './state.ts';

/** The reminders for a pet, which owners and practices add. */
export const signedIn = signedInRoutes();

/**
 * The position is the value of `how_often`, so 3 gives "Every month" and 0, for once, gives an
 * empty text. Reordering the list would change the meaning of stored reminders.
 */
const frequencies = ['', 'Every day', 'Every week', 'Every month', 'Every year'];

signedIn.get('/api/pets/:id/reminders', (c) => {
  return answerPage(
    c,
    c.var.world.reminders.ofPet(patient(c)).map((reminder) => reminderRecord(c, reminder)),
  );
});

signedIn.post('/api/pets/:id/reminders', (c) => {
  const pet = own(c, c.var.world.pets).id;
  const reminder: Reminder = {
    id: newId(),
    pet,
    type: Number(field(c, 'type')),
    description: field(c, 'description'),
    notes: field(c, 'notes'),
    date_due: Date.parse(field(c, 'date_due')) / 1000,
    how_often: Number(field(c, 'how_often')),
    enabled: field(c, 'enabled') === '1' ? 1 : 0,
    practice: null,
  };
  // The checks are negated so that they also catch NaN: an unreadable date is not greater than
  // now, and is refused. `in` tests for an index of the list, so 0 to 4 pass, and 5 or 1.5
  // doesn't.
  refuseAny({
    type:
      !reminderTypes.some(({ id }) => id === reminder.type) && 'Please choose what kind of reminder this is.',
    description: !reminder.description && 'Please give the reminder a title.',
    date: !(reminder.date_due > c.var.world.clock.seconds) && 'Please choose a time that is still to come.',
    howOften: !(reminder.how_often in frequencies) && 'Please choose how often.',
  });
  return answer(c, reminderRecord(c, c.var.world.reminders.add(reminder)));
});

signedIn.get('/api/reminder/:id', (c) => answer(c, reminderRecord(c, ofPatient(c, c.var.world.reminders))));

signedIn.put('/api/reminders/:id/:change{enable|disable}', (c) => {
  ofOwnPet(c, c.var.world.reminders).enabled = c.req.param('change') === 'enable' ? 1 : 0;
  return answer(c, {});
});

signedIn.delete('/api/reminders/:id', (c) => {
  const reminder = ofOwnPet(c, c.var.world.reminders);
  // `refuse` doesn't return, which is what keeps the removal below from running.
  if (reminder.practice) refuse(403, 'Only your practice can delete this reminder.');
  c.var.world.reminders.remove(reminder);
  return answer(c, {});
});

// `ofPet` sorts by due date, so these are the three earliest, including any that are already past.
summarize('reminders', (c, pet) =>
  c.var.world.reminders
    .ofPet(pet)
    .slice(0, 3)
    .map((reminder) => reminderLine(c, reminder)),
);

function reminderLine(c: Call, { type, practice, pet: _pet, ...reminder }: Reminder) {
  return {
    ...reminder,
    type: reminderTypes.find(({ id }) => id === type)?.name,
    how_often_text: frequencies[reminder.how_often],
    practice: practice && found(c.var.world.practices.find(practice)),
  };
}

const reminderRecord = (c: Call, reminder: Reminder) => ({
  ...reminderLine(c, reminder),
  pet: petRecord(c, found(c.var.world.pets.find(reminder.pet))),
});
