import { config } from '@/config';
import type { Attributes } from '@/lib/framework';
import { BasicModel } from '@/models/basic';
import type { AvatarOptions } from '@/util/ImgCacheManager';

/** The base class of records that have a picture, such as profiles. */
export class Avatareable extends BasicModel {
  override defaults(): Attributes {
    return {
      ...super.defaults(),
      avatar_image: null,
      default_avatar_image: assets_url + config.constants.ALT_DEFAULT_AVATAR_IMAGE,
    };
  }

  getAvatar({ kind = 'medium', image, default: fallBack = true }: AvatarOptions = {}): string | null {
    return image?.thumbnails?.[kind] || image?.file || (fallBack ? this.get('default_avatar_image') : null);
  }

  override for_template(): Attributes {
    return { ...super.for_template(), getAvatar: (options: AvatarOptions) => this.getAvatar(options) };
  }
}
