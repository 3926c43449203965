import $ from 'jquery';
import type { PageModule } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { AskAnExpertOptionsView } from './AskAnExpertOptionsView';
import { AskAVetOptionsModel } from './models/AskAVetOptionsModel';

/** Nothing stands above the choice. */
const showTopAds = (isShown: boolean) => $('.page-top-ads').prop('hidden', !isShown);

export default {
  onCreate() {
    AnalyticsManager.event('ask-an-expert-options', 'render', '');
    showTopAds(false);
    return new AskAnExpertOptionsView({ model: new AskAVetOptionsModel() }).renderPage();
  },

  onEnter() {
    showTopAds(false);
  },

  onExit() {
    showTopAds(true);
  },
} satisfies PageModule;
