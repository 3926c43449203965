import { beforeEach, expect, test, vi } from 'vitest';
import {
  formatDate,
  formatShortDate,
  get12HoursTime,
  getAge,
  getAgeInMonths,
  getDateInFull,
  getFullReadableDate,
  getLastYears,
  getMonthAndDay,
  getPlusOnMonthAsString,
  getQuestionDate,
  getRawAge,
  getShortAge,
  getTomorrowDateAsString,
  getValidDate,
  getYesterdayDate,
  isBetween,
  isValidDate,
  ordinalSuffixOf,
  timeStampToString,
} from './dates';

const noon = new Date(2026, 4, 20, 12);
const now = noon.getTime() / 1000;
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

beforeEach(() => {
  vi.useFakeTimers({ now: noon });
  return () => vi.useRealTimers();
});

test.each([
  ['2018-12-25', '12/25/2018', '12/25/18'],
  ['10/12/2018', '10/12/2018', '10/12/18'],
  [new Date(2009, 0, 5), '01/05/2009', '01/05/09'],
  ['2018-12-25T10:00:00+00:00', '12/25/2018', '12/25/18'],
  [undefined, '', ''],
])('%s is shown as "%s", or as the short date "%s"', (value, full, short) => {
  expect([formatDate(value), formatShortDate(value)]).toEqual([full, short]);
});

test.each([
  [[2021, 2, 29], false],
  [['2020', '02', '29'], new Date(2020, 1, 29)],
  [[2020, 13, 1], false],
  [[2020, 'May', 1], false],
  [[20, 1, 1], false],
] as const)('the valid date for year, month and day %s is %s', ([year, month, day], date) => {
  expect(getValidDate(year, month, day)).toEqual(date);
});

test.each([
  ['', true],
  ['1/31/19', true],
  ['12/31/1999', true],
  ['13/01/2020', false],
  ['01/32/2020', false],
  ['01/01/1820', false],
])('the typed date "%s" is valid: %s', (text, isDate) => {
  expect(isValidDate(text)).toBe(isDate);
});

test.each([
  [0, 5, '12:05 AM'],
  [9, 30, '09:30 AM'],
  [12, 0, '12:00 PM'],
  [13, 7, '01:07 PM'],
])('the time %i:%i is shown as %s', (hours, minutes, text) => {
  const date = new Date(2026, 2, 1, hours, minutes);
  expect(get12HoursTime(date)).toBe(text);
  expect(timeStampToString(date.getTime() / 1000, true)).toBe(`03.01.2026 ${text}`);
  expect(getFullReadableDate(date.getTime() / 1000)).toBe(`March 1, 2026 at ${text}`);
});

test.each([
  ['2025-05-17', '1 year old', '1 y/o'],
  ['2023-02-20', '3 years and 3 months old', '3 y/o'],
  ['2026-04-18', '1 month and 2 days old', '0 y/o'],
  ['2026-03-20', '2 months old', '0 y/o'],
  ['2026-05-19', '1 day old', '0 y/o'],
  ['2026-05-20', '', '0 y/o'],
  ['2027-01-01', '', '-1 y/o'],
  ['', '', null],
])('on May 20, 2026, the age of a pet born on "%s" is "%s"', (birthday, words, short) => {
  expect([getAge(birthday), getShortAge(birthday)]).toEqual([words, short]);
});

test('the days of an age are calculated as if every month had 31 days', () => {
  expect(getRawAge('2024-05-25')).toEqual({ years: 1, months: 11, days: 26 });
  expect(getRawAge('2024-05-25', new Date(2024, 5, 25).getTime() / 1000)).toEqual({
    years: 0,
    months: 1,
    days: 0,
  });
  expect(getAgeInMonths(0, 2025)).toBe(15);
});

test.each([
  [1, '1 second ago'],
  [59, '59 seconds ago'],
  [MINUTE, '1 minute ago'],
  [HOUR - 1, '59 minutes ago'],
  [DAY - 1, '23 hours ago'],
  [30 * DAY, '30 days ago'],
  [31 * DAY, 'April 2026'],
])('the date of a question from %i seconds ago is "%s"', (age, text) => {
  expect(getQuestionDate(now - age, 'question.listitem.date')).toBe(text);
});

test('the next day has the same time, and one month after January 31 is March 3', () => {
  expect(getYesterdayDate(new Date(2026, 2, 1, 8, 15))).toEqual(new Date(2026, 1, 28, 8, 15));
  expect(getTomorrowDateAsString(new Date(2026, 11, 31))).toBe('January 01, 2027');
  expect(getPlusOnMonthAsString(new Date(2026, 0, 31))).toBe('March 03, 2026');
  expect([getYesterdayDate('soon'), getDateInFull(undefined)]).toEqual(['', '']);
  expect(isBetween('2026-05-01', '2026-05-01', '2026-05-02')).toBe(true);
  expect(isBetween('2026-05-03', '2026-05-01', '2026-05-02')).toBe(false);
});

test('ordinal numbers, short dates, and the list of the last years', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 111].map(ordinalSuffixOf).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 111th',
  );
  expect(getMonthAndDay('May 3, 2026')).toBe('May, 3rd');
  expect(getMonthAndDay('someday')).toBe('No date available');
  expect(getLastYears(3).map(({ value }) => value)).toEqual([2026, 2025, 2024]);
});
