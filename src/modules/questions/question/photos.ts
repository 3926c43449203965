import type { ImageRecord } from '@/util/ImgCacheManager';

export interface QuestionPhotoRecord {
  id: number;
  visibility: number;
  image: ImageRecord;
}

const INAPPROPRIATE = 0;
const SHOWN_AT_ONCE = 2;
const EDITORIAL = 3;

/** The picture that editors chose for a question. */
export const editorialPhoto = (photos: QuestionPhotoRecord[]): QuestionPhotoRecord | undefined =>
  photos.find(({ visibility }) => visibility === EDITORIAL);

/** The owner's photos; none while one of them is flagged, or when there is an editors' picture in their place. */
export function attachedPhotos(photos: QuestionPhotoRecord[]) {
  const isHidden = photos.some(({ visibility }) => [INAPPROPRIATE, EDITORIAL].includes(visibility));
  return {
    photos: isHidden ? [] : photos,
    isOpen: photos.every(({ visibility }) => visibility === SHOWN_AT_ONCE),
  };
}
