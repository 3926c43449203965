/** In seconds, as fetches say how long an answer may be kept: `{ cache: true, expires: 5 * DAY }`. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
