import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection, type Attributes } from '@/lib/framework';
import { Avatareable } from '@/models/avatareable';

/** The experts of one veterinary practice. */
export class PracticeExpertsCollection extends ApiCollection<Avatareable> {
  override lifetime = 10 * MINUTE;

  constructor(private options: { practice: number | undefined }) {
    super();
  }

  override url = (): string => api`/api/practices/${this.options.practice}/experts.json`;

  override preinitialize(): void {
    this.model = Avatareable;
  }

  /** Merges each expert with the nested `user` record. If both have a field, the value of the expert counts. */
  override parse(response: { data?: Attributes[] }): Attributes[] {
    return super.parse(response).map(({ user, ...expert }) => ({ styler_id: expert.id, ...user, ...expert }));
  }
}
