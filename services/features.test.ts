import { Hono } from 'hono';
import { expect, test } from 'vitest';
import { DAY } from './clock.ts';
import { joinFeatures, loadAll } from './features.ts';
import { routes } from './http.ts';
import { people } from './seeds/people.ts';
import { startServices } from './server.ts';

test('a fixed path is tried before one with a parameter, whatever the order of the features', async () => {
  const say = (text: string) => () => new Response(text);
  const service = joinFeatures([
    routes().get('/pets/:id', say('one pet')).get('/users/:id/photos', say('photos')),
    routes().get('/:kind{users|experts}/me/photos', say('my photos')).get('/pets/types', say('types')),
  ]);
  const ask = async (path: string) => (await service.request(path)).text();
  expect(await ask('/pets/types')).toBe('types');
  expect(await ask('/pets/7')).toBe('one pet');
  expect(await ask('/users/me/photos')).toBe('my photos');
  expect(await ask('/users/7/photos')).toBe('photos');
});

test.each(['own-api', 'commerce', 'food', 'preventive-care', 'chat'])(
  'no two routes of %s answer the same request',
  async (service) => {
    const modules = await loadAll(`${import.meta.dirname}/${service}`, 'routes.ts');
    const calls = modules
      .flatMap((module) => Object.values(module))
      .flatMap((value) => (value instanceof Hono ? value.routes : []))
      .filter(({ method }) => method !== 'ALL')
      .map(({ method, path }) => `${method} ${path.replace(/:\w+/g, ':')}`);
    expect(calls.filter((call, index) => calls.indexOf(call) !== index)).toEqual([]);
  },
);

test('an expired token no longer opens private routes, and public ones still answer', async () => {
  const services = await startServices();
  const { accounts, clock } = services.world;
  const { access_token } = accounts.signIn(accounts.ofEmail(people.emma.email)!);
  const ask = async (path: string) =>
    (
      await fetch(`${services.origin}/-/brindlo/api/${path}`, {
        headers: { authorization: `token ${access_token}` },
      })
    ).status;
  expect(await ask('pets.json')).toBe(200);
  clock.advance(366 * DAY);
  expect(await ask('pets.json')).toBe(401);
  expect(await ask('pets/pettypes.json')).toBe(200);
  await services.close();
});
