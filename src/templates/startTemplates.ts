import { config } from '@/config';
import * as dates from '@/lib/dates';
import { safeLink } from '@/lib/links';
import { declarePartial, partial } from '@/lib/partials';
import { t } from '@/lib/phrases';
import { offerToTemplates } from '@/lib/template';
import * as utilities from '@/lib/utilities';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import articleListItemPartial from './articleListItemPartial.html?template';
import adCitrusPartial from './citrusAds/adPartial.html?template';
import adCitrusPartialInHouse from './citrusAds/adPartialInHouse.html?template';
import commonQuestions from './commonQuestions.html?template';
import conditionNavigation from './conditionNavigation.html?template';
import contentAdMobilePartial from './contentAdMobile.html?template';
import emptyContent from './emptyContent.html?template';
import goTop from './goTop.html?template';
import footerModule from './landing/footerModulePartial.html?template';
import manifestoModule from './landing/manifestoModulePartial.html?template';
import dialogHead from './modal/dialogHead.html?template';
import mustReadArticles from './mustReadArticles.html?template';
import answerListItem from './openforum/answerListItemPartial.html?template';
import shareContent from './shareContent.html?template';
import similarContent from './similarContent.html?template';
import whatNext from './whatNext.html?template';
import askAVetWidget from './widgets/askAVetWidget.html?template';
import './openforum/answer.scss';
import './partials.scss';

const partials = {
  answerListItem,
  emptyContent,
  adCitrusPartial,
  adCitrusPartialInHouse,
  whatNext,
  manifestoModule,
  askAVetWidget,
  footerModule,
  commonQuestions,
  mustReadArticles,
  similarContent,
  conditionNavigation,
  goTop,
  shareContent,
  articleListItemPartial,
  contentAdMobilePartial,
  dialogHead,
};

/** Gives templates the functions and the fragments that any of them may use by name. */
export function startTemplates(): void {
  // Templates read the flag that this publishes.
  DeviceDetectionManager.isNativeApp();
  offerToTemplates({ ...utilities, ...dates, partial, safeLink, t, toggleConfig: config.toggleConfig });
  for (const [name, content] of Object.entries(partials)) declarePartial(name, content);
}
