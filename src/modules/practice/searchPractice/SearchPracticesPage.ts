import type { PageModule } from '@/lib/PageView';
import { PracticeService } from '@/modules/practice/shared/PracticeService';
import { MatchPracticesView } from './MatchPracticesView';
import { SearchPracticesView } from './SearchPracticesView';

export default {
  onCreate({ query }) {
    PracticeService.forgetChosen();
    const view = query ? new SearchPracticesView({ query: String(query) }) : new MatchPracticesView();
    return view.renderPage();
  },
} satisfies PageModule;
