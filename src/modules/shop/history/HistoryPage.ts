import { ProductsViewCollection } from './ProductsViewCollection';

export default () => new ProductsViewCollection();
