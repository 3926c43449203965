import type { Breeds } from '@/collections/breeds';
import { PetTypes } from '@/collections/petTypes';
import { TextAreaTagComponentView } from '@/components/textAreaTagComponent/textAreaTagComponent';
import { dateToString, getValidDate } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { mayBeDone } from '@/lib/requests';
import type { PetModel } from '@/shared/models/PetModel';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { PetManager } from '@/util/PetManager';
import { BreedFields, breedsOf } from '@/views/BreedFields';
import { sendForm } from '@/views/forms';
import { AllergiesCollection } from '../../collections/AllergiesCollection';
import { ConditionsCollection } from '../../collections/ConditionsCollection';
import { MedicationsCollection } from '../../collections/MedicationsCollection';
import { isServedType } from '../../prescriptionForm';
import form from './petFormModal.html?template';

interface Data {
  pet: PetModel;
  /** Called after saving. `pet` then contains the saved data. */
  onSave(): void;
  /** Called when the pet may have been saved although the response got lost. */
  onUnsure(): void;
}

const maxWeight = 9999.99;

const medicalLists = {
  pet_conditions: ConditionsCollection,
  allergies: AllergiesCollection,
  medications: MedicationsCollection,
};
type ListName = keyof typeof medicalLists;

/**
 * A dialog with the data that the pharmacy needs about a pet. Owners add a new pet here, or complete an existing one.
 */
export class PetFormModal extends ModalComponent<Data & { types: Attributes[]; breeds: Breeds }> {
  private tags!: Record<ListName, TextAreaTagComponentView>;

  /**
   * Loads the pet types and breeds, and then opens the dialog. If the customer has left the page in the meantime, the
   * dialog doesn't open.
   */
  static async open(data: Data): Promise<void> {
    const page = activePage[0];
    const types = new PetTypes();
    const type = data.pet.get('pet_type')?.id;
    const [breeds] = await whileLoading(Promise.all([breedsOf(type), types.fetch()]));
    const offered = types.toJSON().filter(({ name }: Attributes) => isServedType(name));
    if (page === activePage[0]) new PetFormModal({ ...data, types: offered, breeds }).show();
  }

  override preinitialize(): void {
    this.modalId = '#rx__addPet';
    this.template = form;
    this.events = { 'submit form': this.save };
  }

  override htmlData(): object {
    const { pet, types } = this.data;
    const [year, month] = (pet.get('birthday') || '').split('-');
    return { pet: pet.attributes, types, year, month };
  }

  override render(): this {
    super.render();
    this.own(new BreedFields({ el: this.$('form'), breeds: this.data.breeds }));
    this.tags = {
      pet_conditions: this.tagBox('pet_conditions', t('shop.checkout.prescription.petmodal.condition-input')),
      allergies: this.tagBox('allergies', t('shop.checkout.prescription.petmodal.allergies-input')),
      medications: this.tagBox('medications', t('shop.checkout.prescription.petmodal.medication-input')),
    };
    return this;
  }

  private tagBox(name: ListName, inputPlaceholder: string): TextAreaTagComponentView {
    const Entries = medicalLists[name];
    return this.own(
      new TextAreaTagComponentView({
        el: this.$(`.e-${name}`),
        collection: new Entries(this.data.pet.get(name) ?? []),
        suggestions: new Entries(),
        inputPlaceholder,
        saveNewTags: true,
      }),
    );
  }

  private save(event: JQuery.TriggeredEvent): Promise<void> {
    const { pet, onSave, onUnsure } = this.data;
    return sendForm(event, {
      check: (fields) => this.errorsOf(fields),
      send: async (fields) => {
        const saving = pet.save(await this.requestOf(fields)) as JQueryXHR;
        saving.fail((failure: JQueryXHR) => mayBeDone(failure) && onUnsure());
        const { data } = await saving;
        pet.set(data);
        onSave();
        await PetManager.refreshAfterChange(data.id);
      },
      done: () => this.hide(),
    });
  }

  private errorsOf(fields: Attributes): Record<string, string | false> {
    const { year, month, weight, name, pet_type } = fields;
    return {
      year: !year && t('pet-modal.errors.year-empty'),
      birthday:
        (month === '-1' && t('pet-modal.errors.month-empty')) ||
        (this.birthdayOf(fields) > new Date() && t('pet-profile-edit.error.future-birthdate')),
      weight:
        (!weight && t('pet-modal.errors.weight-empty')) ||
        (Number(weight) > maxWeight && t('pet-modal.errors.weight-too-high')),
      name: !name.trim() && t('pet-modal.errors.name-empty'),
      petType: pet_type === '-1' && t('pet-modal.errors.type-empty'),
    };
  }

  /**
   * Returns the birthday. The form asks only for month and year, so the day stays as it was. If the month is too short
   * for that day, returns the last day of the month.
   */
  private birthdayOf({ year, month }: Attributes): Date {
    const day = this.data.pet.birthdateDay() ?? 1;
    return getValidDate(year, month, day) || new Date(Number(year), Number(month), 0);
  }

  private async requestOf(fields: Attributes): Promise<Attributes> {
    const { name, pet_type, breed, custom_breed, weight, gender } = fields;
    const { pet_conditions, allergies, medications } = this.tags;
    return {
      name,
      birthday: dateToString(this.birthdayOf(fields)),
      pet_type,
      breed: breed || -1,
      pet_conditions: await pet_conditions.settle(),
      allergies: await allergies.settle(),
      medications: await medications.settle(),
      weight,
      ...(custom_breed && !breed && { custom_breed }),
      ...(gender !== '-1' && { gender }),
    };
  }
}
