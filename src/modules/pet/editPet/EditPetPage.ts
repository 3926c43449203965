import type { PageParams } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { EditPetProfileView } from './EditPetProfileView';

// An address without a number names no pet, rather than a new one.
export default ({ id = 0 }: PageParams) => new EditPetProfileView({ model: new PetModel({ id }) });
