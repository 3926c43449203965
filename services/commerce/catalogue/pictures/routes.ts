import { found, routes } from '../../../http.ts';
import { drawPack } from '../../../library/pictures/packs.ts';
import { products } from '../../../library/products/index.ts';

/** The image service: a product's picture, by the product's number, in whatever size the query asks for. */
export const open = routes().get('/pictures/:id', (c) => {
  const { pack } = found(products.find(({ id }) => id === Number(c.req.param('id'))));
  return c.body(drawPack(pack), 200, { 'Content-Type': 'image/svg+xml' });
});
