import type { PageParams } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

// The id 0 makes the service answer "not found". Without an id, the model would stand for a new pet.
export default ({ id = 0 }: PageParams) => new PetProfileView({ model: new PetModel({ id }) });
