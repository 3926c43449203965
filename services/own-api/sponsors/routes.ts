import type { Sponsor } from '@/records/sponsor';
import { answer, routes } from '../../http.ts';
import { picture } from '../../uploads/index.ts';

/** The companies that sponsor questions and articles. */
export const open = routes();

open.get('/api/sponsors', (c) => {
  const list = c.var.world.sponsors.map(
    ({ logo, ...sponsor }): Sponsor => ({
      ...sponsor,
      ...(logo && { image: picture(c, logo) }),
    }),
  );
  return answer(c, list);
});
