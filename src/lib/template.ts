/**
 * A compiled template. It returns HTML:
 *
 *     import page from './reminders.html?template';
 *     page({ reminders });
 */
export type Template = (data?: object) => string;
