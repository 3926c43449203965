import type { PageParams } from '@/lib/PageView';
import { chosenPractice } from '@/shared/utils/chosenPractice';
import { MatchPracticesView } from './MatchPracticesView';
import { SearchPracticesView } from './SearchPracticesView';

export default ({ query }: PageParams) => {
  chosenPractice.forget();
  return query ? new SearchPracticesView({ query: String(query) }) : new MatchPracticesView();
};
