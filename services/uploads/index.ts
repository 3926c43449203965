import type { Picture } from '@/records/picture';
import { type Call, refuse, routes } from '../http.ts';

/**
 * Keeps the picture that was uploaded in this form field, and returns its number:
 * `const photo = receivePicture(c, 'file')`.
 */
export function receivePicture(c: Call, field: string): number {
  const file = c.var.call.body[field];
  if (!(file instanceof Blob) || !file.type.startsWith('image/')) {
    refuse(400, { [field]: { message: 'Please choose a picture.' } });
  }
  return c.var.world.uploads.keep(file);
}

/** Returns an uploaded picture as responses describe it. The smaller sizes are the full picture, too. */
export function picture(c: Call, id: number): Picture {
  const file = `${new URL(c.req.url).origin}/-/uploads/${id}`;
  return { file, thumbnails: { small: file, medium: file, normal: file, big: file } };
}

/** Serves the uploaded pictures at the addresses that `picture()` returns. */
export const uploads = routes().get('/:id', (c) => {
  const kept = c.var.world.uploads.find(Number(c.req.param('id')));
  if (!kept) return c.notFound();
  return c.body(kept.stream(), 200, {
    'Content-Type': kept.type,
    'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'",
  });
});
