import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Hono } from 'hono';
import { type Env, routes } from './http.ts';

/** What the files of this name say, in a folder and all folders below it. A feature is served by being there. */
export async function loadAll<Module extends object>(folder: string, name: string): Promise<Module[]> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
    (file) => basename(file) === name,
  );
  return Promise.all(files.sort().map((file) => import(pathToFileURL(join(folder, file)).href)));
}

/** One service of many features: all that the `routes.ts` files below a folder export by `routes()` or `signedInRoutes()`. */
export async function serveFeatures(folder: string): Promise<Hono<Env>> {
  const modules = await loadAll(folder, 'routes.ts');
  return joinFeatures(
    modules.flatMap((module) => Object.values(module)).filter((value) => value instanceof Hono),
  );
}

/**
 * Puts features together so that their order doesn't matter: "/pets/types" is asked before "/pets/:id".
 * What a feature says with `use` holds for its own routes.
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

/** How many parts of a path take any value; one that takes only some counts half. */
function openness(path: string): number {
  const parts = path.split('/').filter((part) => part.startsWith(':'));
  return parts.reduce((sum, part) => sum + (part.includes('{') ? 0.5 : 1), 0);
}
