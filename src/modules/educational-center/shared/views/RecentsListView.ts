import type { Attributes } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import type { EducationalCenterModel } from '../models/EducationalCenterModel';
import { PagedListView } from './PagedListView';

/** The list of the newest content, at the end of a landing page. */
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

  /** Adds items to the list, and reports a page view to analytics. */
  protected override append(records: Attributes[]): this {
    AnalyticsManager.changePage(UrlManager.getPathUrl() + location.search);
    return super.append(records);
  }
}
