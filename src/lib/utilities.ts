/** Follows a dotted path through own members: `get('pet.breed.name', question, false, '')`. */
// biome-ignore lint/suspicious/noExplicitAny: the path says what comes out, the compiler cannot know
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

/** A number with fixed decimals (two unless given); the fallback stands in for what is no number. */
export function toFixed(value: unknown, digits?: number, fallback: number | string = 0): string {
  const number = typeof value === 'number' ? value : Number(value ?? fallback) || Number(fallback);
  return number.toFixed(digits || 2);
}

/** Returns a number with commas between its thousands, as people read it: "1,312". */
export const withCommas = (value?: number | null): string => (value ?? 0).toLocaleString('en-US');

/** Fills numbered places: `format('%1 of %2', 3, 10)`. The highest goes first, so that "%12" isn't "%1" and a 2. */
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

/** The text cut at a word so that it fits the length with "..." at its end. */
export function ellipses(text: string, length?: number): string {
  if (length === undefined) return text;
  const limit = length - 3;
  const cut = text
    .replaceAll('\n', '')
    .replace(/\B-{4,}/g, '')
    .substring(0, limit);
  return cut.length < limit ? text : `${cut.substring(0, cut.lastIndexOf(' '))}...`;
}

/** A text as a regular expression finds it literally. */
export const escapeCharacters = (text: string): string => text.replace(/[-/\\^$*+?.()|[\]{}]/g, '\\$&');

/** The first characters of a text, followed by "..." when there are more. */
export const cut = (text: string | null | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '');

const deliveryUnits: Record<string, string> = { D: 'day', W: 'week', M: 'month', Y: 'year' };
const deliveryLetters: Record<string, string> = { days: 'D', weeks: 'W', months: 'M' };

export interface DeliveryOption {
  unit: string;
  value: number | string;
}

export const formatAutoDeliveryUnit = (unit: string): string => deliveryLetters[unit] ?? 'A';

/** "Every 2 weeks" */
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

/** A copy of plain data, as JSON holds it. */
export const cloneDeep = <T>(value: T): T => JSON.parse(JSON.stringify(value));

/** A random identifier in the version-4 layout; not for secrets. */
export const uuid = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
