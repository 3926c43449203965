import { DAY, HOUR, MINUTE } from '@/lib/durations';
import { t } from '@/lib/phrases';

const row = (index: number, name: string, days: number) => ({ index, name, days });

/** The months, with their numbers of days in a year that isn't a leap year. */
export const MONTHS = [
  row(0, 'January', 31),
  row(1, 'February', 28),
  row(2, 'March', 31),
  row(3, 'April', 30),
  row(4, 'May', 31),
  row(5, 'June', 30),
  row(6, 'July', 31),
  row(7, 'August', 31),
  row(8, 'September', 30),
  row(9, 'October', 31),
  row(10, 'November', 30),
  row(11, 'December', 31),
];

const isoDate = /(?<year>[12]\d{3})-(?<month>0[1-9]|1[0-2])-(?<day>0[1-9]|[12]\d|3[01])/;
const usDate = /(?<month>0[1-9]|1[0-2])\/(?<day>0[1-9]|[12]\d|3[01])\/(?<year>[12]\d{3})/;
const typedDate = /^((0?[1-9]|1[0-2])\/(0?[1-9]|[12]\d|3[01])\/(19|20)?\d{2})?$/;

type DateText = Date | string | null | undefined;

const twoDigits = (value: number): string => String(value).padStart(2, '0');
const isDate = (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime());
const ofTimestamp = (seconds: number): Date => new Date(seconds * 1000);

export const isIsoDateLike = (text: string): boolean => isoDate.test(text);
export const isUSDateLike = (text: string): boolean => usDate.test(text);

/** Returns whether a typed text is a date in the order month/day/year. An empty text is valid, too. */
export const isValidDate = (text: string): boolean => typedDate.test(text);

/** Returns local midnight of the day in a text, and ignores the time. Returns a text without a day unchanged. */
export function stringToDate(value: Date | string): Date | string {
  if (typeof value !== 'string') return value;
  const { year, month, day } = (value.match(isoDate) ?? value.match(usDate))?.groups ?? {};
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : value;
}

function slashed(value: DateText, yearOf: (date: Date) => string): string {
  const date = value ? stringToDate(value) : '';
  if (typeof date === 'string') return date;
  if (!isDate(date)) return '';
  return `${twoDigits(date.getMonth() + 1)}/${twoDigits(date.getDate())}/${yearOf(date)}`;
}

/** Returns the day as MM/DD/YYYY. */
export const formatDate = (value: DateText): string => slashed(value, (date) => String(date.getFullYear()));

/** Returns the day as MM/DD/YY. */
export const formatShortDate = (value: DateText): string =>
  slashed(value, (date) => twoDigits(date.getFullYear() % 100));

/** Returns the day as YYYY-MM-DD, which the services expect, or as MM/DD/YYYY with `useSlash`. */
export function dateToString(date: Date, useSlash = false): string {
  const [year, month, day] = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())];
  return useSlash ? `${month}/${day}/${year}` : `${year}-${month}-${day}`;
}

/** Returns the day as MM.DD.YYYY, with the time if `withTime` is true. `timestamp` is in seconds since 1970. */
export function timeStampToString(timestamp?: number | null, withTime = false): string {
  if (!timestamp) return '';
  const date = ofTimestamp(timestamp);
  const day = formatDate(date).replaceAll('/', '.');
  return withTime ? `${day} ${get12HoursTime(date)}` : day;
}

export function get12HoursTime(date: Date): string {
  const hours = date.getHours();
  return `${twoDigits(hours % 12 || 12)}:${twoDigits(date.getMinutes())} ${hours < 12 ? 'AM' : 'PM'}`;
}

/** Returns local midnight of a day, or false if the day doesn't exist, such as February 30. */
export function getValidDate(
  year: number | string,
  month: number | string,
  day: number | string,
): Date | false {
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  const exists =
    date.getFullYear() === Number(year) &&
    date.getMonth() === Number(month) - 1 &&
    date.getDate() === Number(day);
  return exists && date;
}

export const leapYear = (year: number): boolean => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

export const getMonth = (index: number): string | undefined => MONTHS[index]?.name;
export const getMonthNames = (): string[] => MONTHS.map((month) => month.name);

/** Returns a date such as "March 05, 2026". */
export function getDateInFull(date: unknown): string {
  if (!isDate(date)) return '';
  return `${getMonth(date.getMonth())} ${twoDigits(date.getDate())}, ${date.getFullYear()}`;
}

export const parseDaysToSeconds = (days: number): number => days * DAY;

export const isBetween = (date: Date | string, start: Date | string, end: Date | string): boolean =>
  isSameOrBefore(start, date) && isSameOrBefore(date, end);

export const isSameOrBefore = (date: Date | string, other: Date | string): boolean =>
  new Date(date) <= new Date(other);

export const daysUntil = (text: string): number =>
  Math.round((new Date(text).getTime() - Date.now()) / (DAY * 1000));

function moved(date: Date, days: number, months = 0): Date {
  const result = new Date(date);
  result.setMonth(date.getMonth() + months, date.getDate() + days);
  return result;
}

/** Returns the day before a date, at the same time. */
export function getYesterdayDate(date: Date): Date;
export function getYesterdayDate(date: unknown): Date | '';
export function getYesterdayDate(date: unknown): Date | '' {
  return isDate(date) ? moved(date, -1) : '';
}

/** Returns the day after a date, at the same time. */
export function getTomorrowDate(date: Date): Date;
export function getTomorrowDate(date: unknown): Date | '';
export function getTomorrowDate(date: unknown): Date | '' {
  return isDate(date) ? moved(date, 1) : '';
}

/**
 * Returns the same day of the next month. If that month is too short, the result is in the month after it: for
 * January 31, it is March 3.
 */
export function plusOneMonth(date: Date): Date;
export function plusOneMonth(date: unknown): Date | '';
export function plusOneMonth(date: unknown): Date | '' {
  return isDate(date) ? moved(date, 0, 1) : '';
}

export const getTomorrowDateAsString = (date: unknown): string => getDateInFull(getTomorrowDate(date));
export const getPlusOnMonthAsString = (date: unknown): string => getDateInFull(plusOneMonth(date));

export function getAgeInMonths(month: number, year: number): number {
  const now = new Date();
  return 12 * (now.getFullYear() - year) + now.getMonth() - (month + 1);
}

export interface RawAge {
  years: number;
  months: number;
  days: number;
}

/**
 * Returns the age of a pet that was born on `birthDate` (YYYY-MM-DD). `from` is the time at which the pet has this
 * age, in seconds since 1970, by default now.
 */
export function getRawAge(birthDate: string, from?: number): RawAge | null {
  if (!birthDate) return null;
  const birth = new Date(
    Number(birthDate.slice(0, 4)),
    Number(birthDate.slice(5, 7)) - 1,
    Number(birthDate.slice(8, 10)),
  );
  const reference = from ? ofTimestamp(from) : new Date();
  let years = reference.getFullYear() - birth.getFullYear();
  let months = reference.getMonth() - birth.getMonth();
  let days = reference.getDate() - birth.getDate();
  if (days < 0) {
    days += 31;
    months -= 1;
  }
  if (months < 0) {
    months += 12;
    years -= 1;
  }
  return { years, months, days };
}

const counted = (count: number, unit: string): string => `${count} ${unit}${count > 1 ? 's' : ''}`;

/** Returns an age such as "2 years and 3 months old", or an empty text for a pet that was born today or later. */
export function getAge(birthDate?: string | null, from?: number): string {
  const age = getRawAge(birthDate ?? '', from);
  if (!age || age.years < 0) return '';
  const parts = [
    age.years && counted(age.years, 'year'),
    age.months && counted(age.months, 'month'),
    !age.years && age.days && counted(age.days, 'day'),
  ].filter(Boolean);
  return parts.length ? `${parts.join(' and ')} old` : '';
}

export function getShortAge(birthDate: string, from?: number): string | null {
  const age = getRawAge(birthDate, from);
  return age && `${age.years} y/o`;
}

/**
 * Returns how long ago a question was asked, such as "3 days ago". After 30 days, returns the month and the year
 * instead. The keys of both phrases begin with `prefix`.
 */
export function getQuestionDate(timestamp: number | null | undefined, prefix: string): string {
  if (!timestamp) return '';
  const age = Math.round(Date.now() / 1000 - timestamp);
  if (age >= 31 * DAY) {
    const date = ofTimestamp(timestamp);
    const month = t(`global.date.months.${date.getMonth()}`);
    return t(`${prefix}.monthandyear`, { month, year: date.getFullYear() });
  }
  return t(`${prefix}.daysorless`, { value: ageInWords(age) });
}

function ageInWords(seconds: number): string {
  if (seconds < MINUTE) return t('global.numseconds', { smart_count: seconds });
  if (seconds < HOUR) return t('global.numminutes', { smart_count: Math.floor(seconds / MINUTE) });
  if (seconds < DAY) return t('global.numhours', { smart_count: Math.floor(seconds / HOUR) });
  return t('global.numdays', { smart_count: Math.floor(seconds / DAY) });
}

export function getFullReadableDate(timestamp?: number | null): string {
  if (!timestamp) return '';
  const date = ofTimestamp(timestamp);
  return t('reminder.datetime', {
    month: t(`global.date.months.${date.getMonth()}`),
    day: date.getDate(),
    year: date.getFullYear(),
    time: get12HoursTime(date),
  });
}

/** Returns a date such as "Mar, 5th". */
export function getMonthAndDay(value: Date | string, noComma = false): string {
  const hasTime = String(value).includes(':');
  const date = new Date(hasTime ? value : stringToDate(value));
  const month = getMonth(date.getMonth());
  if (!month) return 'No date available';
  return `${month.slice(0, 3)}${noComma ? ' ' : ', '}${ordinalSuffixOf(date.getDate())}`;
}

export function ordinalSuffixOf(value: number | string): string {
  const number = Number(value);
  const isTeen = Math.floor((number % 100) / 10) === 1;
  return number + ((!isTeen && ['', 'st', 'nd', 'rd'][number % 10]) || 'th');
}

export const getMonthList = (count: number): { value: number; name: string }[] =>
  Array.from({ length: count }, (_, value) => ({ value, name: t(`global.date.months.${value}`) }));

export function getLastYears(count: number): { value: number; name: number }[] {
  const thisYear = new Date().getFullYear();
  return Array.from({ length: count }, (_, index) => ({ value: thisYear - index, name: thisYear - index }));
}
