import type { Context } from 'hono';
import { Hono } from 'hono';
import type { Account } from './own-api/accounts/state.ts';
import type { ReceivedCall, World } from './world.ts';

export interface Env {
  Variables: { world: World; call: ReceivedCall };
}

/**
 * The parts of a request's context that helpers can use.
 * Public routes and routes for signed-in people both have them.
 */
export type Call = Pick<Context<Env>, 'req' | 'var' | 'json'>;

interface SignedInEnv {
  Variables: Env['Variables'] & { account: Account };
}
export type SignedInCall = Pick<Context<SignedInEnv>, keyof Call>;

/**
 * Makes routes for a feature. Write their paths without ".json", because the server removes it from each request.
 * `c.var.world` is the state of all services.
 */
export const routes = () => new Hono<Env>();

/** Makes routes that only signed-in people can use. `c.var.account` is the account of the caller. */
export const signedInRoutes = () =>
  new Hono<SignedInEnv>().use(async (c, next) => {
    c.set('account', caller(c) ?? refuse(401, 'The access token provided has expired.'));
    await next();
  });

/** Returns a form field or JSON member of the request's body as text; empty when it is missing. */
export const field = (c: Call, name: string): string => String(c.var.call.body[name] ?? '');

/** Answers a successful request in the format of Brindlo's own API. */
export const answer = (c: Call, data: unknown, more: object = {}) =>
  c.json({ data, meta: { code: 200 }, ...more });

/** Answers with one page of a list. The query's `limit` and `page` choose the page. */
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

/** The error that refuses a request. The `onError` of each service turns it into that service's response format. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 422,
    /** Messages by form field, or one message for the whole request. */
    readonly errors: Record<string, unknown> | string,
  ) {
    super(`Refused with ${status}`);
  }
}

export function refuse(...reason: ConstructorParameters<typeof Refusal>): never {
  throw new Refusal(...reason);
}

/** Refuses the request if at least one message isn't empty: `refuseAny({ name: !name && 'Please enter a name.' })`. */
export function refuseAny(errors: Record<string, unknown>): void {
  const applying = Object.entries(errors).filter(([, message]) => message);
  if (applying.length) refuse(400, Object.fromEntries(applying));
}

/**
 * Makes a service's `onError`.
 * `say` returns the response body for a refusal; any other error is a bug, and is thrown again.
 */
export const refusals =
  (say: (refusal: Refusal) => object) =>
  (error: Error, c: Call): Response => {
    if (!(error instanceof Refusal)) throw error;
    return c.json(say(error), error.status);
  };

/** The `onError` of several services. It answers with one message in "detail", or with lists of messages by field. */
export const plainRefusals = refusals(({ errors }) => {
  if (typeof errors === 'string') return { detail: errors };
  return Object.fromEntries(Object.entries(errors).map(([field, message]) => [field, [message]]));
});

/**
 * Returns the account of the request's access token, if any.
 * Refuses the request when the header has an invalid token.
 */
export function caller(c: Call): Account | undefined {
  const header = c.req.header('authorization')?.replace(/^token /, '');
  const token = c.req.query('access_token') ?? (field(c, 'access_token') || header);
  return c.var.world.accounts.ofToken(token) ?? (header ? refuse(401, 'Invalid token.') : undefined);
}

/** Returns the record, or refuses the request with status 404 when there is none. */
export function found<T>(record: T | undefined): T {
  return record ?? refuse(404, 'Not found');
}

interface Findable<T> {
  find(id: unknown): T | undefined;
}

/** Returns the record whose id is in the path, or refuses the request with status 404: `named(c, c.var.world.pets)`. */
export const named = <T>(c: Call, records: Findable<T>, parameter = 'id'): T =>
  found(records.find(c.req.param(parameter)));

/** Like `named()`, but also refuses the request when the record belongs to another account. */
export function own<T extends { owner: number }>(c: SignedInCall, records: Findable<T>): T {
  const record = named(c, records);
  return record.owner === c.var.account.id ? record : refuse(403, 'This belongs to someone else.');
}

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
export const isZipCode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);
