import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { goToPart } from '@/lib/scrolling';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { UserManager } from '@/util/UserManager';
import type { EducationalCenterModel } from '../shared/models/EducationalCenterModel';
import type { FilterTag } from '../shared/views/EducationalCenterFiltersView';
import { ResultBlockView, resultBlocks } from '../shared/views/ResultBlockView';
import results from './results.html?template';
import tags from './tags.html?template';

/** The results of a search, with one list for each type of content. */
export class ResultsView extends View<EducationalCenterModel> {
  constructor(
    private query: string,
    model: EducationalCenterModel,
  ) {
    super({ model });
  }

  override preinitialize(): void {
    this.className = 'searchResults';
    this.events = { 'click .searchResults__kinds button': this.goToBlock };
  }

  override render(): this {
    const names = Object.keys(resultBlocks) as (keyof typeof resultBlocks)[];
    const found = names.filter((name) => this.model.get(name)?.data?.length > 0);
    const blocks = found.map((name) => this.own(new ResultBlockView(name, this.model)));
    this.$el.html(
      results({
        title: this.query && t('educationalCenter.title__1', { query: this.query }),
        kinds: blocks.map(({ title }) => title),
        askPage: !UserManager.isExpert() && AskAVetNavigationHelper.getEntryPage(),
      }),
    );
    this.$el.append(blocks.map((block) => block.render().el));
    return this;
  }

  /** Scrolls to the list whose button was clicked. */
  goToBlock({ currentTarget }: JQuery.TriggeredEvent): void {
    goToPart(this.$('.pagedList > h2')[this.$(currentTarget).index()]!, 10);
  }

  renderFilterTags(chosen: FilterTag[]): void {
    this.$('.module__filterTags')
      .html(tags({ tags: chosen }))
      .prop('hidden', !chosen.length);
  }
}
