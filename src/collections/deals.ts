import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { Deal } from '@/models/deal';

export class Deals extends ApiCollection<Deal> {
  override lifetime = 10;

  override url = (): string => api`/api/deals.json`;

  override preinitialize(): void {
    this.model = Deal;
  }
}
