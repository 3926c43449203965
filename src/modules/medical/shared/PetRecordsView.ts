import type { PetRecords } from '@/collections/petRecords';
import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { PetManager } from '@/util/PetManager';
import { addMore } from '@/views/partFailure';
import { type HealthTab, healthTabs } from './healthTabs';
import items from './recordItems.html?template';
import list from './recordList.html?template';
import './records.scss';

interface PetRecordsOptions {
  collection: PetRecords;
  /** The records' name among the `healthTabs`. */
  name: string;
  /** How the names of the page's phrases begin. */
  phrases: string;
  /** The list element's own class. */
  hook: string;
  /** The address and text of the list's first item, which adds a record. */
  addition?: { href: string; text: string };
}

/**
 * The page with all of a pet's records of one kind, ten at a time:
 * `new PetRecordsView({ collection: new Reminders(id), name: 'reminders', … })`
 */
export class PetRecordsView extends PageView {
  declare collection: PetRecords;
  private readonly tab: HealthTab;

  constructor(private readonly options: PetRecordsOptions) {
    super({ collection: options.collection });
    this.tab = healthTabs.find(({ name }) => name === options.name)!;
  }

  override preinitialize(): void {
    this.events = { 'click .show-more-items': this.showMore, 'click .refresh': this.refresh };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.fetchPage(1)))) return;
    const { collection, options, tab } = this;
    this.fill(list({ ...options, pet: collection.id, items: this.drawItems(), tab: tab.name }));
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
      const path = `/pet/${this.tab.list.replace('_', '')}/`;
      AnalyticsManager.changePage(`${path}?id=${encodeURIComponent(id)}&page=${page + 1}`);
      if (!(await this.hasLoaded(this.fetchPage(page + 1)))) return;
      const added = this.$('.petRecords').append(this.drawItems()).children().slice(-this.collection.length);
      this.offerMore();
      // The button may be gone: whoever uses the keyboard goes on with the first new record.
      added.first().find('a').trigger('focus');
      this.announce();
    });
  }

  /** Has the service get what is new from the practice, and begins the list anew. */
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
