import { commerce } from '@/lib/api';
import { CatalogueList } from './CatalogueList';

interface Wishes {
  id?: string | number;
  /** Whose subcategories to list. */
  parentId?: string | number;
  on_homepage?: boolean | number;
}

const petTypes = ['dog', 'cat', 'fish', 'small-animal', 'reptile', 'exotic', 'bird'];

/** The shop's categories. */
export class CategoriesCollection extends CatalogueList {
  constructor(private readonly wishes: Wishes = {}) {
    super();
  }

  override url = (): string => {
    const { id, parentId, on_homepage } = this.wishes;
    const query = [parentId && `parent=${encodeURIComponent(parentId)}`, on_homepage && 'on_homepage=1'];
    const address = commerce`/catalog/categories/` + (id ? encodeURIComponent(id) : '');
    return [address, query.filter(Boolean).join('&')].filter(Boolean).join('?');
  };

  /** Those that stand for a kind of pet, as a list of their own. */
  getPetCategories(): CategoriesCollection {
    const categories = new CategoriesCollection(this.wishes);
    categories.reset(this.filter((category) => petTypes.includes(category.get('url_slug'))));
    return categories;
  }
}
