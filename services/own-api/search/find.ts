import type { Entry } from './entries.ts';

/** Words that say nothing about a subject. */
const idle = new Set(
  'a an and are can do does for from give have how i in is it me my not of on or should the to what when why with'.split(
    ' ',
  ),
);

/** The words of a search without their endings: "fleas" finds a flea, "scratching" who scratches. */
function wordsOf(query: string): string[] {
  const words = query.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  const telling = words.filter((word) => !idle.has(word));
  return (telling.length ? telling : words).map((word) => word.replace(/(?<=.{3})(ing|es|ed|s)$/, ''));
}

/** The entries that hold most of the words: first those with the words that few others have, best in their title. */
export function find(entries: Entry[], query: string): Entry[] {
  const words = wordsOf(query).map((word) => new RegExp(`(?<!\\p{L})${word}`, 'iu'));
  if (!words.length) return query.trim() ? [] : entries;
  const all = entries.map((entry) => ({ entry, text: `${entry.title} ${entry.text}` }));
  const weights = words.map((word) => 1 / (1 + all.filter(({ text }) => word.test(text)).length));
  const weightOf = (text: string) =>
    words.reduce((sum, word, index) => sum + (word.test(text) ? weights[index]! : 0), 0);
  return all
    .filter(({ text }) => words.filter((word) => word.test(text)).length > words.length / 2)
    .map(({ entry, text }) => ({ entry, weight: weightOf(text) + 2 * weightOf(entry.title) }))
    .sort((one, other) => other.weight - one.weight)
    .map(({ entry }) => entry);
}

/** Those that have one of the wanted values in every facet; what has no such facet is left out. */
export function narrow(entries: Entry[], wanted: Record<string, string[]>): Entry[] {
  return entries.filter(({ facets }) =>
    Object.entries(wanted).every(([name, values]) =>
      facets[name]?.some((value) => values.includes(String(value))),
    ),
  );
}
