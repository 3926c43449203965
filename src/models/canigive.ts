import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel } from '@/lib/framework';

interface Question {
  slug?: string | number;
  petType?: string | number;
}

/** The answer to the question whether a type of pet can have a certain food or medicine. */
export class CanIGiveModel extends ApiModel {
  override lifetime = 5 * MINUTE;
  private address: string;

  /** Keeps the address, because fetching replaces the attribute `slug`. */
  constructor({ slug = '', petType = '' }: Question) {
    super();
    this.address = api`/api/canigive/${petType}/${slug}.json`;
  }

  override url = (): string => this.address;
}
