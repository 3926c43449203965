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
