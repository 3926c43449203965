import { Sponsors } from '@/models/sponsors';
import type { Sponsor } from '@/records/sponsor';

const storageKey = 'sponsors';

/** The sponsors of questions and articles. The app loads them at its start, and keeps the last list if that fails. */
export const SponsorManager = {
  async getSponsors(): Promise<void> {
    const sponsors = new Sponsors();
    try {
      await sponsors.fetch();
    } catch {
      return;
    }
    SponsorManager.saveSponsors(sponsors.attributes);
  },

  saveSponsors({ data }: Sponsors['attributes']): void {
    if (data) localStorage.setItem(storageKey, JSON.stringify(data));
  },

  retrieveSponsors(): Sponsor[] {
    try {
      const stored = JSON.parse(localStorage.getItem(storageKey) ?? '[]');
      const list = stored?.sponsor ?? stored;
      return Array.isArray(list) ? list : [];
    } catch {
      return [];
    }
  },

  getQuestionSponsor: (questionId: number): Sponsor | undefined =>
    SponsorManager.retrieveSponsors().find(({ question }) => question?.id === questionId),

  getArticleSponsor: (articleId: number): Sponsor | undefined =>
    SponsorManager.retrieveSponsors().find(({ article }) => article?.id === articleId),
};
