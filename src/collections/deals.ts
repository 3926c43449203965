/*
 * A collection that reads the deals from one fixed address.
 */
import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

export class Deals extends ApiCollection {
  override lifetime = 10;

  override url = (): string => api`/api/deals.json`;
}
