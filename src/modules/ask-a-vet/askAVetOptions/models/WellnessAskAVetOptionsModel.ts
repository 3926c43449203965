import { config } from '@/config';
import { segment } from '@/lib/api';
import { Model } from '@/lib/framework';
import type { PendingQuestion } from '@/shared/utils/pendingQuestion';

/** One use of a pet's wellness plan for asking a vet. */
export class WellnessAskAVetOptionsModel extends Model<{ usedValue: number | null }> {
  petId?: number | null;

  /** Tells the service how much of the plan was used, if the plan has paid. Nothing waits for the response. */
  static record({ wellness, pet, usedValue = null }: PendingQuestion): void {
    if (!config.toggleConfig.ENABLE_PREVENTIVE_CARE || !wellness) return;
    const use = new WellnessAskAVetOptionsModel({ usedValue });
    use.petId = pet;
    use.save();
  }

  override url = (): string =>
    `${config.urls.preventiveCareBase}plan/benefits/ask-a-vet/pet/${segment(this.petId)}`;
}
