import { config } from '@/config';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import { CacheManager } from '@/util/CacheManager';
import { PictureView } from '@/views/PictureView';

/** The picture of the signed-in account. People tap it to change it. */
export class ProfilePictureView extends PictureView<Profile> {
  protected override label = t('profile.changePicture');

  protected override get address(): string {
    return api`/api/users/me/profile/avatar.json`;
  }

  /** Removes the old profile from the cache even when people have left the page: other pages show the picture, too. */
  protected override follow(): void {
    CacheManager.clearItem(config.urls[this.model.kind].profile);
    if (!this.isRemoved) this.model.fetch();
  }
}
