import { landingPage } from '@/views/LandingView';
import { PowayView } from './PowayView';

export default landingPage(() => new PowayView());
