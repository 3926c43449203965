import { readFileSync } from 'node:fs';
import type { Plugin, Rolldown } from 'vite';

declare global {
  var firstSheets: string[];
}

type PageFiles = Record<string, string[]>;

/**
 * The files that the host page doesn't name itself, by page: its module's own, and those that it imports. Nobody's first
 * visit is a private page.
 */
function findPageFiles(bundle: Rolldown.OutputBundle, hostPage: string): PageFiles {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const filesOf = (chunk: Rolldown.OutputChunk, found = new Set<string>()): Set<string> => {
    if (chunk.isEntry || found.has(chunk.fileName)) return found;
    found.add(chunk.fileName);
    for (const other of chunks.filter(({ fileName }) => chunk.imports.includes(fileName)))
      filesOf(other, found);
    // A page of editors' texts waits for their converter.
    if (chunk.moduleIds.some((id) => id.endsWith('/ContentDetailView.ts')))
      for (const other of chunks.filter(({ name }) => name === 'MarkdownManager')) filesOf(other, found);
    // Last: a page's own styles come after those of the views that it uses.
    for (const sheet of chunk.viteMetadata?.importedCss ?? []) found.add(sheet);
    return found;
  };
  const screens = readFileSync(`${import.meta.dirname}/../src/screens.ts`, 'utf8');
  const pages = [...screens.matchAll(/^ {2}\['([\w/-]+)', +'([\w/-]+)'(?!.*'private')/gm)].flatMap(
    ([, name, module]) => {
      const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/src/${module}.ts`));
      const files = chunk ? [...filesOf(chunk)].filter((file) => !hostPage.includes(file)) : [];
      return files.length ? [[name, files] as const] : [];
    },
  );
  return Object.fromEntries(pages);
}

/** Runs in the host page: the first page's files load beside the main script, not after it. */
function preload(files: string[], pages: Record<string, number[]>): void {
  let name = location.pathname.replace(/^\/|\/$/g, '') || 'ask-a-vet';
  while (name && !Object.hasOwn(pages, name)) name = name.replace(/\/?[^/]*$/, '');
  const own = (pages[name] ?? []).map((index) => `/assets/${files[index]}`);
  for (const file of own) {
    const link = document.createElement('link');
    const isScript = file.endsWith('.js');
    link.rel = isScript ? 'modulepreload' : 'preload';
    link.as = isScript ? 'script' : 'style';
    link.crossOrigin = 'anonymous';
    link.href = file;
    document.head.append(link);
  }
  globalThis.firstSheets = own.filter((file) => file.endsWith('.css'));
  // One that doesn't come is asked for again by the page's own loading, which leaves alone what stands here.
  const dropSheet = ({ target }: Event) => target instanceof HTMLLinkElement && target.remove();
  addEventListener('error', dropSheet, true);
}

/** Runs after the app's style sheets: those of the first page apply with them, before the app runs. */
function writeSheets(): void {
  for (const file of firstSheets) document.write(`<link rel="stylesheet" crossorigin href="${file}">`);
}

/** Has the host page of the web site ask early for what every start needs. */
export function preloads(): Plugin {
  return {
    name: 'preloads',
    apply: 'build',
    enforce: 'post',
    transformIndexHtml: {
      order: 'post',
      handler(page, { bundle, path }) {
        if (!bundle || path !== '/index.html') return page;
        const preloaded = (kind: string, ending: string) =>
          Object.keys(bundle)
            .filter((file) => file.endsWith(ending))
            .map((file) => `<link rel="preload" as="${kind}" crossorigin href="/${file}">\n`)
            .join('');
        const pageFiles = findPageFiles(bundle, page);
        const files = [...new Set(Object.values(pageFiles).flat())];
        const numbers = Object.entries(pageFiles).map(([name, own]) => [
          name,
          own.map((file) => files.indexOf(file)),
        ]);
        const names = files.map((file) => file.replace('assets/', ''));
        const script = `<script>(${preload})(${JSON.stringify(names)},${JSON.stringify(Object.fromEntries(numbers))})</script>\n`;
        // After the main script, which is asked for first; before the style sheets, which scripts wait for.
        return page
          .replace('<link rel="stylesheet"', (sheet) =>
            [preloaded('fetch', '.json'), script, preloaded('font', '.woff2'), sheet].join(''),
          )
          .replace('</head>', `<script>(${writeSheets})()</script>\n</head>`);
      },
    },
  };
}
