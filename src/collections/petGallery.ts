import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { PetGalleryItem } from '@/models/petGalleryItem';

/** The photos of one pet. */
export class PetGalleryCollection extends ApiCollection<PetGalleryItem> {
  constructor(
    readonly petId: number | string,
    options?: object,
  ) {
    super([], options);
  }

  override url = (): string => api`/api/pets/${this.petId}/gallery/photos.json`;

  override preinitialize(): void {
    this.model = PetGalleryItem;
  }
}
