import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import type { Plugin, Rolldown } from 'vite';
import { usersOf } from './chunks.ts';

declare global {
  /** What the host page asks for ahead of the app. */
  var firstScript: string | undefined;
  var firstName: string;
}

type PageFiles = Record<string, string[]>;

/** What turns texts into markup comes on demand, but these views wait for it. */
const awaited = { ContentDetailView: 'MarkdownManager', ProductView: 'purify.es' };

/** The page table of `src/screens.ts`, which holds nothing but texts. */
function readScreens(): string[][] {
  const source = readFileSync(`${import.meta.dirname}/../src/screens.ts`, 'utf8');
  const [, table] = /const screens: Screen\[\] = (.+?\n\]);/s.exec(source)!;
  return runInNewContext(table!);
}

/**
 * The files that the host page doesn't name itself, by page: its module's own, and those that it imports. Nobody's first
 * visit is a private page.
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
    // Last: a page's own styles come after those of the views that it uses.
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
 * Runs in the host page: the first page's files load beside the main script, not after it, and its style sheets apply with
 * the app's own, before the app runs.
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
  // One that doesn't come is asked for again by the page's own loading, which leaves alone what stands here.
  const dropSheet = ({ target }: Event) => {
    if (!(target instanceof HTMLLinkElement)) return;
    target.remove();
    globalThis.firstScript = undefined;
  };
  addEventListener('error', dropSheet, true);
}

/** Runs at the page's end, where all that the app looks for stands: its module comes to the first page's without a detour. */
function importPage(): void {
  if (firstScript) globalThis.firstPage = { name: firstName, module: import(firstScript) };
}

/** Has the host page of the web site ask early for what every start needs. */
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
        // The libraries come first: they run while the main script still comes.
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
