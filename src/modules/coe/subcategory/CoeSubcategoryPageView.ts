import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { CoePageView } from '../shared/CoePageView';
import { CoeGridInlineComponent } from '../shared/components/CoeGridComponent';
import partnerBlock from '../shared/components/partner.html?template';
import { CoePageModel } from '../shared/models/CoePageModel';
import contentAd from './coeAdPartial.html?template';

/** The list with excerpts has the cards before `listEnd`. The compact list has the next ones, up to `compactEnd`. */
const listEnd = 9;
const compactEnd = 19;

/** The page of a subcategory. The pages with all news and all answers use it, too. */
export class CoeSubcategoryPageView extends CoePageView {
  constructor(
    readonly categorySlug: string,
    readonly subcategorySlug: string,
  ) {
    super(new CoePageModel(subcategorySlug));
    this.handleGaBehavior = true;
  }

  protected addSections(): void {
    const { categorySlug, subcategorySlug, coePageModel } = this;
    this.addBreadcrumbs({ categorySlug, subcategorySlug });
    const { featured_content, regular_content, partner } = coePageModel.attributes;
    const isAnswersPage = coePageModel.isAnswersPage();
    this.addGrid(this.addSection('<h2>Featured</h2>'), CoeGridInlineComponent, {
      data: featured_content,
      isAnswersPage,
    });
    const listHead = regular_content.length ? '<h2>More to read</h2>' : '';
    this.addGrid(this.addSection(listHead), CoeGridInlineComponent, {
      data: regular_content.slice(0, listEnd),
      showDescription: true,
      isAnswersPage,
    });
    const compact = this.addSection();
    this.addGrid(compact, CoeGridInlineComponent, {
      data: regular_content.slice(listEnd, compactEnd),
      isAnswersPage,
      isCompact: true,
    });
    // Shows the partner who sponsors the page beside the compact list.
    if (partner && !DeviceDetectionManager.isNativeApp()) {
      compact.after(contentAd({ partner, partnerBlock })).parent().addClass('detail');
    }
  }
}
