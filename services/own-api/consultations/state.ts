import { randomUUID } from 'node:crypto';
import { HOUR, MINUTE } from '../../clock.ts';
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
  /** In seconds since 1970. */
  created_at: number;
  rate: number | null;
  thread_price: number;
  /** The name of its room at the messaging service. */
  channel_uuid: string;
}

/** A paid conversation between an owner and an expert. */
export class Consultation implements Facts {
  id = newId();
  owner = 0;
  expert: number | null = null;
  status = 0;
  title = '';
  description = '';
  created_at = 0;
  rate: number | null = null;
  thread_price = 20;
  channel_uuid: string = randomUUID();

  constructor(facts: Partial<Facts>) {
    Object.assign(this, facts);
  }

  get isFinished(): boolean {
    return finished.includes(this.status);
  }

  /** Its two sides may read it, and every expert while none has accepted it. */
  isOpenTo({ id, kind }: Account): boolean {
    return [this.owner, this.expert].includes(id) || (kind === 'stylers' && !this.expert);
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

  /** One side writes to the other. */
  say(
    { id, owner, channel_uuid }: Consultation,
    by: number,
    msg: string,
    at = this.messaging.clock.now,
  ): void {
    const sender = by === owner ? 0 : 1;
    const data = { type: 0, msg, threadId: id, created: at, sender, uniqHash: '' };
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
    said.forEach(({ by, msg }, index) => {
      consultations.say(consultation, by, msg, start + (index + 1) * 4 * MINUTE);
    });
  }
  return consultations;
}
