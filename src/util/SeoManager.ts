import { config } from '@/config';
import { metaData } from '@/metaData';
import { isMarked } from '@/screens';

const SUFFIX = ' | Brindlo';
const MAX_TITLE = 150;
const MAX_DESCRIPTION = 200;

/** The link preview's picture on pages without their own. */
const picture = { path: 'images/landing/main-picture.jpg', width: 1200, height: 630 };

/** The tags: how each is found, what a new one has besides, and where its value stands. */
const tags = {
  title: ['title', '', { itemprop: 'name' }, 'textContent'],
  previewTitle: ['meta', '[property="og:title"]', { property: 'og:title', name: 'twitter:title' }, 'content'],
  description: ['meta', '[name="description"]', { name: 'description', itemprop: 'description' }, 'content'],
  previewDescription: [
    'meta',
    '[property="og:description"]',
    { property: 'og:description', name: 'twitter:description' },
    'content',
  ],
  image: ['meta', '[property="og:image"]', { property: 'og:image', name: 'twitter:image' }, 'content'],
  imageWidth: ['meta', '[property="og:image:width"]', { property: 'og:image:width' }, 'content'],
  imageHeight: ['meta', '[property="og:image:height"]', { property: 'og:image:height' }, 'content'],
  robots: ['meta', '[name="robots"]', { name: 'robots' }, 'content'],
  canonical: ['link', '[rel="canonical"]', { rel: 'canonical' }, 'href'],
} as const;

type TagName = keyof typeof tags;
type Tag = HTMLElement & Record<string, string>;
/** The values of a page's tags. */
export type Head = Partial<Record<TagName, string>>;

const names = Object.keys(tags) as TagName[];
const find = (name: TagName) => document.head.querySelector<Tag>(tags[name][0] + tags[name][1]);

/** Writes a value as plain text; without one the tag goes. */
function write(name: TagName, value?: string): void {
  const [kind, , attributes, place] = tags[name];
  let tag = find(name);
  if (value === undefined) {
    tag?.remove();
    return;
  }
  if (!tag) {
    tag = document.createElement(kind) as HTMLElement as Tag;
    for (const [attribute, text] of Object.entries(attributes)) tag.setAttribute(attribute, text);
    document.head.prepend(tag);
  }
  Object.assign(tag, { [place]: value });
}

/** A text of at most `length` characters, cut at a blank. */
function cut(text: string, length: number): string {
  if (text.length <= length) return text;
  return `${text.slice(0, length - 3).replace(/ [^ ]*$/, '')}...`;
}

/** What search engines and link previews read of a page. */
export const SeoManager = {
  setTitle(title?: string | null): void {
    const full = cut(title ?? '', MAX_TITLE - SUFFIX.length) + SUFFIX;
    write('title', full);
    write('previewTitle', full);
  },

  setDescription(description?: string | null): void {
    const text = cut(description ?? '', MAX_DESCRIPTION);
    write('description', text);
    write('previewDescription', text);
  },

  /** The link preview's picture; its size is unknown until `setImageMeta`. */
  setImage(address: string): void {
    write('image', address);
    write('imageWidth');
    write('imageHeight');
  },

  /** The size of the picture that was set; when another one has taken its place, nothing. */
  async setImageMeta(size: PromiseLike<{ width: number; height: number }>): Promise<void> {
    const image = find('image')?.['content'];
    try {
      const { width, height } = await size;
      if (find('image')?.['content'] !== image) return;
      write('imageWidth', String(width));
      write('imageHeight', String(height));
    } catch {
      // The preview does without.
    }
  },

  setDefaultImage(): void {
    SeoManager.setImage(new URL(assets_url + picture.path, location.href).href);
    write('imageWidth', String(picture.width));
    write('imageHeight', String(picture.height));
  },

  /** The page's texts from the table; pages that describe themselves write theirs when they have their content. */
  setSeoMetaTags(pageName: string): void {
    const keepsOwn = isMarked(pageName, 'ownHead') || config.constants.APP === 'tessaron';
    const known = Object.hasOwn(metaData, pageName) ? metaData[pageName] : undefined;
    const texts = known ?? (keepsOwn ? undefined : metaData['home']);
    if (!texts) return;
    SeoManager.setTitle(texts.title);
    SeoManager.setDescription(texts.description);
  },

  /** A page that search engines don't list, and that has no texts of its own, is called as its heading says. */
  setUnlistedTitle(pageName: string, page: Element): void {
    const isNamed = Object.hasOwn(metaData, pageName) || isMarked(pageName, 'ownHead');
    const heading = page.querySelector('h1')?.textContent.replace(/\s+/g, ' ').trim();
    if (heading && !isNamed && !isMarked(pageName, 'index')) SeoManager.setTitle(heading);
  },

  setRobots(pageName: string): void {
    if (isMarked(pageName, 'ownRobots')) return;
    const isListed = isMarked(pageName, 'index');
    SeoManager.indexPage(isListed, isListed || isMarked(pageName, 'follow'));
  },

  indexPage(index: unknown, follow: unknown): void {
    write('robots', `${index ? 'index' : 'noindex'}, ${follow ? 'follow' : 'nofollow'}`);
  },

  setCanonicalUrl(address?: string | null): void {
    write('canonical', address || undefined);
  },

  /** All that stands in the tags now, to write it again when the page is shown again. */
  readHead(): Head {
    return Object.fromEntries(names.map((name) => [name, find(name)?.[tags[name][3]]]));
  },

  writeHead(head: Head): void {
    for (const name of names) write(name, head[name]);
  },
};
