import { type Collection, ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { CacheManager } from '@/util/CacheManager';
import { FileUploadManager, type UploadAnswer } from '@/util/fileUploadManager';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { offerAgain } from '@/views/partFailure';
import gallery from './gallery.html?template';
import './gallery.scss';

interface GalleryOptions {
  /** The element that contains the list `e-gallery-albums`. */
  el: HTMLElement | JQuery;
  collection: Collection;
  addPhotoUrl?: string;
  /** The address of the photo list, which is removed from the cache when people add or delete a photo. */
  clearUrl?: string;
  isPublic?: boolean;
}

/** The photos of a profile. Only on their own profile people can add and delete them. */
export class GalleryView extends ViewWith<GalleryOptions> {
  declare collection: Collection;
  private viewer?: PhotoViewerView;

  override initialize(): void {
    offerAgain(this, this.collection, t('partFailure.photos'));
    this.listenTo(this.collection, 'sync update', () => this.render());
  }

  /** Makes the photos open in full screen. */
  initGallery(isPrivate: boolean): void {
    this.viewer = this.own(
      new PhotoViewerView({
        scope: this.$('.e-gallery-albums'),
        private: isPrivate,
        removeListener: () => this.deletePhoto(),
      }),
    );
  }

  override render(): this {
    const { isPublic = false, addPhotoUrl: url } = this.options;
    const photos = this.collection.toJSON();
    this.$('.e-gallery-albums').addClass('gallery').html(gallery({ isPublic, photos }));
    if (isPublic) this.$el.toggleClass('hidden', !photos.length);
    else FileUploadManager.initialize({ page: this.$el, url, onUpload: (upload) => this.addPhoto(upload) });
    return this;
  }

  /** Adds the uploaded photo, and removes the old list from the cache even when people have left the page. */
  private async addPhoto(upload: Promise<UploadAnswer>): Promise<void> {
    try {
      const answer = await upload;
      this.clearCache();
      this.collection.add(answer!.data);
    } catch {
      this.tellFailure();
    }
  }

  private async deletePhoto(): Promise<void> {
    const photo = this.collection.get(this.viewer!.getCurrentSlide()!.id);
    if (!photo) return;
    const at = this.collection.indexOf(photo);
    this.collection.remove(photo);
    this.viewer!.close();
    try {
      await photo.destroy();
      this.clearCache();
    } catch {
      this.collection.add(photo, { at });
      this.tellFailure();
    }
  }

  private clearCache(): void {
    if (this.options.clearUrl) CacheManager.clearItem(this.options.clearUrl);
  }

  private tellFailure(): void {
    if (!this.isRemoved) window.alert(t('gallery.error'));
  }
}
