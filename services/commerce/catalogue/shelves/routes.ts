/*
 * Serves the shelves of the shop as JSON, and pictures of them as SVG drawn on request. Lists are
 * filtered by the query and turned into records, while single entries and pictures look up the id
 * from the path first. Nothing here changes the categories or brands.
 */
import { found, routes } from '../../../http.ts';
import { drawBrand } from '../../../library/pictures/brands.ts';
import { drawPack } from '../../../library/pictures/packs.ts';
import { brands, categories } from '../../../library/products/index.ts';
import { brandRecord, categoryRecord, childrenOf } from './record.ts';

const svg = { 'Content-Type': 'image/svg+xml' };
/**
 * Path parameters are strings and ids are numbers, so "12" becomes 12 before the comparison.
 */
const numbered = <T extends { id: number }>(list: T[], id: string): T =>
  found(list.find((one) => one.id === Number(id)));

export const open = routes()
  .get('/catalog/categories', (c) => {
    const { parent, on_homepage } = c.req.query();
    const above = categories.find(({ id }) => id === Number(parent));
    // Without a known parent, the homepage looks at categories of every level, and other pages get
    // only the top level.
    const list = above ? childrenOf(above) : categories.filter((shelf) => on_homepage || !shelf.parent);
    const shelves = list.filter((shelf) => !on_homepage || shelf.onHomepage);
    return c.json({ results: shelves.map((category) => categoryRecord(c, category)) });
  })
  .get('/catalog/categories/:id', (c) => c.json(categoryRecord(c, numbered(categories, c.req.param('id')))))
  .get('/catalog/brands', (c) => {
    const { limit = '20', on_homepage } = c.req.query();
    const list = brands.filter((brand) => !on_homepage || brand.onHomepage);
    // A limit of -1 asks for all brands. It needs its own case, because slice(0, -1) would drop
    // the last one.
    const shown = limit === '-1' ? list : list.slice(0, Number(limit));
    return c.json({ results: shown.map((brand) => brandRecord(c, brand)) });
  })
  .get('/catalog/brands/:id', (c) => c.json({ data: brandRecord(c, numbered(brands, c.req.param('id'))) }))
  .get('/pictures/categories/:id', (c) =>
    c.body(drawPack(numbered(categories, c.req.param('id')).pack), 200, svg),
  )
  .get('/pictures/brands/:id', (c) => c.body(drawBrand(numbered(brands, c.req.param('id'))), 200, svg));
