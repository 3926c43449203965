import { PetRecords } from '@/collections/petRecords';
import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { PetManager } from '@/util/PetManager';
import { addMore } from '@/views/partFailure';
import { type HealthTab, healthTabs } from './healthTabs';
import items from './recordItems.html?template';
import list from './recordList.html?template';
import './records.scss';

/** The page with all of a pet's records of one kind, ten at a time: `new PetRecordsView(id, 'reminders')`. */
export class PetRecordsView extends PageView {
  declare collection: PetRecords;
  private readonly tab: HealthTab;

  /** `name` is the `name` of one of the `healthTabs`. */
  constructor(pet: string | number, name: string) {
    const tab = healthTabs.find((one) => one.name === name)!;
    super({ collection: new PetRecords(pet, tab.path) });
    this.tab = tab;
  }

  override preinitialize(): void {
    this.events = { 'click .show-more-items': this.showMore, 'click .refresh': this.refresh };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.fetchPage(1)))) return;
    const { collection, tab } = this;
    const pet = encodeURIComponent(collection.id);
    const addition = tab.addition?.(pet);
    this.fill(list({ ...tab, collection, pet, addition, items: this.drawItems() }));
    this.offerMore();
  }

  private fetchPage(page: number): Promise<void> {
    return this.collection.fetchPage(page);
  }

  private drawItems(): string {
    const { entry, page } = this.tab;
    return items({
      page,
      entries: this.collection.map(({ id, attributes }) => ({ id, ...entry(attributes) })),
    });
  }

  private offerMore(): void {
    this.$('.pager').prop('hidden', !this.collection.hasMore);
  }

  showMore(): Promise<void> {
    return addMore(this.$('.show-more-items'), async () => {
      const { id, page } = this.collection;
      AnalyticsManager.changePage(`/pet/${this.tab.path}/?id=${encodeURIComponent(id)}&page=${page + 1}`);
      if (!(await this.hasLoaded(this.fetchPage(page + 1)))) return;
      const added = this.$('.petRecords').append(this.drawItems()).children().slice(-this.collection.length);
      this.offerMore();
      // The button is hidden after the last page, so keyboard users continue at the first new record.
      added.first().find('a').trigger('focus');
      this.announce();
    });
  }

  /** Asks Brindlo's own API to get new records from the practice, and then loads the list again. */
  async refresh(): Promise<void> {
    const { id } = this.collection;
    const request = send(
      api`/api/pets/${id}.json`,
      { refresh: 'true' },
      { method: 'GET', stale: PetManager.addressesWith(id) },
    );
    if (await this.hasLoaded(request)) await this.load();
  }
}
