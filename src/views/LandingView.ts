import $ from 'jquery';
import _ from 'underscore';
import { PageView } from '@/lib/PageView';
import { scrollPageTo } from '@/lib/scrolling';
import { FullScreenVideoManager } from '@/util/FullScreenVideoManager';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';
import { ManifestoView } from '@/views/ManifestoView';
import { type NavLink, NavLinksComponent } from '@/views/NavLinksComponent';
import './landing.scss';

const { playVideo } = FullScreenVideoManager;

/**
 * The base of long pages with several sections, such as the page about the membership. A subclass sets `template` in
 * `preinitialize()`, and `navLinks` if the page has links to its sections. Its `events` are added to those of this
 * class.
 */
export class LandingView extends PageView {
  navLinks?: NavLink[];
  /** False if the page has no links to its sections. */
  navLinksMenu?: boolean;
  navLinksComponent?: NavLinksComponent;
  /** False if the page has no floating panel for asking a vet. */
  askAvetFloatWidget?: boolean;
  askAVetFloatWidgetComponent?: AskAVetFloatWidget;

  override delegateEvents(events: Backbone.EventsHash = _.result(this, 'events')): this {
    return super.delegateEvents({
      'click .e-play-video': playVideo,
      'click .FAQ__showHideButton': this.showHideFaq,
      'click .FAQ__list .title': this.showHideFaq,
      ...events,
    });
  }

  override fill(content?: string, status?: number): this {
    super.fill(content, status);
    this.$('.FAQ__showHideButton').attr('aria-expanded', 'false');
    for (const el of this.$('.module__manifesto').get()) this.own(new ManifestoView({ el }));
    return this;
  }

  /** Opens or closes the answer to one of the frequently asked questions. */
  showHideFaq(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const item = $(event.currentTarget).closest('li');
    const button = item.find('.FAQ__showHideButton').toggleClass('is--open');
    button.attr('aria-expanded', String(button.hasClass('is--open')));
    this.later(100, () => item.find('.paragraph__wrap').slideToggle());
    this.later(200, () => item.find('p').toggleClass('is--open'));
  }

  /**
   * Scrolls to the element that the "#" part of the address names. Waits a second, until the page has its final height.
   */
  pageReadyScroll(): void {
    this.later(1000, () => this.navigationTo(location.hash.slice(1)));
  }

  /** Scrolls to the element with this id. */
  navigationTo(hash: string): void {
    const target = hash && this.$(`#${$.escapeSelector(hash)}`)[0];
    if (target) scrollPageTo(target, 20);
  }

  navigationToNavLink(slug: string): void {
    this.navLinksComponent?.navigationTo(slug);
  }

  override onPageCreate(): void {
    this.renderAskAvetFloatWidget();
    this.renderNavLinks();
  }

  override onExit(): void {
    this.emptyAskAVetFloatWidget();
    this.emptyNavLinksComponent();
  }

  renderAskAvetFloatWidget(): void {
    if (this.askAvetFloatWidget === false) return;
    this.askAVetFloatWidgetComponent = new AskAVetFloatWidget({ startClosed: false });
    this.askAVetFloatWidgetComponent.render();
  }

  emptyAskAVetFloatWidget(): void {
    this.askAVetFloatWidgetComponent?.empty();
    this.askAVetFloatWidgetComponent = undefined;
  }

  renderNavLinks(): void {
    if (this.navLinksMenu === false) return;
    this.emptyNavLinksComponent();
    this.navLinksComponent = this.own(
      new NavLinksComponent({ container: this.el, navLinks: this.navLinks }),
    ).render();
  }

  emptyNavLinksComponent(): void {
    this.navLinksComponent?.remove();
    this.navLinksComponent = undefined;
  }
}
