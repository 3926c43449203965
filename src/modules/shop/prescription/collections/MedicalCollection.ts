import { withToken } from '@/lib/api';
import { ApiCollection, ApiModel } from '@/lib/framework';

/** Entries of a medical list: a pet's own, or those that its address offers to choose from. */
export abstract class MedicalCollection extends ApiCollection {
  /** Takes what an owner types. */
  abstract readonly typedUrl: string;

  override preinitialize(): void {
    const typedUrl = () => withToken(this.typedUrl);
    this.model = class extends ApiModel {
      override url = typedUrl;
    };
  }
}
