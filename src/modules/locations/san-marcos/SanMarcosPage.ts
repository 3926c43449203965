import { landingPage } from '@/views/LandingView';
import { SanMarcosView } from './SanMarcosView';

export default landingPage(() => new SanMarcosView());
