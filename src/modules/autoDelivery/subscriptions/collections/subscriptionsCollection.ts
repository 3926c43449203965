import { commerce } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { SubscriptionModel } from '../models/subscriptionModel';

export class SubscriptionCollection extends Collection<SubscriptionModel> {
  override url = (): string => commerce`/repeat_delivery/`;

  override preinitialize(): void {
    this.model = SubscriptionModel;
  }
}
