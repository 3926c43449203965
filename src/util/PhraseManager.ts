import { phrases, t } from '@/lib/phrases';

export const PhraseManager = {
  /** The phrase, or the fallback as it is when the table lacks the key. */
  getPhrase<T>(key: string, fallback: T, values?: Parameters<typeof t>[1]): string | T {
    return phrases.has(key) ? t(key, values) : fallback;
  },

  /** The name of a month, 0 being January. */
  getMonth(month: number): string {
    return t(`global.date.months.${month}`);
  },
};
