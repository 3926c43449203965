import type { ChoiceField, FilterRecord } from '../../utils/filterRecord';
import { applicableTypes, type Option, optionsOf, type Section } from './sections';

type Chosen = Pick<Option, 'field' | 'value' | 'id'>;

/** The ids of the pet types whose breeds people can select: dog and cat. */
const withBreeds = [2, 1];

const others = (filters: FilterRecord, { field, value, id }: Chosen) =>
  (filters[field] ?? []).filter((choice) => choice.value !== value || choice.id !== id);

export const isChosen = (filters: FilterRecord, option: Chosen): boolean =>
  others(filters, option).length < (filters[option.field] ?? []).length;

/** Selects an option, or removes the selection. People can't select both "Answered" and "Unanswered". */
export function toggle(filters: FilterRecord, option: Chosen): FilterRecord {
  const { field, value, id } = option;
  const rest = others(filters, option);
  if (isChosen(filters, option)) return removeConflicts({ ...filters, [field]: rest });
  const choice = id === undefined ? { value } : { value, id };
  return removeConflicts({ ...filters, [field]: [...(field === 'filters' ? [] : rest), choice] });
}

export function clear(filters: FilterRecord, section: Section): FilterRecord {
  const cleared = fieldsOf(section).map((field) => [field, []]);
  const owner = section.name === 'content' ? false : filters.owner;
  return removeConflicts({ ...filters, ...Object.fromEntries(cleared), owner });
}

export function countOf(filters: FilterRecord, section: Section): number {
  const mine = section.name === 'content' && filters.owner ? 1 : 0;
  return optionsOf(section).filter((option) => isChosen(filters, option)).length + mine;
}

/** Returns whether a section applies to the selected types of content. If none is selected, all sections apply. */
export function isApplicable(filters: FilterRecord, name: Section['name']): boolean {
  const chosen = filters.contentTypes ?? [];
  const kinds = applicableTypes[name];
  return !kinds || !chosen.length || chosen.some(({ value }) => kinds.includes(Number(value)));
}

/**
 * Returns the pet types whose breeds people can select, dogs first. The list is empty if any other type is selected.
 */
export function typesOfBreeds({ petTypes = [] }: FilterRecord): number[] {
  const types = withBreeds.filter((type) => petTypes.some(({ value }) => value === type));
  return types.length === petTypes.length ? types : [];
}

const fieldsOf = (section: Section): ChoiceField[] => [
  ...new Set(optionsOf(section).map(({ field }) => field)),
];

/** Removes selections that don't fit the others, such as a breed when neither dogs nor cats are selected. */
function removeConflicts(filters: FilterRecord): FilterRecord {
  const settled = { ...filters };
  if (!isApplicable(filters, 'experts')) {
    Object.assign(settled, { weights: [], ages: [], genders: [], neutereds: [], filters: [], owner: false });
  }
  if (!isApplicable(filters, 'breedGroups'))
    Object.assign(settled, { breedGroups: [], breedCharacteristics: [] });
  if (!isApplicable(filters, 'categories')) settled.specialties = [];
  if (!typesOfBreeds(filters).length) settled.breed = '';
  return settled;
}
