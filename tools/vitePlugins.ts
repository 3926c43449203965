import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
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

/** `import page from './Page.html?template'` gives the template's renderer. */
export function templates(): Plugin {
  return {
    name: 'templates',
    enforce: 'pre',
    load: {
      filter: { id: /\.html\?template$/ },
      handler(id) {
        const file = id.replace('?template', '');
        this.addWatchFile(file);
        const text = drawIcons(readFileSync(file, 'utf8'), file).replace(/^\s+/gm, '');
        return compileTemplate(text, file);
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
      this.emitFile({ type: 'asset', fileName: phraseFile, source: JSON.stringify(gatherSharedPhrases()) });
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
/** Higher ones take several times as long, for a hundredth. */
const params = { [constants.BROTLI_PARAM_QUALITY]: 5 };

/** Beside every script and style sheet stands its compressed copy, which a server may send as it is. */
export function compressedCopies(): Plugin {
  return {
    name: 'compressed-copies',
    apply: 'build',
    async writeBundle({ dir }, files) {
      const texts = Object.keys(files).filter((file) => /^assets\/.*\.(js|css)$/.test(file));
      await Promise.all(
        texts.map(async (file) => {
          const copy = await compress(await readFile(`${dir}/${file}`), { params });
          await writeFile(`${dir}/${file}.br`, copy);
        }),
      );
    },
  };
}
