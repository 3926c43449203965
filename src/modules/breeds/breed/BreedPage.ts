import { Breed } from '@/models/breed';
import { contentPage } from '@/modules/content/contentPage';
import { BreedView } from './BreedView';

export default contentPage(({ slug }) => new BreedView({ model: new Breed({ slug }) }));
