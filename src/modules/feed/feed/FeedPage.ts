import { FeedCollection } from '@/collections/feedCollection';
import type { PageModule } from '@/lib/PageView';
import { FeedCollectionView } from './FeedCollectionView';

export default {
  onCreate: () => new FeedCollectionView({ collection: new FeedCollection() }).renderPage(),
} satisfies PageModule;
