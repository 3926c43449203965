import content from './home.json';
import type { Section } from './shared/SectionsView';
import { callStores, ServiceView, storesSection } from './shared/ServiceView';

/** All services of the stores. */
export class ServicesHomeView extends ServiceView {
  sections: Section[] = [...content, storesSection()];
  override callRequest = callStores('services', 'book-services-appointment');

  /** `scrollTo` names the section to begin with. */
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
