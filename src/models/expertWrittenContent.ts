import { type Attributes, Model } from '@/lib/framework';

/** An article or answer in the list of what an expert has written. */
export class ExpertWrittenContent extends Model {
  override defaults(): Attributes {
    return { id: 0, title: null, url: null, helpful: 0, image: null, excerpt: null, content_type: null };
  }
}
