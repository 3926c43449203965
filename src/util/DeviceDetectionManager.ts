import { config } from '@/config';
import { isMobileBrowser } from '@/platform/mobileBrowser';
import { phone } from '@/platform/phone';

declare global {
  /** Whether the app runs inside the phone app; empty until the first `isNativeApp()`. */
  var nativeApp: boolean | null | undefined;
}

export type ScreenDeviceType = 'phoneDevice' | 'tabletDevice' | 'desktopDevice' | 'smartTV';

const tabletMinWidth = 670;
const tabletMaxWidth = 978;
const appleDevice = /iPhone|iPod|iPad/;

let width: number | undefined;
// Before all others who hear of it.
window.addEventListener('resize', () => (width = undefined), true);

/** Where the app runs, and the layout classes of the document body. */
export const DeviceDetectionManager = {
  isNativeApp(): boolean {
    globalThis.nativeApp ??= readAppShellFlag();
    return globalThis.nativeApp;
  },

  /** Inside the phone app on Android; `isAndroid` also holds in a browser there. */
  isAndroidApp: (): boolean => phone().device?.platform === 'Android',

  /** Inside the phone app on iOS; `isIOS` also holds in a browser there. */
  isIosApp: (): boolean => phone().device?.platform === 'iOS',

  isMobileDevice: (): boolean => isMobileBrowser(navigator.userAgent || navigator.vendor),

  isTouchDevice: (): boolean => 'ontouchstart' in document.documentElement,

  isIOS: (): boolean => appleDevice.test(navigator.platform),

  isAndroid: (): boolean => navigator.userAgent.toLowerCase().includes('android'),

  /** Kept, as each question to the window lays out all that was drawn since the last one. */
  windowWidth(): number {
    width ??= window.innerWidth || document.documentElement.clientWidth || document.body.clientWidth;
    return width;
  },

  isSmallScreen: (): boolean =>
    DeviceDetectionManager.windowWidth() < config.constants.MOBILE_LAYOUT_PIXELS_MAX_SIZE,

  /** The iOS version as [major, minor, patch]. */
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

  /** Writes the classes by which styles, menu, footer, aside and ads know the screen; `layOutPage` adds the page's. */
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

/** The copy in local storage outlives the launch. */
function readAppShellFlag(): boolean {
  const copy = localStorage.getItem('nativeApp');
  if (copy !== null) return copy === 'true';
  const native = location.protocol === 'file:';
  localStorage.setItem('nativeApp', String(native));
  return native;
}
