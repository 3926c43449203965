import { landingPage } from '@/views/LandingView';
import { DogTrainingView } from './DogTrainingView';

export default landingPage(() => new DogTrainingView());
