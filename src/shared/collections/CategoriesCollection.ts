import { commerce } from '@/lib/api';
import { CatalogueList } from './CatalogueList';

interface Options {
  id?: string | number;
  /** The id of a category. The list then contains the subcategories of this category. */
  parentId?: string | number;
  on_homepage?: boolean | number;
}

const petTypes = ['dog', 'cat', 'fish', 'small-animal', 'reptile', 'exotic', 'bird'];

/** The categories of the shop. */
export class CategoriesCollection extends CatalogueList {
  constructor(private readonly options: Options = {}) {
    super();
  }

  override url = (): string => {
    const { id, parentId, on_homepage } = this.options;
    const query = [parentId && `parent=${encodeURIComponent(parentId)}`, on_homepage && 'on_homepage=1'];
    const address = commerce`/catalog/categories/` + (id ? encodeURIComponent(id) : '');
    return [address, query.filter(Boolean).join('&')].filter(Boolean).join('?');
  };

  /** Returns a new list with only the categories of a pet type, such as "Dog". */
  getPetCategories(): CategoriesCollection {
    const categories = new CategoriesCollection(this.options);
    categories.reset(this.filter((category) => petTypes.includes(category.get('url_slug'))));
    return categories;
  }
}
