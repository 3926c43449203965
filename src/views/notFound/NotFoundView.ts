import $ from 'jquery';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { SeoManager } from '@/util/SeoManager';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import content from './notFound.html?template';
import { articles, questions } from './samples';
import './notFound.scss';

/** Says that a page isn't there, and where to go on. */
export class NotFoundView extends PageView {
  override preinitialize(): void {
    this.className = 'errorPage';
    this.events = { 'submit .e-search-form': this.search };
  }

  /** Fills the given content region; without one, a whole page. */
  override renderPage(region?: JQuery): this {
    const markup = content({ articles, questions });
    if (region?.length) {
      this.$el.attr('class', 'dataRoleContent__inner').html(markup);
      region.empty().append(this.$el);
      $(activePageId).find('[data-role="content"]').addClass('errorPage');
      SeoManager.setSeoMetaTags('404');
      SeoManager.setRobots('404');
    } else {
      this.open().fill(markup, 404);
    }
    const el = this.$('#askAVet');
    this.own(new AskAVetWidgetView({ el, medium: '404-page-widget', campaign: 'ask-a-vet' }));
    return this;
  }

  search(event: JQuery.Event): void {
    event.preventDefault();
    ErrorManager.clearErrors();
    const text = String(this.$('.e-search-input').val());
    if (!text) {
      ErrorManager.renderModalError(t('search.error.empty'));
      return;
    }
    const query = encodeURIComponent(text).replaceAll('%20', ' ');
    app.navigate(`/search/?query=${query}`);
    AnalyticsManager.event('404-search', 'click', '');
  }
}
