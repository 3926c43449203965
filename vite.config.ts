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
        // Its modules would each be set up by themselves at every start.
        { find: /^underscore$/, replacement: 'underscore/underscore-esm.js' },
        // Its sources are modules; what it is built to brings a loader of its own.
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
        // The host page has these.
        resolveDependencies: (_file, files, { hostType }) =>
          hostType === 'html' ? files : files.filter((file) => !/\/(base|index)-.+js$/.test(file)),
      },
      reportCompressedSize: false,
      chunkSizeWarningLimit: 3000,
      rolldownOptions: phone
        ? // The one script needs no address to load others from.
          { output: { format: 'iife', codeSplitting: false }, checks: { emptyImportMeta: false } }
        : {
            input: [
              'index.html',
              'wellness.html',
              'shared-session.html',
              'empty.html',
              'webview/payment.html',
            ],
            // Few files: each one costs a slow phone a round trip, and work.
            output: {
              // One character beyond ASCII, and a browser reads the whole file slower and keeps it in twice the memory.
              minify: { compress: true, mangle: true, codegen: { removeWhitespace: true, asciiOnly: true } },
              codeSplitting: {
                groups: [
                  // What else there is at once starts the app.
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
      // A busy machine is slow, not wrong.
      testTimeout: 30_000,
    },
  };
});
