import { landingPage } from '@/views/LandingView';
import { VetServicesView } from './VetServicesView';

export default landingPage(() => new VetServicesView());
