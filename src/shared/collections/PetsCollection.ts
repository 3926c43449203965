import type Backbone from 'backbone';
import { config } from '@/config';
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection, type FetchOptions } from '@/lib/framework';
import { WellnessPetsCollection } from '@/shared/collections/WellnessPetsCollection';
import { PetModel } from '@/shared/models/PetModel';

type Options = FetchOptions & Backbone.CollectionFetchOptions;

/** The signed-in owner's pets, or the public ones of the user that `userId` names. */
export class PetsCollection extends ApiCollection<PetModel> {
  isPublic = false;
  userId: number | string | false = false;

  override lifetime = 5 * DAY;

  override url = (): string =>
    this.isPublic ? api`/api/users/${this.userId}/pets.json` : api`/api/pets.json`;

  override preinitialize(): void {
    this.model = PetModel;
  }

  /** The own pets, each with what its wellness plan still pays for a question. */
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
