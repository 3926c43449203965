import { QuestionPhotos } from '@/collections/questionPhotos';
import { AskAVetHomeView } from './AskAVetHomeView';

export default () => new AskAVetHomeView({ collection: new QuestionPhotos() });
