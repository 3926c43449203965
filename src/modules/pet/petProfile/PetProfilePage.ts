import type { PageParams } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

// An address without a number names no pet, rather than a new one.
export default ({ id = 0 }: PageParams) => new PetProfileView({ model: new PetModel({ id }) });
