import $ from 'jquery';
import { closedStorages } from '@/closedStorage';
import { config } from '@/config';
import { followOtherTabs } from '@/lib/account';
import { whileLoading } from '@/lib/loading';
import { whenOnScreen } from '@/lib/onScreen';
import { phrases, t } from '@/lib/phrases';
import { keepScroll } from '@/lib/scrolling';
import { Router } from '@/navigation/Router';
import { phone } from '@/platform/phone';
import { TokenManager } from '@/tokenmanager';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { AsideManager } from '@/util/AsideManager';
import { CacheManager } from '@/util/CacheManager';
import { openChatConnection } from '@/util/chatConnection';
import { ConnectionManager } from '@/util/connectionManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { EventsManager } from '@/util/EventsManager';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { LoginManager } from '@/util/LoginManager';
import { MenuManager } from '@/util/MenuManager';
import { PageManager } from '@/util/PageManager';
import { PushNotificationManager } from '@/util/PushNotificationManager';
import { SponsorManager } from '@/util/sponsorManager';
import { startMarkdown } from '@/util/startMarkdown';
import { UserManager } from '@/util/UserManager';
import { VersionService } from '@/util/VersionManager';
import { ZipCodeManager } from '@/util/ZipCodeManager';

const { FACEBOOK_APP_ID } = config.constants;

/** The steps from the start of the app to its first page. */
export const startUp = {
  async init(): Promise<void> {
    followOtherTabs(LoginManager.startAgain);
    EventsManager.once('pageReady', () => (window.requestIdleCallback ?? setTimeout)(startMarkdown));
    globalThis.PLACEHOLDER_IMAGE = `${assets_url}images/ecommerce/placeholder.png`;
    await phone().ready;
    await startUp.loadLanguage();
  },

  async loadLanguage(): Promise<void> {
    phrases.extend(JSON.parse($('#phrases').text()));
    await LoginManager.finishSignIn();
    // Waits for the code of the first page, so that the page appears at the same time as the header.
    await Promise.allSettled([globalThis.firstPage?.module]);
    startUp.deviceReady();
  },

  /** Runs the `readySteps` in order. A step that fails doesn't stop the next ones. */
  deviceReady(): void {
    for (const step of readySteps) {
      try {
        step();
      } catch (error) {
        console.error(error);
        globalThis.Logger?.send(error as Error);
      }
    }
  },

  /** Updates the list of consultations when the phone app comes back from the background. */
  onResume(): void {
    if (PageManager.onActiveThreadsList()) app.actualPage?.view.onEnter();
  },

  onOffline: (): unknown => ConnectionManager.check(),
  /** Repeats what couldn't be loaded without a connection. Pages that aren't on screen wait until people come back. */
  onOnline(): void {
    ConnectionManager.check();
    for (const { view } of globalThis.app?.cachedPages ?? []) {
      for (const button of view.$('.e-load-again')) whenOnScreen(button, () => button.click());
    }
    $('#errormanager .e-load-again').trigger('click');
    // Tries once more a bit later, because requests can still fail right after this event.
    window.setTimeout(() => globalThis.activePage?.find('.e-load-again').trigger('click'), 3000);
  },
};

const readySteps: (() => unknown)[] = [
  listenForMenu,
  preparePhone,
  () => DeviceDetectionManager.setDeviceCssProperties(),
  listenToPhone,
  () => $(window).on('resize', () => PageManager.onResize()),
  () => AnalyticsManager.init(),
  makeRouter,
  () => whileLoading(startHistory()),
  startSocialNetwork,
  () => DeviceDetectionManager.isNativeApp() && VersionService.checkVersion(),
  openChatConnection,
  () => CacheManager.clearCache(),
  () => CacheManager.updateCache(),
  () => UserManager.updateLastLogin(),
  () => ZipCodeManager.checkHasZipCode(),
  () => SponsorManager.getSponsors(),
  () => ImgCacheManager.init(),
  () => MenuManager.renderMenu(),
  () => AsideManager.render(),
  () => EventsManager.init(),
  () => closedStorages.length && ErrorManager.renderModalError(t('storage.closed')),
  () => window.setTimeout(() => phone().splashScreen?.hide(), 1000),
];

function listenForMenu(): void {
  LoginManager.on('loginSuccess:rendermenu', MenuManager.renderMenu);
  PageManager.on('onResize:adjustMenu', MenuManager.adjustMenu);
  PageManager.on('adjustPage:reloadMenu', MenuManager.reloadMenu);
}

function preparePhone(): void {
  const { keyboard, statusBar } = phone();
  if (DeviceDetectionManager.isIosApp()) {
    keyboard?.showFormAccessoryBar(true);
    keyboard?.setResizeMode('native');
  }
  statusBar?.setStyle('light');
  statusBar?.show();
}

function listenToPhone(): void {
  for (const event of ['active', 'resume']) document.addEventListener(event, startUp.onResume);
  document.addEventListener('offline', startUp.onOffline);
  const network = DeviceDetectionManager.isNativeApp() ? document : window;
  network.addEventListener('online', startUp.onOnline);
  let scrollBack = () => {};
  window.addEventListener('pagehide', () => {
    scrollBack = keepScroll(globalThis.activePage?.[0] ?? document.body);
  });
  // When people come back to the site, the browser can show the earlier document again. It has canceled the requests
  // that were still running, so the app repeats them. Safari has also scrolled to the top.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    scrollBack();
    startUp.onOnline();
    globalThis.app?.actualPage?.view.onEnter();
  });
}

function makeRouter(): void {
  globalThis.app = new Router();
}

/** How long the start waits for a new access token, in milliseconds. After that, the app uses the old one. */
const tokenPatience = 4000;

/**
 * Opens the first page. An old access token is renewed before that, so that the page can use the new one. Push messages
 * come after the first page, because a message that people have tapped opens another page on top of it.
 */
async function startHistory(): Promise<void> {
  if (TokenManager.tokenExists() && TokenManager.shouldRefreshToken()) {
    const enough = new Promise((resolve) => window.setTimeout(resolve, tokenPatience));
    await Promise.race([LoginManager.refreshOauthToken(), enough]).catch(() => {});
  }
  app.history.start({ pushState: !DeviceDetectionManager.isNativeApp() });
  if (TokenManager.tokenExists()) PageManager.once('adjustPage:reloadMenu', PushNotificationManager.init);
}

/** Sets up the script of the social network, if `index.html` contains a tag that loads it. */
function startSocialNetwork(): void {
  if (DeviceDetectionManager.isNativeApp()) return;
  globalThis.FB?.init({ appId: FACEBOOK_APP_ID, version: 'v12.0', cookie: true });
}
