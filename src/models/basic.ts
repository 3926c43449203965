import { getAge } from '@/lib/dates';
import { ApiModel, type Attributes } from '@/lib/framework';

/** The base class of records whose templates show durations or ages. */
export class BasicModel extends ApiModel {
  /** Returns a short duration as HTML, such as "+2<i>hs</i>" for a little more than two hours. */
  timeFromSeconds(seconds?: unknown): string {
    const total = Number(seconds);
    if (!(total > 0)) return '-';
    const hours = Math.floor(total / 3600);
    const minutes = Math.floor((total % 3600) / 60);
    if (hours) return `${minutes ? '+' : ''}${hours}<i>${hours > 1 ? 'hs' : 'h'}</i>`;
    if (minutes) return `${minutes}<i>${minutes > 1 ? 'mins' : 'min'}</i>`;
    return '1<i>min</i>';
  }

  getAge(dateString?: string | null): string {
    return dateString ? getAge(dateString) : '';
  }

  override for_template(): Attributes {
    return {
      ...super.for_template(),
      secondsToTime: (seconds: unknown) => this.timeFromSeconds(seconds),
      getAge: (dateString: string) => this.getAge(dateString),
    };
  }
}
