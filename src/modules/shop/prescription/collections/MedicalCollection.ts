import { withToken } from '@/lib/api';
import { ApiCollection, ApiModel } from '@/lib/framework';

/**
 * A list of allergies, conditions or medications. It contains the entries of one pet, or, after `fetch()`, all entries
 * that owners can select.
 */
export abstract class MedicalCollection extends ApiCollection {
  /** The address to which new entries that owners have typed are sent. */
  abstract readonly typedUrl: string;

  override preinitialize(): void {
    const typedUrl = () => withToken(this.typedUrl);
    this.model = class extends ApiModel {
      override url = typedUrl;
    };
  }
}
