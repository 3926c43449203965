import { ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { PetsCollection } from '@/shared/collections/PetsCollection';
import type { CartLine } from '@/shared/models/CartModel';
import { PetModel } from '@/shared/models/PetModel';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import type { RelatedVetsCollection } from '../../collections/RelatedVetsCollection';
import type { RelatedVetModel } from '../../models/RelatedVetModel';
import { isServedType } from '../../prescriptionForm';
import { PetFormModal } from '../petFormModal/PetFormModal';
import { SelectComponent } from '../selectComponent/SelectComponent';
import { VetFormModal } from '../vetFormModal/VetFormModal';
import selectors from './selectorsItem.html?template';

/** The pet that needs a prescription product, and the vet who has prescribed it. */
export interface Choices {
  pet?: PetModel;
  vet?: RelatedVetModel;
}

interface Options {
  line: CartLine;
  pets: PetsCollection;
  vets: RelatedVetsCollection;
  /** The present selection. The view writes new selections into this object, where the page reads them. */
  choices: Choices;
}

/** The two lists of a prescription product, from which customers select a pet and a vet. */
export class SelectorsItemComponent extends ViewWith<Options> {
  private petSelect!: SelectComponent<PetModel>;
  private vetSelect!: SelectComponent<RelatedVetModel>;

  override preinitialize(): void {
    this.className = 'fields';
    this.template = selectors;
  }

  override render(): this {
    super.render();
    const { line, pets, vets, choices } = this.options;
    this.petSelect = this.own(
      new SelectComponent<PetModel>({
        items: pets,
        selectorType: 'Pet',
        id: `tessaron_form_pet-${line.id}`,
        selected: choices.pet,
        failure: t('partFailure.pets'),
        whyNot: (pet) =>
          isServedType(pet.get('pet_type')?.name) ? undefined : t('shop.checkout.prescription.dogs-and-cats'),
        onSelectItem: (pet) => this.onSelectPet(pet),
        onAddItem: () => this.openPetForm(new PetModel()),
      }),
    );
    this.vetSelect = this.own(
      new SelectComponent<RelatedVetModel>({
        items: vets,
        selectorType: 'Vet',
        id: `tessaron_form_vet-${line.id}`,
        selected: choices.vet,
        failure: t('shop.checkout.prescription.vets-failed'),
        onSelectItem: (vet) => this.takeVet(vet),
        onAddItem: () => this.onAddNewVet(),
      }),
    );
    this.$('.e-pet').append(this.petSelect.render().el);
    this.$('.e-vet').append(this.vetSelect.render().el);
    return this;
  }

  /** Returns an error message for each selection that is missing, by the name of its field. */
  validate(): Record<string, string> {
    const { line, choices } = this.options;
    return {
      ...(!choices.pet && { [`pet-${line.id}`]: t('vet-modal.pet-required') }),
      ...(!choices.vet && { [`vet-${line.id}`]: t('vet-modal.vet-required') }),
    };
  }

  /**
   * Selects a pet, and opens its form so that the owner can add data that the pharmacy needs. The pet stays selected if
   * the owner closes the form.
   */
  private onSelectPet(pet: PetModel): void {
    this.takePet(pet);
    this.openPetForm(pet);
  }

  private openPetForm(pet: PetModel): void {
    const { pets, choices } = this.options;
    const chosen = choices.pet;
    PetFormModal.open({
      pet,
      onSave: () => {
        const saved = pets.add(pet);
        // The customer may have closed the dialog and chosen another pet while this one was being saved.
        if (choices.pet === chosen) this.takePet(saved);
      },
      // An error message asks customers to check whether the pet was saved, so the list has to be up to date.
      onUnsure: () => pets.fetch(),
    }).catch((failure) => ErrorManager.renderErrors(metaOf(failure)));
  }

  private onAddNewVet(): void {
    const { line, vets, choices } = this.options;
    const chosen = choices.vet;
    new VetFormModal({
      isFood: !!line.is_rx_food,
      onSave: async (vet) => {
        const saved = await vets.addFavorite(vet);
        if (choices.vet === chosen) this.takeVet(saved);
      },
    }).show();
  }

  private takePet(pet: PetModel): void {
    ErrorManager.clearErrors();
    this.options.choices.pet = pet;
    this.petSelect.setItemModel(pet);
  }

  private takeVet(vet: RelatedVetModel): void {
    ErrorManager.clearErrors();
    this.options.choices.vet = vet;
    this.vetSelect.setItemModel(vet);
  }
}
