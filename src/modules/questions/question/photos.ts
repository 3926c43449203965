import type { ImageRecord } from '@/util/ImgCacheManager';

export interface QuestionPhotoRecord {
  id: number;
  visibility: number;
  image: ImageRecord;
}

const INAPPROPRIATE = 0;
const SHOWN_AT_ONCE = 2;
const EDITORIAL = 3;

/** Returns the picture that editors have chosen for a question. */
export const editorialPhoto = (photos: QuestionPhotoRecord[]): QuestionPhotoRecord | undefined =>
  photos.find(({ visibility }) => visibility === EDITORIAL);

/**
 * Returns the owner's photos, and whether they are visible without a click. There are none if one photo is marked as
 * inappropriate, or if the editors have chosen a picture instead.
 */
export function attachedPhotos(photos: QuestionPhotoRecord[]) {
  const isHidden = photos.some(({ visibility }) => [INAPPROPRIATE, EDITORIAL].includes(visibility));
  return {
    photos: isHidden ? [] : photos,
    isOpen: photos.every(({ visibility }) => visibility === SHOWN_AT_ONCE),
  };
}
