import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Plugin } from 'vite';
import { writeData } from './settings.ts';

const root = path.resolve(import.meta.dirname, '..');
const sources = `${root}/src`;
/** The folder of the phrases that several features show. `index.html` contains all of them. */
const shared = `${root}/phrases/en-US`;

function read(file: string): Record<string, string> {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`${file} can't be read: ${(error as Error).message}`);
  }
}

const sharedFiles = () => readdirSync(shared).map((name) => `${shared}/${name}`);

/** Returns the `phrases.json` files of the features. All modules in the folder of such a file can use its phrases. */
const featureFiles = () =>
  (readdirSync(sources, { recursive: true }) as string[])
    .filter((name) => path.basename(name) === 'phrases.json')
    .map((name) => path.resolve(sources, name));

/** Returns the file of every phrase, by the phrase's key. Throws an error when two files have the same key. */
export function findPhrases(): Map<string, string> {
  const files = new Map<string, string>();
  for (const file of [...sharedFiles(), ...featureFiles()].sort()) {
    for (const key of Object.keys(read(file))) {
      const other = files.get(key);
      if (other) throw new Error(`The phrase "${key}" of ${file} is also in ${other}.`);
      files.set(key, file);
    }
  }
  return files;
}

const gather = (files: string[]): Record<string, string> => Object.assign({}, ...files.map(read));

export const gatherPhrases = () => gather([...sharedFiles(), ...featureFiles()]);

/** Returns whether a module can use the phrases in this file. */
export const hasPhrasesOf = (module: string, file: string): boolean =>
  file.startsWith(shared) || module.startsWith(`${path.dirname(file)}/`);

/** Returns the import statements for all phrases of the features that a module belongs to. */
function importsOf(module: string): string {
  const lines: string[] = [];
  for (let folder = path.dirname(module); folder !== sources; folder = path.dirname(folder)) {
    if (existsSync(`${folder}/phrases.json`)) lines.push(`import '${folder}/phrases.js';`);
  }
  return lines.join('\n');
}

/**
 * Makes `index.html` contain the phrases that several features use. The phrases of a single feature are in its
 * `phrases.json`. This plugin makes all modules of the feature import them, so that they load with its code.
 */
export function phrases(): Plugin {
  return {
    name: 'phrases',
    enforce: 'pre',
    transformIndexHtml: (page) => writeData(page, 'phrases', gather(sharedFiles())),
    resolveId: {
      filter: { id: /\/phrases\.js$/ },
      // In development, the browser asks for the file by its path inside the project.
      handler: (id) => (id.startsWith('/src/') ? root + id : id),
    },
    transform: {
      filter: { id: /\/src\/.+\/.*\.(ts|html\?template)$/ },
      handler: (code, id) => ({ code: `${code}\n${importsOf(id)}`, map: null }),
    },
    load: {
      filter: { id: /\/phrases\.js$/ },
      handler(id) {
        const file = `${id}on`;
        this.addWatchFile(file);
        return `import { phrases } from '@/lib/phrases';\nphrases.extend(${readFileSync(file, 'utf8')});`;
      },
    },
    configureServer({ watcher, moduleGraph, ws }) {
      watcher.add(shared).on('all', (_event, file) => {
        if (!file.startsWith(shared) && path.basename(file) !== 'phrases.json') return;
        moduleGraph.invalidateAll();
        ws.send({ type: 'full-reload' });
      });
    },
  };
}
