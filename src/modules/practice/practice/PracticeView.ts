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

/** Practices whose place the map service knows by name; the others are found by their address. */
const placeIds: Record<string, string> = { 1: PRACTICE_1_PLACE, 2: PRACTICE_2_PLACE };
/** It comes to its patients. */
const withoutPlace = 3;

/** A veterinary practice: who works there, where and when, and the way to belong to it. */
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
    // Joining is for owners: an expert would leave the practice that they work at.
    const isExpert = UserManager.isExpert();
    const websiteAddress = webAddress(website);
    this.fill(page({ ...this.model.for_template(), entryPage, websiteAddress, isExpert }));
    if (this.model.get('id') !== withoutPlace) {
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

  /** A practice that can't be placed has no map. */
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

/** The address of a website as a practice typed it, with or without "https://"; nothing for what isn't one. */
function webAddress(typed = ''): string {
  const address = /^[a-z][a-z\d+.-]*:/i.test(typed) ? typed : `https://${typed}`;
  return typed && /^https?:\/\//i.test(address) ? address : '';
}
