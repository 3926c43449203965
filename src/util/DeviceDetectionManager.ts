import { config } from '@/config';
import { isMobileBrowser } from '@/platform/mobileBrowser';
import { phone } from '@/platform/phone';

declare global {
  /** Whether this code runs inside the phone app. Undefined until the first call of `isNativeApp()`. */
  var nativeApp: boolean | null | undefined;
}

export type ScreenDeviceType = 'phoneDevice' | 'tabletDevice' | 'desktopDevice' | 'smartTV';

const tabletMinWidth = 670;
const tabletMaxWidth = 978;
const appleDevice = /iPhone|iPod|iPad/;

let width: number | undefined;
// `true` makes this listener run before all others, so that they read the new width.
window.addEventListener('resize', () => (width = undefined), true);

/** Detects the device and the browser, and sets the layout classes of the document body. */
export const DeviceDetectionManager = {
  isNativeApp(): boolean {
    globalThis.nativeApp ??= readAppShellFlag();
    return globalThis.nativeApp;
  },

  /** True only inside the phone app on Android. `isAndroid` is also true in a browser on Android. */
  isAndroidApp: (): boolean => phone().device?.platform === 'Android',

  /** True only inside the phone app on iOS. `isIOS` is also true in a browser on iOS. */
  isIosApp: (): boolean => phone().device?.platform === 'iOS',

  isMobileDevice: (): boolean => isMobileBrowser(navigator.userAgent || navigator.vendor),

  isTouchDevice: (): boolean => 'ontouchstart' in document.documentElement,

  isIOS: (): boolean => appleDevice.test(navigator.platform),

  isAndroid: (): boolean => navigator.userAgent.toLowerCase().includes('android'),

  /**
   * Returns the width of the window. The width is stored until the window is resized, because reading it makes the
   * browser calculate the layout.
   */
  windowWidth(): number {
    width ??= window.innerWidth || document.documentElement.clientWidth || document.body.clientWidth;
    return width;
  },

  isSmallScreen: (): boolean =>
    DeviceDetectionManager.windowWidth() < config.constants.MOBILE_LAYOUT_PIXELS_MAX_SIZE,

  /** Returns the iOS version as [major, minor, patch], or undefined on other systems. */
  getVersion(): [number, number, number] | undefined {
    if (!appleDevice.test(navigator.platform) && !appleDevice.test(navigator.appVersion)) return;
    const found = /OS (\d+)_(\d+)_?(\d+)?/.exec(navigator.appVersion);
    return found ? [Number(found[1]), Number(found[2]), Number(found[3] ?? 0)] : undefined;
  },

  getBrowserName: (): string => navigator.userAgent,

  getScreenDeviceType(): ScreenDeviceType {
    if (location.search.includes('smartTV=true')) localStorage.setItem('smartTV', 'true');
    else if (location.search.includes('smartTV=false')) localStorage.removeItem('smartTV');
    if (localStorage.getItem('smartTV')) return 'smartTV';

    const width = this.windowWidth();
    if (width < tabletMinWidth) return 'phoneDevice';
    return width < tabletMaxWidth ? 'tabletDevice' : 'desktopDevice';
  },

  /**
   * Sets the classes of the document body that describe the device. Styles, menu, footer, aside and ads depend on them.
   * `layOutPage` sets the classes that describe the page.
   */
  setDeviceCssProperties(): void {
    const { body } = document;
    body.classList.remove('phoneDevice', 'tabletDevice', 'desktopDevice', 'smartTV');
    const native = this.isNativeApp();
    body.classList.add(
      this.getScreenDeviceType(),
      this.isTouchDevice() ? 'touchDevice' : 'noTouchDevice',
      native ? 'appVersion' : 'webVersion',
    );
    if (native && this.isIOS()) body.style.position = 'fixed';
  },
};

/** Returns whether this is the phone app, which runs from a `file:` address. Local storage keeps the result. */
function readAppShellFlag(): boolean {
  const copy = localStorage.getItem('nativeApp');
  if (copy !== null) return copy === 'true';
  const native = location.protocol === 'file:';
  localStorage.setItem('nativeApp', String(native));
  return native;
}
