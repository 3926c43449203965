import process from 'node:process';
import { defineConfig } from '@playwright/test';
import { findBrowser } from './tools/browser.mjs';

export default defineConfig({
  testDir: 'tests',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  workers: '75%',
  // A busy build machine may miss a deadline once; the report names such a test as flaky.
  retries: process.env.CI ? 1 : 0,
  // Long enough for a machine with all cores busy; who waits for what is there loses no time.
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
    // Recording slows every journey: `npx playwright test --trace on` has one on demand.
    trace: 'on-first-retry',
  },
});
