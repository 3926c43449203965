import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import type { Attributes } from '@/lib/framework';
import { BasicModel } from '@/models/basic';

/** The statistics of the signed-in expert, and the averages of all experts. */
export class Stats extends BasicModel {
  override lifetime = 10 * MINUTE;

  override url = (): string => api`/api/stylers/me/stats.json`;

  override defaults(): Attributes {
    return {
      expert_stats: {
        avg_rate: 10,
        avg_time_response: 0,
        porc_response: 0,
        total_income: 0,
        balance: 0,
        new_thread_price: 0,
      },
      global_stats: { avg_rate: 0, avg_time_response: 0, porc_response: 0, avg_new_thread_price: 0 },
    };
  }
}
