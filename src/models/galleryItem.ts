import { api } from '@/lib/api';
import { Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';

/** A photo in the gallery of the signed-in account. */
export class GalleryItem extends Model {
  override url = (): string => api`/api/users/me/gallery/photos/${this.id}.json`;

  /**
   * When a photo changes, the cached galleries are old, too. The photo's collection can't provide their addresses,
   * because a photo is removed from its collection before it is deleted.
   */
  override stale = (): string[] => [api`/api/users/me/gallery/photos`, api`/api/stylers/me/gallery/photos`];

  /** Deletes the photo on the server. Remove the photo from its collection before you call this. */
  override destroy(): JQueryXHR {
    const request = this.sendTo(this.url(), {}, { method: 'DELETE' });
    whileLoading(request).then(
      () => this.trigger('back'),
      () => {},
    );
    return request;
  }
}
