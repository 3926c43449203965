/** In seconds, as records and lists say how long an answer may be kept: `override lifetime = 5 * DAY`. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
