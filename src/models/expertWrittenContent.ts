import { type Attributes, Model } from '@/lib/framework';

/** Something that an expert wrote, as a list shows it. */
export class ExpertWrittenContent extends Model {
  override defaults(): Attributes {
    return { id: 0, title: null, url: null, helpful: 0, image: null, excerpt: null, content_type: null };
  }
}
