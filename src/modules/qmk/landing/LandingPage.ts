import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { LandingPage } from './LandingPageView';

export default {
  onCreate() {
    if (config.toggleConfig.ENABLE_QMK_LANDING_PAGE) return new LandingPage().renderPage();
    app.navigate('/404/', { trigger: true });
    return undefined;
  },
} satisfies PageModule;
