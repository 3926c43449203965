import { ApiModel, type Attributes } from '@/lib/framework';

/** One of the owner's vets: `id`, names, phone and fax numbers, and the `practice` where they work. */
export class RelatedVetModel extends ApiModel {
  /** The service wraps a vet into the entry of the list, or answers one with the clinic's name and number inside. */
  override parse(response: Attributes): Attributes {
    const entry = super.parse(response);
    const vet = entry.expert_golden_record ?? entry;
    const { id, first_name, last_name, phone_number, fax_phone_number } = vet;
    const practice = entry.practice ?? { id: entry.clinic_id, name: entry.clinic_name };
    return { id, first_name, last_name, phone_number, fax_phone_number, practice };
  }
}
