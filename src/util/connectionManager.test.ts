import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import type { PhoneBridge } from '@/platform/phone';
import { PageManager } from '@/util/PageManager';
import { ConnectionManager } from './connectionManager';

const confirm = vi.fn().mockResolvedValue(2);
const shown = () => $('button').filter((_index, button) => button.style.display !== 'none')[0]!.className;

beforeEach(() => {
  globalThis.nativeApp = true;
  document.body.innerHTML =
    '<button class="send_button"></button><button class="send_button_inactive" style="display: none"></button>';
  confirm.mockClear();
});

const loseNetwork = (isLost = true) => {
  const network = { type: isLost ? 'none' : 'wifi' };
  globalThis.phoneBridge = { network, dialogs: { confirm } } as unknown as PhoneBridge;
};

test('the chat on screen cannot send while the phone has no network', () => {
  vi.spyOn(PageManager, 'onChatScreen').mockReturnValue(true);
  loseNetwork();
  expect(ConnectionManager.check()).toBe(false);
  expect(shown()).toBe('send_button_inactive');
  expect(confirm).toHaveBeenCalledTimes(1);

  loseNetwork(false);
  expect(ConnectionManager.check()).toBe(true);
  expect(shown()).toBe('send_button');
});

test('without a network, the send button stays enabled on other pages and in browsers', () => {
  vi.spyOn(PageManager, 'onChatScreen').mockReturnValue(false);
  loseNetwork();
  ConnectionManager.check();
  expect(shown()).toBe('send_button');

  globalThis.nativeApp = false;
  expect(ConnectionManager.check()).toBe(true);
  expect(confirm).toHaveBeenCalledTimes(1);
});
