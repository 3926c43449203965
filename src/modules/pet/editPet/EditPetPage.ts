import type { PageParams } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { EditPetProfileView } from './EditPetProfileView';

// With the id 0, the service answers "not found". Without an id, the model would be a new pet.
export default ({ id = 0 }: PageParams) => new EditPetProfileView({ model: new PetModel({ id }) });
