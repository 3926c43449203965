import { CanIGiveModel } from '@/models/canigive';
import { contentPage } from '@/modules/content/contentPage';
import { CanIGiveView } from './CanIGiveView';

export default contentPage(
  ({ slug, petType }) => new CanIGiveView({ model: new CanIGiveModel({ slug, petType }) }),
);
