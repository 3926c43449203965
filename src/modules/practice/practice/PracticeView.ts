import { config } from '@/config';
import { PageView } from '@/lib/PageView';
import { PracticeService } from '@/modules/practice/shared/PracticeService';
import type { PracticeModel } from '@/shared/models/PracticeModel';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { LoggerManager } from '@/util/LoggerManager';
import { SeoManager } from '@/util/SeoManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import placeWindow from './placeWindow.html?template';
import page from './practice.html?template';
import './practice.scss';

const { MAP_SEARCH_URL, PRACTICE_1_PLACE, PRACTICE_2_PLACE } = config.constants;

/**
 * The ids that the map service has for some practices, by the id of the practice. Other practices are found by their
 * address.
 */
const placeIds: Record<string, string> = { 1: PRACTICE_1_PLACE, 2: PRACTICE_2_PLACE };
/** The id of a practice that visits its patients at home, so it has no place on a map. */
const mobilePractice = 3;

/** The page of a veterinary practice, with its vets, address and opening hours. Owners can join the practice here. */
export class PracticeView extends PageView<PracticeModel> {
  override preinitialize(): void {
    this.events = { 'submit .e-connect': this.connect };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.model.fetch()))) return;
    const { name, info, website } = this.model.attributes;
    SeoManager.setTitle(name);
    SeoManager.setDescription(info);
    const entryPage = AskAVetNavigationHelper.getEntryPage();
    // Only owners can join a practice. If experts did, they would leave the practice where they work.
    const isExpert = UserManager.isExpert();
    const websiteAddress = webAddress(website);
    this.fill(page({ ...this.model.for_template(), entryPage, websiteAddress, isExpert }));
    if (this.model.get('id') !== mobilePractice) {
      this.drawMap().catch((failure) => failure instanceof Error && LoggerManager.send(failure));
    }
  }

  connect(event: JQuery.TriggeredEvent): Promise<void> {
    const { id, name } = this.model.attributes;
    return sendForm(event, {
      send: () => PracticeService.join({ id, name }),
      done: PracticeService.openNextSteps,
    });
  }

  /** Shows a map with the practice. If its place can't be found, the map stays hidden. */
  private async drawMap(): Promise<void> {
    const { id, name, address } = this.model.attributes;
    const maps = await this.when(import('@/platform/maps'));
    const place = await this.when(maps.findPlace({ id: placeIds[id], address }));
    if (!place) return;
    const area = this.$('.practice__map').prop('hidden', false);
    const roads = this.own(maps.drawMap(area[0]!, place, { isStill: true }));
    const link = `${MAP_SEARCH_URL}?q=${encodeURIComponent(place.address)}`;
    maps.markPlace(roads, place, name, placeWindow({ name, address: place.address, link }));
  }
}

/**
 * Returns the address of a practice's website, which may be typed without "https://". Returns an empty string if the
 * text can't be a web address.
 */
function webAddress(typed = ''): string {
  const address = /^[a-z][a-z\d+.-]*:/i.test(typed) ? typed : `https://${typed}`;
  return typed && /^https?:\/\//i.test(address) ? address : '';
}
