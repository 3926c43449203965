import Backbone from 'backbone';
import { config } from '@/config';
import { uuid } from '@/lib/utilities';

/** What someone published in a room. */
export interface RoomEvent {
  event: string;
  data?: unknown;
  sender: { uuid: string };
  /** Unique; in units of 100 nanoseconds since 1970, which are too many for a number. */
  timetoken: string;
}

/** Triggers what reaches the room by its event's name, what this client published included. */
export interface Room extends Backbone.Events {
  readonly name: string;
  /** Settles once the service has let the client in. */
  readonly connected: Promise<void>;
  /**
   * What is published without a connection goes out when there is one again, messages even after a reload. Tells then
   * whether the service has taken it.
   */
  emit(event: string, data?: unknown): Promise<boolean>;
  /** All events of one name that the room remembers, the newest first. */
  history(event: string): Promise<RoomEvent[]>;
}

export interface MessagingOptions {
  publishKey: string;
  subscribeKey: string;
  user: { id: string; name: string };
  /** Once: from now on rooms can be made. */
  onReady(): void;
  /** A "message" reached one of the rooms. */
  onMessage(message: RoomEvent): void;
  onNetwork(isUp: boolean): void;
}

type Answer =
  | { type: 'ready' }
  | { type: 'alive' }
  | { type: 'settled'; id: string; isTaken: boolean }
  | { type: 'joined'; room: string; timetoken: string }
  | ({ type: 'event'; room: string; sender: string } & Omit<RoomEvent, 'sender'>);

interface Joined {
  room: Room;
  enter(): void;
  /** The last event's; what came later is asked for after a break. */
  timetoken?: string;
}

/** What was published and the service hasn't confirmed yet. */
interface Emission {
  type: 'emit';
  id: string;
  room: string;
  event: string;
  data?: unknown;
}

/** The messages among them, in session storage. */
const unsentKey = 'unsentMessages';
/** In local storage: the name of the room that a tab joined last. The person's other tabs then join it, too. */
const joinedKey = 'joinedRoom';
const longestPause = 30_000;
const longestSilence = 10_000;
const betweenBeats = 20_000;

/** One person's connection to the messaging service. It comes back by itself when it breaks. */
export class MessagingClient {
  isReady = false;
  private isOpen = false;
  private socket?: WebSocket;
  private retry?: number;
  private silence?: number;
  private heart?: number;
  private failures = 0;
  private rooms = new Map<string, Joined>();
  private waiting: Emission[] = JSON.parse(sessionStorage.getItem(unsentKey) ?? '[]');
  private arrivals = new Map<string, (isTaken: boolean) => void>();

  constructor(private options: MessagingOptions) {}

  connect(): void {
    window.addEventListener('offline', this.pause);
    window.addEventListener('online', this.open);
    window.addEventListener('storage', this.followOtherTabs);
    document.addEventListener('visibilitychange', this.beat);
    this.heart = window.setInterval(this.beat, betweenBeats);
    this.open();
  }

  close(): void {
    window.removeEventListener('offline', this.pause);
    window.removeEventListener('online', this.open);
    window.removeEventListener('storage', this.followOtherTabs);
    document.removeEventListener('visibilitychange', this.beat);
    window.clearInterval(this.heart);
    this.waiting = [];
    this.drop();
  }

  /** The room of this name, always the same one. */
  room(name: string): Room {
    const joined = this.rooms.get(name) ?? this.makeRoom(name);
    return joined.room;
  }

  private makeRoom(name: string): Joined {
    let enter = () => {};
    const connected = new Promise<void>((done) => {
      enter = done;
    });
    const room: Room = Object.assign({} as Backbone.Events, Backbone.Events, {
      name,
      connected,
      emit: (event: string, data?: unknown) =>
        this.emit({ type: 'emit', id: uuid(), room: name, event, data }),
      history: (event: string) => this.history(name, event),
    });
    const joined = { room, enter };
    this.rooms.set(name, joined);
    localStorage.setItem(joinedKey, name);
    if (this.isOpen) this.join(joined);
    return joined;
  }

  private followOtherTabs = ({ key, newValue }: StorageEvent): void => {
    if (key === joinedKey && newValue) this.room(newValue);
  };

  private async history(room: string, event: string): Promise<RoomEvent[]> {
    const query = new URLSearchParams({ room, event, user: this.options.user.id });
    const answer = await fetch(`${config.urls.messaging}/history?${query}`);
    if (!answer.ok) throw new Error(`The messaging service answered with ${answer.status}`);
    const events: (Omit<RoomEvent, 'sender'> & { sender: string })[] = await answer.json();
    return events.map(({ sender, ...rest }) => ({ ...rest, sender: { uuid: sender } }));
  }

  private open = (): void => {
    this.drop();
    const { publishKey, subscribeKey, user } = this.options;
    const socket = new WebSocket(config.urls.messaging.replace(/^http/, 'ws'));
    socket.onopen = () => this.ask({ type: 'connect', publishKey, subscribeKey, user });
    socket.onmessage = ({ data }) => this.receive(JSON.parse(data));
    socket.onclose = this.tryAgain;
    this.socket = socket;
  };

  private drop(): void {
    window.clearTimeout(this.retry);
    this.endSilence();
    this.isOpen = false;
    if (!this.socket) return;
    this.socket.onopen = this.socket.onmessage = this.socket.onclose = null;
    this.socket.close();
  }

  /** A device without network says so long before the socket notices. */
  private pause = (): void => {
    this.drop();
    this.options.onNetwork(false);
  };

  private tryAgain = (): void => {
    this.pause();
    this.retry = window.setTimeout(this.open, Math.min(1000 * 2 ** this.failures, longestPause));
    this.failures += 1;
  };

  /** A connection can be dead long before its socket notices, such as after a device has slept. */
  private beat = (): void => {
    if (this.isOpen) this.ask({ type: 'beat' });
  };

  /** Sends what the service answers; without any answer the connection begins anew. */
  private ask(frame: object): void {
    this.send(frame);
    this.silence ??= window.setTimeout(this.tryAgain, longestSilence);
  }

  private endSilence(): void {
    window.clearTimeout(this.silence);
    this.silence = undefined;
  }

  private receive(answer: Answer): void {
    this.endSilence();
    if (answer.type === 'ready') this.start();
    else if (answer.type === 'settled') this.settle(answer.id, answer.isTaken);
    else if (answer.type !== 'alive') this.hear(answer);
  }

  private settle(id: string, isTaken: boolean): void {
    this.keepWaiting(this.waiting.filter((emission) => emission.id !== id));
    this.arrivals.get(id)?.(isTaken);
    this.arrivals.delete(id);
  }

  private keepWaiting(emissions: Emission[]): void {
    this.waiting = emissions;
    const messages = emissions.filter(({ event }) => event === 'message');
    if (messages.length) sessionStorage.setItem(unsentKey, JSON.stringify(messages));
    else sessionStorage.removeItem(unsentKey);
  }

  private hear(answer: Extract<Answer, { room: string }>): void {
    const joined = this.rooms.get(answer.room);
    if (!joined) return;
    joined.timetoken = answer.timetoken;
    if (answer.type === 'joined') {
      joined.enter();
      return;
    }
    const { event, data, sender, timetoken } = answer;
    const received: RoomEvent = { event, data, timetoken, sender: { uuid: sender } };
    joined.room.trigger(event, received);
    if (event === 'message') this.options.onMessage(received);
  }

  private start(): void {
    this.isOpen = true;
    this.failures = 0;
    for (const joined of this.rooms.values()) this.join(joined);
    // Some may have arrived before the break; the service knows them by their ids.
    for (const emission of this.waiting) this.ask(emission);
    this.options.onNetwork(true);
    if (this.isReady) return;
    this.isReady = true;
    this.options.onReady();
  }

  private join({ room, timetoken }: Joined): void {
    this.send({ type: 'join', room: room.name, since: timetoken });
  }

  private emit(emission: Emission): Promise<boolean> {
    this.keepWaiting([...this.waiting, emission]);
    if (this.isOpen) this.ask(emission);
    return new Promise((arrive) => this.arrivals.set(emission.id, arrive));
  }

  private send(frame: object): void {
    this.socket!.send(JSON.stringify(frame));
  }
}
