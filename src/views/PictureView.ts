import { type Model, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { CameraManager } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { LoggerManager } from '@/util/LoggerManager';
import picture from './picture.html?template';
import './picture.scss';

/** The picture of an account or a pet, which a tap changes. A page draws it into each new `e-change-profile-picture` element. */
export abstract class PictureView<M extends Model> extends View<M> {
  /** What the picture's button is called. */
  protected abstract label: string;
  protected abstract get address(): string;
  /** The service has the new picture; this view may be gone by now. */
  protected abstract follow(): unknown;

  override preinitialize(): void {
    this.template = picture;
    this.events = { click: this.changeProfilePicture };
  }

  drawInto($page: JQuery): void {
    this.setElement($page.find('.e-change-profile-picture'));
    this.render();
  }

  override render(): this {
    super.render({ ...this.model.for_template(), label: this.label });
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
      await this.follow();
    } catch (failure) {
      LoggerManager.sendLog('Upload avatar error', failure as object);
      if (!this.isRemoved) ErrorManager.renderModalError(messageOf(failure as JQueryXHR));
    }
    this.awaitUpload();
  }
}

function messageOf({ status, responseJSON }: JQueryXHR): string {
  const { message, file } = (status === 400 && responseJSON?.meta?.errors) || {};
  return message || file?.message || file || t('profile.changePicture.error');
}
