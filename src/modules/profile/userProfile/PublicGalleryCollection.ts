import { GalleryCollection } from '@/collections/gallery';
import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';

/** The photos on an owner's public profile. */
export class PublicGalleryCollection extends GalleryCollection {
  override lifetime = 12 * HOUR;

  constructor({ id }: { id: number | string }) {
    super();
    this.url = () => api`/api/users/${id}/gallery/photos.json`;
  }
}
