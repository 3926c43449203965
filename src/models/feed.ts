import { type Attributes, Model } from '@/lib/framework';

/** A card of the feed: an article, a question, or advertising. */
export class Feed extends Model<Attributes> {}
