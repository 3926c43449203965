import { type AccountKind, config } from '@/config';
import { ResponseCache } from '@/lib/responseCache';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { StateService } from '@/util/stateservice';

interface Transition {
  /** The kind of account that may make this change. For other accounts nothing happens. */
  by: AccountKind;
  from: number;
  to: number;
  call(): Promise<unknown>;
  reason?: string;
  rate?: number;
}

/** Changes a consultation's status on the server, and then sends the change to its chat room. */
export class StatusTransitionManager {
  private stateService = new StateService();
  private isBusy = false;

  constructor(readonly model: Thread) {}

  accept(): Promise<void> {
    return this.change({
      by: 'stylers',
      from: Thread.STATUS_REQUESTED,
      to: Thread.STATUS_ACTIVE,
      call: () => this.stateService.acceptThread(this.model.id),
    });
  }

  reject(reason: string): Promise<void> {
    return this.change({
      by: 'stylers',
      from: Thread.STATUS_REQUESTED,
      to: Thread.STATUS_REJECTED,
      call: () => this.stateService.rejectThread(this.model.id, reason),
      reason,
    });
  }

  endRequest(): Promise<void> {
    return this.change({
      by: 'stylers',
      from: Thread.STATUS_ACTIVE,
      to: Thread.STATUS_END_REQUESTED,
      call: () => this.stateService.requestEndThread(this.model.id),
    });
  }

  finish(): Promise<void> {
    return this.change({
      by: 'users',
      from: Thread.STATUS_ACTIVE,
      to: Thread.STATUS_FINISHED,
      call: () => this.stateService.finishThread(this.model.id),
    });
  }

  rated(rating: number): Promise<void> {
    return this.change({
      by: 'users',
      from: Thread.STATUS_FINISHED,
      to: Thread.STATUS_RATED,
      call: () => this.stateService.rateThread(this.model.id, rating),
      rate: rating,
    });
  }

  /** Makes one change at a time, so a second press does nothing. */
  private async change({ by, from, to, call, reason, rate }: Transition): Promise<void> {
    if (this.isBusy || config.session.kind !== by) return;
    this.isBusy = true;
    // Read before the request: people may have opened another consultation when the response arrives.
    const { chat } = ChatConnectionManager;
    try {
      await call().catch((refusal) => this.confirm(to, refusal));
    } catch {
      return;
    } finally {
      this.isBusy = false;
    }
    // An earlier attempt may have left an error.
    ErrorManager.clearErrors();
    if (rate) this.model.set({ rate });
    ResponseCache.remove(this.model.url());
    if (chat?.name !== this.model.get('channel_uuid')) return;
    chat?.emit('message', new Message({ threadId: this.model.id }).setStatus(from, to, reason).toJSON());
  }

  /**
   * Checks whether the server has made the change although the request has failed, because only the response got lost.
   * If the server hasn't made the change, throws `refusal`.
   */
  private async confirm(status: number, refusal: unknown): Promise<void> {
    const record = new Thread({ id: this.model.id });
    await record.fetch({ cache: false, quiet: true });
    if (record.get('status') !== status || record.get('isBlocked')) throw refusal;
  }
}
