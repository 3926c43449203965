import type { PageParams } from '@/lib/PageView';
import { CanIGiveModel } from '@/models/canigive';
import { CanIGiveView } from './CanIGiveView';

export default ({ slug, petType }: PageParams) =>
  new CanIGiveView({ model: new CanIGiveModel({ slug, petType }) });
