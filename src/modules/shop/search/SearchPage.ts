import type { PageParams } from '@/lib/PageView';
import { SearchView } from './SearchView';

export default (params: PageParams) => new SearchView(params);
