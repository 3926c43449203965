import { type Collection, type Model, View } from '@/lib/framework';
import { FileUploadManager } from '@/util/fileUploadManager';
import { QuestionPhotoView } from '@/views/QuestionPhotoView';

interface Options {
  el: JQuery;
  photos: Collection<Model>;
  most: number;
  newestFirst?: boolean;
  onPhotoUploadError?(): void;
}

/**
 * The photos of a form, taken from the camera or from files. Its element is a list whose last item is the button that
 * adds a photo.
 */
export class PhotosField extends View {
  constructor(private options: Options) {
    super({ el: options.el });
    const { photos, onPhotoUploadError } = options;
    this.listenTo(photos, 'add remove', this.render);
    FileUploadManager.initialize({ page: this.$el, multi: true, model: photos, onPhotoUploadError });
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
}
