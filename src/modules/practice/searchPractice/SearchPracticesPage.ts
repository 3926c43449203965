import type { PageModule } from '@/lib/PageView';
import { chosenPractice } from '@/shared/utils/chosenPractice';
import { MatchPracticesView } from './MatchPracticesView';
import { SearchPracticesView } from './SearchPracticesView';

export default {
  onCreate({ query }) {
    chosenPractice.forget();
    const view = query ? new SearchPracticesView({ query: String(query) }) : new MatchPracticesView();
    return view.renderPage();
  },
} satisfies PageModule;
