import type { Context } from 'hono';
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Account } from './own-api/accounts.state.ts';
import type { ReceivedCall, World } from './world.ts';

export interface Env {
  Variables: { world: World; call: ReceivedCall };
}
export type Call = Context<Env>;

/** The routes of one feature. Paths are written without their ".json"; `c.var.world` is the state. */
export const routes = () => new Hono<Env>();

/** A field of the request's body: form field or JSON member. */
export const field = (c: Call, name: string): string => String(c.var.call.body[name] ?? '');

/** The own API's good answer. */
export const answer = (c: Call, data: unknown, more: object = {}) =>
  c.json({ data, meta: { code: 200 }, ...more });

/** One page of a list, as `limit` and `page` of the query ask. */
export function answerPage(c: Call, list: unknown[]) {
  const limit = Number(c.req.query('limit')) || 10;
  const page = Number(c.req.query('page')) || 1;
  const pagination = { total: list.length, page, limit, pages: Math.ceil(list.length / limit) };
  return answer(c, list.slice((page - 1) * limit, page * limit), { pagination });
}

type Errors = Record<string, unknown>;

/** Ends the call with the own API's error answer; errors are named by form field, or `global`. */
export function refuse(status: 400 | 403 | 404 | 409 | 422, errors: Errors | string): never {
  const meta = typeof errors === 'string' ? { code: status, message: errors } : { code: status, errors };
  throw new HTTPException(status, { res: Response.json({ meta }, { status }) });
}

/** The caller, by access token; a missing or expired one ends the call as the own API does. */
export function signedIn(c: Call): Account {
  const header = c.req.header('authorization')?.replace(/^token /, '');
  const account = c.var.world.accounts.ofToken(
    c.req.query('access_token') ?? (field(c, 'access_token') || header),
  );
  if (account) return account;
  const body = { error: 'invalid_grant', error_description: 'The access token provided has expired.' };
  throw new HTTPException(401, { res: Response.json(body, { status: 401 }) });
}

/** The record that a path names, or the own API's 404. */
export function found<T>(record: T | undefined): T {
  return record ?? refuse(404, 'Not found');
}
