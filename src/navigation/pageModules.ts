import type { MakePage } from '@/lib/PageView';
import { Pages, Routes } from '@/screens';
import { loadCode } from '@/util/onDemand';

/** The modules that create pages: all files in `pages/`, and the files in `modules/` that have one of these names. */
export const pageModules = import.meta.glob<{ default: MakePage }>([
  '/src/pages/**/*.ts',
  '/src/modules/**/{*Page,createPassword,subscriptions}.ts',
  '!**/*.test.ts',
]);

declare global {
  /** The module of the first page. On the web site, `index.html` starts to load it together with the app. */
  var firstPage: { name: string; module: Promise<{ default: MakePage }> } | undefined;
}

/** The error for a page whose module doesn't exist. Trying again doesn't help. */
export class MissingPage extends Error {}

export interface LoadedPage {
  pageName: string;
  makePage: MakePage;
}

/** The functions that create the pages loaded so far, by module. These pages can open without waiting. */
const loaded = new Map<string, MakePage>();

export async function loadPage(pageName: string): Promise<LoadedPage> {
  const id = Pages[Routes.indexOf(pageName)] ?? 'pages/404';
  const known = loaded.get(id);
  if (known) return { pageName, makePage: known };
  const load = pageModules[`/src/${id}.ts`];
  if (!load) throw new MissingPage(`There is no src/${id}.ts, or its name doesn't end in "Page".`);
  const { default: makePage } = await loadCode(() => takeFirstModule(pageName) ?? load());
  loaded.set(id, makePage);
  return { pageName, makePage };
}

/**
 * Returns the module that `index.html` has started to load, if it belongs to this page. Returns it only once, so that
 * another try loads the module again.
 */
function takeFirstModule(pageName: string): Promise<{ default: MakePage }> | undefined {
  const { name, module } = globalThis.firstPage ?? {};
  globalThis.firstPage = undefined;
  return name === pageName && Routes.includes(name) ? module : undefined;
}
