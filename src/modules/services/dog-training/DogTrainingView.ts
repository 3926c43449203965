import type { Section } from '../shared/SectionsView';
import { callStores, ServiceView, storesSection } from '../shared/ServiceView';
import content from './dogTraining.json';

const [hero, whyUs, ...others] = content as Section[];

export class DogTrainingView extends ServiceView {
  sections = [hero!, whyUs!, storesSection(), ...others];
  override callRequest = callStores('dog-training', 'book-dog-training-appointment');
}
