import { once } from 'node:events';
import { createServer as createHttpServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Server } from 'node:net';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import { createServer, type Clock, type GameServer, type ServerOptions } from './createServer';
import { isFromKnownSite, makeSiteTeller } from './node/callers';
import { DATA_FOLDER, DataFolder } from './node/DataFolder';
import { hashInPool } from './node/hashInPool';
import { serveHttp } from './node/serveHttp';
import { Stages } from './node/Stages';

export const SOCKET_PATH = '/ws';
const LARGEST_FRAME = 0xffff;
/** A client with more unread bytes than this is cut off. */
const MOST_UNSENT_BYTES = 4 * 2 ** 20;
const SAVE_EVERY_MS = 1000;
const ASK_EVERY_MS = 20_000;

export interface AttachOptions extends Partial<ServerOptions> {
  /** The folder where accounts are kept between runs. With null they are kept in memory only. */
  dataFolder?: string | null;
  /** The origins of pages that may play here, besides those on the server's own host. */
  sites?: readonly string[];
  /**
   * Whether tools and pages on this machine may make things go wrong and play scenarios. A public server must not let
   * them: behind a proxy, every caller seems to be on this machine.
   */
  takesOrders?: boolean;
}

export interface Attached {
  readonly game: GameServer;
  readonly stages: Stages;
  /** Answers the web API's paths and passes every other request on. */
  middleware(request: IncomingMessage, response: ServerResponse, next: () => void): void;
  /** Saves the accounts and stops. This also happens when the HTTP server closes, or the process exits. */
  close(): void;
}

const realClock: Clock = {
  now: Date.now,
  setTimeout(callback, ms) {
    const timer = setTimeout(callback, ms);
    return { cancel: () => clearTimeout(timer) };
  },
};

/** Shows a text message on the terminal, since there is no phone network here. */
const showSms = (phone: string, code: string) => console.info(`Text message to ${phone}: ${code}`);

/** Sockets that haven't answered since they were last asked. */
const silent = new WeakSet<WebSocket>();

/** Cuts off dead lines. Their players would otherwise keep their seats for a quarter of an hour. */
function cutOffSilent(sockets: Iterable<WebSocket>): void {
  for (const socket of sockets) {
    if (silent.has(socket)) {
      socket.terminate();
      continue;
    }
    silent.add(socket);
    socket.once('pong', () => silent.delete(socket));
    socket.ping();
  }
}

function accept(game: GameServer, socket: WebSocket, address?: string): void {
  function cutIfClogged(): void {
    if (socket.bufferedAmount <= MOST_UNSENT_BYTES) return;
    socket.terminate();
    // The socket reports its end only after everything that came in with this request, which must get no answer.
    connection.closed();
  }
  const connection = game.connect({
    address,
    send(bytes) {
      socket.send(bytes);
      cutIfClogged();
    },
    close: () => socket.close(),
  });
  // A client that sends pings without reading makes pongs pile up like any other answer.
  socket.on('ping', cutIfClogged);
  socket.on('message', (data: Buffer) => connection.receive(data));
  socket.on('close', () => connection.closed());
  socket.on('error', error => game.world.log.warn(`A socket failed: ${error.message}`));
}

/** Plays the game on an existing HTTP server, so that page, socket and web API share one origin. */
export function attach(
  http: Server,
  { dataFolder = DATA_FOLDER, sites = [], takesOrders = false, ...options }: AttachOptions = {},
): Attached {
  let folder = dataFolder === null ? undefined : new DataFolder(dataFolder);
  const saved = folder && { records: folder.records, sharedStates: folder.sharedStates };
  const surroundings = { clock: realClock, random: { next: Math.random }, sendSms: showSms, hasher: hashInPool };
  const game = createServer({ ...surroundings, ...saved, ...options });
  const stages = new Stages(game, scenario => createServer({ ...surroundings, scenario }));
  const { accounts, sharedStates } = game.world;
  const save = () => folder?.save(accounts.takeUnsaved(), sharedStates);
  game.world.timers.every(SAVE_EVERY_MS, save);
  game.world.hooks.on('register', save);
  game.world.hooks.on('logout', save);
  game.world.hooks.on('paid', save);

  const tellOfSite = makeSiteTeller(message => game.world.log.warn(message));
  // With this, other clients get their turn after each request, however many one client sends at once.
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_FRAME, allowSynchronousEvents: false });
  game.world.timers.every(ASK_EVERY_MS, () => cutOffSilent(sockets.clients));
  function upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
    const target = stages.enter(request) ?? game;
    if (request.url?.split('?')[0] === SOCKET_PATH) {
      if (!isFromKnownSite(request, sites)) {
        tellOfSite(request);
        return void stream.destroy();
      }
      sockets.handleUpgrade(request, stream, head, socket => accept(target, socket, request.socket.remoteAddress));
    } else if (http.listenerCount('upgrade') === 1) {
      // If the HTTP server has other listeners, such as a development server's, the socket is theirs.
      stream.destroy();
    }
  }

  function close(): void {
    http.off('upgrade', upgrade).off('close', close);
    process.off('exit', close);
    game.stop();
    stages.closeAll();
    for (const socket of sockets.clients) socket.terminate();
    folder?.save(accounts.players, sharedStates);
    folder?.release();
    // What happens from now on must not disturb the folder's next holder.
    folder = undefined;
  }

  http.on('upgrade', upgrade).on('close', close);
  process.on('exit', close);
  return {
    game,
    stages,
    close,
    middleware(request, response, next) {
      const target = stages.enter(request) ?? game;
      if (target.servesHttp(request.url ?? '')) serveHttp(target, request, response, { sites, takesOrders });
      else if (!takesOrders || !stages.serve(request, response)) next();
    },
  };
}

/** Runs the server alone. With port 0 it takes any free port. */
export async function listen(port: number, { host = '127.0.0.1', ...options }: AttachOptions & { host?: string } = {}) {
  const http = createHttpServer();
  await once(http.listen(port, host), 'listening');
  try {
    const { game, middleware, close } = attach(http, options);
    http.on('request', (request, response) => middleware(request, response, () => response.writeHead(404).end()));
    return {
      game,
      port: (http.address() as AddressInfo).port,
      async close() {
        close();
        http.close().closeAllConnections();
        await once(http, 'close');
      },
    };
  } catch (error) {
    http.close();
    throw error;
  }
}
