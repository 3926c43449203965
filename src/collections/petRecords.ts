import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { ApiCollection, type FetchOptions } from '@/lib/framework';

const limit = 10;

/** A pet's records of one kind, such as its reminders: `new PetRecords(id, 'reminders')`. Holds one page at a time. */
export class PetRecords extends ApiCollection {
  override lifetime = 6 * HOUR;
  page = 1;

  constructor(
    readonly id: string | number,
    private kind: string,
  ) {
    super();
  }

  override url = (): string => this.urlOf(this.page);

  private urlOf(page: number): string {
    return `${api`/api/pets/${this.id}/${this.kind}.json`}?limit=${limit}&page=${page}`;
  }

  get hasMore(): boolean {
    return (this.page - 1) * limit + this.length < Number(this.pagination?.total_items ?? 0);
  }

  /** Fetches a page. If this fails, `page` stays as it was, so that "Show more" requests the same page again. */
  async fetchPage(page: number, options: FetchOptions = {}): Promise<void> {
    const expires = page > 1 ? HOUR : this.lifetime;
    await this.fetch({ reset: true, expires, ...options, url: this.urlOf(page) });
    this.page = page;
  }
}
