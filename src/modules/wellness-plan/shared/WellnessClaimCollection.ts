import { api } from '@/lib/api';
import { ApiCollection, type Attributes, type FetchOptions } from '@/lib/framework';
import { WellnessClaimModel } from './WellnessClaimModel';

interface Answer {
  data?: Attributes[];
  paginator?: { total_items: number; page_items: number };
}

const pageSize = 3;

/** The member's claims, newest first; it holds the page that was fetched last. */
export class WellnessClaimCollection extends ApiCollection<WellnessClaimModel> {
  page = 1;
  /** Known from the first answer on. */
  private lastPage = 0;

  override url = api`/api/wellness/claims.json`;

  override preinitialize(): void {
    this.model = WellnessClaimModel;
  }

  override fetch(options: FetchOptions = {}): JQueryXHR {
    return super.fetch({ ...options, data: { page: this.page, limit: pageSize } });
  }

  override parse(answer: Answer): Attributes[] {
    const { total_items = 0, page_items = 0 } = answer.paginator ?? {};
    if (page_items) this.lastPage ||= Math.ceil(total_items / page_items);
    return super.parse(answer);
  }

  /** A page that doesn't come can be asked for again. */
  async fetchNextPage(): Promise<void> {
    this.page += 1;
    try {
      await this.fetch();
    } catch (failure) {
      this.page -= 1;
      throw failure;
    }
  }

  hasNextPage(): boolean {
    return this.page < this.lastPage;
  }
}
