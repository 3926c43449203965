import { config } from '@/config';
import { Collection, Model, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { toFixed } from '@/lib/utilities';
import { CameraManager, type Photo } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { FormError } from '@/views/forms';
import { QuestionPhotoView } from '@/views/QuestionPhotoView';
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
export class FileUploaderComponent extends View {
  private photos = new Collection<Model<Photo>>([], { model: Model });
  private onChange: () => void;

  constructor({ el, onChange }: Options) {
    super({ el });
    this.onChange = onChange;
  }

  override preinitialize(): void {
    this.template = template;
    this.events = { 'click .e-add-photo': this.savePicture };
  }

  override render(): this {
    super.render();
    this.listenTo(this.photos, 'add remove', this.renderPhotos);
    if (DeviceDetectionManager.isNativeApp()) return this;
    const tooLarge = () =>
      this.say(t('global.error.max-upload-file-size', { maxUploadFileSize: maxMegabytes() }));
    FileUploadManager.initialize({
      page: this.$el,
      multi: true,
      model: this.photos,
      onPhotoUploadError: tooLarge,
    });
    return this;
  }

  /** In the phone app; on the web the tap reaches the file input. */
  private async savePicture(event: JQuery.TriggeredEvent): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return;
    event.preventDefault();
    const picture = await this.when(CameraManager.takePicture({ destinationType: 'data' }));
    this.photos.add({ uri: `data:image/jpeg;base64,${picture}` });
  }

  /** The newest first. */
  private renderPhotos(): void {
    const items = this.renderItems(this.photos, QuestionPhotoView, { collection: this.photos });
    this.$('ul').prepend(items.reverse());
    this.$('.receipts__add').prop('hidden', this.photos.length >= maxPhotos);
    this.showError();
    this.onChange();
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
