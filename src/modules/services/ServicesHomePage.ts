import { landingPage } from '@/views/LandingView';
import { ServicesHomeView } from './ServicesHomeView';

export default landingPage(({ scrollTo }) => new ServicesHomeView(scrollTo));
