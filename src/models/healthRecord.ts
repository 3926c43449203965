import { HOUR } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { PetManager } from '@/util/PetManager';

/** The base class of a pet's health records. Only records from a practice have the attribute `practice`. */
export class HealthRecord extends ApiModel {
  override lifetime = 6 * HOUR;

  override for_template(): Attributes {
    return {
      ...super.for_template(),
      getAvatar: ImgCacheManager.getAvatar,
      getPetInfo: PetManager.getPetInfo,
    };
  }
}
