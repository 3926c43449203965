import { answer, routes } from '../../http.ts';
import { picture } from '../../uploads/index.ts';

export const open = routes();

open.get('/api/deals', (c) =>
  answer(
    c,
    c.var.world.deals.map(({ picture: kept, ...deal }) => ({
      ...deal,
      ...(kept && { image_path: picture(c, kept) }),
    })),
  ),
);
