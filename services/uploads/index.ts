import type { Picture } from '@/records/picture';
import { type Call, refuse, routes } from '../http.ts';

/** Keeps the file of an upload's field: `const photo = receivePicture(c, 'file')`. */
export function receivePicture(c: Call, field: string): number {
  const file = c.var.call.body[field];
  if (!(file instanceof Blob) || !file.type.startsWith('image/')) {
    refuse(400, { [field]: { message: 'Please choose a picture.' } });
  }
  return c.var.world.uploads.keep(file);
}

/** The answer's form of a kept picture, its full size in place of every smaller one. */
export function picture(c: Call, id: number): Picture {
  const file = `${new URL(c.req.url).origin}/-/uploads/${id}`;
  return { file, thumbnails: { small: file, medium: file, normal: file, big: file } };
}

/** Serves the pictures at the addresses that the answers name. */
export const uploads = routes().get('/:id', (c) => {
  const kept = c.var.world.uploads.find(Number(c.req.param('id')));
  if (!kept) return c.notFound();
  return c.body(kept.stream(), 200, {
    'Content-Type': kept.type,
    'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'",
  });
});
