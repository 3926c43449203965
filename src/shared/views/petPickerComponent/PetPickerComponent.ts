import $ from 'jquery';
import { ViewWith } from '@/lib/framework';
import type { PetsCollection } from '@/shared/collections/PetsCollection';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { PetManager } from '@/util/PetManager';
import picker from './petPicker.html?template';
import './petPicker.scss';

interface Options {
  el: HTMLElement | JQuery;
  collection: PetsCollection;
  title: string;
  /** Receives the id of the selected pet, or undefined if no pet is selected. */
  onSavePetPick(petId?: number): void;
  onSkipClick(): void;
}

/** Lets the owner select one of their pets. */
export class PetPickerComponent extends ViewWith<Options> {
  declare collection: PetsCollection;

  override preinitialize(): void {
    this.template = picker;
    this.events = {
      'click [role="checkbox"]': this.select,
      'click #save-pet-choose': this.savePick,
      'click .e-skip': this.skip,
    };
  }

  override render(): this {
    const pets = this.collection.map((pet) => {
      const { gender, neutered, birthday } = pet.attributes;
      const info = PetManager.getPetInfo({ gender, neutered, birthday }, false);
      return { ...pet.for_template(), info };
    });
    super.render({ title: this.options.title, pets });
    this.mark(readPendingQuestion().pet);
    return this;
  }

  select(event: JQuery.TriggeredEvent): void {
    this.mark($(event.currentTarget).data('id'));
  }

  private mark(petId?: number | null): void {
    for (const item of this.$('[role="checkbox"]')) {
      const isSelected = Number(item.dataset.id) === petId;
      item.classList.toggle('active', isSelected);
      item.setAttribute('aria-checked', String(isSelected));
    }
  }

  savePick(): void {
    this.options.onSavePetPick(this.$('[role="checkbox"].active').data('id'));
  }

  skip(event: JQuery.Event): void {
    event.preventDefault();
    this.options.onSkipClick();
  }
}
