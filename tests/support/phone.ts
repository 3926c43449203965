import { mkdtemp, readdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, type Page } from '@playwright/test';
import type { PictureOptions, UploadOptions } from '../../src/platform/phone.ts';
import { loadSettings, type Settings, writeSettings } from '../../tools/settings.ts';
import { test as base } from './app.ts';
import { installBridge, type PhoneSetting } from './phoneBridge.ts';

type Answer = (...values: never[]) => unknown;

/** The simulated phone around the phone app: `await phone.open('login/')`, `await phone.pressBack()`. */
export class Phone {
  private readonly received: { name: string; values: unknown[] }[] = [];
  private readonly answers: Record<string, Answer> = {
    'actionSheet.choose': (_title: string, buttons: string[]) => buttons.length + 1,
    'dialogs.confirm': () => 2,
    'transfer.upload': upload,
    'transfer.download': (address: string, name: string) => this.download(address, name),
    'files.clearCache': () => rm(this.cache, { recursive: true }),
  };

  constructor(
    private readonly page: Page,
    private readonly folder: string,
    private readonly cache: string,
  ) {}

  /** Starts the app. `route` is the address of the page to open, such as "login/". */
  async open(route = ''): Promise<void> {
    await this.page.goto(`${pathToFileURL(this.folder)}/index.html${route && `#${route}`}`);
  }

  /** Returns the arguments of each call of a phone service by the app: `phone.calls('statusBar.hide')`. */
  calls(name: string): unknown[][] {
    return this.received.filter((call) => call.name === name).map((call) => call.values);
  }

  /** Sets what a phone service returns. If `answer` throws an error, the service fails with this error. */
  answer(name: string, answer: Answer): void {
    this.answers[name] = answer;
  }

  /** Sends an event of the phone to the app, such as "pause", "resume" or "active". */
  async fire(event: string): Promise<void> {
    await this.page.evaluate((name) => document.dispatchEvent(new Event(name)), event);
  }

  pressBack(): Promise<void> {
    return this.fire('backbutton');
  }

  /** Simulates that the phone ends the app in the background. Every later start finds an empty session storage. */
  async drop(): Promise<void> {
    await this.page.goto('about:blank');
    await this.page.addInitScript(() => sessionStorage.clear());
  }

  async loseNetwork(): Promise<void> {
    await this.setNetwork('none');
    await this.fire('offline');
  }

  async findNetwork(): Promise<void> {
    await this.setNetwork('wifi');
    await this.fire('online');
  }

  /** Changes the type of the network without the event that normally reports the change. */
  async setNetwork(type: string): Promise<void> {
    await this.page.evaluate((now) => {
      phoneBridge!.network.type = now;
    }, type);
  }

  /** From now on, the user chooses this photo from the library whenever the app asks for a photo. */
  choosePhoto(file: string): void {
    this.answer('actionSheet.choose', () => 2);
    this.answer('camera.take', async (options: PictureOptions) =>
      options.destination === 'data' ? readFile(file, 'base64') : String(pathToFileURL(path.resolve(file))),
    );
  }

  /** Simulates a tap on a push message, such as `{ object: 'question', id: 12 }`, while the app is running. */
  async tapPush(brindlo: object): Promise<void> {
    await expect.poll(() => this.page.evaluate(() => 'receivePush' in globalThis)).toBe(true);
    await this.page.evaluate(
      (message) =>
        (globalThis as unknown as { receivePush(data: object): void }).receivePush({
          foreground: false,
          brindlo: message,
        }),
      brindlo,
    );
  }

  /** Simulates a tap on a push message while the app isn't running. The tap starts the app. */
  async startByPush(brindlo: object): Promise<void> {
    await this.page.addInitScript((message) => Object.assign(globalThis, { startedBy: message }), brindlo);
    await this.open();
  }

  async receive(name: string, values: unknown[]): Promise<object> {
    this.received.push({ name, values });
    try {
      return { answer: await this.answers[name]?.(...(values as never[])) };
    } catch (failure) {
      return { failure: failure instanceof Error ? { message: failure.message } : failure };
    }
  }

  private async download(address: string, name: string): Promise<{ name: string }> {
    const file = await fetch(address);
    if (!file.ok) throw { status: file.status };
    await writeFile(path.join(this.cache, name), Buffer.from(await file.arrayBuffer()));
    return { name };
  }
}

async function upload(file: string, address: string, options: UploadOptions): Promise<{ response: string }> {
  const photo = file.startsWith('data:')
    ? await (await fetch(file)).blob()
    : new Blob([await readFile(new URL(file))], { type: options.mimeType });
  const form = new FormData();
  form.append(options.fileKey, photo, options.fileName);
  for (const [name, value] of Object.entries(options.params)) form.append(name, String(value));
  const answer = await fetch(address, { method: 'POST', body: form });
  const body = await answer.text();
  if (!answer.ok) throw { status: answer.status, body };
  return { response: body };
}

/** Creates a folder with the phone build and these settings. Returns the path of the folder. */
async function install(settings: Settings): Promise<string> {
  const build = path.resolve('dist-phone');
  const folder = await mkdtemp(path.join(tmpdir(), 'phone-app-'));
  for (const name of await readdir(build)) {
    if (name !== 'index.html') await symlink(path.join(build, name), path.join(folder, name));
  }
  const page = await readFile(path.join(build, 'index.html'), 'utf8');
  await writeFile(path.join(folder, 'index.html'), writeSettings(page, settings));
  return folder;
}

const userAgents = {
  Android:
    'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/126.0.0.0 Mobile Safari/537.36',
  iOS: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_2 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
};

/** The `test` function for the phone app. The app is opened from its files, and `phone` simulates the phone. */
export const test = base.extend<{ phone: Phone; platform: PhoneSetting['platform'] }>({
  platform: ['Android', { option: true }],
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  userAgent: ({ platform }, use) => use(userAgents[platform]),
  launchOptions: [
    async ({ launchOptions }, use) =>
      use({
        ...launchOptions,
        args: [...(launchOptions.args ?? []), '--allow-file-access-from-files'],
      }),
    { scope: 'worker' },
  ],
  phone: async ({ page, services, platform }, use) => {
    const folder = await install(loadSettings('local', services.origin, services.settings));
    const cache = await mkdtemp(path.join(tmpdir(), 'phone-cache-'));
    const phone = new Phone(page, folder, cache);
    await page.exposeFunction('callPhone', (name: string, ...values: unknown[]) =>
      phone.receive(name, values),
    );
    await page.addInitScript(installBridge, { platform, cacheDirectory: `${pathToFileURL(cache)}/` });
    await use(phone);
    for (const used of [folder, cache]) await rm(used, { recursive: true, force: true });
  },
});

export { expect } from '@playwright/test';
