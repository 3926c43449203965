/*
 * Books visits at practices. The app asks for a practice, then a kind of visit, then a vet, and
 * finally sends all of them with a time. Each request looks up the ids it gets again, as no state
 * is kept between the steps. A visit for a pet ends up as an appointment with a linked reminder.
 */
import { DAY } from '../../clock.ts';
import { type Call, caller, found, refuse, refuseAny, routes } from '../../http.ts';
import type { Pet } from '../../own-api/pets/state.ts';
import type { Practice } from '../../own-api/practices/state.ts';
import { newId } from '../../records.ts';

/** The kinds of visits that can be booked. Every practice offers all of them. */
const items = ['Check-up', 'Vaccination', 'Dental cleaning', 'Nail trim'].map((name, index) => ({
  id: 11 + index,
  name,
}));

/** The routes for booking a visit at a practice. A signed-in owner can choose only practices near home. */
export const open = routes();

/**
 * Without a home zip code, all practices are candidates. Those without a latitude or without vets
 * are left out in both cases.
 */
function locations(c: Call): Practice[] {
  const { practices } = c.var.world;
  const home = caller(c)?.zip_code;
  return (home ? practices.near(home, 30) : practices.list).filter(
    ({ latitude, vets }) => latitude && vets.length,
  );
}

const location = (c: Call, id: unknown): Practice => found(c.var.world.practices.find(id));
const item = (id: unknown) => found(items.find((one) => one.id === Number(id)));

open.get('/scheduling/location', (c) =>
  c.json(
    locations(c).map(({ id, street, city, state, zip_code }) => ({
      id,
      address_line1: street,
      city,
      state,
      zip: zip_code,
    })),
  ),
);

open.get('/scheduling/item', (c) => {
  // Only checks that the practice exists, since the items are the same everywhere.
  location(c, c.req.query('locations__id'));
  return c.json(items);
});

open.get('/scheduling/service_partner', (c) => {
  // Only checks the item, as the vets don't depend on it.
  item(c.req.query('items__id'));
  const { vets } = location(c, c.req.query('locations__id'));
  return c.json(vets.map(([id, first_name, last_name]) => ({ id, first_name, last_name })));
});

open.post('/scheduling/appointment', (c) => {
  const { start_time, service_partner, item: itemId, location: locationId, pet } = c.var.call.body;
  const practice = location(c, locationId);
  // A vet is a list of id, first name and last name. Skipping the id leaves the names for the
  // title below. The ids are compared without conversion, so the type has to match too.
  const [, ...names] = found(practice.vets.find(([id]) => id === service_partner));
  const { name: type } = item(itemId);
  // Date.parse gives milliseconds, but the clock and the stored dates use seconds.
  const date = Date.parse(String(start_time)) / 1000;
  // A time that can't be parsed is NaN, and no comparison with NaN is true. The negated form
  // therefore refuses it along with past times.
  refuseAny({
    start_time: !(date > c.var.world.clock.seconds) && 'Please choose a time that is still to come.',
  });
  // The pet's owner is checked before anything is stored, so a refusal leaves neither a reminder
  // nor an appointment.
  if (pet)
    enter(c, ownPet(c, pet), { date, type, resource_name: `Dr. ${names.join(' ')}`, practice: practice.id });
  return c.json({}, 201);
});

function ownPet(c: Call, id: unknown): Pet {
  const pet = found(c.var.world.pets.find(id));
  return pet.owner === caller(c)?.id ? pet : refuse(403, 'This pet belongs to someone else.');
}

/** Adds the visit to the pet's appointments, and a reminder for the day before. */
function enter(
  c: Call,
  pet: Pet,
  visit: { date: number; type: string; resource_name: string; practice: number },
): void {
  // The reminder is added first, because the appointment stores its id. DAY is in milliseconds, so
  // it is divided by 1000 to fit the date of the visit.
  const { appointments, reminders } = c.var.world;
  const reminder = reminders.add({
    id: newId(),
    pet: pet.id,
    type: 54,
    description: visit.type,
    notes: '',
    date_due: visit.date - DAY / 1000,
    how_often: 0,
    enabled: 1,
    practice: visit.practice,
  });
  appointments.add({
    id: newId(),
    pet: pet.id,
    status: 'Confirmed',
    notes: '',
    reason: '',
    reminder: reminder.id,
    ...visit,
  });
}
