import { View } from '@/lib/framework';
import vetCard from './vetCard.html?template';

/** A staff vet in a list. */
export class VetCard extends View {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'card qmkLanding__vet';
    this.template = vetCard;
  }
}
