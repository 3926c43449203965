import $ from 'jquery';
import { PageView } from '@/lib/PageView';
import { sendSearch } from '@/shared/utils/openSearch';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { SeoManager } from '@/util/SeoManager';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import content from './notFound.html?template';
import { articles, questions } from './samples';
import './notFound.scss';

/** Says that a page isn't there, and where to go on. */
export class NotFoundView extends PageView {
  /** Fills the content region that it is given; without one, it is a whole page. */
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
      // The banners that the missing page waited for won't come.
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
