import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';

/** A veterinary practice that owners can join. */
export class PracticeModel extends ApiModel {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/practices/${this.id}.json`;

  override for_template(): Attributes {
    return { ...super.for_template(), getAvatar: ImgCacheManager.getAvatar };
  }
}
