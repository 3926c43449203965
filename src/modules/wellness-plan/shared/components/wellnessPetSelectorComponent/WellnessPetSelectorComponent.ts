import $ from 'jquery';
import { View } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import petBadges from '../../petBadges.html?template';
import type { WellnessPetCollection } from '../../WellnessPetCollection';
import type { WellnessPetModel } from '../../WellnessPetModel';
import '../../petBadges.scss';

interface Options {
  el: HTMLElement | JQuery;
  collection: WellnessPetCollection;
  onPetSelect(pet: WellnessPetModel): void;
}

/** The covered pets, of which exactly one is chosen. At the start it is the first. */
export class WellnessPetSelectorComponent extends View<WellnessPetModel> {
  declare collection: WellnessPetCollection;
  private onPetSelect: Options['onPetSelect'];

  constructor({ el, collection, onPetSelect }: Options) {
    super({ el, collection });
    this.onPetSelect = onPetSelect;
  }

  override preinitialize(): void {
    this.events = {
      'click .e-pet': ({ currentTarget }: JQuery.TriggeredEvent) => this.selectPet(currentTarget),
    };
  }

  override render(): this {
    const { getAvatar } = ImgCacheManager;
    this.$el.html(petBadges({ pets: this.collection.toJSON(), getAvatar, kind: 'big' }));
    const first = this.$('.e-pet')[0];
    if (first) this.selectPet(first);
    return this;
  }

  selectPet(badge: HTMLElement): void {
    this.$('.e-pet').removeClass('active').attr('aria-pressed', 'false');
    $(badge).addClass('active').attr('aria-pressed', 'true');
    this.onPetSelect(this.collection.get(badge.dataset.id!)!);
  }
}
