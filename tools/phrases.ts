import { readdirSync, readFileSync } from 'node:fs';

const root = `${import.meta.dirname}/../`;

/** Where phrases stand: in the `phrases.json` of a feature's folder, and in the files that everybody uses. */
export function phraseFiles(): string[] {
  const ofFeatures = (readdirSync(`${root}src`, { recursive: true }) as string[]).filter((file) =>
    /(^|[\\/])phrases\.json$/.test(file),
  );
  const ofAll = readdirSync(`${root}phrases/en-US`);
  return [...ofAll.map((file) => `phrases/en-US/${file}`), ...ofFeatures.map((file) => `src/${file}`)].sort();
}

/** All phrases by key. A key may stand in one file only. */
export function gatherPhrases(): Record<string, string> {
  const phrases: Record<string, string> = {};
  for (const file of phraseFiles()) {
    for (const [key, text] of Object.entries<string>(JSON.parse(readFileSync(root + file, 'utf8')))) {
      if (key in phrases) throw new Error(`The phrase "${key}" of ${file} stands in another file too.`);
      phrases[key] = text;
    }
  }
  return phrases;
}
