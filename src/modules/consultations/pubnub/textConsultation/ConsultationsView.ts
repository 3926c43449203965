import { Brindlo } from '@/brindlo';
import { Threads } from '@/collections/threads';
import { config } from '@/config';
import { eventBus } from '@/lib/eventBus';
import { PageView } from '@/lib/PageView';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { UserManager } from '@/util/UserManager';
import { consultationItems } from './consultationItems';
import page from './consultationsTemplate.html?template';
import { FinishedConsultationsView } from './FinishedConsultationsView';
import openConsultations from './openConsultations.html?template';
import './consultations.scss';

/** All consultations of an owner or an expert, the open ones first. */
export class ConsultationsView extends PageView {
  private request?: JQueryXHR;
  /** There once the page has been drawn. */
  private finished?: FinishedConsultationsView;

  override preinitialize(): void {
    this.events = {
      'input .e-input-search': this.searchConsultation,
      'submit form': this.preventFormSubmit,
    };
  }

  /** At first, and anew whenever the page is shown again or a message has come: the latest wins. */
  override async load(): Promise<void> {
    if (!config.toggleConfig.ENABLE_CONSULTATIONS) {
      this.fill(page({ isAvailable: false }));
      return;
    }
    this.request?.abort();
    const active = new Threads();
    this.request = active.getActiveConsultations({ error: Brindlo.ajaxErrorCallback });
    const hasCome = await (this.finished ? this.refresh(this.request) : this.hasLoaded(this.request));
    if (!hasCome) return;
    if (!this.finished) this.draw();
    this.renderActiveConsultations(active);
  }

  /** The lists stay in use meanwhile, and when it fails. */
  private async refresh(request: JQueryXHR): Promise<boolean> {
    this.finished!.load();
    const $loading = this.$('.consultations__loading').addClass('active');
    try {
      await this.when(request);
      return true;
    } catch (failure) {
      eventBus.trigger('loadFailure', failure);
      return false;
    } finally {
      if (this.request === request) $loading.removeClass('active');
    }
  }

  private draw(): void {
    const isExpert = UserManager.isExpert();
    this.fill(page({ isAvailable: true, isExpert, entryPage: AskAVetNavigationHelper.getEntryPage() }));
    this.finished = this.own(new FinishedConsultationsView({ el: this.$('.finishedConsultations') }));
    this.listenTo(this.finished, 'drawn', this.searchConsultation);
    this.finished.load();
  }

  renderActiveConsultations(active: Threads): void {
    const items = consultationItems(active);
    this.$('.activeConsultations').html(openConsultations({ items, isExpert: UserManager.isExpert() }));
    this.searchConsultation();
  }

  /** Leaves the consultations whose title holds what stands in the search box. */
  searchConsultation(): void {
    const text = String(this.$('.e-input-search').val()).trim().toLowerCase();
    const items = this.$('[data-title]').get();
    for (const item of items) item.hidden = !item.dataset['title']!.includes(text);
    this.$('.consultations').toggleClass('consultations--searching', !!text);
    this.$('.consultations__noResults').prop('hidden', !text || items.some(({ hidden }) => !hidden));
  }

  preventFormSubmit(event: JQuery.Event): void {
    event.preventDefault();
  }

  /** Also when a message arrives while the list is on screen. */
  override onEnter(): void {
    this.load();
  }
}
