import { config } from '@/config';

/** The site's own domain, as it stands in links to its pages. */
export const ownDomain = config.constants.APP_URL.replace(/^https?:\/\/(www\.)?/, '').replace(/\/.*$/, '');

const openable = /^(https?|mailto|tel|itms|itms-apps|market):$/;

/** Whether a link from data may be opened: a web, mail or phone address, or one of the app stores'. */
export function isSafeLink(address: string): boolean {
  try {
    return openable.test(new URL(address, config.constants.APP_URL).protocol);
  } catch {
    return false;
  }
}

/** A link from data as a template may write it into an `href`. */
export const safeLink = (address: string | null | undefined): string =>
  address && isSafeLink(address) ? address : '#';
