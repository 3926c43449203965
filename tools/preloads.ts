import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import type { Plugin, Rolldown } from 'vite';
import { usersOf } from './chunks.ts';

declare global {
  /** The address of the first page's module, which `index.html` loads before the app runs. */
  var firstScript: string | undefined;
  /** The name of the first page. */
  var firstName: string;
}

type PageFiles = Record<string, string[]>;

/** Views that can't show their texts without a file that is loaded on demand, and the name of this file. */
const awaited = { ContentDetailView: 'MarkdownManager', ProductView: 'purify.es' };

/** Returns the page table of `src/screens.ts`. It can be evaluated by itself, because it contains only strings. */
function readScreens(): string[][] {
  const source = readFileSync(`${import.meta.dirname}/../src/screens.ts`, 'utf8');
  const [, table] = /const screens: Screen\[\] = (.+?\n\]);/s.exec(source)!;
  return runInNewContext(table!);
}

/**
 * Returns the files that each page needs, without those that `index.html` always loads. Private pages are left out,
 * because new visitors can't open them.
 */
function findPageFiles(
  modules: Rolldown.PluginContext,
  bundle: Rolldown.OutputBundle,
  hostPage: string,
): PageFiles {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const filesOf = (chunk: Rolldown.OutputChunk, found = new Set<string>()): Set<string> => {
    if (chunk.isEntry || found.has(chunk.fileName)) return found;
    found.add(chunk.fileName);
    for (const other of chunks.filter(({ fileName }) => chunk.imports.includes(fileName)))
      filesOf(other, found);
    // The styles of a page come after the styles of its views, so that the page can override them.
    for (const sheet of chunk.viteMetadata?.importedCss ?? []) found.add(sheet);
    return found;
  };
  const late = Object.entries(awaited).map(([view, name]) => ({
    pages: usersOf([...modules.getModuleIds()].find((id) => id.endsWith(`/${view}.ts`))!, modules),
    chunks: chunks.filter((chunk) => chunk.name === name),
  }));
  const pages = readScreens().flatMap(([name, module, ...marks]) => {
    const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/src/${module}.ts`));
    if (!chunk || marks.includes('private')) return [];
    const found = filesOf(chunk);
    const own = late.filter(({ pages }) => pages.includes(chunk.facadeModuleId!));
    for (const other of own.flatMap((view) => view.chunks)) filesOf(other, found);
    const files = [...found].filter((file) => !hostPage.includes(file));
    return files.length ? [[name, files] as const] : [];
  });
  return Object.fromEntries(pages);
}

/**
 * Runs in `index.html`. Adds tags for the files of the first page, so that they load at the same time as the main
 * script and not after it. The tags of the app's style sheets are added here, too, so that all styles are there before
 * the app runs.
 */
function askForFiles(sheets: string[], files: string[], pages: Record<string, number[]>): void {
  let name = location.pathname.replace(/^\/|\/$/g, '') || 'ask-a-vet';
  while (name && !Object.hasOwn(pages, name)) name = name.replace(/\/?[^/]*$/, '');
  const own = (pages[name] ?? []).map((index) => `/assets/${files[index]}`);
  const link = (rel: string) => (file: string) => `<link rel="${rel}" crossorigin href="${file}">`;
  const isSheet = (file: string) => file.endsWith('.css');
  const scripts = own.filter((file) => !isSheet(file)).map(link('modulepreload'));
  document.write(...scripts, ...[...sheets, ...own.filter(isSheet)].map(link('stylesheet')));
  globalThis.firstName = name;
  globalThis.firstScript = own[0];
  // Removes the tag of a file that couldn't be loaded, because the app only loads files that have no tag yet.
  const dropSheet = ({ target }: Event) => {
    if (!(target instanceof HTMLLinkElement)) return;
    target.remove();
    // Safari keeps the failure of a `modulepreload`, even when people reload the page, until the script is requested in
    // another way.
    if (target.rel === 'modulepreload') fetch(target.href).catch(() => {});
    globalThis.firstScript = undefined;
  };
  addEventListener('error', dropSheet, true);
}

/** Imports the module of the first page. Runs at the end of `index.html`, when all elements exist. */
function importPage(): void {
  if (firstScript) globalThis.firstPage = { name: firstName, module: import(firstScript) };
}

/** Makes the web site's `index.html` load the fonts and the files of the first page early. */
export function preloads(): Plugin {
  let modules: Rolldown.PluginContext;
  return {
    name: 'preloads',
    apply: 'build',
    enforce: 'post',
    buildEnd() {
      modules = this;
    },
    transformIndexHtml: {
      order: 'post',
      handler(page, { bundle, path }) {
        if (!bundle || path !== '/index.html') return page;
        const fonts = Object.keys(bundle)
          .filter((file) => file.endsWith('.woff2'))
          .map((file) => `<link rel="preload" as="font" crossorigin href="/${file}">\n`);
        const pageFiles = findPageFiles(modules, bundle, page);
        const files = [...new Set(Object.values(pageFiles).flat())];
        const numbers = Object.entries(pageFiles).map(([name, own]) => [
          name,
          own.map((file) => files.indexOf(file)),
        ]);
        const names = files.map((file) => file.replace('assets/', ''));
        const staticSheet = /<link rel="stylesheet" crossorigin href="(.+?)">\s*/g;
        const sheets = [...page.matchAll(staticSheet)].map(([, file]) => file);
        const script = `<script>(${askForFiles})(${[sheets, names, Object.fromEntries(numbers)].map((value) => JSON.stringify(value))})</script>\n`;
        // The file `base` gets a script tag of its own, so that it can run while the main script is still loading.
        const [mainScript] = / *<script type="module".+?<\/script>\n/.exec(page)!;
        return page
          .replace(staticSheet, '')
          .replace(mainScript, '')
          .replace(
            /<link rel="modulepreload"( crossorigin) href="(.+\/base-.+?)">/,
            '<script type="module" async$1 src="$2"></script>',
          )
          .replace('</head>', `${[mainScript, script, ...fonts].join('')}</head>`)
          .replace('</body>', `<script>(${importPage})()</script>\n</body>`);
      },
    },
  };
}
