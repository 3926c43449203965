/** A template file, compiled by the build: `import page from './reminders.html?template'`. */
export type Template = (data?: object) => string;
