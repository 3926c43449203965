import type { Attributes, View } from '@/lib/framework';
import { QuestionnaireAgeFormComponent } from '@/shared/views/questionnaireAgeFormComponent/QuestionnaireAgeFormComponent';
import { QuestionnaireBreedWeightFormComponent } from '@/shared/views/questionnaireBreedWeightFormComponent/QuestionnaireBreedWeightFormComponent';
import { QuestionnaireSingleFieldComponent } from '@/shared/views/questionnaireSingleFieldComponent/QuestionnaireSingleFieldComponent';
import type { ErrorMeta } from '@/util/ErrorManager';
import { AddressFormComponent } from './components/AddressFormComponent';
import { EditPetInfoFormComponent } from './components/EditPetInfoFormComponent';
import { ReimbursementFormComponent } from './components/ReimbursementFormComponent';
import { idOf, OnboardingQuestionnaireModel as setup } from './models/OnboardingQuestionnaireModel';

/** The widget that takes the answer to a step's question. */
export interface SetupInput extends View {
  isValid(): boolean;
  getFieldValue(): Attributes | null;
  /** Shows what is wrong with the answer, now and after every further change. */
  allowShowError?(): void;
  /** Shows the errors for which the service refused the answer. */
  setErrorTooltips?(meta?: ErrorMeta): void;
}

interface Options {
  el: JQuery;
  onFieldChange(): void;
  /** The pet's name, if it has one yet. */
  name?: string;
}

/** The widgets by question type. `OnboardingView` makes those of the other types, since they need more data. */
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
