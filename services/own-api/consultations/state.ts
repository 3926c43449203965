import { randomUUID } from 'node:crypto';
import type { Picture } from '@/records/picture';
import { DAY, HOUR, MINUTE } from '../../clock.ts';
import type { Messaging } from '../../messaging/state.ts';
import { newId, Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';
import type { Account } from '../accounts/state.ts';
import { consultations as told } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    consultations: Consultations;
  }
}

export const members: Members = {
  consultations: createConsultations,
};

const finished = [4, 7, 8, 9, 10];
/** The statuses that lead to each. */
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
  /** None until one accepts it. */
  expert: number | null;
  /** 0 created, 2 waiting for an expert, 3 active, 7 ended, 9 rated; others as the app names them. */
  status: number;
  title: string;
  description: string;
  /** The app's name for what was sent. */
  uniqHash: string;
  /** Shows newcomers what a consultation is like. */
  demo: boolean;
  /** In seconds since 1970. */
  created_at: number;
  /** Seconds that experts have to accept it; 48 hours without. */
  expiration_time?: number;
  rate: number | null;
  /** In dollars. */
  thread_price: number;
  thread_follow_up_price: number;
  thread_user_photos: ConsultationPhoto[];
  /** The name of its room at the messaging service. */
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

  /** Changes the status, unless no way leads there from the present one. */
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

  /** To its two sides; while it waits for an expert, to all of them. */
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

  /** A charge has gone through: experts see the consultation and what its owner asks, or a follow-up goes on. */
  pay(consultation: Consultation): boolean {
    if (consultation.status === 5) return consultation.moveTo(3);
    if (!consultation.moveTo(2)) return false;
    // Experts have their time from now on, however long the owner has thought about it.
    consultation.created_at = this.messaging.clock.seconds;
    this.open(consultation);
    return true;
  }

  /** The conversation begins with the owner's own words and photos. */
  private open(consultation: Consultation): void {
    const { owner, description, thread_user_photos: photos } = consultation;
    if (description) this.say(consultation, owner, description);
    for (const { id, ...picture } of photos) {
      this.publish(consultation, owner, { type: 1, img: id, msg: JSON.stringify(picture) });
    }
  }

  /** Nobody has accepted these in time. */
  expireOverdue(): void {
    const { seconds: now } = this.messaging.clock;
    for (const consultation of this.list) {
      const { status, created_at, expiration_time = (2 * DAY) / 1000 } = consultation;
      if (status === 2 && created_at + expiration_time <= now) consultation.moveTo(8);
    }
  }

  /** One side writes to the other. */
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

  /** What both sides wrote, with the time of each message. */
  messagesOf({ channel_uuid }: Consultation): object[] {
    return this.messaging
      .history(channel_uuid)
      .filter(({ event }) => event === 'message')
      .map(({ data, timetoken }) => ({ ...(data as object), sent: Math.floor(Number(timetoken) / 10_000) }));
  }
}

export function createConsultations({ clock, messaging }: World): Consultations {
  const consultations = new Consultations(messaging);
  for (const { hoursAgo, said, ...facts } of told) {
    const start = clock.ago(hoursAgo * HOUR);
    const consultation = consultations.add(new Consultation({ ...facts, created_at: seconds(start) }));
    consultations.say(consultation, facts.owner, facts.description, start);
    said.forEach(({ by, msg }, index) => {
      consultations.say(consultation, by, msg, start + (index + 1) * 4 * MINUTE);
    });
  }
  return consultations;
}
