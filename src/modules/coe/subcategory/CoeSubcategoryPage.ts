import type { PageParams } from '@/lib/PageView';
import { CoeSubcategoryPageView } from './CoeSubcategoryPageView';

export default ({ categorySlug = '', subcategorySlug }: PageParams) =>
  new CoeSubcategoryPageView(String(categorySlug), String(subcategorySlug));
