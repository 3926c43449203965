import { dateToString, getValidDate } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';

/**
 * Returns the birthday in a pet form as "YYYY-MM-DD", or "" without a year. A missing month or day counts as the first.
 */
export function readBirthday({ year, month, day }: Attributes): { birthday: string } | { error: string } {
  if (!year) return { birthday: '' };
  const date = getValidDate(year, month === '-1' ? 1 : month, day || 1);
  if (!date) return { error: t('pet-profile-edit.error.invalid-date') };
  if (date > new Date()) return { error: t('pet-profile-edit.error.future-birthdate') };
  return { birthday: dateToString(date) };
}

/** Converts the fields of a pet form for `PetModel.save`. Optional fields without an answer are left out. */
export function petRequest({ year, month, day, ...fields }: Attributes): Attributes {
  const { breed, custom_breed, weight, gender, neutered, ...others } = fields;
  return {
    insurance: '',
    insurance_policy_number: '',
    ...others,
    ...readBirthday({ year, month, day }),
    breed: breed || -1,
    ...(custom_breed && !breed && { custom_breed }),
    ...(weight && { weight }),
    ...(gender !== '-1' && { gender }),
    ...(neutered !== '-1' && { neutered }),
  };
}
