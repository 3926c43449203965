import type { Entry } from './entries.ts';

/** Common words that say nothing about a subject. A search ignores them, unless it has no other words. */
const stopWords = new Set(
  `a about all always an and any are at be been but by can could did do does doing don every for from get gets getting give go
  going got had has have having he her him his how i if in is it its just keep keeps kept lot me my no not of off often on
  or our out over s she should since so some t that the their them there they this to too very was we what when where which
  while who why will with won would you your`.split(/\s+/),
);

const irregular: Record<string, string> = {
  ate: 'eat',
  cries: 'cry',
  eaten: 'eat',
  bit: 'bite',
  bitten: 'bite',
  swollen: 'swell',
};

/** Removes the ending of a word, so that a search for "fleas" also finds "flea", and "itchy" finds "itching". */
const stemOf = (word: string): string =>
  (irregular[word] ?? word)
    .replace(/(?<=.{3})(ing|ies|es|ed|e|s|y)$/, '')
    .replace(/(?<=..)([^aeiou])\1$/, '$1');

const wordsIn = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/**
 * Words for the animal itself. They don't decide what a search finds, so that "limping dog" also finds an article about
 * a limping "pet".
 */
const animals = new Set(wordsIn('animal cat dog doggy kitten kitty pet pup puppy').map(stemOf));

/** Returns the words of an entry, each with its weight: 3 in the title, 2 in the keywords, 1 in the text, or their sum. */
function weigh({ title, keywords = [], text }: Entry): Map<string, number> {
  const weights = new Map<string, number>();
  for (const [place, part] of [text, keywords.join(' '), title].entries()) {
    for (const word of new Set(wordsIn(part).map(stemOf)))
      weights.set(word, (weights.get(word) ?? 0) + place + 1);
  }
  return weights;
}

/**
 * Searches all entries. Returns a function that takes a list of them, such as all articles, and returns the matching
 * ones, the best first.
 */
export function finder(all: Entry[], query: string): (entries: Entry[]) => Entry[] {
  if (!query.trim()) return (entries) => entries;
  const asked = wordsIn(query);
  const telling = asked.filter((word) => !stopWords.has(word));
  const words = [...new Set((telling.length ? telling : asked).map(stemOf))];
  const about = words.filter((word) => !animals.has(word));

  const weighed = all.map((entry) => ({ entry, weights: weigh(entry) }));
  const subject = (about.length ? about : words).map((word) => {
    const holders = weighed.filter(({ weights }) => weights.has(word)).length;
    return { word, rarity: holders && Math.log(1 + all.length / holders) };
  });
  const half = subject.reduce((sum, { rarity }) => sum + rarity, 0) / 2;

  const found = new Map<Entry, number>();
  for (const { entry, weights } of weighed) {
    // An entry must contain more than half of the words. Rare words count more than frequent ones, and words that no
    // entry contains don't count.
    const held = subject.filter(({ word }) => weights.has(word));
    if (held.reduce((sum, { rarity }) => sum + rarity, 0) <= half) continue;
    const weight = held.reduce((sum, { word, rarity }) => sum + rarity * weights.get(word)!, 0);
    // An entry about the right animal comes before a similar entry about another one.
    const whom = words.filter((word) => animals.has(word) && weights.has(word)).length;
    found.set(entry, weight + whom / 2);
  }
  // Entries that match much worse than the best one only mention the subject, so they are left out.
  const least = about.length ? Math.max(...found.values()) / 5 : 0;
  return (entries) =>
    entries
      .filter((entry) => found.has(entry) && found.get(entry)! >= least)
      .sort((one, other) => found.get(other)! - found.get(one)!);
}

/** Returns the entries that have one of the wanted values in every facet. An entry without the facet is left out. */
export function narrow(entries: Entry[], wanted: Record<string, string[]>): Entry[] {
  return entries.filter(({ facets }) =>
    Object.entries(wanted).every(([name, values]) =>
      facets[name]?.some((value) => values.includes(String(value))),
    ),
  );
}
