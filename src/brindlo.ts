import $ from 'jquery';
import { ownDomain } from '@/lib/links';
import { isOfPageOnScreen } from '@/lib/requests';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { loadCode } from '@/util/onDemand';

/**
 * Finds web addresses in a text: the scheme, "www.", and the host with everything up to the next white space. The
 * lookahead `(?=…)` doesn't change what is found. Without it, a word of a thousand letters "w" would take seconds.
 */
const webAddress = /((?:https?:\/\/)*)(?=[\w-]+\.)((?:www\.?)*)([\w-]+\.\S*)/gi;

/** Formats texts as HTML, and tells people and crawlers when a page doesn't exist. */
export const Brindlo = {
  formatText: (text: string): string => Brindlo.addBreakLines(Brindlo.formatLinks(text)),

  formatStyledText: (text: string, style: string): string =>
    Brindlo.addBreakLines(Brindlo.formatLinks(text, style)),

  /** Turns the web addresses in an escaped text into links. Addresses of Brindlo's own site open inside the app. */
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

  /** Sets the HTTP status that the prerender service sends to crawlers. */
  changePrerenderStatusCode(status: number): void {
    if (DeviceDetectionManager.isNativeApp()) return;
    $('meta[name="prerender-status-code"]').attr('content', status);
  },

  /** Shows "not found" in the page on screen when the response to one of its requests has the status 403 or 404. */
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
