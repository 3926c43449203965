import type { Map as RoadMap } from 'leaflet';
import { VetsPracticesCollection } from '@/shared/collections/VetsPracticesCollection';
import type { VetPracticeModel } from '@/shared/models/VetPracticeModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { LoggerManager } from '@/util/LoggerManager';
import { FormError, sendForm } from '@/views/forms';
import { FoundPracticesView } from './FoundPracticesView';
import { FoundPracticeView } from './FoundPracticeView';
import placeWindow from './placeWindow.html?template';
import head from './searchHead.html?template';

/** The page on which owners search for their vet. It shows the results in a list and on a map. */
export class SearchPracticesView extends FoundPracticesView<VetPracticeModel> {
  protected override list: VetsPracticesCollection;
  protected override head = head;
  private roads?: RoadMap;
  /** For each practice on the map, the function that opens its info window. */
  private windows = new Map<VetPracticeModel, () => void>();

  constructor({ query }: { query: string }) {
    super();
    this.query = query;
    this.list = new VetsPracticesCollection({ query });
    this.listenTo(this.list, 'locate', this.locate);
    this.onRemove(() => this.roads?.remove());
  }

  override preinitialize(): void {
    super.preinitialize();
    this.events = { ...(this.events as object), 'submit .practiceSearchForm': this.search };
  }

  search(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ query }) => {
        if (!query) throw new FormError('Please type at least one search term');
        AnalyticsManager.changePage(`/practices/search/?query=${encodeURIComponent(query)}`);
        this.query = query;
        this.list.query = query;
        await this.list.fetch();
      },
    });
  }

  protected override showPractices(): void {
    this.$('.foundPractices__list')
      .addClass('list')
      .html('')
      .append(this.renderItems(this.list, FoundPracticeView));
    this.drawMap().catch((failure) => LoggerManager.send(failure));
  }

  private async drawMap(): Promise<void> {
    const maps = await this.when(import('@/platform/maps'));
    this.roads?.remove();
    this.roads = undefined;
    this.windows.clear();
    const located = this.list.filter((practice) => placeOf(practice).every(Boolean));
    const area = this.$('.foundPractices__map').prop('hidden', !located.length);
    for (const practice of located) {
      const [latitude, longitude] = placeOf(practice);
      const point = { latitude, longitude };
      this.roads ??= maps.drawMap(area[0]!, point);
      const data = practice.for_template();
      this.windows.set(practice, maps.markPlace(this.roads, point, data['title'], placeWindow(data)));
    }
  }

  private locate(practice: VetPracticeModel): void {
    const open = this.windows.get(practice);
    if (!open) return;
    this.$('.foundPractices__map')[0]!.scrollIntoView({ block: 'nearest' });
    open();
  }
}

const placeOf = (practice: VetPracticeModel): [number, number] => [
  Number(practice.get('latitude')),
  Number(practice.get('longitude')),
];
