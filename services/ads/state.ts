import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    ads: Ads;
  }
}

export const members: Members = {
  ads: () => new Ads(),
};

/** An advertisement that people saw or clicked, in an ad session. */
export interface AdReport {
  adId: string;
  sessionId: string;
}

/** What the ads gateway has heard from pages. */
export class Ads {
  impressions: AdReport[] = [];
  clicks: AdReport[] = [];
}
