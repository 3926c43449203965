import { afterAll } from 'vitest';
import { gatherPhrases } from '../../tools/phrases.ts';
import { loadSettings } from '../../tools/settings.ts';

// What the host page and start-up give every module: the settings block, the picture base and the phrases.
const block = document.createElement('script');
block.id = 'settings';
block.type = 'application/json';
block.textContent = JSON.stringify(loadSettings('local', 'https://brindlo.test'));
document.head.append(block);
globalThis.assets_url = '';

const { phrases } = await import('@/lib/phrases');
phrases.extend(gatherPhrases());

// What still waits when a file's tests are over would find neither document nor storage.
const timers: NodeJS.Timeout[] = [];
globalThis.setTimeout = new Proxy(setTimeout, {
  apply(start, self, values) {
    const timer = Reflect.apply(start, self, values);
    timers.push(timer);
    return timer;
  },
});
afterAll(() => timers.forEach(clearTimeout));
