import $ from 'jquery';
import { Brindlo } from '@/brindlo';
import { config } from '@/config';
import { decoded } from '@/lib/addresses';
import { t } from '@/lib/phrases';
import { isOfPageOnScreen } from '@/lib/requests';
import { type Failure, removePersonalData } from '@/platform/logFilter';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';

const { base, internalBase, ecommerceBase, ownerLogin } = config.urls;
const expiredToken = 'The access token provided has expired.';
const expiredRefreshToken = 'Refresh token has expired';

/** E-commerce calls whose callers handle their failures themselves. */
const exemptCalls = ['/shipping-address/', '/order/', '/form/', 'payment/wallet', 'address/', '/promo/'];

/** Reacts to every failed request: reports it, and tells the person when the request's own code can't. */
export const HttpErrorManager = {
  init(): void {
    $(document).on('ajaxError', (_event, xhr: JQueryXHR, request: JQuery.AjaxSettings) => {
      report(xhr, request);
      react(xhr, request);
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
  const { status, responseJSON } = xhr;
  const url = request.url!;
  if (url.includes(ecommerceBase) && status < 500) {
    if (!isExempt(url, request.type)) showBanner();
  } else if (isServiceDown(url, status)) {
    showServiceDown(xhr);
  } else if (status >= 500) {
    showBanner();
  } else if (
    (status === 401 && responseJSON?.error_description === expiredToken) ||
    (status === 400 && responseJSON?.error_description === expiredRefreshToken)
  ) {
    LoginManager.oauthLogout();
  }
}

/** A sign-in that finds no service keeps its page, where the person can try again. */
const isServiceDown = (url: string, status: number): boolean =>
  [502, 503, 504].includes(status) && url.includes(base) && !url.startsWith(ownerLogin);

const isExempt = (url: string, method?: string): boolean =>
  exemptCalls.some((call) => url.includes(call)) ||
  (method === 'GET' && url.includes(`${ecommerceBase}/membership/`));

function showBanner(): void {
  ErrorManager.renderModalError(t('http.error'));
  $('.loading').hideLoading();
}

async function showServiceDown(xhr: JQueryXHR): Promise<void> {
  console.error('Service is down...');
  $('.loading').hideLoading();
  const { default: content } = await import('@/views/serviceDown/serviceDown.html?template');
  if (!isOfPageOnScreen(xhr)) return;
  const { status: statusCode, statusText } = xhr;
  // The wrapper lets the page fill itself again once the service is back.
  $('<div class="dataRoleContent__inner">')
    .html(content({ statusCode, statusText }))
    .appendTo($(globalThis.activePage).find('[data-role="content"]').empty());
  Brindlo.changePrerenderStatusCode(503);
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
