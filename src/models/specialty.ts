import { config } from '@/config';
import { ApiModel, type Attributes } from '@/lib/framework';
import { type ImageRecord, ImgCacheManager } from '@/util/ImgCacheManager';

interface SpecialtyRecord {
  id: number;
  name: string;
  /** "all" stands for every specialty; nobody files a question there. */
  slug: string;
  image: ImageRecord | null;
  default_image: string;
}

/** What an expert knows most about. */
export class Specialty extends ApiModel<SpecialtyRecord> {
  override defaults(): Partial<SpecialtyRecord> {
    return { image: null, default_image: config.constants.DEFAULT_AVATAR_IMAGE };
  }

  /** The address of its picture, in the size that `kind` names. */
  image(size: string | { kind?: string } = {}): string {
    const { kind = 'medium' } = typeof size === 'string' ? { kind: size } : size;
    const image = this.get('image');
    const address = image?.thumbnails?.[kind] || image?.file;
    return address ? ImgCacheManager.getCachedFile(address) : this.get('default_image')!;
  }

  override for_template(): Attributes {
    return { ...super.for_template(), getImage: this.image.bind(this) };
  }
}
