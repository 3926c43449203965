import $ from 'jquery';
import type Swiper from 'swiper';
import { mapOf, poway, sanMarcos } from '@/modules/services/shared/stores';
import { LandingView } from '@/views/LandingView';
import { videoCover } from '@/views/videoCover';
import page from './membership.html?template';
import content from './membership.json';
import './membership.scss';

/** The page that presents the stores' membership: its benefits, its price, and how to join. */
export class MembershipHomeView extends LandingView {
  private testimonials?: Swiper;

  /** `sectionPlayVideo` is the name of a section. The page then opens at this section, and plays its video. */
  constructor(private sectionPlayVideo?: string | number) {
    super();
  }

  override preinitialize(): void {
    this.className = 'membership';
    this.template = () => page({ ...content, stores: [sanMarcos, poway], mapOf, videoCover });
    this.askAvetFloatWidget = false;
    this.navLinks = [
      { title: 'About Brindlo Membership', target: 'membership__aboutIt', isActive: true },
      { title: 'Pricing', target: 'membership__pricingTableStarburst' },
      { title: 'How it Works', target: 'membership__howItWorks' },
      { title: 'Testimonials', target: 'membership__testimonialsCarousel' },
      { title: 'Our Locations', target: 'membership__servicesLocations' },
      { title: 'FAQ', target: 'membership__frequentlyQuestion' },
    ];
    this.events = {
      'click .enrollNowButton': () => this.navigationToNavLink('membership__howItWorks'),
      'click [data-slide]': this.showTestimonial,
    };
  }

  override fill(): this {
    if (this.sectionPlayVideo) this.once('pageReady', this.playSectionVideo);
    super.fill();
    this.startTestimonials();
    return this;
  }

  private playSectionVideo(): void {
    const name = String(this.sectionPlayVideo);
    const section = this.$('section').filter((_index, element) => element.getAttribute('name') === name);
    if (!section.length) return;
    this.navigationToNavLink(name);
    section.find('.e-play-video').first().trigger('click');
  }

  private async startTestimonials(): Promise<void> {
    const { startCarousel } = await this.when(import('@/lib/carousel'));
    const carousel = startCarousel(this.$('.swiper')[0]!, { spaceBetween: 24 });
    const mark = () => {
      const dots = this.$('[data-slide]').removeAttr('aria-current');
      dots.eq(carousel.activeIndex).attr('aria-current', 'true');
    };
    carousel.on('slideChange', mark);
    this.onRemove(() => carousel.destroy());
    this.testimonials = carousel;
  }

  private showTestimonial({ currentTarget }: JQuery.TriggeredEvent): void {
    this.testimonials?.slideTo($(currentTarget).data('slide'));
  }
}
