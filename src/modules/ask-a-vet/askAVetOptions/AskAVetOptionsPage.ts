import { AnalyticsManager } from '@/util/AnalyticsManager';
import { AskAnExpertOptionsView } from './AskAnExpertOptionsView';
import { AskAVetOptionsModel } from './models/AskAVetOptionsModel';

export default () => {
  AnalyticsManager.event('ask-an-expert-options', 'render', '');
  return new AskAnExpertOptionsView({ model: new AskAVetOptionsModel() });
};
