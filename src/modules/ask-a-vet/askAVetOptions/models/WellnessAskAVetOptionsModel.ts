import { config } from '@/config';
import { segment } from '@/lib/api';
import { Model } from '@/lib/framework';
import type { PendingQuestion } from '@/shared/utils/pendingQuestion';

/** One use of what a pet's wellness plan pays for questions. */
export class WellnessAskAVetOptionsModel extends Model<{ usedValue: number | null }> {
  petId?: number | null;

  /** What the plan has paid for a question is used up; nothing waits for this. */
  static record({ wellness, pet, usedValue = null }: PendingQuestion): void {
    if (!config.toggleConfig.ENABLE_PREVENTIVE_CARE || !wellness) return;
    const use = new WellnessAskAVetOptionsModel({ usedValue });
    use.petId = pet;
    use.save();
  }

  override url = (): string =>
    `${config.urls.preventiveCareBase}plan/benefits/ask-a-vet/pet/${segment(this.petId)}`;
}
