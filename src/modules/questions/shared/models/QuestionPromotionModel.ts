import { type Attributes, Model } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';

/** Something that suits a question, such as a product for the pet's trouble. */
export class QuestionPromotionModel extends Model {
  override defaults(): Attributes {
    return { image: null };
  }

  /** The partner insurer's own banner. */
  get isInsurance(): boolean {
    return this.get('header') === 'COVENDA';
  }

  image(): string | undefined {
    const picture = this.get('image_path')?.thumbnails?.normal;
    return picture && ImgCacheManager.getCachedFile(picture);
  }

  override for_template(): Attributes {
    return { ...super.for_template(), getImage: () => this.image() };
  }
}
