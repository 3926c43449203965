import { config } from '@/config';
import { Collection, type Model, ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { toFixed } from '@/lib/utilities';
import type { Photo } from '@/util/cameramanager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { FormError } from '@/views/forms';
import { PhotosField } from '@/views/PhotosField';
import template from './fileUploader.html?template';
import '@/shared/views/newAskAVetQuestionComponent/questionForm.scss';
import './fileUploader.scss';

interface Options {
  el: HTMLElement | JQuery;
  /** Runs when a photo came or went. */
  onChange(): void;
}

const maxPhotos = 3;

/** One to three photos of a receipt, from the camera or from files. */
export class FileUploaderComponent extends ViewWith<Options> {
  private photos = new Collection<Model<Photo>>();

  override preinitialize(): void {
    this.template = template;
  }

  override render(): this {
    super.render();
    const onPhotoUploadError = () =>
      this.say(t('global.error.max-upload-file-size', { maxUploadFileSize: maxMegabytes() }));
    const el = this.$('ul');
    this.own(
      new PhotosField({ el, photos: this.photos, most: maxPhotos, newestFirst: true, onPhotoUploadError }),
    );
    this.listenTo(this.photos, 'add remove', () => {
      this.showError();
      this.options.onChange();
    });
    return this;
  }

  /** Says that a photo is missing, if so. */
  showError(): void {
    this.say(this.isValid() ? '' : t('wellnessPlan.submitclaim.fileUpload.error.message'));
  }

  private say(message: string): void {
    this.$('.field__error').text(message);
  }

  isValid(): boolean {
    return this.photos.length > 0;
  }

  /** Refuses what the service wouldn't take, before a claim is made for it. */
  checkTypes(): void {
    const isFine = ({ file }: Photo) => !file || /jpe?g|png/i.test(file.name);
    if (!this.photos.every((photo) => isFine(photo.attributes as Photo)))
      throw new FormError(t('wellnessPlan.submitclaim.fileUpload.error.type'));
  }

  /** A new claim needs all photos, also those that an earlier one got. */
  forgetUploads(): void {
    this.photos.invoke('set', { isUploaded: false });
  }

  /** Sends those that the claim doesn't have yet; what went wrong is shown. */
  async uploadPictures(path: string): Promise<void> {
    const missing = this.photos.filter((photo) => !photo.get('isUploaded'));
    await FileUploadManager.uploadPictures(new Collection(missing), path);
  }
}

const maxMegabytes = (): string => toFixed(Number(config.constants.MAX_FILE_UPLOAD_SIZE) / 1e6, 2);
