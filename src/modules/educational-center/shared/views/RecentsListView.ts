import type { Attributes } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import type { EducationalCenterModel } from '../models/EducationalCenterModel';
import { PagedListView } from './PagedListView';

/** The newest content at the end of a listing. */
export class RecentsListView extends PagedListView {
  get title(): string {
    return `New ${this.options.word}`;
  }

  protected get movesAddress(): boolean {
    return !UserManager.isExpert();
  }

  protected itemsOf(answer: EducationalCenterModel): Attributes[] {
    const { recents_articles, recents } = answer.attributes;
    return (recents_articles ?? recents)?.pagination.items ?? [];
  }

  /** Every page of the list counts as a page seen. */
  protected override append(records: Attributes[]): this {
    AnalyticsManager.changePage(UrlManager.getPathUrl() + location.search);
    return super.append(records);
  }
}
