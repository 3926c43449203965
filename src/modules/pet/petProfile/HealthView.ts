import Tab from 'bootstrap/js/dist/tab';
import { Brindlo } from '@/brindlo';
import { type ViewOptions, ViewWith } from '@/lib/framework';
import { healthTabs } from '@/modules/medical/shared/healthTabs';
import type { PetModel } from '@/shared/models/PetModel';
import { TokenManager } from '@/tokenmanager';
import { PetManager } from '@/util/PetManager';
import { UrlManager } from '@/util/UrlManager';
import block from './healthTemplate.html?template';

interface HealthOptions extends ViewOptions<PetModel> {
  isPublic: boolean;
  /** The tab that is open at first. The default is "medicalhistory" for a pet that a practice knows, else "reminders". */
  openTab?: string;
}

/**
 * A pet's latest health records, with a tab for each kind. The refresh button loads the pet again, and triggers "refresh"
 * with this request.
 */
export class HealthView extends ViewWith<HealthOptions, PetModel> {
  openTab: string;
  private readonly isConnected: boolean;

  constructor(options: HealthOptions) {
    super(options);
    this.isConnected = Boolean(this.model.get('vet_data_id'));
    this.openTab = options.openTab ?? (this.isConnected ? 'medicalhistory' : 'reminders');
  }

  override preinitialize(): void {
    this.events = { 'click .refresh': this.refresh, 'submit .practiceSearch': this.searchPractice };
  }

  override initialize(): void {
    this.el.addEventListener('shown.bs.tab', () => this.showTab());
  }

  override render(): this {
    const { cid, openTab, isConnected } = this;
    const { id, summary } = this.model.attributes;
    const { isPublic } = this.options;
    this.$el.html(block({ cid, id, summary, tabs: healthTabs, openTab, isPublic, isConnected }));
    this.startTabs();
    if (this.options.openTab) this.showTab();
    else this.uncoverTab();
    return this;
  }

  /** Creates the widget of every tab at once. A tab without its widget can't be reached by the arrow keys. */
  private startTabs(): void {
    const widgets = this.$('[role="tab"]')
      .get()
      .map((tab) => Tab.getOrCreateInstance(tab));
    this.onRemove(() => {
      for (const widget of widgets) widget.dispose();
    });
  }

  private get $tab(): JQuery {
    return this.$('.active[role="tab"]');
  }

  private showTab(): void {
    this.openTab = this.$tab.data('name');
    this.$('.petHealth__title').text(this.$tab.text());
    this.uncoverTab();
  }

  /** Scrolls the row of tabs until the open tab is in its middle: on a narrow window the row is wider than the page. */
  private uncoverTab(): void {
    const tab = this.$tab[0]!;
    const row = tab.parentElement!;
    row.scrollLeft = tab.offsetLeft - (row.clientWidth - tab.offsetWidth) / 2;
  }

  private refresh(): void {
    PetManager.cleanPetRelatedCache(this.model.id);
    const data = { refresh: 'true', access_token: TokenManager.getToken() };
    const request = this.model.fetch({ cache: false, data, error: Brindlo.ajaxErrorCallback });
    this.trigger('refresh', request);
  }

  private searchPractice(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const query = String(this.$(event.target).find('input').val()).trim();
    app.navigate(UrlManager.addParamsToUrl('/practices/search/', { query }));
  }
}
