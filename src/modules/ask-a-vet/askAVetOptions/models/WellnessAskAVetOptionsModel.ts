import { config } from '@/config';
import { segment } from '@/lib/api';
import { Model } from '@/lib/framework';

/** One use of what a pet's wellness plan pays for questions. */
export class WellnessAskAVetOptionsModel extends Model<{ usedValue: number | null }> {
  petId?: number | null;

  override url = (): string =>
    `${config.urls.preventiveCareBase}plan/benefits/ask-a-vet/pet/${segment(this.petId)}`;
}
