import { config } from '@/config';
import type { ApiCollection, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Template } from '@/lib/template';
import { offerAgain } from '@/views/partFailure';
import { InviteVetModal } from '../shared/InviteVetModal';
import noPractices from './noPractices.html?template';
import page from './searchPractices.html?template';
import './searchPractices.scss';

/**
 * The base of pages that offer practices to an owner. If there are none, the owner can invite a vet. A subclass loads
 * and shows the practices.
 */
export abstract class FoundPracticesView<M extends Model = Model> extends PageView {
  protected abstract list: ApiCollection<M>;
  /** The template of the part above the practices. */
  protected abstract head: Template;
  protected query = '';

  override preinitialize(): void {
    this.events = { 'click #practice-search-invite': () => new InviteVetModal().show() };
  }

  /** Shows the practices in `list`. Called only if there are any. */
  protected abstract showPractices(): void;

  override renderPage(): this {
    offerAgain(this, this.list, t('practices-search.failure'));
    this.listenTo(this.list, 'sync', this.showResults);
    return super.renderPage();
  }

  override load(): void {
    const { query } = this;
    this.fill(page({ head: this.head({ query }), email: config.constants.INFO_EMAIL }));
    whileLoading(this.list.fetch()).catch(() => {});
  }

  protected showResults(): void {
    const hasFound = this.list.length > 0;
    this.$('.foundPractices').prop('hidden', !hasFound);
    this.$('.noPractices').html(hasFound ? '' : noPractices({ query: this.query }));
    if (hasFound) this.showPractices();
  }
}
