import { test as base, expect } from '@playwright/test';
import { type Services, startServices } from '../../services/server.ts';
import { World } from '../../services/world.ts';

/** The beginning of the app's console message about a missing phrase. A test fails when its page logs one. */
const noPhrase = 'There is no phrase';

interface Scene {
  /** The state of all remote services. A test prepares its data here, and checks here what the services received. */
  world: World;
  services: Services;
}

/** The `test` function for the web site. Each worker has its own server, and each test its own `World`. */
export const test = base.extend<Scene, { workerServices: Services }>({
  workerServices: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the fixtures from this pattern
    async ({}, use) => {
      const services = await startServices();
      await use(services);
      await services.close();
    },
    { scope: 'worker' },
  ],
  services: async ({ workerServices }, use) => {
    workerServices.world = new World();
    workerServices.settings = {};
    await use(workerServices);
  },
  world: async ({ services }, use) => use(services.world),
  page: async ({ page }, use) => {
    const missing: string[] = [];
    page.on('console', (message) => message.text().startsWith(noPhrase) && missing.push(message.text()));
    await use(page);
    expect(missing).toEqual([]);
  },
  baseURL: async ({ services }, use) => use(services.origin),
});

export { expect };
