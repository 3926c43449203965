import { Clock } from './clock.ts';
import { loadAll } from './features.ts';

/** One call that a service got, as it arrived. */
export interface ReceivedCall {
  method: string;
  /** The path below the server, without the query: "/-/brindlo/api/pets". */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The body: fields of a form, the parsed JSON, or nothing. Files are listed by name. */
  body: Record<string, unknown>;
}

/** What a switched call does in place of its own answer. */
export interface Switch {
  /** "POST /api/users": the method, and any part of the path. */
  call: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The connection breaks without an answer. */
  refuse?: boolean;
  /** How many calls it catches; without it, all. */
  times?: number;
}

/** How a feature's `state.ts` makes its members of the world; they may read each other in any order. */
export type Members = { [Name in keyof World]?: (world: World) => World[Name] };

/**
 * Everything the remote services know. Each feature adds its members in its own `state.ts`, and they are made
 * when first read. Tests set the scene through the members' operations and ask `received` what arrived.
 */
export class World {
  readonly clock = new Clock();

  received: ReceivedCall[] = [];
  private switches: Switch[] = [];

  /** The calls that match "METHOD part-of-path", oldest first. */
  calls(call: string): ReceivedCall[] {
    return this.received.filter((received) => matches(received, call));
  }

  /** Makes calls fail, wait or break: `world.answer({ call: 'GET /api/pets', status: 503 })`. */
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
