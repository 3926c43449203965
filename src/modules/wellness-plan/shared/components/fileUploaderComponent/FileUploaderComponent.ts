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
  /** Called after a photo was added or removed. */
  onChange(): void;
}

const maxPhotos = 3;

/** A field for one to three photos of a receipt, from the camera or from files. */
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

  /** Shows an error while there is no photo, and removes it otherwise. */
  showError(): void {
    this.say(this.isValid() ? '' : t('wellnessPlan.submitclaim.fileUpload.error.message'));
  }

  private say(message: string): void {
    this.$('.field__error').text(message);
  }

  isValid(): boolean {
    return this.photos.length > 0;
  }

  /** Throws an error for a file type that the service refuses. Call it before the claim is created. */
  checkTypes(): void {
    const isFine = ({ file }: Photo) => !file || /jpe?g|png/i.test(file.name);
    if (!this.photos.every((photo) => isFine(photo.attributes as Photo)))
      throw new FormError(t('wellnessPlan.submitclaim.fileUpload.error.type'));
  }

  /** Call this for a new claim. The claim needs all photos, even those that were uploaded for an earlier one. */
  forgetUploads(): void {
    this.photos.invoke('set', { isUploaded: false });
  }

  /** Uploads the photos that the claim doesn't have yet. Shows an error if the upload fails. */
  async uploadPictures(path: string): Promise<void> {
    const missing = this.photos.filter((photo) => !photo.get('isUploaded'));
    await FileUploadManager.uploadPictures(new Collection(missing), path);
  }
}

const maxMegabytes = (): string => toFixed(Number(config.constants.MAX_FILE_UPLOAD_SIZE) / 1e6, 2);
