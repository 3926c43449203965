import { expect, test } from 'vitest';
import { WellnessClaimCollection } from './WellnessClaimCollection';
import { WellnessClaimModel } from './WellnessClaimModel';
import { WellnessPetCollection } from './WellnessPetCollection';

test.each([
  ['2019-03-01', 'Mar 1st, 2019'],
  ['11/12/2019', 'Nov 12th, 2019'],
  ['2019-06-23', 'Jun 23rd, 2019'],
  ['soon', 'No date available'],
])('a claim created at "%s" shows the date "%s"', (created_at, date) => {
  expect(new WellnessClaimModel({ created_at }).getFormatedCreateDate()).toBe(date);
});

test.each([
  [7, 3, [true, true, false]],
  [6, 3, [true, false, false]],
  [0, 3, [false, false, false]],
])('of %i claims, %i a page, pages 1 to 3 have a next page: %j', (total_items, page_items, expected) => {
  const claims = new WellnessClaimCollection();
  claims.parse({ data: [], paginator: { total_items, page_items } });
  // Later responses, such as that of a shorter last page, must not change the number of pages.
  if (total_items) claims.parse({ data: [], paginator: { total_items: 99, page_items: 1 } });
  const has = [1, 2, 3].map((page) => Object.assign(claims, { page }).hasNextPage());
  expect(has).toEqual(expected);
});

test('the coverage dates are parsed as local days from both formats of the service', () => {
  const coverage_period = { start_date: '2019-02-01', end_date: '01/31/2020' };
  const pets = new WellnessPetCollection();
  pets.set({ data: [{ id: 1, plan: { coverage_period, services: [] } }] } as never, { parse: true });
  expect(pets.at(0).get('start_date')).toEqual(new Date(2019, 1, 1));
  expect(pets.at(0).get('end_date')).toEqual(new Date(2020, 0, 31));
});
