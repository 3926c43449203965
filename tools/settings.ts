import { readFileSync } from 'node:fs';

export type Settings = Record<string, string>;

const read = (name: string): Settings =>
  JSON.parse(readFileSync(`${import.meta.dirname}/../config/${name}.json`, 'utf8'));

/**
 * The settings of one environment: production's, overlaid by the environment's own.
 * "{origin}" stands for the address the site is served from, "{env:NAME}" for an environment variable.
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

/** The environment variables that an environment's settings name, and that aren't set. */
export function missingSecrets(environment: string): string[] {
  const text = JSON.stringify({ ...read('production'), ...read(environment) });
  const names = [...text.matchAll(/\{env:(\w+)\}/g)].map(([, name]) => name!);
  return names.filter((name) => !process.env[name]);
}

/**
 * Puts data into the host page's block of this name. In ASCII: one character beyond it, and a browser keeps the whole page
 * in twice the memory.
 */
export function writeData(page: string, name: string, data: Record<string, string>): string {
  const json = JSON.stringify(data).replace(
    /[^\0-\x7f]|</g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  const block = new RegExp(`(<script id="${name}"[^>]*>)[\\s\\S]*?(</script>)`);
  return page.replace(block, (_, open, close) => open + json + close);
}

/** Puts the settings into the host page's settings block, and the own API's address into its connection hint. */
export function writeSettings(page: string, settings: Settings): string {
  return writeData(page, 'settings', settings).replace(
    /(<link rel="preconnect" href=")[^"]*/,
    (_, open) => open + new URL(settings.BASE!).origin,
  );
}
