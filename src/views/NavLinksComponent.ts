import $ from 'jquery';
import { View } from '@/lib/framework';
import { scrollPageTo } from '@/lib/scrolling';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import links from './navLinks.html?template';
import './navLinks.scss';

export interface NavLink {
  /** Markup. */
  title: string;
  /** The `name` of the section that it leads to. */
  target: string;
  isActive?: boolean;
  shouldBeDisplayed?: boolean;
}

interface Options {
  /** The landing page's element. */
  container: HTMLElement;
  navLinks?: NavLink[];
}

/**
 * Links to a landing page's sections, in a strip that scrolls sideways. Narrow windows have it in the frame's bar above
 * the page, wide ones in the page's own.
 */
export class NavLinksComponent extends View {
  private navLinks: NavLink[];
  private bar: JQuery;
  private isDown = false;
  /** Where a drag of the strip began, and how far the strip was scrolled then. */
  private startX = 0;
  private scrollLeft = 0;
  private wasDragged = false;

  constructor({ container, navLinks = [] }: Options) {
    super();
    this.navLinks = navLinks;
    this.bar = DeviceDetectionManager.isSmallScreen()
      ? $('.nav__horizontalScroll__mobile')
      : $(container).find('.nav__horizontalScroll__desktop');
  }

  override preinitialize(): void {
    this.tagName = 'nav';
    this.className = 'module__navHorizontalScroll';
    this.template = links;
    this.events = {
      'click a': this.scrollToElement,
      mousedown: this.startDrag,
      mousemove: this.moveDrag,
      mouseup: this.endDrag,
      mouseleave: this.endDrag,
    };
  }

  /** Takes the bar over from the page before. */
  override render(): this {
    super.render({ navLinks: this.navLinks.filter(({ shouldBeDisplayed = true }) => shouldBeDisplayed) });
    this.bar.empty().append(this.el);
    return this;
  }

  scrollToElement(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    // The click that ends a drag is none; one without a count came from the keyboard.
    if (this.wasDragged && event.detail) return;
    const link = $(event.currentTarget);
    this.$('.is--active').removeClass('is--active');
    link.parent().addClass('is--active');
    this.navigationTo(link.attr('data-target')!.slice(1));
  }

  /** Scrolls to the section with this `name`. */
  navigationTo(slug: string): void {
    const section = activePage.find('[name]').filter((_index, { attributes }) => {
      return attributes.getNamedItem('name')?.value === slug;
    })[0];
    if (section) scrollPageTo(section, this.roomAbove(section, slug));
  }

  /** The page's own bar covers what scrolls below it; the frame's stands above the page. */
  private roomAbove(section: HTMLElement, slug: string): number {
    if (this.bar.is('.nav__horizontalScroll__mobile')) return 0;
    const strip = this.$el.outerHeight() ?? 0;
    if (slug !== 'wellnessPlan__iconsTable') return strip;
    // The plan's price table comes to the middle.
    return strip + (($('.iconsTable__table').height() ?? 0) - section.clientHeight) / 2;
  }

  startDrag({ pageX = 0 }: JQuery.TriggeredEvent): void {
    this.isDown = true;
    this.wasDragged = false;
    this.startX = pageX;
    this.scrollLeft = this.el.scrollLeft;
    this.$el.addClass('is--active');
  }

  moveDrag({ pageX = 0 }: JQuery.TriggeredEvent): void {
    if (!this.isDown) return;
    this.el.scrollLeft = this.scrollLeft - (pageX - this.startX);
    this.wasDragged ||= this.el.scrollLeft !== this.scrollLeft;
  }

  endDrag(): void {
    this.isDown = false;
    this.$el.removeClass('is--active');
  }
}
