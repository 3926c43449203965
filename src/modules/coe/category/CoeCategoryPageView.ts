import { CoePageView, type Section } from '../shared/CoePageView';
import {
  CoeGridInlineComponent,
  CoeGridMainLeftComponent,
  CoeGridMainTopComponent,
} from '../shared/components/CoeGridComponent';
import { CoePageModel } from '../shared/models/CoePageModel';

/** For the first subcategories, in their order; further ones have a page of their own only. */
const sections: Section[] = [
  [CoeGridInlineComponent, Number.POSITIVE_INFINITY],
  [CoeGridMainLeftComponent, 3],
  [CoeGridInlineComponent, 3, { showDescription: true }],
  [CoeGridMainTopComponent, Number.POSITIVE_INFINITY],
  [CoeGridInlineComponent, Number.POSITIVE_INFINITY],
];

/** A category of the educational centre, by subcategory. */
export class CoeCategoryPageView extends CoePageView {
  constructor(readonly categorySlug: string) {
    super(new CoePageModel(categorySlug));
  }

  protected addSections(): void {
    const { categorySlug } = this;
    this.addBreadcrumbs({ categorySlug });
    const groups = Object.values(this.coePageModel.groupBySubcategory());
    sections.forEach((section, index) => {
      this.addGroup(groups[index], section);
    });
  }
}
