import type { PageModule } from '@/lib/PageView';
import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

interface ThisPage {
  view?: KibblewiseResultsView;
}

export default {
  onCreate: () =>
    sessionStorage.getItem('localAnswers') ? new KibblewiseResultsView().renderPage() : startOver(),

  onEnter(this: ThisPage) {
    this.view?.showAround();
  },

  onExit(this: ThisPage) {
    this.view?.leave();
  },
} satisfies PageModule;
