import { GalleryCollection } from '@/collections/gallery';
import { api } from '@/lib/api';

/** The photos on an expert's public profile. */
export class PublicGalleryCollection extends GalleryCollection {
  constructor({ id }: { id: number | string }) {
    super();
    this.url = () => api`/api/stylers/${id}/gallery/photos.json`;
  }
}
