import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';
import { loadSettings, missingSecrets, writeSettings } from './settings.ts';

/** The host page of a build carries the settings of its environment; a server may write others in their place. */
export function settings(): Plugin {
  const environment = process.env.BRINDLO_ENVIRONMENT ?? 'production';
  return {
    name: 'settings',
    apply: 'build',
    buildStart() {
      const missing = missingSecrets(environment);
      if (missing.length)
        this.warn(`These secrets are missing, and what needs them fails: ${missing.join(', ')}`);
    },
    transformIndexHtml: (page) => writeSettings(page, loadSettings(environment)),
  };
}

/** The framework is written for several module systems. As a module of this one it starts without wrappers and copies. */
export function plainFramework(): Plugin {
  return {
    name: 'plain-framework',
    apply: 'build',
    transform: {
      filter: { id: /\/backbone\/backbone\.js$/ },
      handler: (code) => ({
        code: `import _ from 'underscore'; import $ from 'jquery'; const exports = {}, require = (name) => name === 'jquery' ? $ : _; ${code}\nexport default exports;`,
        map: null,
      }),
    },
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

/**
 * The content policy lets only those inline scripts run that the host page came with; and during development the worker
 * that waits for the server to be back.
 */
export function contentPolicy(): Plugin {
  return {
    name: 'content-policy',
    enforce: 'post',
    transformIndexHtml: {
      order: 'post',
      handler(page, { server }) {
        const hashes = [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(
          ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
        );
        return page.replace("'own-scripts'", hashes.join(' ') + (server ? '; worker-src blob:' : ''));
      },
    },
  };
}

/** Most of what every start loads runs at once: a browser that knows compiles it while it comes, not when it is called. */
export function compileHints(): Plugin {
  return {
    name: 'compile-hints',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || !/^(base|index)$/.test(file.name)) continue;
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
          const map = bundle[file.sourcemapFileName!] as Rolldown.OutputAsset;
          map.source = String(map.source).replace('"mappings":"', '"mappings":";');
        }
      },
    },
  };
}

const compress = promisify(brotliCompress);

/** Beside every text of the site stands its compressed copy, which a server may send as it is. */
export function compressedCopies(): Plugin {
  let folder: string | undefined;
  return {
    name: 'compressed-copies',
    apply: 'build',
    writeBundle({ dir }) {
      folder = dir;
    },
    // Not before: the pictures of `public/` are there by now.
    async closeBundle() {
      // A build that failed has written nothing.
      if (!folder) return;
      const names = (await readdir(folder, { recursive: true })).filter((name) =>
        /\.(html|js|css|json|svg)$/.test(name),
      );
      await Promise.all(
        names.map(async (name) => {
          const file = `${folder}/${name}`;
          await writeFile(`${file}.br`, await compress(await readFile(file)));
        }),
      );
    },
  };
}
