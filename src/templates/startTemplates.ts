import { declarePartial } from '@/lib/partials';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import addressChoice from './addressChoice.html?template';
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
import shareContent from './shareContent.html?template';
import similarContent from './similarContent.html?template';
import weightCalculatorBanner from './weightCalculatorBanner.html?template';
import whatNext from './whatNext.html?template';
import askAVetWidget from './widgets/askAVetWidget.html?template';
import './partials.scss';

/** Names the fragments that templates of any feature include. */
export function startTemplates(): void {
  // Templates read the flag that this publishes.
  DeviceDetectionManager.isNativeApp();
  declarePartial('addressChoice', addressChoice);
  declarePartial('emptyContent', emptyContent);
  declarePartial('adCitrusPartial', adCitrusPartial);
  declarePartial('adCitrusPartialInHouse', adCitrusPartialInHouse);
  declarePartial('weightCalculatorBanner', weightCalculatorBanner);
  declarePartial('whatNext', whatNext);
  declarePartial('manifestoModule', manifestoModule);
  declarePartial('askAVetWidget', askAVetWidget);
  declarePartial('footerModule', footerModule);
  declarePartial('commonQuestions', commonQuestions);
  declarePartial('mustReadArticles', mustReadArticles);
  declarePartial('similarContent', similarContent);
  declarePartial('conditionNavigation', conditionNavigation);
  declarePartial('goTop', goTop);
  declarePartial('shareContent', shareContent);
  declarePartial('articleListItemPartial', articleListItemPartial);
  declarePartial('contentAdMobilePartial', contentAdMobilePartial);
  declarePartial('dialogHead', dialogHead);
}
