import createCleaner from 'dompurify';
import { Marked, type MarkedExtension } from 'marked';
import './markdown.scss';

type Source = string | null | undefined;

export interface MarkdownRenderer {
  /**
   * Converts Markdown to HTML. Also draws videos, social network posts and tip boxes, and makes photos open in the
   * photo viewer.
   */
  html(source: Source): string;
  /** Converts only standard Markdown to HTML. */
  plain(source: Source): string;
}

const options: MarkedExtension = { breaks: true, gfm: true, async: false };

/**
 * Draws tags for videos and social network posts, such as "[video=youtube](https://…)". Standard Markdown would turn
 * them into links.
 */
const embeds = (tag: RegExp, draw: (tag: string) => string): MarkedExtension => {
  const startsWithTag = new RegExp(`^${tag.source}`);
  return {
    extensions: [
      {
        name: 'embed',
        level: 'inline',
        start: (source) => source.search(tag),
        tokenizer(source) {
          const raw = startsWithTag.exec(source)?.[0];
          return raw ? { type: 'embed', raw } : undefined;
        },
        renderer: ({ raw }) => draw(raw),
      },
    ],
    renderer: {
      /** Uses a `div` for a paragraph with a video, a post or a caption, because a `p` can't contain their elements. */
      paragraph({ tokens }) {
        const content = this.parser.parseInline(tokens);
        const name = /<div|<img[^>]*\stitle=/.test(content) ? 'div' : 'p';
        return `<${name}>${content}</${name}>\n`;
      },
    },
  };
};

/**
 * Creates a renderer. `tag` finds the tags of videos and posts, and `draw` converts them to HTML. The `steps` then
 * change the HTML of the whole text.
 */
export function createRenderer(
  tag: RegExp,
  draw: (tag: string) => string,
  steps: ((markup: string) => string)[],
): MarkdownRenderer {
  const plainConverter = new Marked(options);
  const converter = new Marked(options, embeds(tag, draw));
  return {
    html(source) {
      const markup = converter.parse(source ?? '') as string;
      return clean(steps.reduce((text, step) => step(text), markup));
    },
    plain: (source) => clean(plainConverter.parse(source ?? '') as string),
  };
}

const framedSites =
  /^https:\/\/(www\.youtube\.com|player\.vimeo\.com|www\.facebook\.com|platform\.twitter\.com|www\.instagram\.com)\//;

/** Removes dangerous HTML. Allows frames, but only from the `framedSites`. */
const cleaner = createCleaner(window);
cleaner.addHook('afterSanitizeAttributes', (element) => {
  // A tip box that begins or ends inside a paragraph leaves an empty paragraph behind.
  if (element.matches('p:empty')) element.remove();
  if (element.nodeName !== 'IFRAME') return;
  if (!framedSites.test(element.getAttribute('src') ?? '')) element.remove();
  // The frame can open its site in a new tab. The sandbox doesn't limit that tab, so that people can log in there.
  element.setAttribute(
    'sandbox',
    'allow-scripts allow-same-origin allow-popups allow-popups-to-escape-sandbox allow-presentation',
  );
  element.setAttribute('loading', 'lazy');
});

function clean(markup: string): string {
  return cleaner.sanitize(markup, {
    ADD_TAGS: ['iframe'],
    ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder'],
    FORBID_TAGS: ['style', 'form'],
    // Allows web, email and phone addresses, and addresses without a scheme, such as "/article/".
    ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
  });
}
