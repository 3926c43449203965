import { whenOnScreen } from '@/lib/onScreen';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { SeoManager } from '@/util/SeoManager';
import { LandingView } from '@/views/LandingView';
import { type CallRequest, PhoneModalView } from '@/views/PhoneModalView';
import sections from './sections.html?template';
import './sections.scss';

/** A part of a page. Its texts are markup, as we wrote them. */
export interface Section {
  name: string;
  /** Its title among the page's section links. */
  link?: string;
  title?: string;
  subtitle?: string;
  text?: string[];
  /** Pictures of the services, by name. */
  pictures?: string[];
  points?: { title?: string; text?: string; icon?: string }[];
  quote?: { text: string; name: string; role: string };
  prices?: { columns: string[]; rows: string[][] };
  notes?: string[];
  /** Links, and buttons for which the page has a handler; a button opens the call dialog unless `event` names another. */
  actions?: { label: string; address?: string; event?: string; report?: string; interest?: boolean }[];
  /** Markup in the place of pictures. */
  media?: string;
  /** What only this section has: markup, below all else. */
  more?: string;
}

/** A landing page that is data: its sections, and whom its booking buttons call. */
export abstract class SectionsView extends LandingView {
  abstract sections: Section[];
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

  /** The link itself leads on. */
  reportClick({ currentTarget }: JQuery.TriggeredEvent): void {
    const { report, interest } = currentTarget.dataset;
    AnalyticsManager.event(this.callRequest?.page ?? '', 'click', report);
    if (interest) AnalyticsManager.trackEvent({ name: 'Interest', category: 'Membership', value: 3 });
  }
}
