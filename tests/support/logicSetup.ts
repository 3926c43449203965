import { afterAll } from 'vitest';
import { gatherPhrases } from '../../tools/phrases.ts';
import { loadSettings } from '../../tools/settings.ts';

// Provides the settings, the address of the pictures and the phrases, which otherwise come from `index.html`.
const block = document.createElement('script');
block.id = 'settings';
block.type = 'application/json';
block.textContent = JSON.stringify(loadSettings('local', 'https://brindlo.test'));
document.head.append(block);
globalThis.assets_url = '';

const { phrases } = await import('@/lib/phrases');
phrases.extend(gatherPhrases());

// Cancels the timers that are still running after the tests of a file, because the document no longer exists then.
const timers: NodeJS.Timeout[] = [];
globalThis.setTimeout = new Proxy(setTimeout, {
  apply(start, self, values) {
    const timer = Reflect.apply(start, self, values);
    timers.push(timer);
    return timer;
  },
});
afterAll(() => timers.forEach(clearTimeout));
