import { expect, test } from 'vitest';
import { datesOf } from './period';

test.each([
  ['0', '2026-08-31', {}],
  ['1', '2026-03-03', { fromDate: '2026-02-24', toDate: '2026-03-03' }],
  ['2', '2026-08-31', { fromDate: '2026-03-03', toDate: '2026-08-31' }],
  ['3', '2028-02-29', { fromDate: '2027-03-01', toDate: '2028-02-29' }],
])('the dates of period %s on %s', (period, today, dates) => {
  expect(datesOf(period, new Date(`${today}T12:00:00Z`))).toEqual(dates);
});
