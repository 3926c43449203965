import { DAY, HOUR, MINUTE } from '@/lib/durations';
import { Thread } from '@/models/thread';
import { StateView } from '@/shared/views/StateView';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { StatusTransitionManager } from '@/util/StatusTransitionManager';
import { type Countdown, CountdownView } from './CountdownView';
import { countdown } from './countdown';
import pendingState from './pendingState.html?template';
import { RejectReasonsModal } from './RejectReasonsModal';

/** Shows how long a consultation still waits for an expert. Experts also see the buttons to accept or reject it. */
export class PendingStateView extends StateView {
  private transitions = new StatusTransitionManager(this.model);
  private rejection?: RejectReasonsModal;

  override preinitialize(): void {
    this.template = pendingState;
    this.events = {
      'click .e-accept': this.acceptTextConsultation,
      'click .e-reject': this.rejectTextConsultation,
    };
  }

  override render(): this {
    super.render();
    const { created_at, expiration_time, status } = this.model.attributes;
    const expiry = (created_at + (expiration_time || 2 * DAY)) * 1000;
    this.renderCountdown(this.getCountDownTime(expiry));
    if (expiry > Date.now() && status === Thread.STATUS_REQUESTED) this.setCountDown(expiry);
    return this;
  }

  /** Returns the time that is left until the target date, or undefined when the date has passed. */
  getCountDownTime(targetDate: number): Countdown | undefined {
    const left = Math.floor((targetDate - Date.now()) / 1000);
    if (left < 0) return;
    return {
      days: Math.floor(left / DAY),
      hours: Math.floor((left % DAY) / HOUR),
      minutes: Math.floor((left % HOUR) / MINUTE),
      seconds: left % MINUTE,
    };
  }

  setCountDown(targetDate: number): void {
    countdown.start(() => {
      const left = this.getCountDownTime(targetDate);
      if (left) {
        this.renderCountdown(left);
        return;
      }
      ChatConnectionManager.chat?.emit('state.expired');
      this.remove();
    });
  }

  renderCountdown(left?: Countdown): void {
    new CountdownView({ el: this.$('[role="timer"]') }).render(left);
  }

  acceptTextConsultation(): void {
    ChatConnectionManager.chat?.emit('transition.accept');
    this.transitions.accept();
  }

  /** Opens the same dialog again when the request has failed, so that the typed reason isn't lost. */
  rejectTextConsultation(): void {
    const onSubmitReject = (reason: string) => this.transitions.reject(reason);
    this.rejection ??= this.own(new RejectReasonsModal({ onSubmitReject }));
    this.rejection.show();
  }
}
