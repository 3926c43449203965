import type { PageParams } from '@/lib/PageView';
import { CoeCategoryPageView } from './CoeCategoryPageView';

export default ({ categorySlug }: PageParams) => new CoeCategoryPageView(String(categorySlug));
