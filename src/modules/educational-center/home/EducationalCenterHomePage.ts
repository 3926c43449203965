import type { PageParams } from '@/lib/PageView';
import { UserManager } from '@/util/UserManager';
import { EducationalCenterManager } from '../shared/utils/EducationalCenterManager';
import {
  contentTypes,
  type FilterRecord,
  fromStart,
  keepFilters,
  readFilters,
} from '../shared/utils/filterRecord';
import { EducationalCenterView } from './EducationalCenterView';

export default (params: PageParams) => {
  const pageIndex = Number.parseInt(String(params.pageIndex), 10) || 0;
  const query = String(params.query ?? keptQuery());
  const filters = filtersOf(params, pageIndex || 1);
  keepFilters(query ? { ...filters, query } : filters);
  return new EducationalCenterView(query, pageIndex);
};

/**
 * Returns the search text if the address doesn't contain it. After people have changed a filter, the address is only
 * /educational-center/.
 */
const keptQuery = () => (window.history.state?.isSearch && keptFilters().query) || '';

/**
 * Returns the filters in the history entry, so that people find the same results when they go back or reload the page.
 * If the entry has none, returns the filters of the last search, or no filters if `startsEmpty` is true.
 */
const keptFilters = (startsEmpty?: boolean): FilterRecord =>
  window.history.state?.filters ?? (startsEmpty ? {} : readFilters());

/**
 * Returns the filters for the current address. If this isn't the address of a part of the educational center, such as
 * /educational-center/articles/, the filters of the last search stay.
 */
function filtersOf({ owner, query, removeAllFilters }: PageParams, page: number): FilterRecord {
  const of = (type: number, limit = 20): FilterRecord => ({
    contentTypes: [{ value: type }],
    limits: [{ limit, contentTypeId: type }],
  });
  const showsUnanswered = UserManager.isExpert() && !query;
  switch (EducationalCenterManager.getCenter()) {
    case 'questions':
      return {
        ...of(contentTypes.questions),
        questionPage: page,
        ...(showsUnanswered && { filters: [{ value: 'unanswered' }] }),
        ...(owner === 'yours' && { owner: 1 }),
      };
    case 'articles':
      return { ...of(contentTypes.articles), articlePage: page };
    case 'canigive':
      return { ...of(contentTypes.canIGive), canIGivePage: page };
    case 'dog':
      return { petTypes: [{ value: 2 }], dogPage: page };
    case 'cat':
      return { petTypes: [{ value: 1 }], catPage: page };
    case 'breed':
      return { ...of(contentTypes.breeds), breedPage: page };
    case 'experts':
      return { ...of(contentTypes.experts, 21), expertPage: page };
    case 'conditions':
      return { contentTypes: [{ value: contentTypes.conditions }], conditionPage: page };
    case 'medications':
      return { contentTypes: [{ value: contentTypes.medications }], medicationPage: page };
    default: {
      const { query: _query, ...filters } = fromStart(keptFilters(!!removeAllFilters));
      return filters;
    }
  }
}
