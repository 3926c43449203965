import $ from 'jquery';
import { ownDomain } from '@/lib/links';
import { isOfPageOnScreen } from '@/lib/requests';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { loadCode } from '@/util/onDemand';

/**
 * A web address in a text: scheme, "www" part, then the host and all up to the next white space. The look ahead for
 * the host's first dot changes no match; without it a long row of "w" takes seconds.
 */
const webAddress = /((?:https?:\/\/)*)(?=[\w-]+\.)((?:www\.?)*)([\w-]+\.\S*)/gi;

/** Text formatting for markup, the page's status for crawlers, and the shared answer to what isn't found. */
export const Brindlo = {
  formatText: (text: string): string => Brindlo.addBreakLines(Brindlo.formatLinks(text)),

  formatStyledText: (text: string, style: string): string =>
    Brindlo.addBreakLines(Brindlo.formatLinks(text, style)),

  /** Turns the web addresses of an escaped text into links; those of the own site stay inside the app. */
  formatLinks(text: string, withClass = ''): string {
    return text.replace(webAddress, (typed: string, schemes: string, www: string, address: string) => {
      if (!schemes && !www) return typed;
      const plain = address.replace(/<[^>]*>?/g, '').replaceAll('"', '&quot;');
      if (address.includes(ownDomain)) {
        const path = plain.replace(/^[^/]*\/*/, '/');
        return `<a href="${path}" data-router>${address}</a>`;
      }
      const scheme = lastOf(schemes, /https?:\/\//gi) ?? 'http://';
      const target = scheme + (lastOf(www, /www\.?/gi) ?? '') + plain;
      const classes = `external-link ${withClass}`.trim();
      return `<a href="${target}" class="${classes}" rel="noopener noreferrer">${address}</a>`;
    });
  },

  addBreakLines: (text: string): string => text.replace(/\r\n|\r|\n/g, '<br />'),

  startsWithVowel: (text: string): boolean => /^\s*[aeiou]/i.test(text),

  /** Tells the prerender service the page's status. */
  changePrerenderStatusCode(status: number): void {
    if (DeviceDetectionManager.isNativeApp()) return;
    $('meta[name="prerender-status-code"]').attr('content', status);
  },

  /** Shows the not-found content in the page on screen when its fetch or save was answered by 404, or by 403. */
  async ajaxErrorCallback(_data?: unknown, response?: { status?: number }): Promise<void> {
    if (!response || ![403, 404].includes(response.status!)) return;
    const { NotFoundView } = await loadCode(() => import('@/views/notFound/NotFoundView'));
    if (!isOfPageOnScreen(response)) return;
    new NotFoundView(activePage.find('[data-role="content"]').first()).renderPage();
    Brindlo.changePrerenderStatusCode(404);
    globalThis.prerenderReady = true;
  },
};

const lastOf = (text: string, part: RegExp): string | undefined => text.match(part)?.at(-1);
