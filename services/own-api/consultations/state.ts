import { randomUUID } from 'node:crypto';
import type { Picture } from '@/records/picture';
import { DAY, HOUR, MINUTE } from '../../clock.ts';
import type { Messaging } from '../../messaging/state.ts';
import { newId, Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';
import type { Account } from '../accounts/state.ts';
import { consultations as seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    consultations: Consultations;
  }
}

export const members: Members = {
  consultations: createConsultations,
};

const finished = [4, 7, 8, 9, 10];
/** For each status, the statuses from which a consultation can change to it. */
const before: Record<number, number[]> = {
  2: [0],
  3: [2, 5],
  4: [2],
  6: [3, 5, 6],
  7: [3, 5, 6],
  8: [2],
  9: [7],
};
const seconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

interface Facts {
  id: number;
  owner: number;
  /** The account of the expert. If the owner hasn't chosen one, null until an expert accepts the consultation. */
  expert: number | null;
  /** 0 created, 2 waiting for an expert, 3 active, 7 finished, 9 rated. `src/models/thread.ts` names all of them. */
  status: number;
  title: string;
  description: string;
  /** An id that the app creates for the content of the form. It shows that a request was repeated. */
  uniqHash: string;
  /** True for the sample consultation, which shows new owners how a consultation works. */
  demo: boolean;
  /** In seconds since 1970. */
  created_at: number;
  /** The time that experts have to accept the consultation, in seconds. The default is 48 hours. */
  expiration_time?: number;
  rate: number | null;
  /** In dollars. */
  thread_price: number;
  thread_follow_up_price: number;
  thread_user_photos: ConsultationPhoto[];
  /** The name of the consultation's room in the messaging service. */
  channel_uuid: string;
}

export type ConsultationPhoto = Picture & { id: number };

/** A paid conversation between an owner and an expert. */
export class Consultation implements Facts {
  id = newId();
  owner = 0;
  expert: number | null = null;
  status = 0;
  title = '';
  description = '';
  uniqHash = '';
  demo = false;
  created_at = 0;
  expiration_time?: number;
  rate: number | null = null;
  thread_price = 20;
  thread_follow_up_price = 10;
  thread_user_photos: ConsultationPhoto[] = [];
  channel_uuid: string = randomUUID();

  constructor(facts: Partial<Facts>) {
    Object.assign(this, facts);
  }

  get isFinished(): boolean {
    return finished.includes(this.status);
  }

  /** Changes the status and returns true. Returns false when the present status doesn't allow the change. */
  moveTo(status: number): boolean {
    const canMove = before[status]!.includes(this.status);
    if (canMove) this.status = status;
    return canMove;
  }

  accept(expert: number): boolean {
    const isAccepted = this.moveTo(3);
    if (isAccepted) this.expert = expert;
    return isAccepted;
  }

  rateWith(rate: number): boolean {
    const isRated = this.moveTo(9);
    if (isRated) this.rate = rate;
    return isRated;
  }

  /** Whether an account can take part: the owner, the expert, or any expert while the consultation waits for one. */
  isOpenTo({ id, kind }: Account): boolean {
    const isForAll = kind === 'stylers' && !this.expert && this.status === 2;
    return id === this.owner || isForAll || (id === this.expert && this.status >= 2);
  }
}

export class Consultations extends Records<Consultation> {
  constructor(private messaging: Messaging) {
    super();
  }

  override add(consultation: Consultation): Consultation {
    consultation.created_at ||= this.messaging.clock.seconds;
    return super.add(consultation);
  }

  ofRoom(name: string): Consultation | undefined {
    return this.list.find(({ channel_uuid }) => channel_uuid === name);
  }

  /**
   * Continues after a payment: offers a new consultation to the experts, or continues one whose follow-up was paid.
   * Returns false when there was nothing to pay.
   */
  pay(consultation: Consultation): boolean {
    if (consultation.status === 5) return consultation.moveTo(3);
    if (!consultation.moveTo(2)) return false;
    // The time that experts have to accept starts with the payment, not when the owner sent the form.
    consultation.created_at = this.messaging.clock.seconds;
    this.open(consultation);
    return true;
  }

  /** Starts the conversation with the owner's description and photos. */
  private open(consultation: Consultation): void {
    const { owner, description, thread_user_photos: photos } = consultation;
    if (description) this.say(consultation, owner, description);
    for (const { id, ...picture } of photos) {
      this.publish(consultation, owner, { type: 1, img: id, msg: JSON.stringify(picture) });
    }
  }

  /** Changes consultations to "expired" when no expert has accepted them in time. */
  expireOverdue(): void {
    const { seconds: now } = this.messaging.clock;
    for (const consultation of this.list) {
      const { status, created_at, expiration_time = (2 * DAY) / 1000 } = consultation;
      if (status === 2 && created_at + expiration_time <= now) consultation.moveTo(8);
    }
  }

  /** Sends a text message. `by` is the account of the sender: the owner or the expert. */
  say(consultation: Consultation, by: number, msg: string, at?: number): void {
    this.publish(consultation, by, { type: 0, msg }, at);
  }

  private publish(
    { id, owner, channel_uuid }: Consultation,
    by: number,
    message: object,
    at = this.messaging.clock.now,
  ): void {
    const sender = by === owner ? 0 : 1;
    const data = { ...message, threadId: id, created: at, sender, uniqHash: '' };
    this.messaging.publish({ room: channel_uuid, event: 'message', data, sender: String(by) }, at);
  }

  /** Returns the messages of both sides. `sent` is the time of a message in milliseconds since 1970. */
  messagesOf({ channel_uuid }: Consultation): object[] {
    return this.messaging
      .history(channel_uuid)
      .filter(({ event }) => event === 'message')
      .map(({ data, timetoken }) => ({ ...(data as object), sent: Math.floor(Number(timetoken) / 10_000) }));
  }
}

export function createConsultations({ clock, messaging }: World): Consultations {
  const consultations = new Consultations(messaging);
  for (const { hoursAgo, said, ...facts } of seeds) {
    const start = clock.ago(hoursAgo * HOUR);
    const consultation = consultations.add(new Consultation({ ...facts, created_at: seconds(start) }));
    consultations.say(consultation, facts.owner, facts.description, start);
    said.forEach(({ by, msg }, index) => {
      consultations.say(consultation, by, msg, start + (index + 1) * 4 * MINUTE);
    });
  }
  return consultations;
}
