import { config } from '@/config';
import { logClient } from '@/platform/logClient';
import { type Failure, removePersonalData } from '@/platform/logFilter';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UserManager } from '@/util/UserManager';

const { CLIENT_VERSION, APP_VERSION, STYLER_KIND, LOGGLY_TOKEN } = config.constants;

/** Sends errors and some important events to the log service. */
export const LoggerManager = {
  tag: undefined as string | undefined,

  /** Starts the log with the tag that names its source. From now on uncaught errors are reported. */
  init(tag: string): void {
    LoggerManager.tag = tag;
    logClient.start(LOGGLY_TOKEN, tag);
    window.onerror = (message, url, line = 0, column, error) => {
      if (line > 0) sendUncaught({ message: String(message), url, line, column, stack: error?.stack });
    };
    window.addEventListener('unhandledrejection', ({ reason }) => {
      if (reason instanceof Error) LoggerManager.send(reason);
    });
  },

  send(error: Pick<Error, 'name' | 'message' | 'stack'>): void {
    const { name, message, stack } = error;
    if ([name, message, stack].some((value) => value && typeof value !== 'string')) {
      console.error('Wrong params on send function call.');
    }
    push('Exception', name, { exception: { message, name, stack: { stack }, ...placeInFirefox(error) } });
  },

  /** Reports a failed request. Personal data and credentials are removed first. */
  sendHttpError(failure: Failure): void {
    push('Exception', 'HTTP Error', { http: removePersonalData(failure) });
  },

  sendLog(category: string, log: object = {}): void {
    if (typeof category !== 'string' || typeof log !== 'object') {
      console.error('Wrong params on sendLog function call.');
    }
    push('Log', category, { log });
  },
};

function sendUncaught(exception: { url?: string; stack?: string } & Record<string, unknown>): void {
  push('Exception', 'BrowserJsException', { exception });
}

function push(type: 'Exception' | 'Log', category: string, own: object): void {
  logClient.push({ type, category, ...own, userData: defaultPayload() });
}

function defaultPayload(): object {
  return {
    client_version: CLIENT_VERSION,
    path: location.href,
    user: currentUser(),
    capabilities: DeviceDetectionManager.isNativeApp() ? phoneCapabilities() : browserCapabilities(),
  };
}

function currentUser(): object {
  if (!UserManager.hasUser()) return { id: 'anonymous' };
  const kind = UserManager.getKind();
  return { id: UserManager.getUserId(), kind: kind === STYLER_KIND ? 'experts' : kind };
}

const phoneCapabilities = () => ({
  native: true,
  device_version: phone().device?.version,
  app_version: APP_VERSION,
  [DeviceDetectionManager.isAndroid() ? 'android' : 'ios']: true,
});

const browserCapabilities = () => ({
  platform: navigator.platform,
  resolution: `${window.innerWidth}x${window.innerHeight}`,
  browser: DeviceDetectionManager.getBrowserName(),
});

/** Returns the position of an error in Firefox, which has its own properties for it. */
function placeInFirefox(error: object): object {
  if (!/firefox/i.test(navigator.userAgent)) return {};
  const { fileName, lineNumber, columnNumber } = error as Record<string, unknown>;
  return { filename: fileName, line: lineNumber, column: columnNumber };
}
