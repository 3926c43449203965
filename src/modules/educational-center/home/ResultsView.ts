import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { UserManager } from '@/util/UserManager';
import type { EducationalCenterModel } from '../shared/models/EducationalCenterModel';
import type { FilterTag } from '../shared/views/EducationalCenterFiltersView';
import { ResultBlockView, resultBlocks } from '../shared/views/ResultBlockView';
import results from './results.html?template';
import tags from './tags.html?template';

/** What was found, one block for each kind of content. */
export class ResultsView extends View<EducationalCenterModel> {
  constructor(
    private query: string,
    model: EducationalCenterModel,
  ) {
    super({ model });
  }

  override preinitialize(): void {
    this.className = 'searchResults';
  }

  override render(): this {
    const names = Object.keys(resultBlocks) as (keyof typeof resultBlocks)[];
    const found = names.filter((name) => this.model.get(name)?.data?.length > 0);
    this.$el.html(
      results({
        title: this.query && t('educationalCenter.title__1', { query: this.query }),
        isEmpty: !found.length,
        askPage: !UserManager.isExpert() && AskAVetNavigationHelper.getEntryPage(),
      }),
    );
    const blocks = found.map((name) => this.own(new ResultBlockView(name, this.model.get(name))).render().el);
    this.$el.append(blocks);
    return this;
  }

  renderFilterTags(chosen: FilterTag[]): void {
    this.$('.module__filterTags')
      .html(tags({ tags: chosen }))
      .prop('hidden', !chosen.length);
  }
}
