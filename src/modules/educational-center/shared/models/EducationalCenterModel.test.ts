import { beforeEach, expect, test } from 'vitest';
import { type FilterRecord, fromStart, keepFilters, readFilters } from '../utils/filterRecord';
import { EducationalCenterModel } from './EducationalCenterModel';

let fragment = '';

beforeEach(() => {
  fragment = 'search/';
  globalThis.app = { history: { getFragment: () => fragment } } as typeof app;
  return () => localStorage.clear();
});

/** Stores the filters, and returns the address that is requested for them, without the beginning up to "/api". */
function asked(filters: FilterRecord): string {
  keepFilters(filters);
  const model = new EducationalCenterModel();
  model.sync = () => ({}) as JQueryXHR;
  model.fetch();
  return model.url().replace(/^.*\/api/, '');
}

test('the address of a search contains all filters, in a fixed order', () => {
  expect(
    asked({
      breed: '12',
      owner: 1,
      query: 'fleas & ticks 100%',
      questionPage: 2,
      articlePage: 3,
      dogPage: 4,
      filters: [{ value: 'answered' }],
      breedCharacteristics: [{ value: 0, id: 8 }],
      petTypes: [{ value: 2 }, { value: 1 }],
      contentTypes: [{ value: 6 }, { value: 1 }],
    }),
  ).toBe(
    '/search.json?query=fleas%20%26%20ticks%20100%25&pettypes[]=2&pettypes[]=1&characteristics[8][]=0' +
      '&contents[]=6&contents[]=1&filter=answered&owner=yours&breeds[]=12&page[1]=3&page[6]=2',
  );
});

test.each<[string, FilterRecord, string]>([
  ['no filters', { owner: false }, ''],
  ['one type of content', { contentTypes: [{ value: 1 }] }, 'contents[]=1&limit[1]=20'],
  ['only experts, in rows of three', { contentTypes: [{ value: 3 }] }, 'contents[]=3&limit[3]=21'],
  [
    'a stored limit',
    { contentTypes: [{ value: 6 }], limits: [{ limit: 5, contentTypeId: 6 }] },
    'contents[]=6&limit[6]=5',
  ],
])('the query of a search with %s', (_name, filters, query) =>
  expect(asked(filters)).toBe(`/search.json?${query}`),
);

test.each([
  ['educational-center/questions/', 'users', '/educationalcenter/questions.json?page=3'],
  ['educational-center/questions/', 'stylers', '/search.json?page[6]=3'],
  ['educational-center/questions/?owner=yours', 'users', '/search.json?page[6]=3'],
  ['educational-center/dog/', 'users', '/educationalcenter/dogs.json?page=1'],
  ['educational-center/experts/', 'users', '/search.json?page[6]=3'],
  ['search/?query=educational-center/dog', 'users', '/search.json?page[6]=3'],
])('%s, opened by an account of the kind "%s", requests %s', (address, kind, request) => {
  fragment = address;
  localStorage.setItem('kind', kind);
  expect(asked({ questionPage: 3 })).toBe(request);
});

test('fromStart removes limits and page numbers, except those of the dog and cat pages', () => {
  keepFilters({ query: 'fleas', dogPage: 2, canIGivePage: 2, limits: [], petTypes: [{ value: 2 }] });
  expect(fromStart(readFilters())).toEqual({ query: 'fleas', dogPage: 2, petTypes: [{ value: 2 }] });
});
