import { api } from '@/lib/api';
import { ApiCollection, type Attributes, type FetchOptions } from '@/lib/framework';
import { WellnessClaimModel } from './WellnessClaimModel';

interface Answer {
  data?: Attributes[];
  paginator?: { total_items: number; page_items: number };
}

const pageSize = 3;

/** The member's claims, newest first. The collection contains only the page that was loaded last. */
export class WellnessClaimCollection extends ApiCollection<WellnessClaimModel> {
  page = 1;
  /** Only the first response sets this, because a shorter last page can have a smaller `page_items`. */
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

  /** Loads the next page. If that fails, `page` stays as it was, so that the same page can be loaded again. */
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
