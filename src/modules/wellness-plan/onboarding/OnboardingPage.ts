import type { PageParams } from '@/lib/PageView';
import questions from './data/onboardingQuestionList.json';
import { OnboardingQuestionnaireModel as setup } from './models/OnboardingQuestionnaireModel';
import { OnboardingView, type SetupQuestion } from './OnboardingView';

export default ({ step }: PageParams) => {
  const question = (questions as SetupQuestion[]).find((one) => String(one.step) === String(step));
  if (question && setup.isReadyFor(question.step)) return new OnboardingView(question);
  app.navigate('/hollenby-pet-wellness-plan/onboarding/0/', { replace: true });
  return undefined;
};
