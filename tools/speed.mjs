// Compares how long people wait for a page now and at an earlier commit: `npm run speed -- COMMIT [ROUNDS]`.
// It opens the pages of both builds as a slow phone with a slow connection would do.
// Rely on the ratios, not on the times: the times depend on the machine.
import { execSync, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import process from 'node:process';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser.mjs';

const [commit = 'HEAD~1', rounds = '7'] = process.argv.slice(2);
const pages = [
  '/ask-a-vet/',
  '/article/brushing-a-dogs-teeth/',
  '/question/?id=206',
  '/shop/product/waggonmill-tug-rope/31010/',
];
const line = { offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 750e3 / 8 };

const here = path.resolve(import.meta.dirname, '..');
const before = mkdtempSync(path.join(tmpdir(), 'brindlo-before-'));
const run = (command, cwd) => execSync(command, { cwd, stdio: ['ignore', 'ignore', 'inherit'] });
run(`git archive ${commit} | tar x -C ${before}`, here);
run('npm ci --silent', before);
for (const folder of [before, here]) run('npx vite build --logLevel error', folder);

const servers = [before, here].map((cwd, index) => {
  const port = 4810 + index;
  const server = spawn('node', ['--import', 'tsx', 'services/main.ts'], {
    cwd,
    env: { ...process.env, PORT: String(port), SHOP: 'true' },
  });
  const ready = new Promise((done) => server.stdout.once('data', done));
  return { server, ready, origin: `http://localhost:${port}` };
});
await Promise.all(servers.map(({ ready }) => ready));

const browser = await chromium.launch({ executablePath: findBrowser() });

/** Opens a page once. Returns when it was ready and when its largest part was drawn, in ms, and its downloads in kB. */
async function visit(context, address) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', line);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  // The page itself reports when it is ready. Asking it again and again would slow it down.
  await session.send('Runtime.enable');
  await session.send('Runtime.addBinding', { name: 'tell' });
  const told = new Promise((done) => session.on('Runtime.bindingCalled', done));
  await page.addInitScript(() => {
    let isReady;
    Object.defineProperty(window, 'prerenderReady', {
      get: () => isReady,
      set(value) {
        isReady = value;
        if (!value || window.readyAt) return;
        window.readyAt = performance.now();
        window.tell('');
      },
    });
    new PerformanceObserver((list) => {
      window.drawnAt = list.getEntries().at(-1).startTime;
    }).observe({ type: 'largest-contentful-paint', buffered: true });
  });
  await page.goto(address, { waitUntil: 'commit' });
  await told;
  await page.waitForTimeout(500);
  const { readyAt, drawnAt } = await page.evaluate(() => ({
    readyAt: window.readyAt,
    drawnAt: window.drawnAt,
  }));
  await page.close();
  return { ready: readyAt, drawn: drawnAt, kB: bytes / 1000 };
}

const median = (values) => values.toSorted((a, b) => a - b)[values.length >> 1];

console.log(`From ${commit} to now, medians of ${rounds}:\n`);
console.log(
  '| page | visit | ready (ms) | ratio | largest paint | downloads (kB) |\n|---|---|---|---|---|---|',
);
for (const address of pages) {
  const results = servers.map(() => [[], []]);
  for (let round = 0; round < Number(rounds); round += 1) {
    // The two builds take turns at being measured first.
    for (const index of round % 2 ? [1, 0] : [0, 1]) {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
        isMobile: true,
        hasTouch: true,
      });
      for (const visits of results[index]) visits.push(await visit(context, servers[index].origin + address));
      await context.close();
    }
  }
  for (const which of [0, 1]) {
    const [old, now] = results.map((visits) => (name) => median(visits[which].map((one) => one[name])));
    const ratio = (name) => (now(name) / old(name)).toFixed(2);
    const change = (name) => `${old(name).toFixed(0)} → ${now(name).toFixed(0)}`;
    const cells = [
      address,
      which + 1,
      change('ready'),
      `**${ratio('ready')}**`,
      ratio('drawn'),
      change('kB'),
    ];
    console.log(`| ${cells.join(' | ')} |`);
  }
}

await browser.close();
for (const { server } of servers) server.kill();
rmSync(before, { recursive: true });
