import { api } from '@/lib/api';
import { Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';

/** A photo of the signed-in account's gallery. */
export class GalleryItem extends Model {
  override url = (): string => api`/api/users/me/gallery/photos/${this.id}.json`;

  /** Also when it has left its list already. */
  override stale = (): string[] => [api`/api/users/me/gallery/photos`, api`/api/stylers/me/gallery/photos`];

  /** Deletes the photo on the server only: whoever shows it has taken it out of its list before. */
  override destroy(): JQueryXHR {
    const request = this.sendTo(this.url(), {}, { method: 'DELETE' });
    whileLoading(request).then(
      () => this.trigger('back'),
      () => {},
    );
    return request;
  }
}
