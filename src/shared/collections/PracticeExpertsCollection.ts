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

  /** One flat record an expert: the fields of the nested user, with the expert's own laid over them. */
  override parse(response: { data?: Attributes[] }): Attributes[] {
    return super.parse(response).map(({ user, ...expert }) => ({ styler_id: expert.id, ...user, ...expert }));
  }
}
