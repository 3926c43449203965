import { landingPage } from '@/views/LandingView';
import { BecomeAnExpertView } from './BecomeAnExpertView';

export default landingPage(() => new BecomeAnExpertView());
