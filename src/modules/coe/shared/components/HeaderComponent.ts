import { centerPath } from '../slugs';
import { CoeComponent } from './CoeComponent';
import header from './header.html?template';

interface Data {
  category: string;
  subcategory: string;
  /** True to show the name of the category instead of the subcategory. */
  showCategory?: boolean;
  /** True to put "Pet" before the name, as in "Pet Health". */
  showPetText?: boolean;
}

/** The heading of a section, with a link to the page of its category or subcategory. */
export class HeaderComponent extends CoeComponent<Data> {
  override render(): this {
    const { category, subcategory, showCategory, showPetText } = this.templateData!;
    const name = showCategory ? category : subcategory;
    const href = showCategory ? centerPath(category) : centerPath(category, subcategory);
    this.$el.html(header({ heading: showPetText ? `Pet ${name}` : name, name, href }));
    return this;
  }
}
