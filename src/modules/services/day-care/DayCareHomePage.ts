import { landingPage } from '@/views/LandingView';
import { DayCareView } from './DayCareView';

export default landingPage(() => new DayCareView());
