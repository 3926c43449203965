/*
 * Fetches the photos of whoever is signed in, as `GalleryItem` models. The account kind is part of
 * the address: 'stylers' gives `/api/stylers/me/gallery/photos.json`.
 */
import type { AccountKind } from '@/config';
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { GalleryItem } from '@/models/galleryItem';

/** The photos of the signed-in account. */
export class GalleryCollection extends ApiCollection<GalleryItem> {
  override lifetime = 3 * DAY;

  constructor(private kind: AccountKind = 'users') {
    super();
  }

  override preinitialize(): void {
    this.model = GalleryItem;
  }

  override url = (): string => api`/api/${this.kind}/me/gallery/photos.json`;
}
