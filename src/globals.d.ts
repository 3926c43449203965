import type { Brindlo as GlobalObject } from '@/brindlo';
import type { config } from '@/config';
import type { Router } from '@/navigation/Router';
import type { MenuComponent } from '@/shared/views/menu/MenuComponent';
import type { LoggerManager } from '@/util/LoggerManager';

declare global {
  /** The router, which opens all pages. Missing until the start of the app has created it. */
  var app: Router;
  /** The selector of the page that is being created or shown, such as "#page-3". */
  var activePageId: string;
  /** The header, once it is drawn. */
  var menu: MenuComponent | undefined;
  /** The element of the page on screen. */
  var activePage: JQuery;
  /** If true, the next page that people go back to loads again. */
  var forcePageRefresh: boolean;
  /** The address that opens after a login. */
  var previousUrl: string | null;
  /** The beginning of the addresses of all pictures and data files. `index.html` sets it. */
  var assets_url: string;
  /** The picture for products without a picture. */
  var PLACEHOLDER_IMAGE: string;
  var toggleConfig: typeof config.toggleConfig;
  var Brindlo: typeof GlobalObject;
  /** Sends errors to the log service. Undefined if the setting `ASSETS_URL` is "/", which turns the log off. */
  var Logger: typeof LoggerManager | undefined;
  /** Goes back to the previous page, which then loads again. */
  var forceBackAndPageRefresh: () => void;
  /** True when the page is complete. The prerender service waits for this. */
  var prerenderReady: boolean;

  interface JQuery {
    isOnScreen(): boolean;
  }
}
