import { type Model, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { LoggerManager } from '@/util/LoggerManager';
import picture from './picture.html?template';
import './picture.scss';

/**
 * The picture of an account or a pet. People tap it to change it. A page calls `drawInto` each time it has drawn its
 * content.
 */
export abstract class PictureView<M extends Model> extends View<M> {
  /** The accessible name of the picture's button. */
  protected abstract label: string;
  protected abstract get address(): string;
  /** Called when the service has the new picture. This view may have been removed by then. */
  protected abstract follow(): unknown;

  override preinitialize(): void {
    this.template = picture;
  }

  drawInto($page: JQuery): void {
    this.setElement($page.find('.e-change-profile-picture'));
    this.render();
  }

  override render(): this {
    super.render({ ...this.model.for_template(), label: this.label });
    FileUploadManager.initialize({
      page: this.$el,
      url: this.address,
      allowEdit: true,
      onUpload: (upload) => this.changePicture(upload),
    });
    return this;
  }

  private async changePicture(upload: Promise<unknown>): Promise<void> {
    try {
      await upload;
      await this.follow();
    } catch (failure) {
      LoggerManager.sendLog('Upload avatar error', failure as object);
      if (!this.isRemoved) ErrorManager.renderModalError(messageOf(failure as JQueryXHR));
    }
  }
}

function messageOf({ status, responseJSON }: JQueryXHR): string {
  const { message, file } = (status === 400 && responseJSON?.meta?.errors) || {};
  return message || file?.message || file || t('profile.changePicture.error');
}
