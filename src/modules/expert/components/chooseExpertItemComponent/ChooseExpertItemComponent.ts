import { View } from '@/lib/framework';
import type { Avatareable } from '@/models/avatareable';
import item from './chooseExpertItem.html?template';

/** An expert in the list from which owners choose one. */
export class ChooseExpertItemComponent extends View<Avatareable> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = item;
  }
}
