import type Backbone from 'backbone';
import { config } from '@/config';
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection, type FetchOptions } from '@/lib/framework';
import { WellnessPetsCollection } from '@/shared/collections/WellnessPetsCollection';
import { PetModel } from '@/shared/models/PetModel';

type Options = FetchOptions & Backbone.CollectionFetchOptions;

/** The pets of the signed-in owner. With `isPublic`, the public pets of the user with the id `userId`. */
export class PetsCollection extends ApiCollection<PetModel> {
  isPublic = false;
  userId: number | string | false = false;

  override lifetime = 5 * DAY;

  override url = (): string =>
    this.isPublic ? api`/api/users/${this.userId}/pets.json` : api`/api/pets.json`;

  override preinitialize(): void {
    this.model = PetModel;
  }

  /**
   * Loads the signed-in owner's pets. A pet with a wellness plan gets a `remainingValue`: the amount that the plan
   * still pays for asking a vet. `success` is called after both requests, even if the wellness plans can't be loaded.
   */
  fetchAll(options: Options = {}): JQueryXHR {
    if (!config.toggleConfig.ENABLE_PREVENTIVE_CARE) return this.fetch(options);
    const policies = new WellnessPetsCollection();
    const pets = this.fetch({ ...options, success: undefined });
    const values = policies.fetch({ cache: options.cache ?? true });
    Promise.allSettled([pets, values]).then(() => {
      for (const policy of policies.models) {
        this.get(policy.id)?.set('remainingValue', Number(policy.get('remainingValue')));
      }
      options.success?.(this, undefined, options);
    });
    return pets;
  }
}
