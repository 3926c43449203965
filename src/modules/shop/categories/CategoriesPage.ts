import type { PageParams } from '@/lib/PageView';
import { CategoriesView } from './CategoriesView';

export default (params: PageParams) => new CategoriesView(params);
