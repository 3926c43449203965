import { config } from '@/config';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';
import { UrlManager } from '@/util/UrlManager';

const { FACEBOOK_APP_ID, PINTEREST_URL, TWITTER_NAME, TWITTER_URL } = config.constants;

/** The page to share on Facebook. `href` contains the same address as `link`, for the phone app's dialog on iOS. */
export interface FacebookShare {
  name: string;
  caption?: string;
  picture?: string;
  description?: string;
  link: string;
  href?: string;
}

/** Opens the share dialog of a social network for a page of this site. */
export const ShareManager = {
  facebook(options: FacebookShare): void {
    if (DeviceDetectionManager.isNativeApp()) {
      phone()
        .social?.share({ ...options, display: 'touch', method: 'share' })
        .catch(() => {});
      return;
    }
    try {
      FB!.ui!({ ...options, display: 'popup', method: 'feed', appId: FACEBOOK_APP_ID }, () => {});
    } catch (error) {
      globalThis.Logger?.send(error as Error);
    }
  },

  twitter({ text, link }: { text: string; link: string }): void {
    const query = { url: link, text, via: TWITTER_NAME };
    openSharePage('/share', TWITTER_URL, query);
  },

  pinterest({ name, link, picture }: { name: string; link: string; picture?: string }): void {
    const query = { url: link, media: picture, description: name };
    openSharePage('/pin/create/button/', PINTEREST_URL, query);
  },
};

function openSharePage(path: string, network: string, query: Record<string, string | undefined>): void {
  MiscManager.openExternalLink(UrlManager.addParamsToUrl(new URL(path, network).href, query));
}
