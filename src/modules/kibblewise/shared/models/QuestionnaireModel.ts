import _ from 'underscore';
import { config } from '@/config';
import { type Attributes, Model } from '@/lib/framework';
import { t } from '@/lib/phrases';

export type PetKind = 'dog' | 'cat';

export const STEPS = {
  PET_NAME: 0,
  PET_TYPE: 1,
  PET_AGE: 2,
  NEUTERED: 3,
  BREED_WEIGHT: 4,
  RIBS_CONDITION: 5,
  WAIST_CONDITION: 6,
  SIDE_LOOK: 7,
  ACTIVITY_LEVEL: 8,
  WHATS_IMPORTANT_1: 9,
  WHATS_IMPORTANT_2: 10,
} as const;
export const LAST_STEP = STEPS.WHATS_IMPORTANT_2;
export const MAX_TEXT_LENGTH = 35;
/** The number that identifies the food tool at its service. */
export const LOCATION = 6960;

const PET_TYPE_ID: Record<string, number> = { dog: 2, cat: 1 };

/** The answers given so far, in the form in which the service takes them. */
export interface FoodAnswers {
  pet_name?: string;
  pet_type_id?: number;
  /** The month as a number: "0" is January. */
  pet_birth_month?: string;
  pet_birth_year?: string;
  pet_spayed_or_neutered?: string;
  pet_breed_pgr_id?: number;
  pet_weight?: string;
  pet_ribs_condition?: string;
  pet_waist_condition?: string;
  abdomen_condition?: string;
  pet_activity_level?: string;
  food_form?: string;
  food_main_proteins?: string;
  pet_special_needs?: string;
  pet_dietary_preferences?: string;
  location?: number;
}

/** The functions that convert an answer to the fields of the record, in the order of the steps. */
const fieldsOf: ((answer: Attributes & string) => FoodAnswers)[] = [
  (pet_name) => ({ pet_name }),
  (kind) => ({ pet_type_id: PET_TYPE_ID[kind] }),
  ({ month, year }) => ({ pet_birth_month: month, pet_birth_year: year }),
  (pet_spayed_or_neutered) => ({ pet_spayed_or_neutered }),
  ({ breedPgrId, weight }) => ({ pet_breed_pgr_id: breedPgrId, pet_weight: weight }),
  (pet_ribs_condition) => ({ pet_ribs_condition }),
  (pet_waist_condition) => ({ pet_waist_condition }),
  (abdomen_condition) => ({ abdomen_condition }),
  (pet_activity_level) => ({ pet_activity_level }),
  ({ form, proteins }) => ({ food_form: form[0], food_main_proteins: proteins.join() }),
  ({ special_needs, dietary_preferences }) => ({
    pet_special_needs: special_needs[0],
    pet_dietary_preferences: dietary_preferences.join(),
    location: LOCATION,
  }),
];

/** The owner's answers in the food tool. The browser tab stores them, so that people can reload the page and go back. */
export class QuestionnaireModel extends Model {
  override url = (): string => `${config.urls.kibblewiseBase}/questionnaire/answer/`;

  /** The pet's name for use in a text, or "your pet" while there is none. */
  static get petName(): string {
    return sessionStorage.getItem('petName') || t('kibblewise.yourPet');
  }

  clearQuestionnaireData(): void {
    for (const key of ['petName', 'flowSelector', 'localAnswers']) sessionStorage.removeItem(key);
  }

  getLocalQuestionnaireAnswers(): FoodAnswers {
    return JSON.parse(sessionStorage.getItem('localAnswers') ?? '{}');
  }

  setLocalQuestionnaireAnswers(answers: FoodAnswers): void {
    sessionStorage.setItem('localAnswers', JSON.stringify(answers));
  }

  saveLocalQuestionnaireAnswer(step: number, answer: unknown): void {
    if (step === STEPS.PET_NAME) sessionStorage.setItem('petName', String(answer));
    if (step === STEPS.PET_TYPE) {
      sessionStorage.setItem('flowSelector', String(answer));
      sessionStorage.setItem('petType', String(answer));
    }
    const fields = fieldsOf[step]!(answer as Attributes & string);
    this.setLocalQuestionnaireAnswers({ ...this.getLocalQuestionnaireAnswers(), ...fields });
  }

  /** Whether this answer is the stored one for the step. */
  isAnswered(step: number, answer: unknown): boolean {
    return _.isMatch(this.getLocalQuestionnaireAnswers(), fieldsOf[step]!(answer as Attributes & string));
  }

  /** Sends the answers, and stores the id that the service returns: a vote on the results has to name it. */
  async submit(): Promise<void> {
    const { id } = await this.sendTo<{ id: number | string }>(
      this.url(),
      this.getLocalQuestionnaireAnswers(),
    );
    sessionStorage.setItem('questionnaireId', String(id));
  }
}
