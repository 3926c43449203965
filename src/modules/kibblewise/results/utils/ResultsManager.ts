import type { CalculationInputs } from '@/shared/models/HealthyWeightCalculatorResults';
import type { FoodAnswers } from '../../shared/models/QuestionnaireModel';

/** The numbers that the weight calculation takes for the answers about neutering and activity. */
const codes: Record<string, number> = { no: 0, not_sure: 1, yes: 1, light: 0, medium: 1, high: 2 };
/**
 * The answers about ribs, waist and belly, each from too thin to too heavy. The calculation numbers them in this order.
 */
const bodyAnswers = [
  ['prominent', 'right', 'not_detectable'],
  ['prominent', 'well_proportioned', 'not_visible'],
  ['pronounced', 'proportional', 'no_tuck'],
];
const firstCatAnswer = 10;

/** Converts the answers for the healthy-weight calculation, and stores its result. */
export const ResultsManager = {
  getHealthyWeightData(answers: FoodAnswers): CalculationInputs {
    const first = answers.pet_type_id === 1 ? firstCatAnswer : 1;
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
