import type { Clock } from '../clock.ts';
import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    messaging: Messaging;
  }
}

export const members: Members = {
  messaging: ({ clock }) => new Messaging(clock),
};

/** What someone published in a room, as the service keeps it. */
export interface Published {
  room: string;
  event: string;
  data?: unknown;
  /** The publisher's user id. */
  sender: string;
  /** Unique, in units of 100 nanoseconds since 1970. */
  timetoken: string;
}

/** Someone who is connected now. */
export interface Listener {
  user: string;
  rooms: Set<string>;
  hear(published: Published): void;
}

/** The rooms of the messaging service: who is in them, and everything that was said. */
export class Messaging {
  listeners = new Set<Listener>();
  private published: Published[] = [];
  private lastToken = 0n;
  private taken = new Set<string>();

  constructor(readonly clock: Clock) {}

  publish(event: Omit<Published, 'timetoken'>, at = this.clock.now): void {
    const published = { ...event, timetoken: this.newToken(at) };
    this.published.push(published);
    for (const listener of this.listeners) if (listener.rooms.has(event.room)) listener.hear(published);
  }

  /** A client whose connection broke sends again what it doesn't know to have arrived. */
  publishOnce(id: string, event: Omit<Published, 'timetoken'>): void {
    if (this.taken.has(id)) return;
    this.taken.add(id);
    this.publish(event);
  }

  /** What a room remembers, the oldest first; only what came after a time token when one is given. */
  history(room: string, since = ''): Published[] {
    return this.published.filter((event) => event.room === room && event.timetoken > since);
  }

  /** The time token of everything up to now. */
  now(): string {
    return String(this.lastToken);
  }

  private newToken(at: number): string {
    const token = BigInt(at) * 10_000n;
    this.lastToken = token > this.lastToken ? token : this.lastToken + 1n;
    return String(this.lastToken);
  }
}
