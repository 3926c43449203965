import { found, routes } from '../../../http.ts';
import { products } from '../../../library/products/index.ts';
import { listProducts } from './listing.ts';
import { productRecord } from './record.ts';

export const open = routes()
  .get('/catalog/products', (c) => {
    const wishes = { ...c.req.query(), category_csv: c.req.queries('category_csv') ?? [] };
    const { found: matching, facets } = listProducts(wishes);
    const limit = Number(c.req.query('limit')) || 12;
    const end = (Number(c.req.query('page')) || 1) * limit;
    return c.json({
      results: matching.slice(end - limit, end).map((product) => productRecord(c, product)),
      total: matching.length,
      more_pages: end < matching.length,
      facets,
    });
  })
  .get('/catalog/products/:id', (c) => {
    const id = Number(c.req.param('id'));
    const holds = (one: { id: number }) => one.id === id;
    return c.json(
      productRecord(c, found(products.find((one) => holds(one) || one.variants.some(holds))), id),
    );
  });
