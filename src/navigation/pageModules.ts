import type { MakePage } from '@/lib/PageView';
import { Pages, Routes } from '@/screens';
import { loadCode } from '@/util/onDemand';

/** What makes a page: any file in `pages/`, and in `modules/` those whose name ends in "Page". */
export const pageModules = import.meta.glob<{ default: MakePage }>([
  '/src/pages/**/*.ts',
  '/src/modules/**/{*Page,createPassword,subscriptions}.ts',
  '!**/*.test.ts',
]);

declare global {
  /** On the web the host page asks for the first page's module beside the app's own. */
  var firstPage: { name: string; module: Promise<{ default: MakePage }> } | undefined;
}

/** The table names a page that this version of the app doesn't have: trying again won't help. */
export class MissingPage extends Error {}

export interface LoadedPage {
  pageName: string;
  makePage: MakePage;
}

/** Pages loaded so far: a move to one of them waits for nothing. */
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

/** Another try asks anew. */
function takeFirstModule(pageName: string): Promise<{ default: MakePage }> | undefined {
  const { name, module } = globalThis.firstPage ?? {};
  globalThis.firstPage = undefined;
  return name === pageName && Routes.includes(name) ? module : undefined;
}
