import type { NavigationType, PageParams } from '@/lib/PageView';
import { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import { startOver } from '../shared/startOver';
import { HealthyWeightCalculatorQuestionView } from './HealthyWeightCalculatorQuestionView';

export default ({ questionNumber }: PageParams, _name: string, navigationType: NavigationType) => {
  const pet = new HealthyWeightCalculatorPet();
  if (!pet.has('pet_type')) return startOver();
  const number = Number.parseInt(String(questionNumber), 10) || 1;
  const isShownAgain = navigationType !== 'navigate';
  return new HealthyWeightCalculatorQuestionView(pet, number, isShownAgain);
};
