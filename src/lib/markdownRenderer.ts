import createCleaner from 'dompurify';
import { Marked, type MarkedExtension } from 'marked';
import './markdown.scss';

type Source = string | null | undefined;

export interface MarkdownRenderer {
  /** An editor's text as markup, with its videos, posts, tip boxes and photo links. */
  html(source: Source): string;
  /** The conversion alone. */
  plain(source: Source): string;
}

const options: MarkedExtension = { breaks: true, gfm: true, async: false };

/** Draws the tags of videos and posts, which Markdown would take for links. */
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
      /** Browsers end a paragraph where a block begins: one with an embed or a captioned picture is none. */
      paragraph({ tokens }) {
        const content = this.parser.parseInline(tokens);
        const name = /<div|<img[^>]*\stitle=/.test(content) ? 'div' : 'p';
        return `<${name}>${content}</${name}>\n`;
      },
    },
  };
};

/** The renderer with these embeds, and with these steps after the conversion. */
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

/** Its own cleaner, as its rule for frames holds for these texts only. */
const cleaner = createCleaner(window);
cleaner.addHook('afterSanitizeAttributes', (element) => {
  // A tip box that begins or ends inside a paragraph leaves an empty one.
  if (element.matches('p:empty')) element.remove();
  if (element.nodeName !== 'IFRAME') return;
  if (!framedSites.test(element.getAttribute('src') ?? '')) element.remove();
  // Whoever opens the video or post at its own site finds that site whole, its login included.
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
    // Web, mail and phone addresses, and those without a scheme.
    ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
  });
}
