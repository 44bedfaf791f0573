import { clock, type Host } from '@game/engine';
import type { GameServer } from '@game/server/createServer';
import { MemorySocket } from './MemorySocket';

/** All that lies between the client and the stand-in server in a test: sockets and web requests, in memory. */
export class Network {
  /** How long a message travels one way. */
  latencyMs = 10;
  /** While set, new connections and web requests fail. */
  isDown = false;
  readonly sockets: MemorySocket[] = [];
  /** Every message that the client sent and received, oldest first. */
  readonly outgoing: Uint8Array[] = [];
  readonly incoming: Uint8Array[] = [];
  readonly webRequests: { url: string; body?: string }[] = [];
  private travelling = 0;
  private lastArrival = 0;

  constructor(readonly server: GameServer) {}

  get isIdle(): boolean {
    return this.travelling === 0;
  }

  /** The client's latest socket that is open, or else the latest. It tries others beside a line in doubt. */
  get socket(): MemorySocket {
    const socket = this.sockets.findLast(({ state }) => state === 'open') ?? this.sockets.at(-1);
    if (!socket) throw new Error('The client has not connected yet');
    return socket;
  }

  readonly openSocket: Host['openSocket'] = (_url, listener) => {
    const socket = new MemorySocket(this, listener);
    this.sockets.push(socket);
    return socket;
  };

  readonly fetch: Host['fetch'] = async (url, init) => {
    const request = { url, body: init?.body?.toString() };
    this.webRequests.push(request);
    await new Promise<void>(resolve => this.afterLatency(resolve));
    if (this.isDown) throw new TypeError('The network is down');
    const { status, body } = this.server.handleHttp(request);
    return new Response(body, { status });
  };

  afterLatency(arrive: () => unknown): void {
    this.travelling++;
    // As on a real socket, nothing overtakes when the line gets faster.
    this.lastArrival = Math.max(this.lastArrival, clock.elapsed() + this.latencyMs);
    clock.setTimeout(() => {
      this.travelling--;
      arrive();
    }, this.lastArrival - clock.elapsed());
  }
}
