import { beforeEach, expect, test } from 'vitest';
import { type FilterRecord, fromStart, keepFilters, readFilters } from '../utils/filterRecord';
import { EducationalCenterModel } from './EducationalCenterModel';

let fragment = '';

beforeEach(() => {
  fragment = 'search/';
  globalThis.app = { history: { getFragment: () => fragment } } as typeof app;
  return () => localStorage.clear();
});

/** What the next fetch asks for, below the own API. */
function asked(filters: FilterRecord): string {
  keepFilters(filters);
  const model = new EducationalCenterModel();
  model.sync = () => ({}) as JQueryXHR;
  model.fetch();
  return model.url().replace(/^.*\/api/, '');
}

test('a search names every filter, in the service’s order', () => {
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
  ['nothing', { owner: false }, ''],
  ['one kind of content', { contentTypes: [{ value: 1 }] }, 'contents[]=1&limit[1]=20'],
  ['experts, in rows of three', { contentTypes: [{ value: 3 }] }, 'contents[]=3&limit[3]=21'],
  [
    'a limit of the page',
    { contentTypes: [{ value: 6 }], limits: [{ limit: 5, contentTypeId: 6 }] },
    'contents[]=6&limit[6]=5',
  ],
])('a search for %s', (_name, filters, query) => expect(asked(filters)).toBe(`/search.json?${query}`));

test.each([
  ['educational-center/questions/', 'users', '/educationalcenter/questions.json?page=3'],
  ['educational-center/questions/', 'stylers', '/search.json?page[6]=3'],
  ['educational-center/questions/?owner=yours', 'users', '/search.json?page[6]=3'],
  ['educational-center/dog/', 'users', '/educationalcenter/dogs.json?page=1'],
  ['educational-center/experts/', 'users', '/search.json?page[6]=3'],
  ['search/?query=educational-center/dog', 'users', '/search.json?page[6]=3'],
])('%s, opened by one of the %s', (address, kind, request) => {
  fragment = address;
  localStorage.setItem('kind', kind);
  expect(asked({ questionPage: 3 })).toBe(request);
});

test('a search from its start keeps the choices, the words, and the place in the listings of dogs and cats', () => {
  keepFilters({ query: 'fleas', dogPage: 2, canIGivePage: 2, limits: [], petTypes: [{ value: 2 }] });
  expect(fromStart(readFilters())).toEqual({ query: 'fleas', dogPage: 2, petTypes: [{ value: 2 }] });
});
