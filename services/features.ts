import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Hono } from 'hono';
import { type Env, routes } from './http.ts';

/** Imports all files with this name from a folder and its subfolders, so that no list of all features is needed. */
export async function loadAll<Module extends object>(folder: string, name: string): Promise<Module[]> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
    (file) => basename(file) === name,
  );
  return Promise.all(files.sort().map((file) => import(pathToFileURL(join(folder, file)).href)));
}

/** Makes one service from the routes that all `routes.ts` files in a folder and its subfolders export. */
export async function serveFeatures(folder: string): Promise<Hono<Env>> {
  const modules = await loadAll(folder, 'routes.ts');
  return joinFeatures(
    modules.flatMap((module) => Object.values(module)).filter((value) => value instanceof Hono),
  );
}

/**
 * Joins the routes of several features. Their order doesn't matter: "/pets/types" is always tried before "/pets/:id".
 * Middleware that a feature adds with `use` runs only for the routes of that feature.
 */
export function joinFeatures(features: Hono<Env>[]): Hono<Env> {
  const service = routes();
  const all = features.flatMap((feature) => {
    const before = feature.routes.filter(({ method }) => method === 'ALL').map(({ handler }) => handler);
    return feature.routes
      .filter(({ method }) => method !== 'ALL')
      .map(({ method, path, handler }) => ({ method, path, handlers: [...before, handler] }));
  });
  all.sort((one, other) => openness(one.path) - openness(other.path));
  for (const { method, path, handlers } of all) service.on(method, [path], ...handlers);
  return service;
}

/**
 * Returns the number of parameters in a path. Paths with fewer parameters are tried first.
 * A parameter that accepts only some values, such as ":kind{users|experts}", counts half.
 */
function openness(path: string): number {
  const parts = path.split('/').filter((part) => part.startsWith(':'));
  return parts.reduce((sum, part) => sum + (part.includes('{') ? 0.5 : 1), 0);
}
