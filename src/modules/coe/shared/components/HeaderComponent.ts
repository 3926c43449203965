import { centrePath } from '../slugs';
import { CoeComponent } from './CoeComponent';
import header from './header.html?template';

interface Data {
  category: string;
  subcategory: string;
  /** Names the category, else the subcategory. */
  showCategory?: boolean;
  /** "Pet Health" in place of "Health". */
  showPetText?: boolean;
}

/** The heading of a section, and the way to all it has. */
export class HeaderComponent extends CoeComponent<Data> {
  override render(): this {
    const { category, subcategory, showCategory, showPetText } = this.templateData!;
    const name = showCategory ? category : subcategory;
    const href = showCategory ? centrePath(category) : centrePath(category, subcategory);
    this.$el.html(header({ heading: showPetText ? `Pet ${name}` : name, name, href }));
    return this;
  }
}
