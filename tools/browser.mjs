import { existsSync } from 'node:fs';
import path from 'node:path';
import process from 'node:process';

// The one without windows starts a page in a third of the time.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const macApp = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The browser that the tests drive: the one named by BRINDLO_BROWSER, else the first found on this machine. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const candidates = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [process.env.BRINDLO_BROWSER, ...candidates, macApp].find((file) => file && existsSync(file));
}
