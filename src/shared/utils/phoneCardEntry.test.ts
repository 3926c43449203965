import { expect, test, vi } from 'vitest';
import { config } from '@/config';
import { enterCardOnPhone } from './phoneCardEntry';

/**
 * Simulates the browser window over the app. `page` contains the address in the window, the scripts that the app has
 * run in it, and `saved`, which the page sets to 'true' when it has saved the card.
 */
function openWindow() {
  const page = { address: '', saved: null as string | null, scripts: [] as string[] };
  const handlers: Record<'load' | 'close', () => unknown> = { load: () => {}, close: () => {} };
  const browser = {
    onLoadStop: (handler: () => void) => Object.assign(handlers, { load: handler }),
    onClose: (handler: () => void) => Object.assign(handlers, { close: handler }),
    run: async (script: string) => {
      page.scripts.push(script);
      if (script === 'location.href') return page.address;
      return script.includes('getItem') ? page.saved : undefined;
    },
    close: vi.fn(() => handlers.close()),
  };
  const open = vi.fn((address: string) => {
    page.address = address;
    return browser;
  });
  vi.stubGlobal('phoneBridge', { browser: { open } });
  localStorage.setItem('access_token', 's3cret');
  return { page, handlers, browser, open };
}

test('only our card-entry page gets the access token, and no address contains it', async () => {
  const { page, handlers, browser, open } = openWindow();
  const isSaved = enterCardOnPhone({ route: 'checkout', street_address: '1 A&B St #2' });
  const [address] = open.mock.calls[0]!;
  expect(address).toBe(
    `${config.constants.APP_URL}/webview/payment.html?route=checkout&street_address=1%20A%26B%20St%20%232`,
  );

  for (const elsewhere of ['https://elsewhere.test/webview/payment.html?', `${config.constants.APP_URL}/`]) {
    page.address = elsewhere;
    await handlers.load();
  }
  expect(page.scripts.filter((script) => script !== 'location.href')).toEqual([]);

  page.address = address;
  await handlers.load();
  expect(page.scripts.at(-1)).toBe('startCardEntry("s3cret")');
  page.saved = 'true';
  expect(await isSaved).toBe(true);
  expect(browser.close).toHaveBeenCalledOnce();
});

test('after the customer has closed the window, no card counts as saved and no more scripts run', async () => {
  vi.useFakeTimers();
  const { page, handlers } = openWindow();
  const isSaved = enterCardOnPhone({ route: 'account' });
  await handlers.load();
  handlers.close();
  expect(await isSaved).toBe(false);
  const asked = page.scripts.length;
  await vi.advanceTimersByTimeAsync(600);
  expect(page.scripts).toHaveLength(asked);
});
