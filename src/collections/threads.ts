import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection, type Attributes, type FetchOptions } from '@/lib/framework';
import { ResponseCache } from '@/lib/responseCache';
import { Thread } from '@/models/thread';
import { ChatCacheManager } from '@/util/ChatCacheManager';
import { UserManager } from '@/util/UserManager';

/** A list of consultations. Each fetched list also replaces the consultations in `ChatCacheManager`. */
export class Threads extends ApiCollection<Thread> {
  page = 1;
  limit = 20;

  override preinitialize(): void {
    this.model = Thread;
  }

  /** The address of one page of the finished consultations. */
  override url = (): string =>
    `${api`/api/consultations/finished.json`}?limit=${this.limit}&page=${this.page}`;

  getActiveConsultations(options: FetchOptions = {}): JQueryXHR {
    return this.fetch({ ...options, url: api`/api/consultations/active.json` });
  }

  getFinishedConsultations(options: FetchOptions = {}): JQueryXHR {
    return this.fetch(options);
  }

  override fetch(options: FetchOptions = {}): JQueryXHR {
    const asker = UserManager.getUserId();
    const success: FetchOptions['success'] = (list, answer, request) => {
      // If the user has signed out since the request started, none of their consultations may be stored.
      if (asker === UserManager.getUserId()) this.remember(answer.data ?? []);
      options.success?.(list, answer, request);
    };
    return super.fetch({ reset: true, ...options, success });
  }

  private remember(records: Attributes[]): void {
    ResponseCache.storeAll(
      records.map((record) => [this.get(record.id)!.url(), { data: record }]),
      DAY,
    );
    ChatCacheManager.saveConsultations(
      Object.fromEntries(this.map(({ id, attributes }) => [id, attributes])),
    );
  }
}
