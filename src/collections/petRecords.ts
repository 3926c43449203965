import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { ApiCollection, type FetchOptions } from '@/lib/framework';

const limit = 10;

/** One pet's records of a kind, as the page that came last: `new PetRecords(id, 'reminders')`. */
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

  /** Whether the service has records after this page. */
  get hasMore(): boolean {
    return (this.page - 1) * limit + this.length < Number(this.pagination?.total_items ?? 0);
  }

  /** `page` moves on once the records are there, so a failure leaves none out. */
  async fetchPage(page: number, options: FetchOptions = {}): Promise<void> {
    const expires = page > 1 ? HOUR : this.lifetime;
    await this.fetch({ reset: true, expires, ...options, url: this.urlOf(page) });
    this.page = page;
  }
}
