import { QuestionnaireModel } from '../shared/models/QuestionnaireModel';
import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

/** The last answer says where it was given. */
export default () =>
  new QuestionnaireModel().getLocalQuestionnaireAnswers().location
    ? new KibblewiseResultsView()
    : startOver();
