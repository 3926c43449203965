import type { PageModule } from '@/lib/PageView';
import { startOver } from '../shared/startOver';
import { KibblewiseResultsView } from './KibblewiseResultsView';

export default {
  onCreate: () =>
    sessionStorage.getItem('localAnswers') ? new KibblewiseResultsView().renderPage() : startOver(),
} satisfies PageModule;
