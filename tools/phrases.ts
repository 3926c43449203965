import { readdirSync, readFileSync } from 'node:fs';

const folder = `${import.meta.dirname}/../phrases/en-US/`;

/** All phrases by key, gathered from the phrase files of the features. A key may stand in one file only. */
export function gatherPhrases(): Record<string, string> {
  const phrases: Record<string, string> = {};
  for (const file of readdirSync(folder).sort()) {
    for (const [key, text] of Object.entries<string>(JSON.parse(readFileSync(folder + file, 'utf8')))) {
      if (key in phrases) throw new Error(`The phrase "${key}" of ${file} stands in another file too.`);
      phrases[key] = text;
    }
  }
  return phrases;
}
