import type { PageParams } from '@/lib/PageView';
import { QuestionCollection } from '../shared/collections/QuestionCollection';
import { startOver } from '../shared/startOver';
import { KibblewiseQuestionView } from './KibblewiseQuestionView';

export default ({ step }: PageParams) => {
  const question = new QuestionCollection().getQuestion(Number(step), sessionStorage.getItem('flowSelector'));
  return question ? new KibblewiseQuestionView(question) : startOver();
};
