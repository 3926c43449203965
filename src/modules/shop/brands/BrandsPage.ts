import { BrandsView } from './BrandsView';

export default () => new BrandsView();
