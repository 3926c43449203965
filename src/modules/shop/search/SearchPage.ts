import { productListPage } from '../shared/productList/productListPage';
import { SearchView } from './SearchView';

export default productListPage(SearchView);
