import { Deals } from '@/collections/deals';
import { DealsView } from '@/views/deals/DealsView';

export default () => new DealsView({ collection: new Deals() });
