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

/** The beginnings of addresses that contain no pet id. A change of any pet can make all their responses outdated. */
const recordsOfPets = [
  api`/api/medicalhistory/`,
  api`/api/prescription/`,
  api`/api/labwork/`,
  api`/api/reminder/`,
  api`/api/feed`,
  api`/api/appointments/`,
];

export const PetManager = {
  /** Returns a pet's facts in one line: "Dog | Beagle | Male | Neutered | 3 years old | 24 lbs". */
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

  /** Loads the insurers, and adds them as options to the pet form on screen. */
  async getPetInsurances(): Promise<void> {
    const insurances = new PetInsurances();
    // Found before the request, because people may have opened the profile of another pet when the response arrives.
    const field = $(window.activePage).find('#tessaron_form_insurance');
    await insurances.fetch();
    field.append(insurances.map((insurance) => new Option(insurance.get('name'), String(insurance.id))));
  },

  /** Returns the addresses whose responses contain this pet. Omit the id for a pet that hasn't been saved yet. */
  addressesWith: (petId?: number | string): string[] => [
    config.urls.pets.list,
    // The price of asking a vet depends on the insurance of the pets.
    api`/api/askanexpert/config.json`,
    api`/api/wellness/pets.json`,
    ...(petId ? [api`/api/pets/${petId}.json`, api`/api/pets/${petId}/`] : []),
    ...recordsOfPets,
  ],

  /** Removes the cached responses that contain this pet. */
  cleanPetRelatedCache(petId: number | string): void {
    ResponseCache.removeBelow(...PetManager.addressesWith(petId));
  },

  /** Call it after a change of a pet. It also reloads the owner's account, which contains the pets' insurance. */
  async refreshAfterChange(petId: number | string): Promise<void> {
    PetManager.cleanPetRelatedCache(petId);
    await UserManager.reloadUser();
  },

  /** Removes the cached public pets of a user, and all cached records of any pet. */
  cleanPetsRelatedCache(userId: number | string): void {
    ResponseCache.removeBelow(api`/api/users/${userId}/pets.json`, ...recordsOfPets, api`/api/pets/`);
  },
};

/** Returns the type and the breed. For the type "Other", returns only what the owner has typed. */
function kindOf({ pet_type, breed, custom_breed }: Attributes): string[] {
  const ownWords = custom_breed?.trim() ? custom_breed : '';
  return pet_type?.name === 'Other' ? [ownWords] : [pet_type?.name, breed?.name ?? ownWords];
}

function neuteringOf({ gender, neutered }: Attributes): string {
  const word = gender ? 'spayed' : 'neutered';
  if (neutered === 1) return t(`global.pet.${word}`);
  return neutered === 0 ? t(`global.pet.no.${word}`) : '';
}
