import type { Model } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ResponseCache } from '@/lib/responseCache';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import { WellnessAskAVetOptionsModel } from '@/modules/ask-a-vet/askAVetOptions/models/WellnessAskAVetOptionsModel';
import {
  dropPendingQuestion,
  isPaidFor,
  readPendingQuestion,
  rememberPayment,
} from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { metaOf } from '@/util/ErrorManager';
import { HelpLayerManager } from '@/util/helpLayerManager';
import { LoggerManager } from '@/util/LoggerManager';
import { PaymentService, type ServiceType, type WalletPayment } from '@/util/PaymentManager';
import { QuestionService } from '@/util/QuestionService';
import { FormError } from '@/views/forms';

/** The charge whose answer hasn't come: after a reload it may have gone through. */
const openCharge = 'openCharge';

const { STATUS_CREATED, STATUS_ACTIVE, STATUS_REACHED_LIMIT } = Thread;

/** What has to happen before the charge; a wallet gives what it is charged by. */
export type Preparation = () => Promise<WalletPayment | undefined>;

/** Pays for one item, and does what follows. However often people press, it charges once. */
export class Checkout {
  isBusy = false;
  isPaid = false;
  /** The last charge ended without a word of the own API: it may have gone through. */
  isUnclear = false;
  private readonly isFollowUp: boolean;

  constructor(
    private readonly type: ServiceType,
    private readonly item: Model,
  ) {
    this.isPaid = type === 'question' && isPaidFor(item.id as number);
    this.isUnclear = sessionStorage.getItem(openCharge) === this.chargeName;
    this.isFollowUp = item.get('status') === STATUS_REACHED_LIMIT;
  }

  /** Only new consultations, and those whose included messages are used up, have a price to pay. */
  get isDue(): boolean {
    return (
      this.type !== 'consultation' || [STATUS_CREATED, STATUS_REACHED_LIMIT].includes(this.item.get('status'))
    );
  }

  /** The address of the page that follows; none when a paid question could not be published. */
  async pay(coupon?: string, prepare?: Preparation): Promise<string | undefined> {
    this.isBusy = true;
    try {
      if (!this.isPaid) {
        const isStillDue = await this.isStillDue();
        // Paid in another tab, which did what follows.
        if (!isStillDue && !this.isUnclear) return `/consultation/?id=${this.item.id}`;
        if (isStillDue) await this.charge(coupon, await prepare?.());
        this.isPaid = true;
        if (this.type === 'question') rememberPayment(this.item.id as number);
        ResponseCache.remove(String(this.item.url()));
        WellnessAskAVetOptionsModel.record(readPendingQuestion());
      }
      return await this.goOn();
    } finally {
      this.isBusy = false;
    }
  }

  private get chargeName(): string {
    return `${this.type} ${this.item.id}`;
  }

  /** Only a consultation's record tells. */
  private async isStillDue(): Promise<boolean> {
    if (this.type === 'consultation') await this.item.fetch({ cache: false });
    return this.isDue;
  }

  private async charge(coupon?: string, wallet?: WalletPayment): Promise<void> {
    const payPalPaymentId = wallet ?? 'No Payment Id';
    const log = (response: object) => LoggerManager.sendLog('Charge Service', { payPalPaymentId, response });
    sessionStorage.setItem(openCharge, this.chargeName);
    if (wallet) LoggerManager.sendLog('Request Payment', { payPalPaymentId });
    try {
      await new PaymentService().chargeForService(this.item.id, coupon, this.type, wallet);
      sessionStorage.removeItem(openCharge);
      log({ id: this.item.id });
    } catch (failure) {
      const { status } = failure as JQueryXHR;
      log({ status, meta: metaOf(failure) });
      this.isUnclear = status < 400 || status >= 500;
      if (!this.isUnclear) sessionStorage.removeItem(openCharge);
      throw this.isUnclear ? new FormError(t('payment.unclear')) : failure;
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
    // What it was about is done. A question that is on its way is another one.
    else if (!readPendingQuestion().question) dropPendingQuestion();
    AnalyticsManager.event('chat-consultation', 'paid', this.isFollowUp ? 'follow-up' : 'new');
    const helpLayer = !this.isFollowUp && HelpLayerManager.showThreadHelpLayer();
    return `/consultation/?id=${id}&helpLayer=${helpLayer}`;
  }

  /** Both sides see that the consultation goes on. */
  private reopenChat(): void {
    const news = new Message({ threadId: this.item.id }).setStatus(STATUS_REACHED_LIMIT, STATUS_ACTIVE);
    ChatConnectionManager.createChat(this.item.get('channel_uuid'), () =>
      ChatConnectionManager.chat!.emit('message', news.toJSON()),
    );
  }
}
