import type { PageParams } from '@/lib/PageView';
import { Breed } from '@/models/breed';
import { BreedView } from './BreedView';

export default ({ slug }: PageParams) => new BreedView({ model: new Breed({ slug }) });
