import { declarePartial } from '@/lib/partials';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import adCitrusPartial from './citrusAds/adPartial.html?template';
import adCitrusPartialInHouse from './citrusAds/adPartialInHouse.html?template';
import './partials.scss';

/** Names the fragments that code chooses at run time. */
export function startTemplates(): void {
  // Templates read the flag that this publishes.
  DeviceDetectionManager.isNativeApp();
  declarePartial('adCitrusPartial', adCitrusPartial);
  declarePartial('adCitrusPartialInHouse', adCitrusPartialInHouse);
}
