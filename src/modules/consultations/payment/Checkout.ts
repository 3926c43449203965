import type { Model } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { isRefused } from '@/lib/requests';
import { ResponseCache } from '@/lib/responseCache';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import { WellnessAskAVetOptionsModel } from '@/modules/ask-a-vet/askAVetOptions/models/WellnessAskAVetOptionsModel';
import {
  dropPendingQuestion,
  isPaidFor,
  readPendingQuestion,
  rememberPayment,
  running,
} from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { metaOf } from '@/util/ErrorManager';
import { HelpLayerManager } from '@/util/helpLayerManager';
import { LoggerManager } from '@/util/LoggerManager';
import { PaymentService, type ServiceType, type WalletPayment } from '@/util/PaymentManager';
import { QuestionService } from '@/util/QuestionService';
import { UserManager } from '@/util/UserManager';
import { FormError } from '@/views/forms';

/** The storage key for the last charge without a response. It may have succeeded, so a reload must not forget it. */
const openChargeKey = 'openCharge';

const { STATUS_CREATED, STATUS_ACTIVE, STATUS_REACHED_LIMIT } = Thread;

/** Runs right before the charge. Returns the confirmed order if the owner pays with an online wallet. */
export type Preparation = () => Promise<WalletPayment | undefined>;

/** Pays for a consultation, a call or a question, and then opens or publishes it. */
export class Checkout {
  isPaid = false;
  private readonly isFollowUp: boolean;

  constructor(
    private readonly type: ServiceType,
    private readonly item: Model,
  ) {
    this.isPaid = this.isPaidQuestion;
    this.isFollowUp = item.get('status') === STATUS_REACHED_LIMIT;
  }

  get isBusy(): boolean {
    return running.has(this);
  }

  /** True when an earlier charge has got no answer from Brindlo's own API: it may have gone through. */
  get isUnclear(): boolean {
    return sessionStorage.getItem(openChargeKey) === this.chargeName;
  }

  /** Whether there is something to pay: a consultation costs money when it is new, and when its messages are used up. */
  get isDue(): boolean {
    return (
      this.type !== 'consultation' || [STATUS_CREATED, STATUS_REACHED_LIMIT].includes(this.item.get('status'))
    );
  }

  /** Returns the address of the next page, or undefined when a paid question could not be published. */
  async pay(coupon?: string, prepare?: Preparation): Promise<string | undefined> {
    const owner = UserManager.getUserId();
    running.add(this);
    // Another tab may have paid the question since this page was opened.
    this.isPaid ||= this.isPaidQuestion;
    try {
      if (!this.isPaid) {
        const isStillDue = await this.isStillDue();
        // Another tab has paid the consultation, and has done everything that follows a payment.
        if (!isStillDue && !this.isUnclear) return `/consultation/?id=${this.item.id}`;
        if (isStillDue) await this.charge(coupon, await prepare?.());
        this.isPaid = true;
        sessionStorage.removeItem(openChargeKey);
        if (this.type === 'question') rememberPayment(this.item.id as number, owner);
        ResponseCache.remove(String(this.item.url()));
        WellnessAskAVetOptionsModel.record(readPendingQuestion());
      }
      return await this.goOn();
    } finally {
      running.delete(this);
    }
  }

  private get isPaidQuestion(): boolean {
    return this.type === 'question' && isPaidFor(this.item.id as number);
  }

  private get chargeName(): string {
    return `${this.isFollowUp ? 'follow-up' : this.type} ${this.item.id}`;
  }

  /** Loads a consultation again before it is paid. The records of calls and questions don't say whether they are paid. */
  private async isStillDue(): Promise<boolean> {
    if (this.type === 'consultation') await this.item.fetch({ cache: false });
    return this.isDue;
  }

  private async charge(coupon?: string, wallet?: WalletPayment): Promise<void> {
    const payPalPaymentId = wallet ?? 'No Payment Id';
    const log = (response: object) => LoggerManager.sendLog('Charge Service', { payPalPaymentId, response });
    sessionStorage.setItem(openChargeKey, this.chargeName);
    if (wallet) LoggerManager.sendLog('Request Payment', { payPalPaymentId });
    try {
      await new PaymentService().chargeForService(this.item.id, coupon, this.type, wallet);
      log({ id: this.item.id });
    } catch (failure) {
      const { status } = failure as JQueryXHR;
      log({ status, meta: metaOf(failure) });
      if (!isRefused(status)) throw new FormError(t('payment.unclear'));
      sessionStorage.removeItem(openChargeKey);
      throw failure;
    }
  }

  private async goOn(): Promise<string | undefined> {
    const { id } = this.item;
    if (this.type === 'call') {
      AnalyticsManager.event('call-consultation', 'paid', '');
      return `/call/confirmation/?id=${id}`;
    }
    if (this.type === 'question') {
      const isPublished = await QuestionService.publishQuestion(id as number).catch(() => false);
      if (!isPublished) return;
      AnalyticsManager.event('premium-question', 'paid', '');
      return `/question/sent/?id=${id}`;
    }
    if (this.isFollowUp) this.reopenChat();
    // If the pending question has a text, it is about something else, and is kept.
    else if (!readPendingQuestion().question) dropPendingQuestion();
    AnalyticsManager.event('chat-consultation', 'paid', this.isFollowUp ? 'follow-up' : 'new');
    const helpLayer = !this.isFollowUp && HelpLayerManager.showThreadHelpLayer();
    return `/consultation/?id=${id}&helpLayer=${helpLayer}`;
  }

  /** Tells the owner and the expert, in the chat, that the consultation goes on. */
  private reopenChat(): void {
    const news = new Message({ threadId: this.item.id }).setStatus(STATUS_REACHED_LIMIT, STATUS_ACTIVE);
    ChatConnectionManager.createChat(this.item.get('channel_uuid'), () =>
      ChatConnectionManager.chat!.emit('message', news.toJSON()),
    );
  }
}
