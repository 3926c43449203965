import Backbone from 'backbone';
import { config } from '@/config';
import { uuid } from '@/lib/utilities';

/** An event that someone published in a room. */
export interface RoomEvent {
  event: string;
  data?: unknown;
  sender: { uuid: string };
  /**
   * The time of the event, in units of 100 nanoseconds since 1970. It is unique, and a string because it is too large
   * for a number.
   */
  timetoken: string;
}

/** A chat room. It triggers all events that are published in it, including those of this client, by their names. */
export interface Room extends Backbone.Events {
  readonly name: string;
  /** Resolves when the service has let the client into the room. */
  readonly connected: Promise<void>;
  /**
   * Publishes an event in the room. Without a connection, the event waits until there is one. A "message" also waits
   * during a reload of the page. Resolves with true when the service has accepted the event, and with false when it has
   * refused it.
   */
  emit(event: string, data?: unknown): Promise<boolean>;
  /** Returns the room's earlier events of one name, the newest first. */
  history(event: string): Promise<RoomEvent[]>;
}

export interface MessagingOptions {
  publishKey: string;
  subscribeKey: string;
  user: { id: string; name: string };
  /** Called once, when rooms can be joined. */
  onReady(): void;
  /** Called for each event "message" in any of the rooms. */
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
  /** The time of the last event. After a lost connection, the client asks for the events since then. */
  timetoken?: string;
}

/** An event that this client has published and the service hasn't confirmed yet. */
interface Emission {
  type: 'emit';
  id: string;
  room: string;
  event: string;
  data?: unknown;
}

/** The session storage key of the unconfirmed messages, which are sent again after a reload. */
const unsentKey = 'unsentMessages';
/** The local storage key for the name of the room that a tab joined last. The person's other tabs then join it, too. */
const joinedKey = 'joinedRoom';
const longestPause = 30_000;
const longestSilence = 10_000;
const betweenBeats = 20_000;

/** The signed-in person's connection to the messaging service. It reconnects by itself. */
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

  /** Returns the room of this name, and joins it at the first call. */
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

  /** Runs when the device loses its network, which the socket itself notices much later. */
  private pause = (): void => {
    this.drop();
    this.options.onNetwork(false);
  };

  private tryAgain = (): void => {
    this.pause();
    this.retry = window.setTimeout(this.open, Math.min(1000 * 2 ** this.failures, longestPause));
    this.failures += 1;
  };

  /**
   * Checks the connection, because a socket can take long to notice that it is dead, for example after the device has
   * slept.
   */
  private beat = (): void => {
    if (this.isOpen) this.ask({ type: 'beat' });
  };

  /** Sends something that the service must answer. Without an answer, the client reconnects. */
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
    // Sends the unconfirmed events again. If the service already has one of them, it recognizes the event by its id.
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
