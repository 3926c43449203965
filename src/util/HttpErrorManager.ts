import $ from 'jquery';
import { config } from '@/config';
import { decoded } from '@/lib/addresses';
import { eventBus } from '@/lib/eventBus';
import { t } from '@/lib/phrases';
import { isRead, isSignedOut } from '@/lib/requests';
import { type Failure, removePersonalData } from '@/platform/logFilter';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { UserManager } from '@/util/UserManager';

const { base, internalBase, ecommerceBase } = config.urls;

/** E-commerce calls whose callers handle their failures themselves. */
const exemptCalls = ['/shipping-address/', '/order/', '/form/', 'payment/wallet', 'address/', '/cart/'];

/** Reacts to every failed request: reports it, and tells the person when the request's own code can't. */
export const HttpErrorManager = {
  init(): void {
    $(document).on('ajaxError', (_event, xhr: JQueryXHR, request: JQuery.AjaxSettings) => {
      report(xhr, request);
      if (!request.quiet) react(xhr, request);
    });
    eventBus.on('notFound', (xhr: JQueryXHR) => Brindlo.ajaxErrorCallback(undefined, xhr));
    // The page stays although one of its requests has failed. Why a service refused is on screen already.
    eventBus.on('loadFailure', (xhr: JQueryXHR) => {
      if ((isBroken(xhr.status) || xhr.status === 404) && xhr.statusText !== 'abort') tell(xhr);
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
  if (isBroken(status)) {
    // The page, or the part of it, that can't be read says so in its own place.
    if (!isRead(request)) tell(xhr);
  } else if (url.includes(ecommerceBase)) {
    // Whoever asks for what isn't there says that itself: trying again won't help.
    const isMissing = status === 404 && isRead(request);
    if (!(isMissing || isExempt(url, request.type))) tell(xhr);
    // The shop doesn't say whether the sign-in has ended: the account's own service does.
    if (status === 401) UserManager.reloadUser();
  } else if (isSignedOut(xhr)) LoginManager.endSession();
}

/** No service has answered, or one has failed, or what came can't be read, as the login page of a hotel's network. */
const isBroken = (status = 0): boolean => status < 400 || status >= 500;

const isExempt = (url: string, method?: string): boolean =>
  exemptCalls.some((call) => url.includes(call)) ||
  (method === 'GET' && url.includes(`${ecommerceBase}/membership/`));

function tell(failure: JQueryXHR): void {
  ErrorManager.renderModalError(metaOf(failure).message ?? t('http.error'));
}

/** The fields of a form-encoded body of two or more; other bodies are not read. */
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
