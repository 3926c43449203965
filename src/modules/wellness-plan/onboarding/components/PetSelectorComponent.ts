import { type Attributes, ViewWith } from '@/lib/framework';
import type { PetsCollection } from '@/shared/collections/PetsCollection';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import petBadges from '../../shared/petBadges.html?template';
import newPet from './newPet.html?template';
import '../../shared/petBadges.scss';

interface Options {
  el: HTMLElement | JQuery;
  collection: PetsCollection;
  /** The number of pets that the plan covers. */
  maxPets: number;
  onFieldChange(): void;
  onNewPetClick(): void;
}

const words = ['empty', 'one'];

/** The owner's pets, of which the owner chooses as many as the plan covers. */
export class PetSelectorComponent extends ViewWith<Options> {
  declare collection: PetsCollection;

  override preinitialize(): void {
    this.events = { 'click .e-pet': this.toggle, 'click .e-new-pet': () => this.options.onNewPetClick() };
  }

  override render(): this {
    const { getAvatar } = ImgCacheManager;
    const { length } = this.collection;
    this.$el
      .addClass('petBadges')
      .html(petBadges({ pets: this.collection.toJSON(), getAvatar, kind: 'normal' }))
      .append(newPet({ count: words[length] ?? 'many' }));
    return this;
  }

  private toggle({ currentTarget }: JQuery.TriggeredEvent): void {
    const isActive = currentTarget.classList.contains('active');
    if (!isActive && this.isValid()) return;
    currentTarget.classList.toggle('active', !isActive);
    currentTarget.setAttribute('aria-pressed', String(!isActive));
    this.$('.e-pet').attr('aria-disabled', null);
    if (this.isValid()) this.$('.e-pet:not(.active)').attr('aria-disabled', 'true');
    this.options.onFieldChange();
  }

  isValid(): boolean {
    return this.$('.active').length === this.options.maxPets;
  }

  /** Returns the chosen pets in the order of the list, not in the order of the taps. */
  getFieldValue(): { selectedPets: Attributes[] } {
    const ids = this.$('.active')
      .get()
      .map((badge) => badge.dataset.id!);
    return { selectedPets: ids.map((id) => this.collection.get(id)!.toJSON()) };
  }
}
