// Prepares a new clone: installs the packages, and with `--browser` also the browser for the tests.
import { execFileSync } from 'node:child_process';
import { existsSync, lstatSync, statSync } from 'node:fs';
import process from 'node:process';
import { findBrowser } from './browser.mjs';

const root = new URL('..', import.meta.url).pathname;
const run = (command, ...args) => execFileSync(command, args, { cwd: root, stdio: 'inherit' });

const packages = `${root}node_modules`;
const installed = `${packages}/.package-lock.json`;
// If `node_modules` is a link to another checkout, `npm ci` would delete the packages of that checkout.
const isLinked = lstatSync(packages, { throwIfNoEntry: false })?.isSymbolicLink();
const isOld = () => statSync(`${root}package-lock.json`).mtimeMs > statSync(installed).mtimeMs;
if (!isLinked && (!existsSync(installed) || isOld())) run('npm', 'ci');

if (process.argv.includes('--browser') && !findBrowser()) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error(
      'The tests need Chromium or Chrome. Install one, or set BRINDLO_BROWSER to the full path of its program.',
    );
    process.exit(1);
  }
  run('apt-get', 'update', '-qq');
  run('apt-get', 'install', '-y', '-qq', 'chromium-headless-shell', 'fonts-liberation');
}
