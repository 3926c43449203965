import type { Rolldown } from 'vite';

/** The entrance pages, which people open from a search engine or a link. These pages have to load fastest. */
const entrances =
  /\/(AskAVetHome|Article|Breed|Canigive|condition|EducationalCenterHome|Medication|shop\/product\/Product|questions\/question\/Question)(Page)?\.ts$/;

interface Modules {
  getModuleInfo(id: string): Pick<Rolldown.ModuleInfo, 'importers' | 'dynamicImporters'> | null;
}

/** Returns a module and all modules that import it, directly or through other modules. */
function withImporters(id: string, modules: Modules): string[] {
  const found = new Set([id]);
  for (const one of found) for (const user of modules.getModuleInfo(one)?.importers ?? []) found.add(user);
  return [...found];
}

/** Returns the parts of the app that need this module and are loaded on demand, such as pages and dialogs. */
export function usersOf(id: string, modules: Modules): string[] {
  return withImporters(id, modules).filter((one) => modules.getModuleInfo(one)?.dynamicImporters.length);
}

const entrancesAmong = (users: string[]) => users.flatMap((user) => entrances.exec(user)?.[1] ?? []);

/**
 * Returns the name of the output file for a module that several pages share. There are only a few such files, because
 * each one takes a slow phone extra time. But an entrance page should not have to load much code that it doesn't need.
 */
function fileOf(id: string, modules: Modules): string | null {
  const users = usersOf(id, modules);
  if (users.length < 2 || /node_modules|MarkdownManager/.test(id)) return null;
  const pages = entrancesAmong(users);
  if (pages.includes('AskAVetHome')) return 'front';
  if (pages.length > 1) return 'reading';
  const feature = /\/src\/modules\/([\w-]+)/.exec(id)?.[1] ?? null;
  return pages.length ? `${pages[0]!.split('/').at(-1)}Parts` : feature;
}

/** Returns whether a style sheet is needed at the start of the app, on the front page, or on several entrance pages. */
function isEarlySheet(id: string, modules: Modules): boolean {
  if (!id.endsWith('.scss')) return false;
  const pages = entrancesAmong(usersOf(id, modules));
  const isOfStart = () => withImporters(id, modules).some((one) => one.endsWith('/src/initialize.ts'));
  return pages.length > 1 || pages.includes('AskAVetHome') || isOfStart();
}

/**
 * Returns "base" for modules that the phone app's card page also
 * uses, and for early styles: one sheet loads faster than several.
 */
export function baseFile(id: string, modules: Modules): string | null {
  const isBase = /\/ErrorManager|\/lib\/(framework|markdown\.scss)|preload-helper/.test(id);
  return isBase || isEarlySheet(id, modules) ? 'base' : null;
}

const group = (file?: string) => ({
  name(id: string, modules: Modules): string | null {
    const own = fileOf(id, modules);
    return !file || own === file ? own : null;
  },
});

/**
 * The files for shared modules. The bundler fills them in this order, and a file also takes in the imports of its
 * modules. The modules that most pages use come first: otherwise they would end up in the file of a single page.
 */
export const sharedFiles = [
  // A file of its own, because the form for a new question needs only the phrases of the questions feature.
  { name: 'questionPhrases', test: /\/questions\/phrases/ },
  { name: 'common', minShareCount: 24 },
  group('front'),
  group('reading'),
  group(),
];
