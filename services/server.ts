import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { etag } from 'hono/etag';
import { loadSettings, type Settings, writeSettings } from '../tools/settings.ts';
import { ads } from './ads/index.ts';
import { analytics } from './analytics/index.ts';
import { cardPage } from './card-page/index.ts';
import { chat } from './chat/index.ts';
import { commerce } from './commerce/index.ts';
import { food } from './food/index.ts';
import type { Env } from './http.ts';
import { logs } from './logs/index.ts';
import { maker } from './maker/index.ts';
import { maps } from './maps/index.ts';
import { acceptSockets, messaging } from './messaging/index.ts';
import { ownApi } from './own-api/index.ts';
import { payment } from './payment/index.ts';
import { preventiveCare } from './preventive-care/index.ts';
import { signInProviders } from './sign-in/index.ts';
import { uploads } from './uploads/index.ts';
import { wellnessSite } from './wellness-site/index.ts';
import { type ReceivedCall, World } from './world.ts';

export interface Services {
  /** The address of the site, such as "http://localhost:4100". The remote services are below it, at "/-/". */
  origin: string;
  /** The state of the remote services. A test can replace it by a new world, which the next request then uses. */
  world: World;
  /** Replaces some of the local settings, such as a feature toggle, in every page that is served from now on. */
  settings: Settings;
  close(): Promise<void>;
}

/** Starts the site and all remote services on one port. Without `port`, it takes any free one. */
export async function startServices(
  options: { port?: number; world?: World; dev?: boolean } = {},
): Promise<Services> {
  const services: Services = {
    origin: '',
    world: options.world ?? new World(),
    settings: {},
    close: () => {
      endSockets();
      return close(server);
    },
  };
  const server = createServer();
  const site = options.dev ? await liveSite(services, server) : builtSite(services);
  const listener = getRequestListener(remoteServices(services).fetch);
  server.on('request', (request, response) => {
    if (request.url?.startsWith('/-/')) listener(request, response);
    else site(request, response);
  });
  const endSockets = acceptSockets(server, () => services.world);
  await new Promise<void>((ready, fail) => {
    server.once('error', fail).listen(options.port ?? 0, ready);
  });
  services.origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  return services;
}

function close(server: Server): Promise<void> {
  server.closeAllConnections();
  return new Promise((done) => server.close(() => done()));
}

/**
 * Serves all remote services. Records every request in `world.received`.
 * Applies the changes that a test has made with `world.answer()`, such as an error or a delay.
 */
function remoteServices(services: Services): Hono<Env> {
  const app = new Hono<Env>({
    getPath: (request) => new URL(request.url).pathname.replace(/(\.json|\/)$/, ''),
  });
  app.use(cors({ origin: (origin) => origin || '*', credentials: true }));
  app.use(async (c, next) => {
    const call = await receive(c.req.raw.clone());
    services.world.received.push(call);
    c.set('world', services.world);
    c.set('call', call);
    const change = services.world.switchFor(call);
    if (change?.delay) await new Promise((done) => setTimeout(done, change.delay));
    if (change?.refuse) {
      (c.env as { incoming: IncomingMessage }).incoming.socket.destroy();
      return c.body(null);
    }
    if (change?.status) return Response.json(change.body ?? {}, { status: change.status });
    return next();
  });
  app.notFound((c) => {
    console.warn(`No local service answers ${c.req.method} ${c.req.path}`);
    return c.text('Not found', 404);
  });
  app.route('/-/brindlo', ownApi);
  app.route('/-/commerce/prod', commerce);
  app.route('/-/food/prod/v1', food);
  app.route('/-/preventive-care', preventiveCare);
  app.route('/-/chat-brindlo', chat);
  app.route('/-/logs', logs);
  app.route('/-/messaging', messaging);
  app.route('/-/analytics', analytics);
  app.route('/-/ads', ads);
  app.route('/-/maker', maker);
  app.route('/-/maps', maps);
  app.route('/-/wellness-site', wellnessSite);
  app.route('/-/sign-in', signInProviders);
  app.route('/-/payment', payment);
  app.route('/-/card-page', cardPage);
  app.route('/-/uploads', uploads);
  return app;
}

async function receive(request: Request): Promise<ReceivedCall> {
  const url = new URL(request.url);
  return {
    method: request.method,
    path: url.pathname.replace(/\.json$/, ''),
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries(request.headers),
    body: await readBody(request),
  };
}

async function readBody(request: Request): Promise<Record<string, unknown>> {
  const type = request.headers.get('content-type') ?? '';
  if (type.includes('json')) return JSON.parse((await request.text()) || '{}');
  if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(await request.text()));
  if (!type.includes('multipart')) return {};
  return Object.fromEntries(await request.formData());
}

type Listener = ReturnType<typeof getRequestListener>;

/** Serves the site that `npm run build` made. Every page address returns `index.html`, with the local settings in it. */
function builtSite(services: Services): Listener {
  const root = 'dist';
  const app = new Hono();
  app.use(compress());
  // Files in assets/ get a new name when their contents change, so browsers can keep them forever.
  // Other files keep their names.
  const forever = 'public, max-age=31536000, immutable';
  const onFound = (_path: string, c: Context) => c.header('Cache-Control', forever);
  app.get('/assets/*', serveStatic({ root, onFound, precompressed: true }));
  app.get('/assets/*', (c) => c.notFound());
  app.use(etag(), async (c, next) => {
    c.header('Cache-Control', 'no-cache');
    await next();
  });
  const hostPage = async (name: string) =>
    writeSettings(
      await readFile(`${root}/${name}`, 'utf8'),
      loadSettings('local', services.origin, services.settings),
    );
  app.get('/:page{[\\w/-]+\\.html}', async (c) => c.html(await hostPage(c.req.param('page'))));
  app.get('/:file{.+\\.\\w+}', serveStatic({ root, precompressed: true }));
  app.get('/:file{.+\\.\\w+}', (c) => c.notFound());
  app.get('*', async (c) => c.html(await hostPage('index.html')));
  return getRequestListener(app.fetch);
}

/** Serves the site from its source files. Live reload uses the same port. */
async function liveSite(services: Services, server: Server): Promise<Listener> {
  const { createServer: createVite } = await import('vite');
  const vite = await createVite({
    configLoader: 'native',
    server: { middlewareMode: true, ws: { server } },
    appType: 'custom',
  });
  const page = getRequestListener(async (request) => {
    const path = new URL(request.url).pathname;
    // Requests for files get here only if the file is missing or has an error. Vite shows the error in the page.
    if (/^\/src\/|\.(?!html$)\w+$/.test(path)) return new Response(null, { status: 404 });
    const source = await readFile(/^\/[\w/-]+\.html$/.test(path) ? `.${path}` : 'index.html', 'utf8');
    const html = await vite.transformIndexHtml(path, source);
    const settings = loadSettings('local', services.origin, services.settings);
    return new Response(writeSettings(html, settings), { headers: { 'Content-Type': 'text/html' } });
  });
  return async (request, response) =>
    vite.middlewares(request as IncomingMessage, response as ServerResponse, () => page(request, response));
}
