import { config } from '@/config';
import { segment } from '@/lib/api';
import { View } from '@/lib/framework';
import links from './socialLinks.html?template';

/** The website of an expert, and their user names on social networks. */
export interface SocialUsernames {
  website?: string | null;
  facebook?: string | null;
  instagram?: string | null;
  twitter?: string | null;
  user?: { twitter?: string | null };
}

const { FACEBOOK_URL, INSTAGRAM_URL, TWITTER_URL } = config.constants;
interface Options {
  expert?: SocialUsernames | null;
  el: HTMLElement | JQuery;
}

const networks = { facebook: FACEBOOK_URL, instagram: INSTAGRAM_URL, twitter: TWITTER_URL };

/** Links to the website and the social networks of an expert. Shows nothing if the expert has none. */
export class SocialLinksComponent extends View {
  private links: { key: string; address: string }[];

  constructor({ expert, el }: Options) {
    super({ el });
    this.links = expert ? linksOf(expert) : [];
  }

  override preinitialize(): void {
    this.template = links;
  }

  hasSocialMedia(): boolean {
    return this.links.length > 0;
  }

  override render(): this {
    return this.hasSocialMedia() ? super.render({ links: this.links }) : this;
  }
}

function linksOf({ website, user, ...names }: SocialUsernames): { key: string; address: string }[] {
  const twitter = user?.twitter || names.twitter;
  const profiles = Object.entries(networks).map(([key, network]) => {
    const name = { ...names, twitter }[key as keyof typeof networks];
    return { key, address: name ? new URL(`/${segment(name)}`, network).href : '' };
  });
  return [{ key: 'website', address: siteOf(website ?? '') }, ...profiles].filter(({ address }) => address);
}

/**
 * Returns the address of a website. Adds "https://" if it is missing, and returns "" for other schemes, such as
 * "javascript:".
 */
function siteOf(website: string): string {
  const address = !website || /^[a-z][\w+.-]*:/i.test(website) ? website : `https://${website}`;
  return /^https?:/i.test(address) ? address : '';
}
