import { LOGINCODE, READYSUCC } from '@game/common/frame';
import type { Peer } from './core/environment';
import { makeKit } from './core/makeKit';
import { Router } from './core/Router';
import { Session } from './core/Session';
import { WebApi, type HttpRequest, type HttpResponse } from './core/WebApi';
import { World, type WorldOptions } from './core/World';
import { Feature } from './feature';
import type { Scenario } from './scenarios/Scenario';

export type { Clock, Log, Peer, Random } from './core/environment';
export type { HttpRequest, HttpResponse };

export interface ServerOptions extends WorldOptions {
  /** Features besides those of `features/`. */
  extraFeatures?: Feature[];
  /** The names of the only features that are played. */
  only?: readonly string[];
  /** The scenario that is played instead of the calendar, or its name. `{}` is a quiet world. */
  scenario?: string | Scenario;
}

/** The server's end of a socket. */
export interface Connection {
  /** One message from the client. */
  receive(bytes: Uint8Array): void;
  /** The socket has closed. */
  closed(): void;
}

export interface GameServer {
  /** Accounts, rooms and faults, which tests arrange and inspect. */
  readonly world: World;
  /** Begins a connection. The server greets at once, so the socket must be open. */
  connect(peer: Peer): Connection;
  servesHttp(url: string): boolean;
  handleHttp(request: HttpRequest): HttpResponse;
  /** Cuts every socket and ends every timer. */
  stop(): void;
}

const modules = import.meta.glob<object>(['./features/*/*.ts', '!./features/*/*.test.ts'], { eager: true });
const FEATURES = Object.values(modules)
  .flatMap(module => Object.values(module))
  .filter(exported => exported instanceof Feature);

/** The stand-in game server, with no ties to any host: sockets, time and chance come from the caller. */
export function createServer(options: ServerOptions): GameServer {
  const world = new World(options);
  const router = new Router(world);
  const webApi = new WebApi(world);
  const chosen = FEATURES.filter(({ name }) => options.only?.includes(name) ?? true);
  for (const { name, setUp } of [...chosen, ...(options.extraFeatures ?? [])]) {
    setUp(makeKit(name, world, router, webApi));
  }
  world.calendar.start();
  if (options.scenario) world.scenarios.play(options.scenario);

  function forget(session: Session): void {
    world.sessions.delete(session);
    world.accounts.logOut(session);
  }

  return {
    world,
    connect(peer) {
      const session = new Session(peer, world.clock, forget);
      world.sessions.add(session);
      session.send(LOGINCODE, READYSUCC);
      return {
        receive: bytes => router.receive(session, bytes),
        closed: () => session.end(),
      };
    },
    servesHttp: url => webApi.serves(url),
    handleHttp: request => webApi.handle(request),
    stop() {
      world.dropSockets();
      world.rooms.closeAll();
      world.timers.cancelAll();
    },
  };
}
