import Polyglot from 'node-polyglot';

/** The phrase table; start-up fills it from the phrase file. */
export const phrases = new Polyglot();

/** The text of a key: `t('global.numdays', { smart_count: 3 })`. */
export const t = (key: string, values?: number | Polyglot.InterpolationOptions): string =>
  phrases.t(key, values);
