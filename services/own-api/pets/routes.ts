import {
  answer,
  type Call,
  field,
  found,
  named,
  own,
  refuseAny,
  routes,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { picture, receivePicture } from '../../uploads/index.ts';
import { addPhoto, photoRecord, removePhoto } from '../photos.ts';
import { readMedicalLists } from './medicalLists.ts';
import { maySeeHealth } from './patients.ts';
import { breeds, insurers, petTypes, reminderTypes } from './reference.ts';
import type { Pet } from './state.ts';
import { summaryOf } from './summary.ts';

/** Pets, their photos, and the lists to choose from in the pet forms. */
export const open = routes();
export const signedIn = signedInRoutes();

open.get('/api/pets/pettypes', (c) => answer(c, petTypes));
open.get('/api/pets/insurances', (c) =>
  answer(
    c,
    insurers.map(({ id, name }) => ({ id, name })),
  ),
);
open.get('/api/pets/:type/breeds', (c) => answer(c, breedsOf(Number(c.req.param('type')))));
open.get('/api/reminders/types', (c) => answer(c, reminderTypes));

signedIn.get('/api/pets', (c) => answer(c, petsOf(c, c.var.account.id)));

signedIn.get('/api/users/:id/pets', (c) => answer(c, petsOf(c, Number(c.req.param('id')))));

signedIn.post('/api/pets', (c) => {
  const owner = c.var.account.id;
  const pet = c.var.world.pets.add({ owner, ...readForm(c), ...readInsurance(c, null) });
  return answer(c, petRecord(c, pet));
});

signedIn.get('/api/pets/:id', (c) => answer(c, recordFor(c, named(c, c.var.world.pets))));

signedIn.post('/api/pets/:id', (c) => {
  const pet = ownPet(c);
  return answer(c, petRecord(c, Object.assign(pet, readForm(c), readInsurance(c, pet))));
});

signedIn.delete('/api/pets/:id', (c) => {
  c.var.world.pets.remove(ownPet(c));
  return answer(c, {});
});

signedIn.post('/api/pets/:id/avatar', (c) => {
  const pet = ownPet(c);
  pet.picture = receivePicture(c, 'file');
  return answer(c, petRecord(c, pet));
});

signedIn.post('/api/pets/:id/insurance', (c) => {
  const pet = ownPet(c);
  return answer(c, petRecord(c, Object.assign(pet, readInsurance(c, pet))));
});

signedIn.get('/api/pets/:id/gallery/photos', (c) => {
  const pet = named(c, c.var.world.pets);
  return answer(
    c,
    pet.photos.map((photo) => ({ ...photoRecord(c, photo), pet: { id: pet.id } })),
  );
});

signedIn.post('/api/pets/:id/gallery/photos', (c) => {
  const pet = ownPet(c);
  return addPhoto(c, pet.photos, { pet: { id: pet.id } });
});

signedIn.delete('/api/pets/:id/gallery/photos/:photo', (c) => removePhoto(c, ownPet(c).photos));

/** Returns the breeds of a pet type. The food tool identifies a breed by `pgr_id`, the pharmacy by `pgr_name`. */
const breedsOf = (type: number) =>
  (breeds[type] ?? []).map((breed) => ({
    ...breed,
    pgr_id: 700 + breed.id,
    pgr_name: breed.name.toUpperCase(),
  }));

const ownPet = (c: SignedInCall): Pet => own(c, c.var.world.pets);

const petsOf = (c: SignedInCall, owner: number) =>
  c.var.world.pets.ofOwner(owner).map((pet) => recordFor(c, pet));

const health = ['summary', 'pet_conditions', 'allergies', 'medications', 'vet_data_id'];
const insurance = ['insurance', 'insurance_policy_number'];

/** Returns a pet as the caller may see it: without health records and insurance for other owners. */
function recordFor(c: SignedInCall, pet: Pet): object {
  const isVisible = (name: string) => maySeeHealth(c, pet) || ![...health, ...insurance].includes(name);
  return Object.fromEntries(Object.entries(petRecord(c, pet)).filter(([name]) => isVisible(name)));
}

/** Returns all data of a pet, including what only its owner and experts may see. */
export function petRecord(c: Call, pet: Pet) {
  const { owner, type, breed, picture: kept, insurance, photos, ...record } = pet;
  const { id, first_name, last_name } = found(c.var.world.accounts.find(owner));
  const insurer = insurers.find((one) => one.id === insurance);
  return {
    ...record,
    pet_type: petTypes.find((one) => one.id === type),
    breed: breedsOf(type).find((one) => one.id === breed) ?? null,
    avatar_image: kept && picture(c, kept),
    insurance: insurer
      ? { id: insurer.id, name: insurer.name, avatar_image: picture(c, c.var.world.pets.insurerPicture) }
      : null,
    user: { id, first_name, last_name },
    summary: summaryOf(c, pet),
  };
}

/**
 * Reads a pet form. A choice that is missing in the request becomes null, because the owner has removed it. The form of
 * the pharmacy has the medical lists but doesn't ask about neutering, so `neutered` then stays as it is.
 */
function readForm(c: Call): Partial<Pet> & Pick<Pet, 'name' | 'type'> {
  const { body } = c.var.call;
  const name = field(c, 'name').trim();
  const type = Number(field(c, 'pet_type'));
  refuseAny({
    name: !name && "Please enter your pet's name.",
    pet_type: !petTypes.some((one) => one.id === type) && 'Please choose what kind of pet this is.',
    weight: body.weight && !(Number(body.weight) > 0) && 'Please enter the weight as a number.',
  });
  const breed = Number(field(c, 'breed'));
  const choice = (name: string) => (name in body ? (Number(body[name]) as 0 | 1) : null);
  return {
    name,
    type,
    birthday: field(c, 'birthday'),
    breed: breed > 0 ? breed : null,
    custom_breed: field(c, 'custom_breed'),
    weight: Number(body.weight) || null,
    gender: choice('gender'),
    ...(readMedicalLists(body) ?? { neutered: choice('neutered') }),
    ...('bio' in body && { bio: field(c, 'bio') }),
  };
}

/**
 * Reads the insurance from a pet form. If the form doesn't name the insurer, the beginning of the policy number shows
 * who it is. The owner's account also stores that the owner is a customer of the insurer.
 */
function readInsurance(c: SignedInCall, pet: Pet | null): Partial<Pet> {
  const number = field(c, 'insurance_policy_number').trim();
  if (pet && !('insurance_policy_number' in c.var.call.body)) return {};
  if (pet && number === pet.insurance_policy_number && !field(c, 'insurance')) return {};
  const insurer = insurers.find(({ id, policies }) =>
    field(c, 'insurance')
      ? id === Number(field(c, 'insurance'))
      : number !== '' && number.startsWith(policies),
  );
  if (insurer?.benefit) c.var.account[insurer.benefit] = true;
  return { insurance: insurer?.id ?? null, insurance_policy_number: number };
}
