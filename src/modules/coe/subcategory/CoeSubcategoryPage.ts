import type { PageModule } from '@/lib/PageView';
import { CoeSubcategoryPageView } from './CoeSubcategoryPageView';

export default {
  onCreate: ({ categorySlug = '', subcategorySlug }) =>
    new CoeSubcategoryPageView(String(categorySlug), String(subcategorySlug)).renderPage(),
} satisfies PageModule;
