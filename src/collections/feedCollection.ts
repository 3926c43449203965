import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

const limit = 10;

/** The cards of the feed, which the service chooses for each visitor. */
export class FeedCollection extends ApiCollection {
  override url = (): string => api`/api/feed.json`;

  /**
   * Fetches a page. Page 1 replaces all cards, later pages are added to them.
   * With the id of a pet, the service sends only cards that suit this pet.
   */
  fetchPage(page: number, pet?: number): JQueryXHR {
    const data = { filters: { pets: pet ? [pet] : [] }, page, limit };
    return this.fetch({ data, reset: page === 1, remove: false });
  }

  get nextPage(): number {
    return (this.pagination?.page ?? 0) + 1;
  }

  hasMore(): boolean {
    const { page = 1, limit: size = limit, page_items = 0, total_items = 0 } = this.pagination ?? {};
    return (page - 1) * size + page_items < total_items;
  }
}
