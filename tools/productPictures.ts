// Draws pictures of the products that articles recommend, and saves them in public/images:
// `node --import tsx tools/productPictures.ts`.
import { writeFileSync } from 'node:fs';
import { drawPack } from '../services/library/pictures/packs.ts';
import { products } from '../services/library/products/index.ts';
import { productsByCategory } from '../src/modules/articles/article/productCarousel/products.ts';

for (const { src } of Object.values(productsByCategory).flat()) {
  const sold = products.find(({ slug }) => src.endsWith(`/${slug}.svg`));
  if (!sold) throw new Error(`The shop doesn't sell ${src}`);
  writeFileSync(new URL(`../public/${src}`, import.meta.url), drawPack(sold.pack));
}
