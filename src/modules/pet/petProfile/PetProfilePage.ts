import type { PageParams } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

// With the id 0, the service answers "not found". Without an id, the model would be a new pet.
export default ({ id = 0 }: PageParams) => new PetProfileView({ model: new PetModel({ id }) });
