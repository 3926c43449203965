import { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import { HealthyWeightCalculatorQuestions } from '@/shared/models/HealthyWeightCalculatorQuestions';
import { startOver } from '../shared/startOver';
import { HealthyWeightCalculatorResultsView } from './HealthyWeightCalculatorResultsView';

export default () => {
  const pet = new HealthyWeightCalculatorPet();
  const questions = new HealthyWeightCalculatorQuestions();
  if (!pet.has('pet_type') || !questions.answers.length) return startOver();
  return new HealthyWeightCalculatorResultsView(pet, questions);
};
