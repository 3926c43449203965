import { QuestionnaireModel } from '../shared/models/QuestionnaireModel';
import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

/** Only the answer to the last question sets `location`. Without it, some questions haven't been answered. */
export default () =>
  new QuestionnaireModel().getLocalQuestionnaireAnswers().location
    ? new KibblewiseResultsView()
    : startOver();
