/** Durations in seconds, for example for the `lifetime` of a model: `override lifetime = 5 * DAY`. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
