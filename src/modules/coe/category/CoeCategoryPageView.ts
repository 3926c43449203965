import { CoePageView, type Section } from '../shared/CoePageView';
import {
  CoeGridInlineComponent,
  CoeGridMainLeftComponent,
  CoeGridMainTopComponent,
} from '../shared/components/CoeGridComponent';
import { CoePageModel } from '../shared/models/CoePageModel';

/** The layouts of the first five subcategories. This page doesn't show further ones. */
const sections: Section[] = [
  [CoeGridInlineComponent, Number.POSITIVE_INFINITY],
  [CoeGridMainLeftComponent, 3],
  [CoeGridInlineComponent, 3, { showDescription: true }],
  [CoeGridMainTopComponent, Number.POSITIVE_INFINITY],
  [CoeGridInlineComponent, Number.POSITIVE_INFINITY],
];

/** The page of a category, with a section for each of its first subcategories. */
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
