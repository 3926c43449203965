import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';
import { loadSettings, missingSecrets, writeSettings } from './settings.ts';

/**
 * Writes the settings for production, or for the environment in `BRINDLO_ENVIRONMENT`, into the HTML files of a build.
 */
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

/** Turns Backbone into an ES module. Its code for other module systems would make the start of the app slower. */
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

/** Gives `index.html` a classic script and relative addresses, because the phone app opens it from a file. */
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
 * Writes the hashes of the inline scripts of an HTML file into its content security policy, so that no other inline
 * script can run. In development, the policy also allows the worker with which Vite waits for a restarted server.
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

/**
 * Tells the browser to compile the start files while it downloads
 * them, because nearly all their functions run at once.
 */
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

/** Writes a compressed copy (`.br`) next to every text file of the site, so that servers don't have to compress. */
export function compressedCopies(): Plugin {
  let folder: string | undefined;
  return {
    name: 'compressed-copies',
    apply: 'build',
    writeBundle({ dir }) {
      folder = dir;
    },
    // This hook runs after Vite has copied the files of `public/`, which get compressed copies, too.
    async closeBundle() {
      // A failed build has no output folder.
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
