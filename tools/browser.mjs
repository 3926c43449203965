import { existsSync } from 'node:fs';
import path from 'node:path';
import process from 'node:process';

// `chromium-headless-shell` comes first, because it opens a page three times as fast as the others.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const macApp = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** Returns the path of the browser for the tests: the one in BRINDLO_BROWSER, or else the first that is installed. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const candidates = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [process.env.BRINDLO_BROWSER, ...candidates, macApp].find((file) => file && existsSync(file));
}
