import type { PageModule } from '@/lib/PageView';
import { CoeCategoryPageView } from './CoeCategoryPageView';

export default {
  onCreate: ({ categorySlug }) => new CoeCategoryPageView(String(categorySlug)).renderPage(),
} satisfies PageModule;
