import _ from 'underscore';
import { ownDomain } from '@/lib/links';
import { createRenderer, type MarkdownRenderer } from '@/lib/markdownRenderer';
import { t } from '@/lib/phrases';
import { escapeCharacters } from '@/lib/utilities';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

declare global {
  /** Converts the Markdown of editors to HTML. Undefined until the converter has loaded. */
  var markdownRenderer: MarkdownRenderer | undefined;
}

/** A tag for a video or a post of a social network, such as "[video=youtube](https://…)". */
const embedTag = /\[(?:video=(?:youtube|vimeo)|social=(?:facebook|twitter|instagram))\]\(https?:\/\/[^)]*\)/g;
const videoTag = /\[video=(?:youtube|vimeo)\]\(https?:\/\/[^)]*\)/;

/**
 * Converts the tags for videos and posts in Markdown, and adapts the finished HTML to our pages. These functions don't
 * remove dangerous HTML: `createRenderer` does.
 */
export const MarkdownManager = {
  start(): void {
    globalThis.markdownRenderer ??= createRenderer(embedTag, MarkdownManager.handleVideoUrls, [
      MarkdownManager.addImagesToPhotoGallery,
      MarkdownManager.addHeadingsLayouts,
      MarkdownManager.addTableLayout,
      MarkdownManager.addTipBox,
      MarkdownManager.addLinkTargets,
    ]);
  },

  handleVideoUrls: (source: string): string =>
    source.replace(embedTag, (tag) => {
      const [, kind, address] = /=(\w+)\]\((.*)\)$/s.exec(tag)!;
      return embeds[kind!]!(address!, tag);
    }),

  /** Replaces the first video tag with the video's player. */
  sourceYoutubeVimeoIframeReplace(source: string, player: string): string {
    const settings = `rel=0&modestbranding=1&controls=1&showinfo=0&enablejsapi=1&origin=${location.origin}&cc_load_policy=1`;
    const frame = `<iframe id="hwtPlayer" title="${t('markdown.video')}" src="${_.escape(`${player}?${settings}`)}" frameborder="0" allowfullscreen></iframe>`;
    return source.replace(videoTag, () => `<div class="video">${frame}<br></div>`);
  },

  youtubeReplace: (address: string): string =>
    `https://www.youtube.com/embed/${videoId(address, [
      'https://www.youtube.com/watch?v=',
      'https://youtu.be/',
      'https://www.youtube.com/embed/',
    ])}`,

  vimeoReplace: (address: string): string =>
    `https://player.vimeo.com/video/${videoId(address, ['https://vimeo.com/', 'https://player.vimeo.com/video/'])}`,

  instagramReplace(address: string): string {
    const post = _.escape(`${address}?utm_source=ig_embed&utm_medium=loading`);
    const [path] = address.replace(/^https?:\/\/[^/]*/, '').split(/\/?(?:[?#]|$)/);
    return `<blockquote class="instagram-media" data-instgrm-permalink="${post}" data-instgrm-version="12">
${postFrame('Instagram', `https://www.instagram.com${path}/embed/`)}
<a href="${post}">${t('markdown.post.link', { network: 'Instagram' })}</a></blockquote>`;
  },

  /** Turns every picture into a link that opens it in the photo viewer. The picture's title becomes its caption. */
  addImagesToPhotoGallery: (markup: string): string =>
    markup.replace(/<img\b[^>]*>/gi, (image) => {
      const address = /\ssrc="([^"]+)"/i.exec(image)?.[1];
      const caption = /\stitle="([^"]+)"/i.exec(image)?.[1];
      if (!address) return image;
      const content = caption
        ? `<div class="image--w-caption">${image}<p class="caption">${caption}</p></div>`
        : image;
      // Without a caption or an alternative text, the link has no readable content and needs a label.
      const isNamed = caption || /\salt="[^"]/i.test(image);
      const name = isNamed ? '' : ` aria-label="${t('markdown.picture')}"`;
      return `<a class="e-photo-gallery" href="${address}"${name}>${content}</a>`;
    }),

  /** Adds classes to the headings. If the text has an `h1`, moves all down a level: the page has its own `h1`. */
  addHeadingsLayouts(markup: string): string {
    const down = markup.includes('<h1') ? 1 : 0;
    return markup.replace(/<(\/?)h([1-4])(?=[\s>])/gi, (tag, end, digit) => {
      const level = Number(digit) + down;
      if (level === 1) return tag;
      return end ? `</h${level}` : `<h${level} class="title title--${level}"`;
    });
  },

  addTableLayout: (markup: string): string =>
    markup.replace(/<table>.*?<\/table>/gis, (table) => `<div class="table">${table}</div>`),

  addTipBox: (markup: string): string =>
    markup
      .replace(/\[(light)?tip(:center|:right)?\](?:<br\s*\/?>)?/gi, (_marker, light, side) => {
        const center = side?.toLowerCase() === ':right' ? '' : 'center ';
        return `<div class="${center}highlightedContent${light ? ' light-scheme' : ''}">`;
      })
      .replace(/\[endtip\](?:<br\s*\/?>)?/gi, '</div>'),

  /**
   * Makes links to this site open inside the app, and marks all others as external. On the web, links to articles and
   * questions stay ordinary links, so that the browser loads these pages itself.
   */
  addLinkTargets(markup: string): string {
    const site = new RegExp(`^https?://(?:www\\.)?${escapeCharacters(ownDomain)}(?=[/?#]|$)/*`, 'i');
    return markup.replace(/<a href="([^"]*)"/gi, (_link, address: string) => {
      if (!site.test(address)) return `<a href="${address}" class="external-link"`;
      const path = address.replace(site, '/');
      const loadsPage = /^\/(article|question)/.test(path) && !DeviceDetectionManager.isNativeApp();
      return `<a href="${path}"${loadsPage ? '' : ' data-router'}`;
    });
  },

  escapeCharacters,
};

const { sourceYoutubeVimeoIframeReplace, youtubeReplace, vimeoReplace, instagramReplace } = MarkdownManager;

/** The HTML that replaces each kind of embed tag. */
const embeds: Record<string, (address: string, tag: string) => string> = {
  youtube: (address, tag) => sourceYoutubeVimeoIframeReplace(tag, youtubeReplace(address)),
  vimeo: (address, tag) => sourceYoutubeVimeoIframeReplace(tag, vimeoReplace(address)),
  facebook: (address) => {
    const query = `href=${encodeURIComponent(address)}&width=500&show_text=false&height=290&appId&`;
    return embeddedPost(postFrame('Facebook', `https://www.facebook.com/plugins/post.php?${query}`));
  },
  twitter: (address) => {
    const id = /\/status\/(\d+)/.exec(address)?.[1] ?? '';
    const link = `<a class="external-link" href="${_.escape(address)}?ref_src=twsrc%5Etfw">${t('markdown.post.link', { network: 'Twitter' })}</a>`;
    return embeddedPost(`<blockquote class="twitter-tweet" data-conversation="none">
${postFrame('Twitter', `https://platform.twitter.com/embed/Tweet.html?id=${id}`)}
${link}</blockquote>`);
  },
  instagram: (address) => embeddedPost(instagramReplace(address)),
};

const embeddedPost = (content: string): string => `<div class="embeddedPost">${content}</div>`;

const postFrame = (network: string, address: string): string =>
  `<iframe title="${t('markdown.post', { network })}" src="${_.escape(address)}" width="100%" height="100%" frameborder="0" allow="encrypted-media"></iframe>`;

/** Returns the part of an address that follows one of the known beginnings, without the query. */
function videoId(address: string, beginnings: string[]): string {
  const rest = beginnings.reduce((text, beginning) => text.replace(beginning, ''), address);
  return rest.replace(/^([\w/-]+)[?&#].*$/, '$1');
}
