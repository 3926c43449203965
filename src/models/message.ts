import _ from 'underscore';
import { type AccountKind, config } from '@/config';
import { get12HoursTime } from '@/lib/dates';
import { type Attributes, Model } from '@/lib/framework';
import type { ImageRecord } from '@/util/ImgCacheManager';

const letters = [...'0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'];
/** The service sends some times in seconds and others in milliseconds. Times above this number are in milliseconds. */
const mostSeconds = 999_999_999_999;

/** One message of a consultation: a text (type 0), a picture (1) or a change of status (2). */
export class Message extends Model {
  static readonly senders: Record<AccountKind, number> = { users: 0, stylers: 1 };

  override defaults(): Attributes {
    const { kind } = config.session;
    return { type: 0, uniqHash: '', ...(kind && { sender: Message.senders[kind] }) };
  }

  getUniqHash(): string {
    return _.times(20, () => _.sample(letters)).join('');
  }

  setImage({ id, file, thumbnails }: ImageRecord & { id: number }, excludeHash = false): this {
    const msg = JSON.stringify({ file, thumbnails: _.pick(thumbnails ?? {}, 'normal', 'medium') });
    return this.set({ type: 1, img: id, msg, uniqHash: excludeHash ? null : this.getUniqHash() });
  }

  setStatus(from: number, status: number, msg?: string): this {
    return this.set({ type: 2, status, from, uniqHash: this.getUniqHash(), ...(msg && { msg }) });
  }

  /** Returns the time when the message was sent, in seconds since 1970. */
  getSent(): number {
    const sent = this.get('sent') || Date.now();
    return sent > mostSeconds ? sent / 1000 : sent;
  }

  /** Returns the time when the message was sent, such as "03:07 pm". */
  sentFormatted(): string {
    return get12HoursTime(new Date(this.getSent() * 1000)).toLowerCase();
  }
}
