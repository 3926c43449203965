import { whenOnScreen } from '@/lib/onScreen';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { SeoManager } from '@/util/SeoManager';
import { LandingView } from '@/views/LandingView';
import { type CallRequest, PhoneModalView } from '@/views/PhoneModalView';
import sections from './sections.html?template';
import './sections.scss';

/** A section of a page. Most of its texts are HTML, so they must never contain what users typed. */
export interface Section {
  name: string;
  /** The text of the link to this section. Without it, the page has no link to the section. */
  link?: string;
  title?: string;
  subtitle?: string;
  text?: string[];
  /** The names of files in `images/services/`, without ".svg". */
  pictures?: string[];
  points?: { title?: string; text?: string; icon?: string }[];
  quote?: { text: string; name: string; role: string };
  prices?: { columns: string[]; rows: string[][] };
  notes?: string[];
  /**
   * An action with an `address` is a link. All others are buttons that open the dialog with phone numbers. To make a
   * button do something else, set `event` to a CSS class for which the page has a click handler. `report` and
   * `interest` are for analytics.
   */
  actions?: { label: string; address?: string; event?: string; report?: string; interest?: boolean }[];
  /** HTML to show in the place of the pictures, such as a video. */
  media?: string;
  /** HTML to show below the texts and pictures, such as a price list. */
  more?: string;
}

/** The base of landing pages that consist of `sections`. */
export abstract class SectionsView extends LandingView {
  abstract sections: Section[];
  /** The data for the dialog with phone numbers. */
  callRequest?: CallRequest;

  override preinitialize(): void {
    this.className = 'services';
    this.template = () => sections({ sections: this.sections });
    this.events = {
      'click .e-call': () => this.callRequest && new PhoneModalView(this.callRequest).show(),
      'click .e-report': this.reportClick,
    };
  }

  override renderPage(): this {
    this.navLinks = this.sections
      .filter(({ link }) => link)
      .map(({ name, link }, index) => ({ title: link!, target: name, isActive: !index }));
    super.renderPage();
    const [{ title = '', text = [] } = {}] = this.sections;
    whenOnScreen(this.el, () => {
      SeoManager.setTitle(title);
      SeoManager.setDescription(text[0] ?? title);
    });
    if (this.$('.swiper').length) {
      import('@/lib/swiperAdapter').then(({ SwiperAdapter }) => SwiperAdapter.apply());
    }
    return this;
  }

  /** Reports the click to analytics. The link itself opens the next page. */
  reportClick({ currentTarget }: JQuery.TriggeredEvent): void {
    const { report, interest } = currentTarget.dataset;
    AnalyticsManager.event(this.callRequest?.page ?? '', 'click', report);
    if (interest) AnalyticsManager.trackEvent({ name: 'Interest', category: 'Membership', value: 3 });
  }
}
