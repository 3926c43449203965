import _ from 'underscore';
import type { FacetChoice, Facets } from '@/shared/collections/ProductsCollection';
import type { FilterSection } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { UrlManager } from '@/util/UrlManager';

/** The default sort order. It doesn't appear in the query. */
export const relevant = 'relevant';

const orders = [
  { value: relevant, label: 'Relevant' },
  { value: 'sort=price&direction=asc', label: 'Price low to high' },
  { value: 'sort=price&direction=desc', label: 'Price high to low' },
];

/**
 * Returns the sections of the filter panel. The value of an option is its part of the query. An option is selected if
 * the query contains all parameters of this value.
 */
export function sectionsOf(facets: Facets | false, query: string): FilterSection[] {
  const { prices, categories, brands } = facets || {};
  const pairs = UrlManager.getQueryParams(query);
  const isChosen = (value: string): boolean =>
    value === relevant || _.isMatch(pairs, UrlManager.getQueryParams(value));
  const section = (id: string, title: string, items: { value: string; label: string }[]): FilterSection => ({
    id,
    title,
    multiple: false,
    items: items.map((item) => ({ ...item, isSelected: isChosen(item.value) })),
  });
  return [
    section('orderBy', 'Sort by', facets ? orders : []),
    section('filterByPrice', 'Filter by price', choicesOf(prices)),
    section('filterByCategory', 'Filter by category', choicesOf(categories)),
    section('filterByBrand', 'Filter by brand', choicesOf(brands)),
  ];
}

const choicesOf = (facet: FacetChoice[] = []): { value: string; label: string }[] =>
  facet.map(({ query, name, description }) => ({ value: query, label: description ?? name }));
