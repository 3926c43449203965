import { api } from '@/lib/api';
import { GalleryItem } from '@/models/galleryItem';

/** A photo in the gallery of a pet. */
export class PetGalleryItem extends GalleryItem {
  override url = (): string => api`/api/pets/${this.get('pet').id}/gallery/photos/${this.id}.json`;

  override stale = (): string[] => [api`/api/pets/${this.get('pet').id}/gallery/photos`];
}
