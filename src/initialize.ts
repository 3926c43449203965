import '@/closedStorage';
import '@/putAside';
import '@/styles/main.scss';
import $ from 'jquery';
import { startUp } from '@/app';
import { Brindlo } from '@/brindlo';
import { config } from '@/config';
import { addElementOperations, whileLoading } from '@/lib/loading';
import { decorateRequests } from '@/lib/requests';
import { installResponseCache, ResponseCache } from '@/lib/responseCache';
import { bindDocumentHandlers } from '@/main';
import { startTemplates } from '@/templates/startTemplates';
import { HttpErrorManager } from '@/util/HttpErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';

// Everything that runs once at the start of the app, in this order.
Object.assign(globalThis, { Brindlo, toggleConfig: config.toggleConfig });
globalThis.assets_url ??= config.constants.ASSETS_URL;
addElementOperations();
$.fx.off = matchMedia('(prefers-reduced-motion: reduce)').matches;
HttpErrorManager.init();
if (config.constants.ASSETS_URL !== '/') {
  globalThis.Logger = LoggerManager;
  LoggerManager.init(config.constants.LOGGLY_TAG);
}
window.addEventListener('vite:preloadError', reportFailedLoad);
decorateRequests(UserManager.hasUser);
installResponseCache();
// In development, the cache would hide changes of the local services.
if (import.meta.env.DEV) ResponseCache.clear();
startTemplates();
bindDocumentHandlers();
whileLoading(startUp.init());

/** Sends an error to the log when code that is loaded on demand couldn't be loaded. The caller gets the error, too. */
function reportFailedLoad({ payload }: VitePreloadErrorEvent): void {
  globalThis.Logger?.send(payload);
}
