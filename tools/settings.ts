import { readFileSync } from 'node:fs';

export type Settings = Record<string, string>;

const read = (name: string): Settings =>
  JSON.parse(readFileSync(`${import.meta.dirname}/../config/${name}.json`, 'utf8'));

/**
 * Returns the settings of an environment. The environment's file, such as `config/local.json`, contains only the
 * settings that differ from `config/production.json`. In the values, "{origin}" stands for the address of the site, and
 * "{env:NAME}" for the environment variable NAME.
 */
export function loadSettings(environment: string, origin = '', overrides: Settings = {}): Settings {
  const settings = { ...read('production'), ...read(environment), ...overrides };
  for (const [name, value] of Object.entries(settings)) {
    settings[name] = value
      .replaceAll('{origin}', origin)
      .replace(/\{env:(\w+)\}/g, (_, variable: string) => process.env[variable] ?? '');
  }
  return settings;
}

/** Returns the names of the environment variables that the settings need, but that aren't set. */
export function missingSecrets(environment: string): string[] {
  const text = JSON.stringify({ ...read('production'), ...read(environment) });
  const names = [...text.matchAll(/\{env:(\w+)\}/g)].map(([, name]) => name!);
  return names.filter((name) => !process.env[name]);
}

/**
 * Writes data as JSON into the `<script>` with the id `name` in an HTML page. Escapes all characters that aren't ASCII,
 * because a single one of them would double the memory that the browser needs for the page.
 */
export function writeData(page: string, name: string, data: Record<string, string>): string {
  const json = JSON.stringify(data).replace(
    /[^\0-\x7f]|</g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  const block = new RegExp(`(<script id="${name}"[^>]*>)[\\s\\S]*?(</script>)`);
  return page.replace(block, (_, open, close) => open + json + close);
}

/** Writes the settings into an HTML file, and the address of Brindlo's own API into its `preconnect` link. */
export function writeSettings(page: string, settings: Settings): string {
  return writeData(page, 'settings', settings).replace(
    /(<link rel="preconnect" href=")[^"]*/,
    (_, open) => open + new URL(settings.BASE!).origin,
  );
}
