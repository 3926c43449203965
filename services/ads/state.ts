import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    ads: Ads;
  }
}

export const members: Members = {
  ads: () => new Ads(),
};

/** The app's report that a person saw or clicked an advertisement. */
export interface AdReport {
  adId: string;
  sessionId: string;
}

/** The reports that the ads gateway received. */
export class Ads {
  impressions: AdReport[] = [];
  clicks: AdReport[] = [];
}
