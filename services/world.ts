import { Clock } from './clock.ts';
import { loadAll } from './features.ts';

/** A request that a remote service received. */
export interface ReceivedCall {
  method: string;
  /** The path without the query and without ".json": "/-/brindlo/api/pets". */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The fields of a form, or the parsed JSON. Empty when the request has no body. An uploaded file is a `File`. */
  body: Record<string, unknown>;
}

/** Changes how the services respond to some requests. Tests use it to make requests fail or wait. */
export interface Switch {
  /** The requests to change: their method and a part of their path, such as "POST /api/users". */
  call: string;
  status?: number;
  body?: unknown;
  /** Milliseconds to wait before the response. */
  delay?: number;
  /** True to break the connection without a response. */
  refuse?: boolean;
  /** The number of requests to change. Without it, all matching requests are changed. */
  times?: number;
}

/**
 * The members that a feature's `state.ts` adds to `World`.
 * Each is made when it is first read, so they can use one another.
 */
export type Members = { [Name in keyof World]?: (world: World) => World[Name] };

/**
 * The state of all remote services. Each feature adds its own members in its `state.ts`.
 * Tests prepare data through these members, and find in `received` every request that the app sent.
 */
export class World {
  readonly clock = new Clock();

  received: ReceivedCall[] = [];
  private switches: Switch[] = [];

  /** Returns the received requests with this method and part of a path, such as "POST /api/users", oldest first. */
  calls(call: string): ReceivedCall[] {
    return this.received.filter((received) => matches(received, call));
  }

  /**
   * Makes matching requests fail, wait or lose their connection:
   * `world.answer({ call: 'GET /api/pets', status: 503 })`.
   */
  answer(change: Switch): void {
    this.switches.unshift(change);
  }

  answerNormally(): void {
    this.switches = [];
  }

  switchFor(call: ReceivedCall): Switch | undefined {
    const found = this.switches.find((change) => change.times !== 0 && matches(call, change.call));
    if (found?.times) found.times -= 1;
    return found;
  }
}

function matches(received: ReceivedCall, call: string): boolean {
  const [method, path = ''] = call.split(' ');
  return received.method === method && received.path.includes(path);
}

function addMember(name: string, make: (world: World) => unknown): void {
  const keep = (world: World, value: unknown) => {
    Object.defineProperty(world, name, { value, writable: true });
    return value;
  };
  Object.defineProperty(World.prototype, name, {
    get(this: World) {
      return keep(this, make(this));
    },
    set(this: World, value: unknown) {
      keep(this, value);
    },
  });
}

for (const { members } of await loadAll<{ members: Members }>(import.meta.dirname, 'state.ts')) {
  for (const [name, make] of Object.entries(members)) addMember(name, make as (world: World) => unknown);
}
