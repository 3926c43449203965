import { GalleryCollection } from '@/collections/gallery';
import { api } from '@/lib/api';

/** The photos that an expert shows. */
export class PublicGalleryCollection extends GalleryCollection {
  constructor({ id }: { id: number | string }) {
    super();
    this.url = () => api`/api/stylers/${id}/gallery/photos.json`;
  }
}
