import { createServer, type GameServer, type ServerOptions } from '../createServer';
import { ManualClock } from './ManualClock';
import { ScriptedPeer } from './ScriptedPeer';

const BASICS = [
  'calendar',
  'connection',
  'control',
  'everyday',
  'levels',
  'login',
  'room',
  'tally',
  'wallet',
  'webApi',
];

/** A server with a clock that tests move and with seeded dice. Unless asked for, it has no fish and no robots. */
export class TestServer {
  readonly clock = new ManualClock();
  readonly game: GameServer;
  readonly warnings: string[] = [];
  readonly errors: unknown[] = [];
  /** While set, every roll of the dice gives this. 0 wins every chance, and 0.999 loses it. */
  roll?: number;
  private seed = 1;

  constructor(options: Partial<ServerOptions> = {}) {
    this.game = createServer({
      clock: this.clock,
      random: { next: () => this.roll ?? (this.seed = (this.seed * 48_271) % 0x7fffffff) / 0x7fffffff },
      log: { warn: message => this.warnings.push(message), error: (_, cause) => this.errors.push(cause) },
      robots: false,
      director: false,
      scenario: {},
      ...options,
    });
  }

  /** A server with the basic features only, for tests that count every message and every coin. */
  static bare(options: Partial<ServerOptions> = {}): TestServer {
    return new TestServer({ only: BASICS, ...options });
  }

  connect(): ScriptedPeer {
    return new ScriptedPeer(this.game);
  }

  /** A peer that is logged in, with an empty inbox. */
  guest(account = 'guest'): ScriptedPeer {
    const peer = this.connect().register(account).logIn(account);
    peer.heard();
    return peer;
  }

  /** Posts a form to the web API. */
  post(url: string, fields: Record<string, string> = {}) {
    return JSON.parse(String(this.game.handleHttp({ url, body: new URLSearchParams(fields).toString() }).body));
  }
}
