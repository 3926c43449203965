import $ from 'jquery';
import { type Attributes, ViewWith } from '@/lib/framework';
import { QuestionnaireAgeFormComponent } from '@/shared/views/questionnaireAgeFormComponent/QuestionnaireAgeFormComponent';
import { QuestionnaireBreedWeightFormComponent } from '@/shared/views/questionnaireBreedWeightFormComponent/QuestionnaireBreedWeightFormComponent';
import { idOf } from '../models/OnboardingQuestionnaireModel';
import template from './editPetInfoForm.html?template';

interface Options {
  el: HTMLElement | JQuery;
  pet: Attributes;
  onFieldChange(): void;
}

/** The form that asks for everything about a pet on one page. */
export class EditPetInfoFormComponent extends ViewWith<Options> {
  private age!: QuestionnaireAgeFormComponent;
  private breed!: QuestionnaireBreedWeightFormComponent;

  override preinitialize(): void {
    this.events = {
      'input .e-name': () => this.options.onFieldChange(),
      'change .e-type': () => this.askBreed({ weight: this.breed.getFieldValue()?.weight }),
    };
  }

  override render(): this {
    const { onFieldChange, pet } = this.options;
    this.$el.html(template({ pet, type: idOf(pet.pet_type) }));
    const el = this.$('.e-age');
    this.age = this.own(
      new QuestionnaireAgeFormComponent({ el, onFieldChange, birthday: pet.birthday }),
    ).render();
    this.askBreed({ breed: pet.breed?.name, weight: pet.weight });
    return this;
  }

  /** Replaces the breed and weight fields, because every pet type has its own breeds. */
  private askBreed(known: { breed?: string; weight?: number | string }): void {
    const { onFieldChange } = this.options;
    this.breed?.remove();
    const el = $('<div>').appendTo(this.$('.e-breed'));
    const petTypeId = String(this.$('.e-type').val());
    this.breed = this.own(
      new QuestionnaireBreedWeightFormComponent({ el, petTypeId, onFieldChange, ...known }),
    ).render();
    onFieldChange();
  }

  private value(name: string): string | null {
    return this.$(name).val() as string | null;
  }

  isValid(): boolean {
    return !!this.value('.e-name')?.trim() && this.breed.isValid() && this.age.isValid();
  }

  getFieldValue(): Attributes {
    const { breedId, weight } = this.breed.getFieldValue()!;
    return {
      name: this.value('.e-name'),
      pet_type: this.value('.e-type'),
      breed: breedId,
      weight,
      gender: this.value('.e-gender'),
      neutered: this.value('.e-neutered'),
      ...this.age.getFieldValue(),
    };
  }
}
