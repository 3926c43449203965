import type { MedicalEntry, Pet } from './state.ts';

/**
 * Reads the medical lists from a pet form, whose fields have names like "allergies[0][name]". Returns undefined when
 * the form has no medical lists.
 */
export function readMedicalLists(
  body: object,
): Pick<Pet, 'pet_conditions' | 'allergies' | 'medications'> | undefined {
  const fields = Object.entries(body);
  if (!fields.some(([field]) => field.startsWith('allergies'))) return undefined;
  const read = (name: string): MedicalEntry[] => {
    const entries: Record<string, string>[] = [];
    for (const [field, value] of fields) {
      const [list, index, key] = field.split(/[[\]]+/);
      if (list === name && key) entries[Number(index)] = { ...entries[Number(index)], [key]: value };
    }
    return entries.map(({ id, name = '', dirty }) => ({
      id: Number(id),
      name,
      ...(dirty === 'true' && { dirty: true }),
    }));
  };
  return {
    pet_conditions: read('pet_conditions'),
    allergies: read('allergies'),
    medications: read('medications'),
  };
}
