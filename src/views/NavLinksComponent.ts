import $ from 'jquery';
import { View } from '@/lib/framework';
import { scrollPageTo } from '@/lib/scrolling';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import links from './navLinks.html?template';
import './navLinks.scss';

export interface NavLink {
  /** The text of the link, as HTML. */
  title: string;
  /** The `name` attribute of the section that the link scrolls to. */
  target: string;
  isActive?: boolean;
  shouldBeDisplayed?: boolean;
}

interface Options {
  /** The element of the landing page. */
  container: HTMLElement;
  navLinks?: NavLink[];
}

/**
 * Links to the sections of a landing page, in a row that scrolls sideways. In wide windows, the row is inside the page.
 * In narrow windows, it is above the page, in a container that all landing pages share.
 */
export class NavLinksComponent extends View {
  private navLinks: NavLink[];
  private bar: JQuery;
  private isDown = false;
  /** The positions of the pointer and of the row when people began to drag the row. */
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

  /** Draws the links, and removes the links of the previous page. */
  override render(): this {
    super.render({ navLinks: this.navLinks.filter(({ shouldBeDisplayed = true }) => shouldBeDisplayed) });
    this.bar.empty().append(this.el);
    return this;
  }

  scrollToElement(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    // The browser also reports a click at the end of a drag. A click by keyboard has the `detail` 0 and always counts.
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

  /** Returns the height to keep free above a section, since the row covers the top of the page in wide windows. */
  private roomAbove(section: HTMLElement, slug: string): number {
    if (this.bar.is('.nav__horizontalScroll__mobile')) return 0;
    const strip = this.$el.outerHeight() ?? 0;
    if (slug !== 'wellnessPlan__iconsTable') return strip;
    // In this section, scrolls past a part of the heading, so that more of the price table is visible.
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
