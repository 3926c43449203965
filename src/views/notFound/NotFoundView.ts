import $ from 'jquery';
import { PageView } from '@/lib/PageView';
import { sendSearch } from '@/shared/utils/openSearch';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { SeoManager } from '@/util/SeoManager';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import content from './notFound.html?template';
import { articles, questions } from './samples';
import './notFound.scss';

/** Says that a page doesn't exist, and offers a search, articles and questions. */
export class NotFoundView extends PageView {
  /**
   * With a `region`, replaces the content of a page whose record doesn't exist. Without it, the view is a whole page.
   */
  constructor(private region?: JQuery) {
    super();
  }

  override preinitialize(): void {
    this.className = 'errorPage';
    this.events = { 'submit .e-search-form': this.search };
  }

  override renderPage(): this {
    const { region } = this;
    const markup = content({ articles, questions });
    if (region) {
      this.$el.attr('class', 'dataRoleContent__inner').html(markup);
      region.empty().append(this.$el);
      $(activePageId).find('[data-role="content"]').addClass('errorPage');
      // Removes the space that was reserved for the ads of the missing page.
      $('.ad-space:empty').removeClass('ad-space');
      SeoManager.setSeoMetaTags('404');
      SeoManager.setUnlistedTitle('404', this.el);
      SeoManager.setRobots('404');
    } else {
      this.open().fill(markup, 404);
    }
    const el = this.$('#askAVet');
    this.own(new AskAVetWidgetView({ el, medium: '404-page-widget', campaign: 'ask-a-vet' }));
    return this;
  }

  search(event: JQuery.TriggeredEvent): void {
    if (sendSearch(event)) AnalyticsManager.event('404-search', 'click', '');
  }
}
