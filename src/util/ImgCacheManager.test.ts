import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PhoneBridge } from '@/platform/phone';
import { ImgCacheManager } from './ImgCacheManager';

const { getAvatar } = ImgCacheManager;
const clearCache = vi.fn();

beforeEach(() => {
  globalThis.nativeApp = true;
  globalThis.phoneBridge = {
    files: { cacheDirectory: 'file:///cache/', clearCache },
    transfer: { download: async (_address: string, name: string) => ({ name }) },
  } as unknown as PhoneBridge;
});

afterEach(() => {
  localStorage.clear();
  vi.useRealTimers();
});

test('the avatar is the thumbnail, else the full-size picture, else the default picture', () => {
  const image = { thumbnails: { big: 'https://a.test/big.jpg' }, file: 'https://a.test/full.jpg' };
  expect(getAvatar({ kind: 'big', image })).toBe('https://a.test/big.jpg');
  expect(getAvatar({ image })).toBe('https://a.test/full.jpg');
  expect(getAvatar()).toBe('images/thumb-alt.png');
  expect(getAvatar({ default: false })).toBeUndefined();
});

test('the phone stores a copy of each picture, also of two with the same file name', async () => {
  await ImgCacheManager.init();
  const addresses = ['https://a.test/1/avatar.jpg', 'https://a.test/2/avatar.jpg'];
  const shown = () => addresses.map((file) => getAvatar({ image: { file } })!);
  expect(shown()).toEqual(addresses);
  await vi.waitFor(() => expect(shown().every((address) => address.startsWith('file:///cache/'))).toBe(true));
  expect(new Set(shown()).size).toBe(2);
});

test('the copies are deleted after 90 days', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await ImgCacheManager.init();
  localStorage.setItem('imgCache', '{"https://a.test/old.jpg":{"name":"old.jpg"}}');
  vi.setSystemTime(Date.now() + 90 * 24 * 60 * 60 * 1000);
  await ImgCacheManager.init();
  expect(clearCache).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() + 1);
  await ImgCacheManager.init();
  expect(clearCache).toHaveBeenCalledTimes(1);
  expect(getAvatar({ image: { file: 'https://a.test/old.jpg' } })).toBe('https://a.test/old.jpg');
});
