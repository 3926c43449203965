import { type Call, found, routes } from '../../http.ts';
import { findFood, foods } from '../../library/foods/index.ts';
import { picture } from '../../uploads/index.ts';
import { type Query, type RankedFood, rank } from './ranking.ts';

export const open = routes();

open.get('/products', (c) => {
  const query: Query & { page?: string; page_size?: string } = c.req.query();
  const ranked = rank(query);
  const size = Number(query.page_size) || 8;
  const page = Number(query.page) || 1;
  const next = new URL(c.req.url);
  next.searchParams.set('page', String(page + 1));
  return c.json({
    results: ranked.slice((page - 1) * size, page * size).map((food) => record(c, food)),
    next: page * size < ranked.length ? next.href : null,
  });
});

open.get('/products/:sku', (c) => {
  const food = found(findFood(Number(c.req.param('sku'))));
  return c.json(record(c, { ...food, fit: food.score }));
});

open.get('/meta', (c) => {
  const brandsOf = (type: string) => [
    ...new Set(foods.filter(({ petType }) => petType === type).map(({ brand }) => brand)),
  ];
  return c.json({ brands: { dog: brandsOf('dog'), cat: brandsOf('cat') } });
});

function record(c: Call, { id, slug, name, brand, pack, fit, calories, gluten, grain, sizes }: RankedFood) {
  const usual = sizes.find(({ isDefault }) => isDefault)!;
  return {
    sku: String(id),
    id,
    slug,
    name,
    brand,
    thumbnail_image: picture(c, c.var.world.foodPictures.get(pack)!).file,
    score: fit,
    guest_price: usual.price,
    weight: usual.weight,
    weight_uom: usual.unit,
    calorie_per_cup: calories,
    gluten,
    grain: !!grain,
    variants: sizes.map((size) => ({ variant_id: size.id, default: size.isDefault })),
  };
}
