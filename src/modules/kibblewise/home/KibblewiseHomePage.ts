import { landingPage } from '@/views/LandingView';
import { KibblewiseHomeView } from './KibblewiseHomeView';

export default landingPage(() => new KibblewiseHomeView());
