import { api, send } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection, type Attributes } from '@/lib/framework';
import { RelatedVetModel } from '../models/RelatedVetModel';

/** The vets that the signed-in owner has saved. */
export class RelatedVetsCollection extends ApiCollection<RelatedVetModel> {
  override lifetime = 5 * DAY;

  override url = (): string => api`/api/user/expertsgoldenrecord/favorite.json`;

  override preinitialize(): void {
    this.model = RelatedVetModel;
  }

  /**
   * Saves a vet whom the owner has found. If this fails, still adds the vet to this list, so that the owner can go on
   * with the order.
   */
  async addFavorite(vet: Attributes): Promise<RelatedVetModel> {
    const entry = {
      id: null,
      first_name: '',
      last_name: '',
      practice: vet.practice?.id,
      expert_golden_record: vet.id,
    };
    const saved = await send<Attributes>(this.url(), entry, { json: true, quiet: true }).then(
      (answer) => answer,
      () => vet,
    );
    return this.add(new RelatedVetModel(saved, { parse: true }), { merge: true });
  }
}
