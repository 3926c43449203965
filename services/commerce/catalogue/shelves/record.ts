import type { Call } from '../../../http.ts';
import { type Brand, type Category, categories, products } from '../../../library/products/index.ts';
import { pictureAddress } from '../../cart/record.ts';

export const childrenOf = (shelf: Category): Category[] =>
  categories.filter(({ slug, parent }) => parent === shelf.slug || shelf.gathers?.includes(slug));

/** Returns a category and all categories below it. */
export const shelvesBelow = (id: number): Category[] => {
  const shelf = categories.find((category) => category.id === id);
  return shelf ? [shelf, ...childrenOf(shelf).flatMap((child) => shelvesBelow(child.id))] : [];
};

/** Returns the breadcrumbs of a category, from the top category down to it. */
export function trailTo(slug?: string): { id: number; slug: string; name: string }[] {
  const shelf = categories.find((category) => category.slug === slug);
  return shelf ? [...trailTo(shelf.parent), { id: shelf.id, slug: shelf.slug, name: shelf.name }] : [];
}

export function categoryRecord(c: Call, shelf: Category): object {
  const { id, slug, name } = shelf;
  const children = childrenOf(shelf);
  const slugs = shelvesBelow(id).map((one) => one.slug);
  return {
    id,
    name,
    url_slug: slug,
    image: pictureAddress(c, `/-/commerce/prod/pictures/categories/${id}`),
    has_products: products.some(({ category }) => slugs.includes(category)),
    breadcrumbs: trailTo(slug),
    ...(children.length && { children: children.map((child) => categoryRecord(c, child)) }),
  };
}

export const brandRecord = (c: Call, { id, slug, name }: Brand): object => ({
  id,
  name,
  url_slug: slug,
  image: pictureAddress(c, `/-/commerce/prod/pictures/brands/${id}`),
});
