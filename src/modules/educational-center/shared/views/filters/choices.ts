import type { ChoiceField, FilterRecord } from '../../utils/filterRecord';
import { meantFor, type Option, optionsOf, type Section } from './sections';

type Chosen = Pick<Option, 'field' | 'value' | 'id'>;

/** The pet types whose breeds one can choose from: dogs and cats. */
const withBreeds = [2, 1];

const others = (filters: FilterRecord, { field, value, id }: Chosen) =>
  (filters[field] ?? []).filter((choice) => choice.value !== value || choice.id !== id);

export const isChosen = (filters: FilterRecord, option: Chosen): boolean =>
  others(filters, option).length < (filters[option.field] ?? []).length;

/** Chooses an option, or takes it back. A question can't be answered and unanswered. */
export function toggle(filters: FilterRecord, option: Chosen): FilterRecord {
  const { field, value, id } = option;
  const rest = others(filters, option);
  if (isChosen(filters, option)) return settle({ ...filters, [field]: rest });
  const choice = id === undefined ? { value } : { value, id };
  return settle({ ...filters, [field]: [...(field === 'filters' ? [] : rest), choice] });
}

export function clear(filters: FilterRecord, section: Section): FilterRecord {
  const cleared = fieldsOf(section).map((field) => [field, []]);
  const owner = section.name === 'content' ? false : filters.owner;
  return settle({ ...filters, ...Object.fromEntries(cleared), owner });
}

export function countOf(filters: FilterRecord, section: Section): number {
  const mine = section.name === 'content' && filters.owner ? 1 : 0;
  return optionsOf(section).filter((option) => isChosen(filters, option)).length + mine;
}

/** Whether a section says something about the chosen kinds of content. */
export function isMeant(filters: FilterRecord, name: Section['name']): boolean {
  const chosen = filters.contentTypes ?? [];
  const kinds = meantFor[name];
  return !kinds || !chosen.length || chosen.some(({ value }) => kinds.includes(Number(value)));
}

/** Dogs, cats or both, in the order in which their breeds are offered; none when other pets are chosen, too. */
export function typesOfBreeds({ petTypes = [] }: FilterRecord): number[] {
  const types = withBreeds.filter((type) => petTypes.some(({ value }) => value === type));
  return types.length === petTypes.length ? types : [];
}

const fieldsOf = (section: Section): ChoiceField[] => [
  ...new Set(optionsOf(section).map(({ field }) => field)),
];

/** Takes back what no longer fits the other choices. */
function settle(filters: FilterRecord): FilterRecord {
  const settled = { ...filters };
  if (!isMeant(filters, 'experts')) {
    Object.assign(settled, { weights: [], ages: [], genders: [], neutereds: [], filters: [], owner: false });
  }
  if (!isMeant(filters, 'breedGroups')) Object.assign(settled, { breedGroups: [], breedCharacteristics: [] });
  if (!isMeant(filters, 'categories')) settled.specialties = [];
  if (!typesOfBreeds(filters).length) settled.breed = '';
  return settled;
}
