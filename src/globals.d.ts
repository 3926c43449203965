import type { Brindlo as GlobalObject } from '@/brindlo';
import type { config } from '@/config';
import type { Router } from '@/navigation/Router';
import type { MenuComponent } from '@/shared/views/menu/MenuComponent';
import type { LoggerManager } from '@/util/LoggerManager';

declare global {
  /** The router: every page navigates through it. Set when start-up has made it. */
  var app: Router;
  /** "#page-" and the id of the page being made or shown. */
  var activePageId: string;
  /** The header, once it is drawn. */
  var menu: MenuComponent | undefined;
  /** The element of the page on screen. */
  var activePage: JQuery;
  /** Asks the next back move to refresh the page it reaches. */
  var forcePageRefresh: boolean;
  /** Where sign-in returns to. */
  var previousUrl: string | null;
  /** Base of all picture and data-file addresses; the host page may set it. */
  var assets_url: string;
  /** The picture of products without one. */
  var PLACEHOLDER_IMAGE: string;
  var toggleConfig: typeof config.toggleConfig;
  var Brindlo: typeof GlobalObject;
  /** The remote log, while it is on. */
  var Logger: typeof LoggerManager | undefined;
  /** Goes back, and has the page that it reaches refresh itself. */
  var forceBackAndPageRefresh: () => void;
  /** True once a page is ready; read by the prerender service. */
  var prerenderReady: boolean;

  interface JQuery {
    isOnScreen(): boolean;
  }
}
