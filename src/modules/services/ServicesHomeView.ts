import content from './home.json';
import type { Section } from './shared/SectionsView';
import { callStores, ServiceView, storesSection } from './shared/ServiceView';

/** The page that introduces all services of the stores. */
export class ServicesHomeView extends ServiceView {
  sections: Section[] = [...content, storesSection()];
  override callRequest = callStores('services', 'book-services-appointment');

  /** `scrollTo` is the `name` of a section. If it is set, the page scrolls to that section when it opens. */
  constructor(scrollTo: string | number = '') {
    super();
    this.listenToOnce(this, 'pageReady', () => {
      const link = this.$('.module__navHorizontalScroll a').filter(
        `[data-target="#${CSS.escape(String(scrollTo))}"]`,
      );
      link.trigger('click');
    });
  }
}
