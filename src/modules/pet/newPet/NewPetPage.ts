import type { PageParams } from '@/lib/PageView';
import { CreatePetView } from './CreatePetView';

export default (params: PageParams) => new CreatePetView(params);
