import $ from 'jquery';
import { closedStorages } from '@/closedStorage';
import { config } from '@/config';
import { followOtherTabs } from '@/lib/account';
import { whileLoading } from '@/lib/loading';
import { whenOnScreen } from '@/lib/onScreen';
import { phrases, t } from '@/lib/phrases';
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

/** Takes the app from its host page to the first page. */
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
    // The header and the first page come at once, and are laid out together.
    await Promise.allSettled([globalThis.firstPage?.module]);
    startUp.deviceReady();
  },

  /** Runs the ready steps; one that fails doesn't stop those after it. */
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

  /** Back from the background, the consultations list is fetched again. */
  onResume(): void {
    if (PageManager.onActiveThreadsList()) app.actualPage?.view.onEnter();
  },

  onOffline: (): unknown => ConnectionManager.check(),
  /** What couldn't load loads by itself, a page that people have left when they come back to it. */
  onOnline(): void {
    ConnectionManager.check();
    for (const { view } of globalThis.app?.cachedPages ?? []) {
      for (const button of view.$('.e-load-again')) whenOnScreen(button, () => button.click());
    }
    $('#errormanager .e-load-again').trigger('click');
    // The network says that it is there a moment before anything gets through.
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
  // A browser that keeps this document to go back to has stopped what was still loading.
  window.addEventListener('pageshow', ({ persisted }) => persisted && startUp.onOnline());
}

function makeRouter(): void {
  globalThis.app = new Router();
}

/** So long people wait for a new token; then the stored one serves on. */
const tokenPatience = 4000;

/**
 * The first page's requests carry the new token when the stored one is due for a refresh. A push message that started
 * the app opens its page over the first one.
 */
async function startHistory(): Promise<void> {
  if (TokenManager.tokenExists() && TokenManager.shouldRefreshToken()) {
    const enough = new Promise((resolve) => window.setTimeout(resolve, tokenPatience));
    await Promise.race([LoginManager.refreshOauthToken(), enough]).catch(() => {});
  }
  app.history.start({ pushState: !DeviceDetectionManager.isNativeApp() });
  if (TokenManager.tokenExists()) PageManager.once('adjustPage:reloadMenu', PushNotificationManager.init);
}

/** The social network's script is there when a page tag has loaded it. */
function startSocialNetwork(): void {
  if (DeviceDetectionManager.isNativeApp()) return;
  globalThis.FB?.init({ appId: FACEBOOK_APP_ID, version: 'v12.0', cookie: true });
}
