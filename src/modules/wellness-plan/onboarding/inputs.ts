import type { Attributes, View } from '@/lib/framework';
import { QuestionnaireAgeFormComponent } from '@/shared/views/questionnaireAgeFormComponent/QuestionnaireAgeFormComponent';
import { QuestionnaireBreedWeightFormComponent } from '@/shared/views/questionnaireBreedWeightFormComponent/QuestionnaireBreedWeightFormComponent';
import { QuestionnaireSingleFieldComponent } from '@/shared/views/questionnaireSingleFieldComponent/QuestionnaireSingleFieldComponent';
import type { ErrorMeta } from '@/util/ErrorManager';
import { AddressFormComponent } from './components/AddressFormComponent';
import { EditPetInfoFormComponent } from './components/EditPetInfoFormComponent';
import { ReimbursementFormComponent } from './components/ReimbursementFormComponent';
import { idOf, OnboardingQuestionnaireModel as setup } from './models/OnboardingQuestionnaireModel';

/** What asks a step's question. */
export interface SetupInput extends View {
  isValid(): boolean;
  getFieldValue(): Attributes | null;
  /** Says what is wrong, and goes on doing so. */
  allowShowError?(): void;
  /** Shows why the service refused the answer. */
  setErrorTooltips?(meta?: ErrorMeta): void;
}

interface Options {
  el: JQuery;
  onFieldChange(): void;
  /** The pet's, once it has one. */
  name?: string;
}

/** By question type; those that need more of the page are made there. */
export const inputs: Record<string, (options: Options) => SetupInput> = {
  single_field: ({ name, ...options }) =>
    new QuestionnaireSingleFieldComponent({ ...options, value: name, minTextSize: 1, maxTextSize: 35 }),
  age_form: (options) =>
    new QuestionnaireAgeFormComponent({ ...options, birthday: setup.read().currentPet?.birthday }),
  breed_weight_form: (options) => {
    const { pet_type, breed, weight } = setup.read().currentPet ?? {};
    const known = { petTypeId: idOf(pet_type), breed: breed?.name, weight };
    return new QuestionnaireBreedWeightFormComponent({ ...options, ...known });
  },
  reimbursement_form: (options) =>
    new ReimbursementFormComponent({ ...options, type: setup.read().reimbursement_type }),
  home_address_form: (options) =>
    new AddressFormComponent({ ...options, address: setup.read().currentAddress }),
  edit_pet_info: (options) =>
    new EditPetInfoFormComponent({ ...options, pet: setup.read().currentPet ?? {} }),
};
