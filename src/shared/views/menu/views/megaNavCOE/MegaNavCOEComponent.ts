import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import type { MegaNavCOEItemCollection } from '@/shared/views/menu/collections/MegaNavCOEItemCollection';
import { MegaNavComponent } from '@/shared/views/menu/views/MegaNavComponent';
import panel from './megaNavCOE.html?template';
import './megaNavCOE.scss';

/** The panel with the categories of the educational center. Only wide windows have it. */
export class MegaNavCOEComponent extends MegaNavComponent {
  declare collection: MegaNavCOEItemCollection;

  override preinitialize(): void {
    super.preinitialize();
    this.el = document.getElementById('nav__meganav')!;
    this.template = panel;
  }

  override render(): this {
    const categories = this.collection
      .list()
      .filter(({ name }) => name.toLowerCase() !== 'news')
      .map((category) => ({
        ...category,
        children: category.children.filter(({ name }) => name !== category.name),
      }));
    this.draw(this.template!({ categories, askAVetLink: AskAVetNavigationHelper.getEntryPage() }));
    return this;
  }
}
