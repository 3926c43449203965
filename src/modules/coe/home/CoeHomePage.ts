import { contentPage } from '@/modules/content/contentPage';
import { CoeHomePageView } from './CoeHomePageView';

export default contentPage(() => new CoeHomePageView());
