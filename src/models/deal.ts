import { type Attributes, Model } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';

/** What a partner offers to the members. */
export class Deal extends Model {
  image(): string | undefined {
    const picture = this.get('image_path')?.thumbnails?.normal;
    return picture && ImgCacheManager.getCachedFile(picture);
  }

  override for_template(): Attributes {
    return { ...super.for_template(), getImage: () => this.image() };
  }
}
