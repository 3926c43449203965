import { View } from '@/lib/framework';
import countdown from './pendingStateCountdown.html?template';

/** The time that is left: whole days, and the rest in hours, minutes and seconds. */
export interface Countdown {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export class CountdownView extends View {
  override preinitialize(): void {
    this.template = countdown;
  }

  override render(record?: Countdown): this {
    return record ? super.render(record) : this;
  }
}
