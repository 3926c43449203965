import type { Section } from '../shared/SectionsView';
import { callStores, ServiceView, storesSection } from '../shared/ServiceView';
import content from './dayCare.json';

const [hero, whyUs, ...others] = content as Section[];

export class DayCareView extends ServiceView {
  sections = [hero!, whyUs!, storesSection(), ...others];
  override callRequest = callStores('day-care', 'book-day-care-appointment', {
    name: 'Daycare',
    category: 'Click to View',
    value: 1,
  });
}
