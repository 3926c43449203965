import { declarePartial } from '@/lib/partials';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import adCitrusPartial from './citrusAds/adPartial.html?template';
import adCitrusPartialInHouse from './citrusAds/adPartialInHouse.html?template';
import './partials.scss';

/** Call this before the first template is drawn. It declares the partials whose names are chosen while the app runs. */
export function startTemplates(): void {
  // This call sets the global `nativeApp`, which templates read.
  DeviceDetectionManager.isNativeApp();
  declarePartial('adCitrusPartial', adCitrusPartial);
  declarePartial('adCitrusPartialInHouse', adCitrusPartialInHouse);
}
