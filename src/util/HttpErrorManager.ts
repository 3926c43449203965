import $ from 'jquery';
import { config } from '@/config';
import { decoded } from '@/lib/addresses';
import { eventBus } from '@/lib/eventBus';
import { t } from '@/lib/phrases';
import { endsSession, isRead, isRefused } from '@/lib/requests';
import { type Failure, removePersonalData } from '@/platform/logFilter';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { UserManager } from '@/util/UserManager';

const { base, internalBase, ecommerceBase } = config.urls;

/** If the shop refuses a request to one of these addresses, the code that has sent the request shows the error. */
const exemptCalls = ['/shipping-address/', '/order/', '/form/', 'payment/wallet', 'address/', '/cart/'];

/**
 * Handles failed requests: sends them to the log, and shows an error banner, unless the code that has sent the request
 * shows the error itself.
 */
export const HttpErrorManager = {
  init(): void {
    $(document).on('ajaxError', (_event, xhr: JQueryXHR, request: JQuery.AjaxSettings) => {
      report(xhr, request);
      if (!request.quiet) react(xhr, request);
    });
    eventBus.on('notFound', (xhr: JQueryXHR) => Brindlo.ajaxErrorCallback(undefined, xhr));
    // Most pages show a failed load in place of the data, so `react` shows no banner for it. Pages that keep their old
    // content trigger "loadFailure" to get the banner.
    eventBus.on('loadFailure', (xhr: JQueryXHR) => {
      if ((!isRefused(xhr.status) || xhr.status === 404) && xhr.statusText !== 'abort') showError(xhr);
    });
  },
};

function report(xhr: JQueryXHR, request: JQuery.AjaxSettings): void {
  const url = request.url!;
  if (![ecommerceBase, base, internalBase].some((service) => url.includes(service))) return;
  const failure: Failure = {
    response: xhr.responseJSON ?? xhr.statusText,
    request: {
      url,
      verb: request.type!,
      contentType: request.contentType,
      dateTime: new Date(),
      params: formatData(request),
    },
  };
  const logger = globalThis.Logger;
  if (logger) logger.sendHttpError(failure);
  else console.error(removePersonalData(failure));
}

function react(xhr: JQueryXHR, request: JQuery.AjaxSettings): void {
  const { status, statusText } = xhr;
  const url = request.url!;
  if (statusText === 'abort') return;
  if (!isRefused(status)) {
    // Data that can't be loaded needs no banner, because the page shows the error in place of the data.
    if (!isRead(request)) showError(xhr);
  } else if (url.includes(ecommerceBase)) {
    // If a record doesn't exist, the page says so. The banner would ask people to try again, which doesn't help.
    const isMissing = status === 404 && isRead(request);
    if (!(isMissing || isExempt(url, request.type))) showError(xhr);
    // The sign-in may have expired. If so, this request to Brindlo's own API fails, too, and ends the session.
    if (status === 401) UserManager.reloadUser();
  } else if (endsSession(xhr)) LoginManager.endSession();
}

const isExempt = (url: string, method?: string): boolean =>
  exemptCalls.some((call) => url.includes(call)) ||
  (method === 'GET' && url.includes(`${ecommerceBase}/membership/`));

function showError(failure: JQueryXHR): void {
  ErrorManager.renderModalError(metaOf(failure).message ?? t('http.error'));
}

/** Returns the fields of a form-encoded body for the log. A body with a single field is ignored. */
function formatData({ data, contentType }: JQuery.AjaxSettings): Record<string, string | undefined> {
  const isForm = String(contentType).includes('x-www-form-urlencoded');
  if (!isForm || typeof data !== 'string' || !data.includes('&')) return {};
  return Object.fromEntries(
    data.split('&').map((pair) => {
      const [name, value] = pair.split('=');
      return [decoded(name!), value === undefined ? undefined : decoded(value)];
    }),
  );
}
