import type { Rolldown } from 'vite';

/** Pages that people come to from a search or a link: their first visit counts most. */
const entrances =
  /\/(AskAVetHome|Article|Breed|Canigive|condition|EducationalCenterHome|Medication|shop\/product\/Product|questions\/question\/Question)(Page)?\.ts$/;

interface Modules {
  getModuleInfo(id: string): Pick<Rolldown.ModuleInfo, 'importers' | 'dynamicImporters'> | null;
}

/** This module and all that has it at once when it loads. */
function withImporters(id: string, modules: Modules): string[] {
  const found = new Set([id]);
  for (const one of found) for (const user of modules.getModuleInfo(one)?.importers ?? []) found.add(user);
  return [...found];
}

/** What of the app comes on demand and brings this module along: pages, dialogs and the like. */
export function usersOf(id: string, modules: Modules): string[] {
  return withImporters(id, modules).filter((one) => modules.getModuleInfo(one)?.dynamicImporters.length);
}

const entrancesAmong = (users: string[]) => users.flatMap((user) => entrances.exec(user)?.[1] ?? []);

/**
 * The file of a module that several pages share. Few files, as each one costs a slow phone a round trip and work; but none
 * that brings an entrance page much that it doesn't need.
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

/** Styles that people need first, wherever they enter. */
function isEarlySheet(id: string, modules: Modules): boolean {
  if (!id.endsWith('.scss')) return false;
  const pages = entrancesAmong(usersOf(id, modules));
  const isOfStart = () => withImporters(id, modules).some((one) => one.endsWith('/src/initialize.ts'));
  return pages.length > 1 || pages.includes('AskAVetHome') || isOfStart();
}

/** What the card page needs, too, and one sheet with all early styles: several small ones cost more. */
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

/** A file takes along what its modules import: those that most pages load come first, so that they stay small. */
export const sharedFiles = [
  // All that the form for a new question needs of its feature.
  { name: 'questionPhrases', test: /\/questions\/phrases/ },
  { name: 'common', minShareCount: 24 },
  group('front'),
  group('reading'),
  group(),
];
