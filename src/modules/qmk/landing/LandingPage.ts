import { config } from '@/config';
import { LandingPage } from './LandingPageView';

export default () => {
  if (config.toggleConfig.ENABLE_QMK_LANDING_PAGE) return new LandingPage();
  app.navigate('/404/', { trigger: true });
  return undefined;
};
