import type { PageParams } from '@/lib/PageView';
import { ProductView } from './ProductView';

export default (params: PageParams) => new ProductView(params);
