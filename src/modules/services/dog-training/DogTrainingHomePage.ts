import { DogTrainingView } from './DogTrainingView';

export default () => new DogTrainingView();
