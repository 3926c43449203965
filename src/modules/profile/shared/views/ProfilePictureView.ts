import { config } from '@/config';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import { CacheManager } from '@/util/CacheManager';
import { PictureView } from '@/views/PictureView';

/** The account's picture. */
export class ProfilePictureView extends PictureView<Profile> {
  protected override label = t('profile.changePicture');

  protected override get address(): string {
    return api`/api/users/me/profile/avatar.json`;
  }

  /** Also when the page was left meanwhile: the next one would show the old picture. */
  protected override follow(): void {
    CacheManager.clearItem(config.urls[this.model.kind].profile);
    if (!this.isRemoved) this.model.fetch();
  }
}
