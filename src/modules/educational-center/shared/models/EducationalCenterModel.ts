import { config } from '@/config';
import { api, fixed } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';
import { EducationalCenterManager } from '../utils/EducationalCenterManager';
import {
  type Choice,
  contentTypes,
  type FilterRecord,
  type PageKey,
  pageKeys,
  readFilters,
} from '../utils/filterRecord';

const blocks = ['questions', 'articles', 'breeds', 'experts', 'medications', 'pet_conditions', 'can_i_give'];

const listings = {
  articles: ['articles', 'articlePage'],
  breed: ['breeds', 'breedPage'],
  dog: ['dogs', 'dogPage'],
  cat: ['cats', 'catPage'],
  canigive: ['canigives', 'canIGivePage'],
  questions: ['questions', 'questionPage'],
} as const;

const contentTypeOfPage = {
  articlePage: contentTypes.articles,
  questionPage: contentTypes.questions,
  expertPage: contentTypes.experts,
  breedPage: contentTypes.breeds,
  medicationPage: contentTypes.medications,
  conditionPage: contentTypes.conditions,
  canIGivePage: contentTypes.canIGive,
};

/**
 * The content of the educational center: a landing page, or the results of a search. The search uses the filters that
 * are stored when the model is created.
 */
export class EducationalCenterModel extends ApiModel {
  override lifetime = 5 * MINUTE;
  /**
   * The landing page, or undefined for a search. It stays the same, like `filters`, when the address or the stored
   * filters change.
   */
  landing = EducationalCenterManager.getLanding();
  filters = readFilters();

  override defaults(): Attributes {
    return Object.fromEntries(blocks.map((block) => [block, { data: [] }]));
  }

  override url = (): string => {
    if (!this.landing) return searchAddress(this.filters);
    const [listing, page] = listings[this.landing];
    return `${fixed(api`/api/educationalcenter/${listing}.json`)}?page=${this.filters[page] || 1}`;
  };

  /** Returns a model for the same content, but with another page of one of its lists. */
  withPage(key: PageKey, page: number): EducationalCenterModel {
    const { landing, filters } = this;
    return Object.assign(new EducationalCenterModel(), { landing, filters: { ...filters, [key]: page } });
  }

  override parse(response: Attributes): Attributes {
    const data = super.parse(response);
    return this.landing ? { must_read: [], trends: [], ...data } : { ...this.defaults(), ...data };
  }
}

function searchAddress(filters: FilterRecord): string {
  const all = (name: string, choices: Choice[] = []) => choices.map(({ value }) => `${name}=${value}`);
  const [only, ...others] = filters.contentTypes ?? [];
  const usualLimit =
    only && !others.length && !filters.limits?.length
      ? [{ limit: only.value === contentTypes.experts ? 21 : 20, contentTypeId: only.value }]
      : [];
  const { query = '', breed } = filters;
  const parameters = [
    ...(query === '' ? [] : [`query=${encodeURIComponent(query)}`]),
    ...all('pettypes[]', filters.petTypes),
    ...all('weights[]', filters.weights),
    ...all('ages[]', filters.ages),
    ...all('genders[]', filters.genders),
    ...all('neutereds[]', filters.neutereds),
    ...all('breedGroups[]', filters.breedGroups),
    ...(filters.breedCharacteristics ?? []).map(({ id, value }) => `characteristics[${id}][]=${value}`),
    ...all('contents[]', filters.contentTypes),
    ...all('specialties[]', filters.specialties),
    ...all('filter', filters.filters),
    ...(filters.owner ? ['owner=yours'] : []),
    ...(breed ? [`breeds[]=${breed}`] : []),
    ...pageKeys.flatMap((key) => (filters[key] ? [`page[${contentTypeOfPage[key]}]=${filters[key]}`] : [])),
    ...[...(filters.limits ?? []), ...usualLimit].map(
      ({ limit, contentTypeId }) => `limit[${contentTypeId}]=${limit}`,
    ),
  ];
  return `${fixed(config.urls.search.list)}?${parameters.join('&')}`;
}
