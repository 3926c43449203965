import { landingPage } from '@/views/LandingView';
import { GroomingView } from './GroomingView';

export default landingPage(() => new GroomingView());
