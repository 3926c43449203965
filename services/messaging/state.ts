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

/** An event that a user published in a room, such as a message. */
export interface Published {
  room: string;
  event: string;
  data?: unknown;
  /** The publisher's user id. */
  sender: string;
  /** Unique, in units of 100 nanoseconds since 1970. */
  timetoken: string;
}

/** A user who is connected now. */
export interface Listener {
  user: string;
  rooms: Set<string>;
  hear(published: Published): void;
}

/** The state of the messaging service: the connected users, and every event that was published. */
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

  /**
   * Publishes an event, but only the first time that its id arrives:
   * after a broken connection, the app sends some events again.
   */
  publishOnce(id: string, event: Omit<Published, 'timetoken'>): void {
    if (this.taken.has(id)) return;
    this.taken.add(id);
    this.publish(event);
  }

  /** Returns the events of a room, the oldest first. With the time token `since`, returns only the events after it. */
  history(room: string, since = ''): Published[] {
    return this.published.filter((event) => event.room === room && event.timetoken > since);
  }

  /** Returns the time token of the latest event. */
  now(): string {
    return String(this.lastToken);
  }

  private newToken(at: number): string {
    const token = BigInt(at) * 10_000n;
    this.lastToken = token > this.lastToken ? token : this.lastToken + 1n;
    return String(this.lastToken);
  }
}
