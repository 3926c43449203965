import { answer, type Call } from '../http.ts';
import { newId } from '../records.ts';
import { picture, receivePicture } from '../uploads/index.ts';

/** A photo of a gallery; `picture` is its number among the uploads. */
export interface Photo {
  id: number;
  picture: number;
}

export const photoRecord = (c: Call, { id, picture: kept }: Photo) => ({ id, image: picture(c, kept) });

/** Puts the uploaded photo into a gallery. */
export function addPhoto(c: Call, gallery: Photo[], more: object = {}) {
  const photo = { id: newId(), picture: receivePicture(c, 'file') };
  gallery.push(photo);
  return answer(c, { ...photoRecord(c, photo), ...more });
}

export function removePhoto(c: Call, gallery: Photo[]) {
  const index = gallery.findIndex(({ id }) => id === Number(c.req.param('photo')));
  if (index >= 0) gallery.splice(index, 1);
  return answer(c, {});
}
