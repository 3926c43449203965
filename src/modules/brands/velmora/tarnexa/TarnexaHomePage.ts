import { landingPage } from '@/views/LandingView';
import { TarnexaView } from './TarnexaView';

export default landingPage(() => new TarnexaView());
