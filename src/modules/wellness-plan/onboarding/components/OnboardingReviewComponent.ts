import { getShortAge } from '@/lib/dates';
import { ViewWith } from '@/lib/framework';
import { UserManager } from '@/util/UserManager';
import { STEPS, OnboardingQuestionnaireModel as setup } from '../models/OnboardingQuestionnaireModel';
import { numberWord } from '../numberWord';
import template from './onboardingReview.html?template';

interface Options {
  el: HTMLElement | JQuery;
  /** Opens a step again, so that the member can change the answer. */
  onReviewEdit(step: number): void;
}

/** Lists all answers of the setup, which the member confirms or changes. */
export class OnboardingReviewComponent extends ViewWith<Options> {
  /** The answers on screen. The member confirms these, so they are sent even if the stored answers have changed. */
  private shown!: object;

  override preinitialize(): void {
    this.events = { 'click .e-edit-pet': this.editPet, 'click [data-step]': this.edit };
  }

  override render(): this {
    const { selectedPets = [], currentAddress = {}, ...record } = setup.read();
    const pets = selectedPets.map((pet) => ({ ...pet, age: pet.birthday && getShortAge(pet.birthday) }));
    const user = UserManager.getUser();
    this.shown = setup.getSetupData();
    this.$el.html(template({ ...record, pets, address: currentAddress, user, numberWord, STEPS }));
    return this;
  }

  private editPet({ currentTarget }: JQuery.TriggeredEvent): void {
    const { selectedPets } = setup.read();
    setup.change({ currentPet: selectedPets?.find(({ id }) => String(id) === currentTarget.dataset.id) });
    this.options.onReviewEdit(STEPS.EDIT_PET);
  }

  private edit({ currentTarget }: JQuery.TriggeredEvent): void {
    this.options.onReviewEdit(Number(currentTarget.dataset.step));
  }

  isValid(): boolean {
    return true;
  }

  getFieldValue(): object {
    return this.shown;
  }
}
