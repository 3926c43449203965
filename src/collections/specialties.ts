/*
 * Reads the specialties from one fixed address, with a lifetime of one day.
 */
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

export class Specialties extends ApiCollection {
  override lifetime = DAY;

  override url = (): string => api`/api/specialties.json`;
}
