import { found, routes } from '../../../http.ts';
import { drawPack } from '../../../library/pictures/packs.ts';
import { products } from '../../../library/products/index.ts';

/** The image service for products. It ignores the size in the query, because an SVG fits every size. */
export const open = routes().get('/pictures/:id', (c) => {
  const { pack } = found(products.find(({ id }) => id === Number(c.req.param('id'))));
  return c.body(drawPack(pack), 200, { 'Content-Type': 'image/svg+xml' });
});
