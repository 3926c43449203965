import { Ads } from './ads/ads.state.ts';
import { Shop } from './commerce/cart.state.ts';
import type { Memberships } from './commerce/memberships.ts';
import type { LogRecord } from './logs/index.ts';
import { Messaging } from './messaging/messaging.state.ts';
import { type Accounts, createAccounts } from './own-api/accounts.state.ts';
import { createConsultations } from './own-api/consultations.state.ts';
import { createPets } from './own-api/pets.state.ts';
import { Practices } from './own-api/practices.state.ts';
import { createProfiles } from './own-api/profiles.state.ts';
import { createQuestions } from './own-api/questions.state.ts';
import { Registration } from './own-api/registration.state.ts';
import { createSponsors } from './own-api/sponsors.state.ts';
import type { AppUpdate } from './own-api/version.ts';
import { Uploads } from './uploads.ts';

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

/**
 * Everything the remote services know. Each feature adds one member, made by its own state file.
 * Tests set the scene through the members' operations and ask `received` what arrived.
 */
export class World {
  accounts: Accounts = createAccounts();
  registration = new Registration();
  practices = new Practices();

  /** The newsletter's readers by e-mail address, and where they signed up. */
  subscribers = new Map<string, string>();

  /** The records that the log-collection service got. */
  logs: LogRecord[] = [];

  uploads = new Uploads();
  profiles = createProfiles(this.uploads);
  pets = createPets(this.uploads);
  questions = createQuestions();
  messaging = new Messaging();
  consultations = createConsultations(this.messaging);
  sponsors = createSponsors(this.uploads);
  ads = new Ads();
  memberships: Memberships = new Map();
  shop = new Shop();
  appUpdate: AppUpdate = { update: 'none', msg: '' };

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
