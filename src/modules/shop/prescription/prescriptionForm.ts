import { config } from '@/config';
import type { Attributes } from '@/lib/framework';

/** An entry of a pet's medical lists; `dirty` when its owner typed it. */
export interface MedicalEntry {
  id: number | string;
  name: string;
  dirty?: boolean;
}

/** Whether the pharmacy has something for such pets: only for dogs and cats, while the filter is on. */
export const isServedType = (type = ''): boolean =>
  !config.toggleConfig.RX_PET_FILTER || ['dog', 'cat'].includes(type.toLowerCase());

/** What the pharmacy asks about the pet. */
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

/** Adds a medical list: each entry that the pharmacy knows by itself, those that it doesn't together as "OTHER". */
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

/** Whom the pharmacy asks for the prescription. */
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
