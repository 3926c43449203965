import { config } from '@/config';
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import { CacheManager } from '@/util/CacheManager';
import { CameraManager } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { LoggerManager } from '@/util/LoggerManager';
import picture from './profilePicture.html?template';
import './profilePicture.scss';

/** The account's picture, which a tap changes. A page draws it into each new `e-change-profile-picture` element. */
export class ProfilePictureView extends View<Profile> {
  override preinitialize(): void {
    this.template = picture;
    this.events = { click: this.changeProfilePicture };
  }

  private get address(): string {
    return api`/api/users/me/profile/avatar.json`;
  }

  drawInto($page: JQuery): void {
    this.setElement($page.find('.e-change-profile-picture'));
    this.render();
  }

  override render(): this {
    super.render();
    this.awaitUpload();
    return this;
  }

  /** On the web: a binding of the file input reports its first upload only. */
  private awaitUpload(): void {
    if (DeviceDetectionManager.isNativeApp()) return;
    this.configureUploadPromise(FileUploadManager.initialize({ page: this.$el, url: this.address }));
  }

  /** In the phone app; on the web the tap reaches the file input. */
  changeProfilePicture(event: JQuery.Event): void {
    if (!DeviceDetectionManager.isNativeApp()) return;
    event.preventDefault();
    ErrorManager.clearErrors();
    const photo = CameraManager.takePicture({ allowEdit: true });
    this.configureUploadPromise(CameraManager.uploadPicture(photo, this.address));
  }

  private async configureUploadPromise(upload: PromiseLike<unknown>): Promise<void> {
    try {
      await upload;
      // Also when the page was left meanwhile: the next one would show the old picture.
      CacheManager.clearItem(config.urls[this.model.kind].profile);
      if (!this.isRemoved) this.model.fetch({ cache: true, expires: 2 * DAY });
    } catch (failure) {
      LoggerManager.sendLog('Upload avatar error', failure as object);
      if (!this.isRemoved) ErrorManager.renderModalError(messageOf(failure as JQueryXHR));
    }
    this.awaitUpload();
  }
}

function messageOf({ status, responseJSON }: JQueryXHR): string {
  const refusal = status === 400 && responseJSON?.meta?.errors?.message;
  return refusal || t('profile.changePicture.error');
}
