import { api } from '@/lib/api';
import { type Attributes, Collection } from '@/lib/framework';
import { ExpertWrittenContent } from '@/models/expertWrittenContent';

interface Answer {
  data?: Attributes[];
  paginator: Record<'total_items' | 'page_items' | 'page', number | string>;
}

/** One page of the list of articles and answers that an expert has written. */
export class ExpertWrittenContentCollection extends Collection<ExpertWrittenContent> {
  limit = 6;
  total_items = 0;
  page_items = 0;

  constructor(
    readonly expertId: number | string,
    public page = 1,
  ) {
    super();
  }

  override preinitialize(): void {
    this.model = ExpertWrittenContent;
  }

  override url = (): string =>
    `${api`/api/expert/${this.expertId}/written_content.json`}?limit=${this.limit}&page=${this.page}`;

  override parse({ data, paginator }: Answer): Attributes[] {
    this.total_items = Number(paginator.total_items);
    this.page_items = Number(paginator.page_items);
    this.page = Number(paginator.page);
    return data ?? [];
  }

  /** True when this page has as many entries as fit. Only then can there be a next page. */
  get isFull(): boolean {
    return this.page_items >= this.limit;
  }
}
