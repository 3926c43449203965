import type { PageParams } from '@/lib/PageView';
import { CatalogView } from './CatalogView';

export default (params: PageParams) => new CatalogView(params);
