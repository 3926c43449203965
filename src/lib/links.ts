import { config } from '@/config';

/** The domain of Brindlo's web site, without "www.". */
export const ownDomain = config.constants.APP_URL.replace(/^https?:\/\/(www\.)?/, '').replace(/\/.*$/, '');

const openable = /^(https?|mailto|tel|itms|itms-apps|market):$/;

/** Returns whether a link from a service is safe to open. Web, email, phone and app store addresses are. */
export function isSafeLink(address: string): boolean {
  try {
    return openable.test(new URL(address, config.constants.APP_URL).protocol);
  } catch {
    return false;
  }
}

/** Returns a link from a service for an `href`. An unsafe link, such as "javascript:…", is replaced with "#". */
export const safeLink = (address: string | null | undefined): string =>
  address && isSafeLink(address) ? address : '#';
