import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import type { Plugin } from 'vite';
import { compileTemplate } from './compileTemplate.ts';
import { findPhraseFiles, gatherSharedPhrases } from './phrases.ts';
import { loadSettings, writeSettings } from './settings.ts';

const iconFile = (name: string) =>
  new URL(`../node_modules/lucide-static/icons/${name}.svg`, import.meta.url);

/** `<icon name="heart">` in a template becomes the icon's drawing, hidden from screen readers. */
function drawIcons(markup: string, file: string): string {
  return markup.replace(
    /<icon name="([\w-]+)"(?: class="([^"]*)")?\s*\/?>(?:<\/icon>)?/g,
    (_, name, classes = '') => {
      if (!existsSync(iconFile(name)))
        throw new Error(`${file} asks for the icon "${name}", which does not exist.`);
      const drawing = readFileSync(iconFile(name), 'utf8').replace(/^[\s\S]*?<svg[^>]*>/, '');
      const inner = drawing.replace('</svg>', '').replace(/\s+/g, ' ').trim();
      return `<svg class="icon ${classes}" viewBox="0 0 24 24" aria-hidden="true" focusable="false">${inner}</svg>`;
    },
  );
}

/** The templates of the app by their files' names. */
function findFragments(): Map<string, string[]> {
  const sources = path.resolve(import.meta.dirname, '../src');
  const files = new Map<string, string[]>();
  for (const file of readdirSync(sources, { recursive: true }) as string[]) {
    const { ext, name } = path.parse(file);
    if (ext === '.html') files.set(name, [...(files.get(name) ?? []), path.join(sources, file)]);
  }
  return files;
}

/** What a template draws with `partial('goTop')` is the file goTop.html: its module has it named first. */
function importFragments(text: string, file: string, fragments: Map<string, string[]>): string {
  const names = new Set([...text.matchAll(/\bpartial\('(\w+)'/g)].map(([, name]) => name!));
  const lines = [...names].flatMap((name) => {
    const [fragment, other] = fragments.get(name) ?? [];
    if (other) throw new Error(`${file} draws "${name}", which two files are called: ${fragment}, ${other}.`);
    return fragment
      ? [`import ${name} from '${fragment}?template';`, `declarePartial('${name}', ${name});`]
      : [];
  });
  return lines.length ? `import { declarePartial } from '@/lib/partials';\n${lines.join('\n')}\n` : '';
}

/** `import page from './Page.html?template'` gives the template's renderer. */
export function templates(): Plugin {
  let fragments: Map<string, string[]>;
  return {
    name: 'templates',
    enforce: 'pre',
    buildStart() {
      fragments = findFragments();
    },
    load: {
      filter: { id: /\.html\?template$/ },
      handler(id) {
        const file = id.replace('?template', '');
        this.addWatchFile(file);
        const text = drawIcons(readFileSync(file, 'utf8'), file).replace(/^\s+/gm, '');
        return importFragments(text, file, fragments) + compileTemplate(text, file);
      },
    },
  };
}

/**
 * One character beyond ASCII, and a browser reads the whole file slower and keeps it in twice the memory. Nowhere may one
 * follow a backslash.
 */
const inAscii = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

export function asciiScripts(): Plugin {
  return {
    name: 'ascii-scripts',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) if (file.type === 'chunk') file.code = inAscii(file.code);
      },
    },
  };
}

const phraseFile = 'js/i18n/en-US/phrases.json';

/**
 * Start-up reads the phrases that several features show from the phrase file. A feature's own come with its code: every
 * module in the folder of a `phrases.json` has them.
 */
export function phrases(): Plugin {
  let files: string[];
  return {
    name: 'phrases',
    buildStart() {
      files = findPhraseFiles();
    },
    transform: {
      filter: { id: /\/src\/.*\.(ts|html\?template)$/ },
      handler(code, id) {
        const own = files.filter((file) => id.startsWith(`${path.dirname(file)}/`));
        return own.length
          ? { code: `${code}\n${own.map((file) => `import '${file}?phrases';`).join('\n')}`, map: null }
          : undefined;
      },
    },
    load: {
      filter: { id: /phrases\.json\?phrases$/ },
      handler(id) {
        const file = id.replace('?phrases', '');
        this.addWatchFile(file);
        return `import { phrases } from '@/lib/phrases';\nphrases.extend(${readFileSync(file, 'utf8')});`;
      },
    },
    configureServer(server) {
      server.middlewares.use(`/${phraseFile}`, (_request, response) => {
        response.setHeader('Content-Type', 'application/json');
        response.end(JSON.stringify(gatherSharedPhrases()));
      });
    },
    generateBundle() {
      this.emitFile({
        type: 'asset',
        fileName: phraseFile,
        source: inAscii(JSON.stringify(gatherSharedPhrases())),
      });
    },
  };
}

/** The host page of a build carries the production settings; a server may write others in their place. */
export function settings(): Plugin {
  return {
    name: 'settings',
    apply: 'build',
    transformIndexHtml: (page) => writeSettings(page, loadSettings('production')),
  };
}

/** In the phone app the page is opened from a file: one classic script, and addresses relative to the page. */
export function phonePage(): Plugin {
  return {
    name: 'phone-page',
    enforce: 'post',
    transformIndexHtml: (page) =>
      page
        .replace(/<script type="module" crossorigin/g, '<script defer')
        .replace(/ crossorigin(?=[ >])/g, '')
        .replace(/window\.assets_url = '\/'/, "window.assets_url = ''"),
  };
}

/** The content policy lets only those inline scripts run that the host page came with. */
export function contentPolicy(): Plugin {
  return {
    name: 'content-policy',
    enforce: 'post',
    transformIndexHtml: {
      order: 'post',
      handler(page) {
        const hashes = [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(
          ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
        );
        return page.replace("'own-scripts'", hashes.join(' '));
      },
    },
  };
}

const compress = promisify(brotliCompress);
/** Beside every script and style sheet stands its compressed copy, which a server may send as it is. */
export function compressedCopies(): Plugin {
  return {
    name: 'compressed-copies',
    apply: 'build',
    async writeBundle({ dir }, files) {
      const texts = Object.keys(files).filter((file) => /^(assets|js)\/.*\.(js|css|json)$/.test(file));
      await Promise.all(
        texts.map(async (file) => {
          const copy = await compress(await readFile(`${dir}/${file}`));
          await writeFile(`${dir}/${file}.br`, copy);
        }),
      );
    },
  };
}
