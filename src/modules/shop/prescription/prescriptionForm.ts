import { config } from '@/config';
import type { Attributes } from '@/lib/framework';

/** An entry of a pet's medical lists. `dirty` is true if the owner has typed the entry instead of selecting it. */
export interface MedicalEntry {
  id: number | string;
  name: string;
  dirty?: boolean;
}

/**
 * Whether the pharmacy has products for a pet type. If the setting `RX_PET_FILTER` is on, it serves only dogs and cats.
 */
export const isServedType = (type = ''): boolean =>
  !config.toggleConfig.RX_PET_FILTER || ['dog', 'cat'].includes(type.toLowerCase());

/** Returns the data of a pet as the pharmacy expects it. */
export function getPetForm(pet: Attributes): Attributes {
  const type = pet.pet_type?.name;
  const [year, month, day, ...rest] = (pet.birthday || '').split('-');
  const answers: Attributes = {
    rxmedicinepetid: pet.id,
    rxmedicinepetname: pet.name,
    rxmedicinepetgender: Number(pet.gender) === 0 ? 'Male' : 'Female',
    rxmedicinepetweight: Math.round(pet.weight),
    rxmedicinepetdateofbirth: day && !rest.length ? `${month}/${day}/${year}` : null,
    rxmedicinepettype: type,
    [`rxmedicinepetbreed_${(type ?? '').toLowerCase().replace(' ', '')}`]: pet.breed?.pgr_name ?? '',
  };
  prepareFormTags(answers, pet.allergies, 'allergic');
  prepareFormTags(answers, pet.pet_conditions, 'medicalconditions');
  prepareFormTags(answers, pet.medications, 'medications');
  return answers;
}

/**
 * Adds a medical list to the answers. Each entry that the pharmacy knows gets its own field. All entries that the owner
 * has typed share one field, and are announced by the entry "OTHER".
 */
function prepareFormTags(answers: Attributes, list: MedicalEntry[] | null | undefined, kind: string): void {
  const field = `rxmedicinepet${kind}`;
  answers[field] = list?.length ? 'Yes' : 'No';
  if (!list?.length) return;
  const namesOf = (entries: MedicalEntry[]) => entries.map(({ name }) => name.replace('®', '').toUpperCase());
  const typed = namesOf(list.filter(({ dirty }) => dirty));
  const known = namesOf(list.filter(({ dirty }) => !dirty));
  for (const [index, name] of [...known, ...(typed.length ? ['OTHER'] : [])].entries()) {
    answers[`${field}_dropdown${index + 1}`] = name;
  }
  answers[`${field}_other`] = typed.join(', ');
}

/** Returns the data of a vet as the pharmacy expects it. The pharmacy contacts this vet to get the prescription. */
export function getVetForm(vet: Attributes): Attributes {
  return {
    vet_id: vet.id,
    rxmedicinevetname: `${vet.last_name}, ${vet.first_name}`,
    rxmedicinevetphno: vet.phone_number,
    rxmedicinevetcliname: vet.practice?.name ?? null,
    rxmedicinercvprescrition: 'Contact my vet',
    ...(vet.fax_phone_number && { rxmedicinevetfxno: vet.fax_phone_number }),
  };
}
