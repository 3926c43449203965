import { readFileSync } from 'node:fs';
import type { Plugin, Rolldown } from 'vite';

type PageFiles = Record<string, string[]>;

/** The files that the host page doesn't name itself, by page: its module's own, and those that it imports. */
function findPageFiles(bundle: Rolldown.OutputBundle): PageFiles {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const filesOf = (chunk: Rolldown.OutputChunk, found = new Set<string>()): Set<string> => {
    if (chunk.isEntry || found.has(chunk.fileName)) return found;
    for (const file of [chunk.fileName, ...(chunk.viteMetadata?.importedCss ?? [])]) found.add(file);
    for (const other of chunks.filter(({ fileName }) => chunk.imports.includes(fileName)))
      filesOf(other, found);
    return found;
  };
  const screens = readFileSync(`${import.meta.dirname}/../src/screens.ts`, 'utf8');
  const pages = [...screens.matchAll(/^ {2}\['([\w/-]+)', +'([\w/-]+)'/gm)].flatMap(([, name, module]) => {
    const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/src/${module}.ts`));
    return chunk ? [[name, [...filesOf(chunk)]] as const] : [];
  });
  return Object.fromEntries(pages);
}

/** Runs in the host page: the phrases and the first page's files load beside the main script, not after it. */
function preload(pages: PageFiles): void {
  const { ASSETS_URL, CLIENT_VERSION } = JSON.parse(document.getElementById('settings')!.textContent!);
  const phrases = `${ASSETS_URL || assets_url}js/i18n/en-US/phrases.json?v=${CLIENT_VERSION}`;
  let name = location.pathname.replace(/^\/|\/$/g, '') || 'ask-a-vet';
  while (name && !pages[name]) name = name.replace(/\/?[^/]*$/, '');
  for (const file of [phrases, ...(pages[name] ?? [])]) {
    const link = document.createElement('link');
    link.rel = file.endsWith('.js') ? 'modulepreload' : 'preload';
    link.as = file.endsWith('.js') ? 'script' : file.endsWith('.css') ? 'style' : 'fetch';
    link.crossOrigin = 'anonymous';
    link.href = file === phrases ? file : `/${file}`;
    document.head.append(link);
  }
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
        const fonts = Object.keys(bundle)
          .filter((file) => file.endsWith('.woff2'))
          .map((file) => `<link rel="preload" as="font" type="font/woff2" crossorigin href="/${file}">\n`);
        const script = `<script>(${preload})(${JSON.stringify(findPageFiles(bundle))})</script>\n`;
        return page.replace('<script type="module"', (main) => fonts.join('') + script + main);
      },
    },
  };
}
