import { contentPage } from '@/modules/content/contentPage';
import { CoeSubcategoryPageView } from './CoeSubcategoryPageView';

export default contentPage(
  ({ categorySlug = '', subcategorySlug }) =>
    new CoeSubcategoryPageView(String(categorySlug), String(subcategorySlug)),
);
