import { GalleryCollection } from '@/collections/gallery';
import { api } from '@/lib/api';

/** The photos that another owner shows. */
export class PublicGalleryCollection extends GalleryCollection {
  constructor({ id }: { id: number | string }) {
    super();
    this.url = () => api`/api/users/${id}/gallery/photos.json`;
  }
}
