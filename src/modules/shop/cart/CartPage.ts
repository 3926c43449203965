import type { PageParams } from '@/lib/PageView';
import { CartView } from './CartView';

export default (params: PageParams) => new CartView(params);
