type Value = number | string;

/** One chosen option. Of a breed characteristic the value is 0 for low and 1 for high, and the id says which. */
export interface Choice {
  value: Value;
  id?: number;
}

/** The kinds of content by their numbers, which the service knows, too. */
export const contentTypes = {
  articles: 1,
  breeds: 2,
  experts: 3,
  medications: 4,
  conditions: 5,
  questions: 6,
  canIGive: 7,
};

/** The fields that hold the options chosen in the filters panel. */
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

/** In the order in which a request names the pages. */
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

/** All that a search of the educational centre asks for. It outlives pages and launches. */
export type FilterRecord = Partial<
  Record<ChoiceField, Choice[]> &
    Record<PageKey, number> & {
      query: Value;
      /** Only the questions of who is signed in. */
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

/** The same search from its first page on. */
export function fromStart({ limits: _limits, ...filters }: FilterRecord): FilterRecord {
  for (const page of pageKeys) delete filters[page];
  return filters;
}
