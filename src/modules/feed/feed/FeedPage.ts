import { FeedCollection } from '@/collections/feedCollection';
import { FeedCollectionView } from './FeedCollectionView';

export default () => new FeedCollectionView({ collection: new FeedCollection() });
