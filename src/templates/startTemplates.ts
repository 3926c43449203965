import { declarePartial } from '@/lib/partials';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import adCitrusPartial from './citrusAds/adPartial.html?template';
import adCitrusPartialInHouse from './citrusAds/adPartialInHouse.html?template';
import './partials.scss';

/** Declares the partials that are chosen by name while the app runs, and starts what templates need. */
export function startTemplates(): void {
  // This call sets the global `nativeApp`, which templates read.
  DeviceDetectionManager.isNativeApp();
  declarePartial('adCitrusPartial', adCitrusPartial);
  declarePartial('adCitrusPartialInHouse', adCitrusPartialInHouse);
}
