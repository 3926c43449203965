import $ from 'jquery';
import { PetInsurances } from '@/collections/petInsurances';
import { config } from '@/config';
import { api } from '@/lib/api';
import { getAge } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ResponseCache } from '@/lib/responseCache';
import { UserManager } from '@/util/UserManager';

const MALE = 0;

/** Below these are single records and the feed, whichever pet they belong to. */
const recordsOfPets = [
  api`/api/medicalhistory/`,
  api`/api/prescription/`,
  api`/api/labwork/`,
  api`/api/reminder/`,
  api`/api/feed`,
  api`/api/appointments/`,
];

export const PetManager = {
  /** A pet in one line: "Dog | Beagle | Male | Neutered | 3 years old | 24 lbs". */
  getPetInfo(pet: Attributes, withBreed: boolean): string {
    return [
      ...(withBreed ? kindOf(pet) : []),
      pet.gender != null && t(pet.gender === MALE ? 'global.gender.male' : 'global.gender.female'),
      neuteringOf(pet),
      pet.birthday && getAge(pet.birthday, pet.question_created),
      pet.weight && `${pet.weight} lbs`,
    ]
      .filter(Boolean)
      .join(' | ');
  },

  /** Fills the insurer choice of the pet form on screen. */
  async getPetInsurances(): Promise<void> {
    const insurances = new PetInsurances();
    await insurances.fetch();
    const options = insurances.map((insurance) => new Option(insurance.get('name'), String(insurance.id)));
    $(window.activePage).find('#tessaron_form_insurance').append(options);
  },

  /** The addresses whose answers hold this pet; a new one has no number yet. */
  addressesWith: (petId?: number | string): string[] => [
    config.urls.pets.list,
    // What asking a vet costs depends on the pets' insurance.
    api`/api/askanexpert/config.json`,
    api`/api/wellness/pets.json`,
    ...(petId ? [api`/api/pets/${petId}.json`, api`/api/pets/${petId}/`] : []),
    ...recordsOfPets,
  ],

  /** Drops the kept answers that hold this pet. */
  cleanPetRelatedCache(petId: number | string): void {
    ResponseCache.removeBelow(...PetManager.addressesWith(petId));
  },

  /** After a change of a pet: also its owner's record comes anew, which tells about insurance. */
  async refreshAfterChange(petId: number | string): Promise<void> {
    PetManager.cleanPetRelatedCache(petId);
    await UserManager.reloadUser();
  },

  /** Drops a user's public pets and everything kept about any pet. */
  cleanPetsRelatedCache(userId: number | string): void {
    ResponseCache.removeBelow(api`/api/users/${userId}/pets.json`, ...recordsOfPets, api`/api/pets/`);
  },
};

/** The type and the breed; of a pet of no listed type only what its owner calls it. */
function kindOf({ pet_type, breed, custom_breed }: Attributes): string[] {
  const ownWords = custom_breed?.trim() ? custom_breed : '';
  return pet_type?.name === 'Other' ? [ownWords] : [pet_type?.name, breed?.name ?? ownWords];
}

function neuteringOf({ gender, neutered }: Attributes): string {
  const word = gender ? 'spayed' : 'neutered';
  if (neutered === 1) return t(`global.pet.${word}`);
  return neutered === 0 ? t(`global.pet.no.${word}`) : '';
}
