import { QuestionnaireModel } from '../shared/models/QuestionnaireModel';
import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

/** Only the last question's answer sets `location`: without it, the questions aren't all answered. */
export default () =>
  new QuestionnaireModel().getLocalQuestionnaireAnswers().location
    ? new KibblewiseResultsView()
    : startOver();
