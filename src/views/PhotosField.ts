import { type Collection, type Model, View } from '@/lib/framework';
import { CameraManager } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { QuestionPhotoView } from '@/views/QuestionPhotoView';

interface Options {
  el: JQuery;
  photos: Collection<Model>;
  most: number;
  newestFirst?: boolean;
  onPhotoUploadError?(): void;
}

/** The photos of a form, from the camera or from files. Its element is a list, whose last item, an `.e-add-photo`, adds one. */
export class PhotosField extends View {
  constructor(private options: Options) {
    super({ el: options.el });
    const { photos, onPhotoUploadError } = options;
    this.listenTo(photos, 'add remove', this.render);
    if (DeviceDetectionManager.isNativeApp()) return;
    FileUploadManager.initialize({ page: this.$el, multi: true, model: photos, onPhotoUploadError });
  }

  override preinitialize(): void {
    this.events = { 'click .e-add-photo': this.takePhoto };
  }

  override render(): this {
    const { photos, most, newestFirst } = this.options;
    const items = this.renderItems(photos, QuestionPhotoView, { collection: photos });
    this.$el.prepend(newestFirst ? items.reverse() : items);
    this.$el
      .children()
      .last()
      .prop('hidden', photos.length >= most);
    return this;
  }

  /** In the phone app; on the web the tap reaches the file input. */
  private async takePhoto(event: JQuery.Event): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return;
    event.preventDefault();
    const picture = await this.when(CameraManager.takePicture({ destinationType: 'data' }));
    this.options.photos.add({ uri: `data:image/jpeg;base64,${picture}` });
  }
}
