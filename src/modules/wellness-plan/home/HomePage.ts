import { landingPage } from '@/views/LandingView';
import { HomePageView } from './HomePageView';

export default landingPage(() => new HomePageView());
