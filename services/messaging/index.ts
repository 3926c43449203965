import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { refusals, refuse, routes } from '../http.ts';
import type { World } from '../world.ts';
import type { Listener } from './state.ts';

type Frame =
  | { type: 'connect'; user: { id: string } }
  | { type: 'beat' }
  | { type: 'join'; room: string; since?: string }
  | { type: 'emit'; id: string; room: string; event: string; data?: unknown };

/** The messaging service. New messages come through a web socket, and earlier ones by an HTTP request. */
export const messaging = routes();

messaging.onError(refusals(({ errors }) => ({ error: errors })));

messaging.get('/history', (c) => {
  const { room = '', event, user } = c.req.query();
  if (!mayEnter(c.var.world, room, user)) refuse(403, 'This room is private.');
  const events = c.var.world.messaging.history(room).filter((published) => published.event === event);
  return c.json(events.reverse());
});

/**
 * Accepts the web sockets that connect to the server. Returns a function that closes all of them.
 * When a test replaces the `World` (the data of the services), open sockets keep the old one.
 */
export function acceptSockets(
  server: { on(event: 'upgrade', listener: (...call: [IncomingMessage, Duplex, Buffer]) => void): unknown },
  currentWorld: () => World,
): () => void {
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, stream, head) => {
    if (request.url !== '/-/messaging') return;
    const world = currentWorld();
    const call = { method: 'GET', path: request.url, query: {}, headers: {}, body: {} };
    world.received.push(call);
    if (world.switchFor(call)) stream.destroy();
    else sockets.handleUpgrade(request, stream, head, (socket) => serve(socket, world));
  });
  return () => {
    for (const socket of sockets.clients) socket.terminate();
  };
}

function serve(socket: WebSocket, world: World): void {
  const answer = (frame: object) => socket.send(JSON.stringify(frame));
  const hear: Listener['hear'] = (published) => answer({ type: 'event', ...published });
  const listener: Listener = { user: '', rooms: new Set(), hear };
  socket.on('close', () => world.messaging.listeners.delete(listener));
  socket.on('message', (text) => {
    const frame: Frame = JSON.parse(String(text));
    if (frame.type === 'connect') {
      listener.user = frame.user.id;
      world.messaging.listeners.add(listener);
      answer({ type: 'ready' });
      return;
    }
    if (frame.type === 'beat') {
      answer({ type: 'alive' });
      return;
    }
    const { room } = frame;
    const isWelcome = mayEnter(world, room, listener.user);
    if (frame.type === 'emit') answer({ type: 'settled', id: frame.id, isTaken: isWelcome });
    if (!isWelcome) return;
    if (frame.type === 'emit') {
      const { id, event, data } = frame;
      world.messaging.publishOnce(id, { room, event, data, sender: listener.user });
      return;
    }
    if (frame.since) world.messaging.history(room, frame.since).forEach(hear);
    listener.rooms.add(room);
    answer({ type: 'joined', room, timetoken: world.messaging.now() });
  });
}

/** Whether a user can join this chat room. Everybody who can take part in a consultation can join its room. */
function mayEnter(world: World, room: string, user?: string): boolean {
  const consultation = world.consultations.ofRoom(room);
  const account = world.accounts.find(user);
  return !!consultation && !!account && consultation.isOpenTo(account);
}
