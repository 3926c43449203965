import { landingPage } from '@/views/LandingView';
import { HouseCallsView } from './HouseCallsView';

export default landingPage(() => new HouseCallsView());
