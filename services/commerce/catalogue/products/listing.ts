import { brands, categories, type Product, priceSteps, products } from '../../../library/products/index.ts';
import { shelvesBelow, trailTo } from '../shelves/record.ts';
import { memberPrice } from './record.ts';

type Test = (product: Product) => boolean;

/**
 * The query of a request for products. `facet_…` are the filters that the customer has chosen.
 * `category_csv` has the category of the page, followed by the category that the customer has chosen as a filter.
 */
export interface Wishes {
  keyword?: string;
  category_csv: string[];
  brand_id?: string;
  on_homepage?: string;
  facet_brands?: string;
  facet_prices?: string;
  sort?: string;
  direction?: string;
}

/** Returns the matching products in the requested order, and the filters that the page can offer. */
export function listProducts(wishes: Wishes): { found: Product[]; facets: object } {
  const { keyword, brand_id, category_csv, on_homepage } = wishes;
  // Search pages and brand pages have no category of their own, so every category in their query is a filter.
  const pageCategory = keyword || brand_id ? [] : category_csv.slice(0, 1);
  const page = products
    .filter(
      all(...pageCategory.map(inCategory), ofBrand(brand_id), (one) => !on_homepage || !!one.onHomepage),
    )
    .filter((product) => !keyword || isAbout(product, keyword))
    .sort((one, other) => (keyword ? relevance(other, keyword) - relevance(one, keyword) : 0));
  const found = page.filter(
    all(...category_csv.map(inCategory), ofBrand(wishes.facet_brands), inPriceStep(wishes.facet_prices)),
  );
  if (wishes.sort === 'price') {
    const way = wishes.direction === 'desc' ? -1 : 1;
    found.sort((one, other) => way * (memberPrice(one) - memberPrice(other)));
  }
  return { found, facets: facetsOf(page) };
}

const all =
  (...tests: Test[]): Test =>
  (product) =>
    tests.every((test) => test(product));

const inCategory = (id: string): Test => {
  const shelves = shelvesBelow(Number(id)).map(({ slug }) => slug);
  return ({ category }) => shelves.includes(category);
};

const ofBrand = (id?: string): Test => {
  const name = brands.find((brand) => brand.id === Number(id))?.name;
  return ({ brand }) => !id || brand === name;
};

const inPriceStep = (name?: string): Test => {
  const step = priceSteps.find((one) => nameOf(one) === name);
  return (product) =>
    !step ||
    (memberPrice(product) >= step.from && memberPrice(product) < (step.to ?? Number.POSITIVE_INFINITY));
};

const nameOf = ({ from, to }: (typeof priceSteps)[number]): string => `${from}-${to ?? ''}`;

/** Whether a product matches the words of a search. The search can also be the id of the product or of a variant. */
function isAbout({ id, name, category, variants }: Product, keyword: string): boolean {
  if ([id, ...variants.map((variant) => variant.id)].includes(Number(keyword))) return true;
  const text = [name, ...trailTo(category).map((shelf) => shelf.name)].join(' ').toLowerCase();
  return wordsOf(keyword).every((word) => text.includes(word));
}

const relevance = ({ name }: Product, keyword: string): number =>
  wordsOf(keyword).filter((word) => name.toLowerCase().includes(word)).length;

const wordsOf = (keyword: string): string[] => keyword.toLowerCase().split(/\s+/).filter(Boolean);

const facetsOf = (page: Product[]) => ({
  prices: priceSteps
    .filter((step) => page.some(inPriceStep(nameOf(step))))
    .map((step) => ({ name: nameOf(step), description: step.name, query: `facet_prices=${nameOf(step)}` })),
  categories: categories
    .filter(({ slug }) => page.some(({ category }) => category === slug))
    .map(({ id, name }) => ({ id, name, query: `category_csv=${id}` })),
  brands: brands
    .filter(({ name }) => page.some(({ brand }) => brand === name))
    .map(({ id, name }) => ({ id, name, query: `facet_brands=${id}` })),
});
