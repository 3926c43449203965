import { phrases, t } from '@/lib/phrases';

export const PhraseManager = {
  /** Returns the text of the user interface with this key, or `fallback` unchanged if there is none. */
  getPhrase<T>(key: string, fallback: T, values?: Parameters<typeof t>[1]): string | T {
    return phrases.has(key) ? t(key, values) : fallback;
  },

  /** Returns the name of a month. 0 is January. */
  getMonth(month: number): string {
    return t(`global.date.months.${month}`);
  },
};
