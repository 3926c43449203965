import { config } from '@/config';
import { dynamicSeo, followedSeo, headTexts, indexedSeo } from '@/screens';

const suffix = ' | Brindlo';
/** Pages whose robots directive depends on their content. */
const ownRobots = ['question', 'expert/profile', 'article'];

/** A text of at most `length` characters, cut at a blank. */
function cut(text: string, length: number): string {
  if (text.length <= length) return text;
  return `${text.slice(0, length - 3).replace(/ [^ ]*$/, '')}...`;
}

/** Writes a tag of the document's head; the tag is added when the head has none. */
function write(selector: string, tag: string, attributes: Record<string, string>): void {
  let element = document.head.querySelector(selector);
  if (!element) {
    element = document.createElement(tag);
    document.head.prepend(element);
  }
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value);
}

/** What search engines and link previews read of a page. */
export const SeoManager = {
  setTitle(title = ''): void {
    const full = cut(title, 150 - suffix.length) + suffix;
    document.title = full;
    write('meta[property="og:title"]', 'meta', {
      name: 'twitter:title',
      property: 'og:title',
      content: full,
    });
  },

  setDescription(description = ''): void {
    const content = cut(description, 200);
    write('meta[name="description"]', 'meta', { name: 'description', itemprop: 'description', content });
    write('meta[property="og:description"]', 'meta', {
      name: 'twitter:description',
      property: 'og:description',
      content,
    });
  },

  setSeoMetaTags(pageName: string): void {
    const keepsOwn = dynamicSeo.includes(pageName) || config.constants.APP === 'tessaron';
    const texts = headTexts[pageName] ?? (keepsOwn ? undefined : headTexts['home']);
    if (!texts) return;
    SeoManager.setTitle(texts.title);
    SeoManager.setDescription(texts.description);
  },

  setRobots(pageName: string): void {
    if (ownRobots.includes(pageName)) return;
    SeoManager.indexPage(indexedSeo.includes(pageName), followedSeo.includes(pageName));
  },

  indexPage(index: boolean, follow: boolean): void {
    const content = `${index ? 'index' : 'noindex'}, ${follow ? 'follow' : 'nofollow'}`;
    write('meta[name="robots"]', 'meta', { name: 'robots', content });
  },

  setCanonicalUrl(address?: string): void {
    if (address) write('link[rel="canonical"]', 'link', { rel: 'canonical', href: address });
    else document.head.querySelector('link[rel="canonical"]')?.remove();
  },
};
