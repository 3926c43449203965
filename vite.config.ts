import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { checkNames } from './tools/checkNames.ts';
import { baseFile, sharedFiles } from './tools/chunks.ts';
import { phrases } from './tools/phrases.ts';
import { preloads } from './tools/preloads.ts';
import { templates } from './tools/templates.ts';
import {
  compileHints,
  compressedCopies,
  contentPolicy,
  phonePage,
  plainFramework,
  settings,
} from './tools/vitePlugins.ts';

const inFolder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig(({ mode }) => {
  const phone = mode === 'phone';
  return {
    base: phone ? './' : '/',
    resolve: {
      alias: [
        { find: '@', replacement: inFolder('./src') },
        // Uses the version of Underscore that is a single module. The usual version has a module for each function,
        // which makes every start of the app slower.
        { find: /^underscore$/, replacement: 'underscore/underscore-esm.js' },
        // Bootstrap's source files are ES modules. Its built files would add an extra wrapper for other module systems.
        { find: /^bootstrap\/js\/dist/, replacement: 'bootstrap/js/src' },
      ],
    },
    plugins: [
      plainFramework(),
      templates(),
      phrases(),
      settings(),
      ...(phone ? [phonePage()] : [preloads(), checkNames(), compileHints(), compressedCopies()]),
      contentPolicy(),
    ],
    css: {
      preprocessorOptions: {
        scss: { quietDeps: true, silenceDeprecations: ['import', 'global-builtin', 'color-functions'] },
      },
    },
    build: {
      outDir: phone ? 'dist-phone' : 'dist',
      emptyOutDir: true,
      sourcemap: 'hidden',
      modulePreload: {
        polyfill: false,
        // Page modules don't preload the files `base` and `index`, because `index.html` has already loaded them.
        resolveDependencies: (_file, files, { hostType }) =>
          hostType === 'html' ? files : files.filter((file) => !/\/(base|index)-.+js$/.test(file)),
      },
      reportCompressedSize: false,
      chunkSizeWarningLimit: 3000,
      rolldownOptions: phone
        ? // The phone app is a single script. It loads no other files, so `import.meta.url` can be empty.
          { output: { format: 'iife', codeSplitting: false }, checks: { emptyImportMeta: false } }
        : {
            input: [
              'index.html',
              'wellness.html',
              'shared-session.html',
              'empty.html',
              'webview/payment.html',
            ],
            // The code is put into few files, because each file takes a slow phone extra time.
            output: {
              // ASCII only: with a single other character, the browser reads
              // the whole file more slowly and needs twice the memory.
              minify: { compress: true, mangle: true, codegen: { removeWhitespace: true, asciiOnly: true } },
              codeSplitting: {
                groups: [
                  // `base` has what the card page needs, too. `index` has all other modules that every start of the app loads.
                  { name: baseFile, priority: 3 },
                  {
                    name: 'index',
                    tags: ['$initial'],
                    test: /^(?!.*(webview|(empty|shared-session|wellness)\.html))/,
                    priority: 2,
                  },
                  { name: 'dialogs', test: /\/ModalComponent/, priority: 1 },
                  ...sharedFiles,
                ],
              },
            },
          },
    },
    test: {
      pool: 'threads',
      environment: 'jsdom',
      include: ['src/**/*.test.ts', 'services/**/*.test.ts', 'tools/**/*.test.ts'],
      setupFiles: ['tests/support/logicSetup.ts'],
      restoreMocks: true,
      // Long enough for a busy machine, on which a correct test can be slow.
      testTimeout: 30_000,
    },
  };
});
