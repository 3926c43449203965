import type { CalculationInputs } from '@/shared/models/HealthyWeightCalculatorResults';
import type { FoodAnswers } from '../../shared/models/QuestionnaireModel';

/** The numbers that stand for the answers, those about the body by place: thin, right, heavy. */
const codes: Record<string, number> = { no: 0, not_sure: 1, yes: 1, light: 0, medium: 1, high: 2 };
const bodyAnswers = [
  ['prominent', 'right', 'not_detectable'],
  ['prominent', 'well_proportioned', 'not_visible'],
  ['pronounced', 'proportional', 'no_tuck'],
];
const firstOfCats = 10;

/** Hands the answers over to the healthy-weight calculation, and keeps what it says. */
export const ResultsManager = {
  getHealthyWeightData(answers: FoodAnswers): CalculationInputs {
    const first = answers.pet_type_id === 1 ? firstOfCats : 1;
    const body = (question: number, answer = '') => {
      const place = bodyAnswers[question]!.indexOf(answer);
      return place < 0 ? '' : first + 3 * question + place;
    };
    return {
      pet_name: answers.pet_name ?? '',
      pet_type: answers.pet_type_id ?? '',
      weight: answers.pet_weight ?? '',
      neutered: codes[answers.pet_spayed_or_neutered ?? ''] ?? '',
      activity_level: codes[answers.pet_activity_level ?? ''] ?? '',
      answer_one: body(0, answers.pet_ribs_condition),
      answer_two: body(1, answers.pet_waist_condition),
      answer_three: body(2, answers.abdomen_condition),
    };
  },

  savePetInfo(petInfo: object): void {
    sessionStorage.setItem('petHealthyInfo', JSON.stringify(petInfo));
  },
};
