import { productListPage } from '../shared/productList/productListPage';
import { CatalogView } from './CatalogView';

export default productListPage(CatalogView);
