import { afterEach, expect, test, vi } from 'vitest';
import { DeviceDetectionManager } from './DeviceDetectionManager';

afterEach(() => {
  localStorage.clear();
  history.replaceState(null, '', '/');
  vi.unstubAllGlobals();
});

test.each([
  [0, 'phoneDevice'],
  [669, 'phoneDevice'],
  [670, 'tabletDevice'],
  [977, 'tabletDevice'],
  [978, 'desktopDevice'],
])('a window with a width of %i pixels has the layout %s', (width, type) => {
  vi.stubGlobal('innerWidth', width);
  window.dispatchEvent(new Event('resize'));
  expect(DeviceDetectionManager.getScreenDeviceType()).toBe(type);
});

test('the television layout stays until an address contains "smartTV=false"', () => {
  history.replaceState(null, '', '/?smartTV=true');
  expect(DeviceDetectionManager.getScreenDeviceType()).toBe('smartTV');
  history.replaceState(null, '', '/pets/');
  expect(DeviceDetectionManager.getScreenDeviceType()).toBe('smartTV');
  history.replaceState(null, '', '/?smartTV=false');
  expect(DeviceDetectionManager.getScreenDeviceType()).not.toBe('smartTV');
});

test('the iOS version is read from the browser, and is undefined on other systems', () => {
  const agent = (appVersion: string, platform = 'iPhone') =>
    vi.stubGlobal('navigator', { appVersion, platform, userAgent: appVersion });
  agent('5.0 (iPhone; CPU iPhone OS 16_4 like Mac OS X)');
  expect(DeviceDetectionManager.getVersion()).toEqual([16, 4, 0]);
  agent('5.0 (iPhone; CPU iPhone OS 13_2_3 like Mac OS X)');
  expect(DeviceDetectionManager.getVersion()).toEqual([13, 2, 3]);
  agent('5.0 (Macintosh; Intel Mac OS X 10_15_7)', 'MacIntel');
  expect(DeviceDetectionManager.getVersion()).toBeUndefined();
});

test.each([
  ['Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/120.0 Mobile Safari/537.36', true],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile/15E148', true],
  ['Mozilla/5.0 (iPad; CPU OS 12_0 like Mac OS X) Version/12.0 Safari/604.1', false],
  ['Mozilla/5.0 (X11; Linux x86_64) Chrome/120.0 Safari/537.36', false],
])('the browser "%s" is on a mobile device: %s', (userAgent, mobile) => {
  vi.stubGlobal('navigator', { userAgent });
  expect(DeviceDetectionManager.isMobileDevice()).toBe(mobile);
});
