import { answer, type Call } from '../http.ts';
import { newId } from '../records.ts';
import { picture, receivePicture } from '../uploads/index.ts';

/** A photo in a gallery. `picture` is the id of its file in `world.uploads`. */
export interface Photo {
  id: number;
  picture: number;
}

export const photoRecord = (c: Call, { id, picture: kept }: Photo) => ({ id, image: picture(c, kept) });

/** Adds the uploaded photo to a gallery, and answers with its record, to which `more` adds fields. */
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
