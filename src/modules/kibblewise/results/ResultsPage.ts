import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

export default () => (sessionStorage.getItem('localAnswers') ? new KibblewiseResultsView() : startOver());
