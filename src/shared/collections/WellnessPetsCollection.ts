/*
 * Supplies the policies that `PetsCollection.fetchAll` matches to pets by `id`, to copy each
 * `remainingValue` to the pet with the same id.
 */
import { config } from '@/config';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { WellnessPetModel } from '@/shared/models/WellnessPetModel';

/** The wellness-plan policies of the signed-in owner's pets. */
export class WellnessPetsCollection extends ApiCollection<WellnessPetModel> {
  override lifetime = 5 * DAY;

  override url = `${config.urls.preventiveCareBase}plan/user/ask-a-vet/policies/`;

  override preinitialize(): void {
    this.model = WellnessPetModel;
  }
}
