import { test as base, expect } from '@playwright/test';
import { type Services, startServices } from '../../services/server.ts';
import { World } from '../../services/world.ts';

/** What the app says of a text that it doesn't have; no journey may meet one. */
const noPhrase = 'There is no phrase';

interface Scene {
  /** The state of all remote services: set the scene here, ask here what arrived. */
  world: World;
  services: Services;
}

/** Journeys run against services of their own: one server a worker, one world a test. */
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
