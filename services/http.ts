import type { Context } from 'hono';
import { Hono } from 'hono';
import type { Account } from './own-api/accounts/state.ts';
import type { ReceivedCall, World } from './world.ts';

export interface Env {
  Variables: { world: World; call: ReceivedCall };
}

/** What helpers may use of a call, whether its route needs a signed-in person or not. */
export type Call = Pick<Context<Env>, 'req' | 'var' | 'json'>;

interface SignedInEnv {
  Variables: Env['Variables'] & { account: Account };
}
export type SignedInCall = Pick<Context<SignedInEnv>, keyof Call>;

/** The routes of one feature. Paths are written without their ".json"; `c.var.world` is the state. */
export const routes = () => new Hono<Env>();

/** Routes that only a signed-in person may call; `c.var.account` is theirs. */
export const signedInRoutes = () =>
  new Hono<SignedInEnv>().use(async (c, next) => {
    c.set('account', caller(c) ?? refuse(401, 'The access token provided has expired.'));
    await next();
  });

/** A field of the request's body: form field or JSON member. */
export const field = (c: Call, name: string): string => String(c.var.call.body[name] ?? '');

/** The own API's good answer. */
export const answer = (c: Call, data: unknown, more: object = {}) =>
  c.json({ data, meta: { code: 200 }, ...more });

/** One page of a list, as `limit` and `page` of the query ask. */
export function answerPage(c: Call, list: unknown[]) {
  const limit = Number(c.req.query('limit')) || 10;
  const page = Number(c.req.query('page')) || 1;
  const items = list.slice((page - 1) * limit, page * limit);
  const pagination = {
    total: list.length,
    total_items: list.length,
    page,
    limit,
    page_items: items.length,
    pages: Math.ceil(list.length / limit),
  };
  return answer(c, items, { pagination });
}

/** A call that ends without its answer. Every service says it in its own form. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 422,
    /** Messages by form field, or one for all. */
    readonly errors: Record<string, unknown> | string,
  ) {
    super(`Refused with ${status}`);
  }
}

export function refuse(...reason: ConstructorParameters<typeof Refusal>): never {
  throw new Refusal(...reason);
}

/** Ends the call when any message applies: `refuseAny({ name: !name && 'Please enter a name.' })`. */
export function refuseAny(errors: Record<string, unknown>): void {
  const applying = Object.entries(errors).filter(([, message]) => message);
  if (applying.length) refuse(400, Object.fromEntries(applying));
}

/** A service's `onError`: `say` gives the body of a refusal. Any other error is a fault in these services. */
export const refusals =
  (say: (refusal: Refusal) => object) =>
  (error: Error, c: Call): Response => {
    if (!(error instanceof Refusal)) throw error;
    return c.json(say(error), error.status);
  };

/** The `onError` of services that answer bare JSON: one message in "detail", or a list of messages by field. */
export const plainRefusals = refusals(({ errors }) => {
  if (typeof errors === 'string') return { detail: errors };
  return Object.fromEntries(Object.entries(errors).map(([field, message]) => [field, [message]]));
});

/** Who calls, by access token; nobody without one. Services that read it from the header refuse one that has expired. */
export function caller(c: Call): Account | undefined {
  const header = c.req.header('authorization')?.replace(/^token /, '');
  const token = c.req.query('access_token') ?? (field(c, 'access_token') || header);
  return c.var.world.accounts.ofToken(token) ?? (header ? refuse(401, 'Invalid token.') : undefined);
}

/** This record, or the service's 404. */
export function found<T>(record: T | undefined): T {
  return record ?? refuse(404, 'Not found');
}

interface Findable<T> {
  find(id: unknown): T | undefined;
}

/** The record whose number is in the path: `named(c, c.var.world.pets)`. */
export const named = <T>(c: Call, records: Findable<T>, parameter = 'id'): T =>
  found(records.find(c.req.param(parameter)));

/** The same, when it belongs to the caller. */
export function own<T extends { owner: number }>(c: SignedInCall, records: Findable<T>): T {
  const record = named(c, records);
  return record.owner === c.var.account.id ? record : refuse(403, 'This belongs to someone else.');
}

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
export const isZipCode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);
