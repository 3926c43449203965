/*
 * Fetches the photos of the pet with the id `petId` as `PetGalleryItem` models.
 */
import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { PetGalleryItem } from '@/models/petGalleryItem';

/** The photos of one pet. */
export class PetGalleryCollection extends ApiCollection<PetGalleryItem> {
  override lifetime = HOUR;

  constructor(
    readonly petId: number | string,
    options?: object,
  ) {
    // Backbone takes the models first, so the empty list keeps `options` in second place.
    super([], options);
  }

  override url = (): string => api`/api/pets/${this.petId}/gallery/photos.json`;

  override preinitialize(): void {
    this.model = PetGalleryItem;
  }
}
