import { api } from '@/lib/api';
import { getQuestionDate } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { Avatareable } from '@/models/avatareable';
import { UserManager } from '@/util/UserManager';

/** The labels of the statuses in the list of consultations, for owners (`users`) and experts (`stylers`). */
const labels: Record<string, Record<number, string>> = {
  users: {
    0: 'Not paid yet',
    2: 'Waiting for Vet',
    3: 'Active',
    4: 'Rejected',
    6: 'End requested',
    7: 'Rate pending',
    8: 'Expired',
    9: 'Finished',
  },
  stylers: {
    2: 'New',
    3: 'Active',
    4: 'Rejected',
    6: 'End requested',
    7: 'Finished',
    8: 'Expired',
    9: 'Finished',
  },
};

const fullName = ({ first_name, last_name }: Attributes): string => `${first_name} ${last_name}`;

/** A consultation: a paid conversation between an owner and an expert. */
export class Thread extends Avatareable {
  static readonly STATUS_CREATED = 0;
  static readonly STATUS_PAID = 1;
  static readonly STATUS_REQUESTED = 2;
  static readonly STATUS_ACTIVE = 3;
  static readonly STATUS_REJECTED = 4;
  static readonly STATUS_REACHED_LIMIT = 5;
  static readonly STATUS_END_REQUESTED = 6;
  static readonly STATUS_FINISHED = 7;
  static readonly STATUS_EXPIRED = 8;
  static readonly STATUS_RATED = 9;
  static readonly STATUS_UNDER_REVIEW = 10;
  static readonly FINISHED_STATUSES = [4, 7, 8, 9, 10];
  /** The statuses in which the consultation belongs to one expert. */
  private static readonly TAKEN_STATUSES = [3, 4, 6, 7, 9, 10];

  override url = (): string => api`/api/${UserManager.getKind()}/me/threads/${this.id}.json`;

  override defaults(): Attributes {
    return {
      ...super.defaults(),
      id: -1,
      created_at: null,
      description: '',
      demo: false,
      title: '',
      styler_id: 0,
      user_id: 0,
      user_token: '',
      styler_token: '',
      styler_status: 0,
      thread_price: 0,
      thread_follow_up_price: 0,
      thread_user_photos: [],
      username: '',
      unread: '',
      styler: { user: { first_name: 'Brindlo', last_name: '' } },
      user: { first_name: '', last_name: '' },
    };
  }

  /**
   * Adds the name and picture of the other person.
   * Sets `isBlocked` when another expert has accepted the consultation.
   */
  override parse(answer: Attributes): Attributes {
    const record = { ...super.parse(answer) };
    const { styler, user, status } = record;
    if (!UserManager.isExpert()) {
      if (styler) Object.assign(record, { styler_id: styler.id }, otherSide(styler.user));
    } else if (Thread.TAKEN_STATUSES.includes(status)) {
      if (!styler?.user) return record;
      if (styler.user.id !== UserManager.getUserId()) return { ...record, isBlocked: true };
      Object.assign(record, otherSide(user));
    }
    if (user) Object.assign(record, { user_id: user.id, unread: record.unread === true ? 'active' : '' });
    return record;
  }

  isNotFinished(): boolean {
    return !Thread.FINISHED_STATUSES.includes(this.get('status'));
  }

  /** Returns the date as text, such as "March 5, 2026 at 09:30 AM". */
  getCreatedAtFormated(): string {
    return new Date(this.get('created_at') * 1000).toLocaleString('en-US', {
      year: 'numeric',
      month: 'long',
      day: 'numeric',
      hour: '2-digit',
      minute: '2-digit',
    });
  }

  override for_template(): Attributes {
    const { demo, status, styler, user } = this.attributes;
    const other = UserManager.isExpert() ? user : styler?.user;
    return {
      ...super.for_template(),
      msgStatus: labels[UserManager.getKind() ?? '']?.[status],
      getDate: getQuestionDate,
      otherUser: demo ? 'Brindlo' : other ? fullName(other) : '',
      avatar_image: (!demo && other?.avatar_image) || '',
    };
  }
}

const otherSide = (person?: Attributes): Attributes =>
  person ? { username: fullName(person), avatar_image: person.avatar_image } : {};
