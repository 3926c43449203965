import { hasCart } from '@/modules/shop/shared/hasCart';
import { ReviewOrderView } from './ReviewOrderView';

export default () => (hasCart() ? new ReviewOrderView() : undefined);
