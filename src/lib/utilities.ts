/**
 * Returns the member at a path, or the fallback if there is none: `get('pet.breed.name', question, false, '')`. If
 * `mandatory` is true, the console shows a warning when the member is missing.
 */
// biome-ignore lint/suspicious/noExplicitAny: the type depends on the path, which the compiler can't check
export function get<T = any>(path: string | undefined, object: unknown, mandatory = false, fallback?: T): T {
  const segments = (path ?? '').split('.');
  let current: unknown = object || {};
  for (const segment of segments) {
    if (!current || !Object.hasOwn(Object(current), segment)) {
      if (mandatory) console.warn(`Missing property: ${JSON.stringify({ path: segments })}`);
      return fallback as T;
    }
    current = (current as Record<string, unknown>)[segment];
  }
  return current as T;
}

/**
 * Returns a number with `digits` decimals, or with two if `digits` is missing or 0. Uses the fallback if the value
 * isn't a number.
 */
export function toFixed(value: unknown, digits?: number, fallback: number | string = 0): string {
  const number = typeof value === 'number' ? value : Number(value ?? fallback) || Number(fallback);
  return number.toFixed(digits || 2);
}

/** Returns a number with commas between its thousands, as people read it: "1,312". */
export const withCommas = (value?: number | null): string => (value ?? 0).toLocaleString('en-US');

/**
 * Replaces the numbered placeholders in a text: `format('%1 of %2', 3, 10)` returns "3 of 10". Begins with the
 * highest number, because "%1" is also the beginning of "%12".
 */
export const format = (text: string, ...values: unknown[]): string =>
  values.reduceRight<string>(
    (filled, value, index) => filled.replaceAll(`%${index + 1}`, () => String(value)),
    text,
  );

const postalCodes: Record<string, RegExp> = {
  US: /^\d{5}([-\s]*\d{4})?$/,
  CA: /^[A-Z]\d[A-Z]\s*\d[A-Z]\d$/,
};
const otherPostalCode = /^([A-Z\d]+([- ][A-Z\d]+)*)?$/;

export const isValidZipCode = (code: string, country = 'US'): boolean =>
  (postalCodes[country] ?? otherPostalCode).test(code);

export const enterPressed = (event: { keyCode?: number; which?: number }): boolean =>
  (event.keyCode || event.which) === 13;

export const isLastIndex = (list: ArrayLike<unknown>, index: number): boolean => index === list.length - 1;

/** Shortens a text after a whole word, so that it fits into `length` characters together with "..." at its end. */
export function ellipses(text: string, length?: number): string {
  if (length === undefined) return text;
  const limit = length - 3;
  const cut = text
    .replaceAll('\n', '')
    .replace(/\B-{4,}/g, '')
    .substring(0, limit);
  return cut.length < limit ? text : `${cut.substring(0, cut.lastIndexOf(' '))}...`;
}

/** Escapes a text for use in a regular expression. */
export const escapeCharacters = (text: string): string => text.replace(/[-/\\^$*+?.()|[\]{}]/g, '\\$&');

/** Shortens a text to its first `length` characters, followed by "...". Can cut through a word, unlike `ellipses`. */
export const cut = (text: string | null | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '');

const deliveryUnits: Record<string, string> = { D: 'day', W: 'week', M: 'month', Y: 'year' };
const deliveryLetters: Record<string, string> = { days: 'D', weeks: 'W', months: 'M' };

export interface DeliveryOption {
  unit: string;
  value: number | string;
}

export const formatAutoDeliveryUnit = (unit: string): string => deliveryLetters[unit] ?? 'A';

/** Returns a text such as "Every 2 weeks". */
export function formatAutoDeliveryOption({ unit, value }: DeliveryOption): string {
  const letter = unit === 'years' ? 'Y' : (deliveryLetters[unit] ?? unit);
  const word = deliveryUnits[letter];
  return `Every ${value} ${word ? word + (value === 1 ? '' : 's') : ''}`;
}

export const isSelectedAutoDelivery = (
  option: DeliveryOption,
  value: number | string,
  unit: string,
): boolean => Number(option.value) === Number(value) && formatAutoDeliveryUnit(option.unit) === unit;

/** Copies data that can be written as JSON. */
export const cloneDeep = <T>(value: T): T => JSON.parse(JSON.stringify(value));

/** Returns a random UUID (version 4). Don't use it for secrets, because it can be guessed. */
export const uuid = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
