import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel } from '@/lib/framework';

interface Question {
  slug?: string | number;
  petType?: string | number;
}

/** Whether a pet may have some food or remedy. */
export class CanIGiveModel extends ApiModel {
  override lifetime = 5 * MINUTE;
  private address: string;

  /** The answer's `slug` takes the place of the asked one, so the address is kept. */
  constructor({ slug = '', petType = '' }: Question) {
    super();
    this.address = api`/api/canigive/${petType}/${slug}.json`;
  }

  override url = (): string => this.address;
}
