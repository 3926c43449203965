import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(import.meta.dirname, '..');
const sources = `${root}/src`;
/** The phrases that several features show; a start loads them with the app. */
const shared = `${root}/phrases/en-US`;

const read = (file: string): Record<string, string> => JSON.parse(readFileSync(file, 'utf8'));

const sharedFiles = () => readdirSync(shared).map((name) => `${shared}/${name}`);

/** The `phrases.json` of the features: what is in the folder of one has its phrases. */
export const findPhraseFiles = () =>
  (readdirSync(sources, { recursive: true }) as string[])
    .filter((name) => path.basename(name) === 'phrases.json')
    .map((name) => path.resolve(sources, name));

/** The file of every phrase, by key. A key may stand in one file only. */
export function findPhrases(): Map<string, string> {
  const files = new Map<string, string>();
  for (const file of [...sharedFiles(), ...findPhraseFiles()].sort()) {
    for (const key of Object.keys(read(file))) {
      const other = files.get(key);
      if (other) throw new Error(`The phrase "${key}" of ${file} stands in ${other}, too.`);
      files.set(key, file);
    }
  }
  return files;
}

const gather = (files: string[]): Record<string, string> => Object.assign({}, ...files.map(read));

export const gatherSharedPhrases = () => gather(sharedFiles());
export const gatherPhrases = () => gather([...sharedFiles(), ...findPhraseFiles()]);

/** Whether a module has the phrases of this file when it runs. */
export const hasPhrasesOf = (module: string, file: string): boolean =>
  file.startsWith(shared) || module.startsWith(`${path.dirname(file)}/`);
