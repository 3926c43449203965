import $ from 'jquery';
import { PetInsurances } from '@/collections/petInsurances';
import { config } from '@/config';
import { api } from '@/lib/api';
import { getAge } from '@/lib/dates';
import { DAY } from '@/lib/durations';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { escapeCharacters } from '@/lib/utilities';
import { CacheManager } from '@/util/CacheManager';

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
    await insurances.fetch({ cache: true, expires: 5 * DAY });
    const options = insurances.map((insurance) => new Option(insurance.get('name'), String(insurance.id)));
    $(window.activePage).find('#tessaron_form_insurance').append(options);
  },

  /** Drops the cached answers that hold this pet. */
  cleanPetRelatedCache(petId: number | string): void {
    CacheManager.clearItem(api`/api/pets/${petId}.json`);
    CacheManager.clearItem(config.urls.pets.list);
    clearBelow(
      ...recordsOfPets,
      api`/api/pets/${petId}/medicalhistory.json`,
      api`/api/pets/${petId}/prescriptions.json`,
      api`/api/pets/${petId}/labworks.json`,
      api`/api/pets/${petId}/reminders.json`,
      api`/api/pets/${petId}/appointments.json`,
    );
  },

  /** Drops a user's public pets and everything cached about any pet. */
  cleanPetsRelatedCache(userId: number | string): void {
    CacheManager.clearItem(api`/api/users/${userId}/pets.json`);
    clearBelow(...recordsOfPets, api`/api/pets/`);
  },
};

function clearBelow(...addresses: string[]): void {
  CacheManager.clearByRegExp(`^(${addresses.map(escapeCharacters).join('|')})`);
}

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
