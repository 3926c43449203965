import { QuestionPhotos } from '@/collections/questionPhotos';
import { config } from '@/config';
import { HomeView } from '@/modules/marketingHome/HomeView';

export default () => {
  if (!config.toggleConfig.SHOP) {
    app.navigate('/', { trigger: true, replace: true });
    return;
  }
  return new HomeView({ collection: new QuestionPhotos() });
};
