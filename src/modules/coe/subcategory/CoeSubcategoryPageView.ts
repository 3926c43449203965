import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { CoePageView } from '../shared/CoePageView';
import { CoeGridInlineComponent } from '../shared/components/CoeGridComponent';
import partnerBlock from '../shared/components/partner.html?template';
import { CoePageModel } from '../shared/models/CoePageModel';
import contentAd from './coeAdPartial.html?template';

/** How many cards stand in the list with excerpts, and where the compact list ends. */
const listEnd = 9;
const compactEnd = 19;

/** A subcategory of the educational centre, its news, or its answers. */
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
    // Beside it is room for the partner who pays for the page.
    if (partner && !DeviceDetectionManager.isNativeApp()) {
      compact.after(contentAd({ partner, partnerBlock })).parent().addClass('detail');
    }
  }
}
