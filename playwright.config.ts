import process from 'node:process';
import { defineConfig } from '@playwright/test';
import { findBrowser } from './tools/browser.mjs';

export default defineConfig({
  testDir: 'tests',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  workers: '75%',
  // On a busy build server, a test may time out once. It runs again, and the report calls it flaky if it passes then.
  retries: process.env.CI ? 1 : 0,
  // Long enough for a machine with all cores busy. A test goes on as soon as the page is ready, so this costs no time.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
    viewport: { width: 1280, height: 800 },
    // Recording a trace makes a test slower, so only retries do it. `npx playwright test --trace on` records all tests.
    trace: 'on-first-retry',
  },
});
