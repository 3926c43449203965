import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

const limit = 10;

/** The cards that the service chose for a visitor, page after page. */
export class FeedCollection extends ApiCollection {
  override url = (): string => api`/api/feed.json`;

  /** The first page begins anew, the others add to it. A pet narrows the choice to what suits it. */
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
