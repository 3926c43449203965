import { View, type ViewOptions } from '@/lib/framework';
import type { PetModel } from '@/shared/models/PetModel';
import item from '@/templates/pets/petsListItem.html?template';
import './pets.scss';

export interface PetItemOptions extends ViewOptions<PetModel> {
  isLargeProfile?: boolean;
}

/** A pet in a list: its picture and name, with a link to its profile. */
export class PetItemView extends View<PetModel> {
  isLargeProfile!: boolean;

  override preinitialize(): void {
    this.tagName = 'li';
    this.template = item;
  }

  override initialize({ isLargeProfile = false }: PetItemOptions): void {
    this.isLargeProfile = isLargeProfile;
  }

  override render(): this {
    return super.render({ ...this.model.for_template(), isLargeProfile: this.isLargeProfile });
  }
}
