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

/** The list of all consultations of an owner or an expert, the open ones first. */
export class ConsultationsView extends PageView {
  private request?: JQueryXHR;
  /** Undefined until the page is drawn. */
  private finished?: FinishedConsultationsView;

  override preinitialize(): void {
    this.events = {
      'input .e-input-search': this.searchConsultation,
      'submit form': this.preventFormSubmit,
    };
  }

  /**
   * Loads the lists: at first, when people come back, and after each new message. A new call cancels the request of the
   * last one.
   */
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

  /**
   * Loads the lists again and returns whether that worked. The old lists stay on the page meanwhile, and after a failure.
   */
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

  /** Shows only the consultations whose title contains the text of the search box. */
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

  /** `NotificationManager` also calls this when a message arrives while the list is on screen. */
  override onEnter(): void {
    this.load();
  }
}
