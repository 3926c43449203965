type Value = number | string;

/** A selected option. For a breed characteristic, `id` is its id, and `value` is 0 for low or 1 for high. */
export interface Choice {
  value: Value;
  id?: number;
}

/** The ids of the types of content in Brindlo's own API. */
export const contentTypes = {
  articles: 1,
  breeds: 2,
  experts: 3,
  medications: 4,
  conditions: 5,
  questions: 6,
  canIGive: 7,
};

/** The fields of a `FilterRecord` that contain options selected in the filter panel. */
export const choiceFields = [
  'petTypes',
  'weights',
  'ages',
  'genders',
  'neutereds',
  'breedGroups',
  'breedCharacteristics',
  'contentTypes',
  'specialties',
  'filters',
] as const;
export type ChoiceField = (typeof choiceFields)[number];

/** The fields with the page numbers of the search results, in the order of the request's parameters. */
export const pageKeys = [
  'articlePage',
  'questionPage',
  'expertPage',
  'breedPage',
  'medicationPage',
  'conditionPage',
  'canIGivePage',
] as const;
export type PageKey = (typeof pageKeys)[number] | 'dogPage' | 'catPage';

/**
 * The text, the filters and the page numbers of a search in the educational center. Local storage keeps the last one.
 */
export type FilterRecord = Partial<
  Record<ChoiceField, Choice[]> &
    Record<PageKey, number> & {
      query: Value;
      /** True or 1 to find only the questions of the signed-in account. */
      owner: boolean | 1;
      breed: string;
      breeds: [];
      limits: { limit: number; contentTypeId: number }[];
    }
>;

const key = 'educationalCenterFilters';

export const readFilters = (): FilterRecord => JSON.parse(localStorage.getItem(key) || '{}');

export const keepFilters = (filters: FilterRecord): void =>
  localStorage.setItem(key, JSON.stringify(filters));

/** Removes the limits and the page numbers of the search results, so that a search starts at its first page again. */
export function fromStart({ limits: _limits, ...filters }: FilterRecord): FilterRecord {
  for (const page of pageKeys) delete filters[page];
  return filters;
}
