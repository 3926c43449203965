import { contentPage } from '@/modules/content/contentPage';
import { CoeCategoryPageView } from './CoeCategoryPageView';

export default contentPage(({ categorySlug }) => new CoeCategoryPageView(String(categorySlug)));
