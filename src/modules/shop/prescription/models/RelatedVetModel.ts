import { ApiModel, type Attributes } from '@/lib/framework';

/** A vet whom the owner has saved: `id`, names, phone and fax numbers, and the `practice` where the vet works. */
export class RelatedVetModel extends ApiModel {
  /**
   * Accepts the two forms in which Brindlo's own API returns a vet: inside `expert_golden_record`, or directly and with
   * the fields `clinic_id` and `clinic_name` in place of `practice`.
   */
  override parse(response: Attributes): Attributes {
    const entry = super.parse(response);
    const vet = entry.expert_golden_record ?? entry;
    const { id, first_name, last_name, phone_number, fax_phone_number } = vet;
    const practice = entry.practice ?? { id: entry.clinic_id, name: entry.clinic_name };
    return { id, first_name, last_name, phone_number, fax_phone_number, practice };
  }
}
