import { config } from '@/config';
import { metaData } from '@/metaData';
import { isMarked } from '@/screens';

const SUFFIX = ' | Brindlo';
const MAX_TITLE = 150;
const MAX_DESCRIPTION = 200;

/** The picture for link previews of pages that have no picture of their own. */
const picture = { path: 'images/landing/main-picture.jpg', width: 1200, height: 630 };

/**
 * The tags in the document's head. Each has the name of its element, the rest of its selector, the attributes of a new
 * tag, and the property that contains its value.
 */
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
/** The values of all tags of a page. */
export type Head = Partial<Record<TagName, string>>;

const names = Object.keys(tags) as TagName[];
const find = (name: TagName) => document.head.querySelector<Tag>(tags[name][0] + tags[name][1]);

/** Writes the value of a tag as plain text. Without a value, removes the tag. */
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

/** Returns the text with at most `length` characters. Cuts a longer text at a space and adds "...". */
function cut(text: string, length: number): string {
  if (text.length <= length) return text;
  return `${text.slice(0, length - 3).replace(/ [^ ]*$/, '')}...`;
}

/** Writes the tags that search engines and link previews read. */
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

  /** Sets the picture for link previews. Its size is missing until `setImageMeta` sets it. */
  setImage(address: string): void {
    write('image', address);
    write('imageWidth');
    write('imageHeight');
  },

  /**
   * Sets the size of the current picture when it is known. Does nothing if another picture has been set in the meantime.
   */
  async setImageMeta(size: PromiseLike<{ width: number; height: number }>): Promise<void> {
    const image = find('image')?.['content'];
    try {
      const { width, height } = await size;
      if (find('image')?.['content'] !== image) return;
      write('imageWidth', String(width));
      write('imageHeight', String(height));
    } catch {
      // Link previews also work without the size.
    }
  },

  setDefaultImage(): void {
    SeoManager.setImage(new URL(assets_url + picture.path, location.href).href);
    write('imageWidth', String(picture.width));
    write('imageHeight', String(picture.height));
  },

  /**
   * Writes the title and description from `metaData`. Pages without an entry there get those of the home page, unless
   * their view writes its own (`ownHead` in `screens.ts`).
   */
  setSeoMetaTags(pageName: string): void {
    const keepsOwn = isMarked(pageName, 'ownHead') || config.constants.APP === 'tessaron';
    const known = Object.hasOwn(metaData, pageName) ? metaData[pageName] : undefined;
    const texts = known ?? (keepsOwn ? undefined : metaData['home']);
    if (!texts) return;
    SeoManager.setTitle(texts.title);
    SeoManager.setDescription(texts.description);
  },

  /** Uses the heading as the title of a page that has no title of its own and isn't listed by search engines. */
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

  /** Returns the current values of all tags. `writeHead` restores them when people come back to the page. */
  readHead(): Head {
    return Object.fromEntries(names.map((name) => [name, find(name)?.[tags[name][3]]]));
  },

  writeHead(head: Head): void {
    for (const name of names) write(name, head[name]);
  },
};
