import { type Socket, type SocketListener, type SocketState } from '@game/engine';
import type { Connection } from '@game/server/createServer';
import type { Network } from './Network';

/** A socket to the server in this process. Whatever travels takes the network's latency on the stepped clock. */
export class MemorySocket implements Socket {
  state: SocketState = 'connecting';
  /** While set, nothing arrives at either end, and neither is told. */
  isSilent = false;
  private serverEnd?: Connection;

  constructor(
    private readonly network: Network,
    private readonly listener: SocketListener,
  ) {
    network.afterLatency(() => this.open());
  }

  send(bytes: Uint8Array): void {
    if (this.state !== 'open') throw new Error(`Sent on a socket that is ${this.state}`);
    this.network.outgoing.push(bytes);
    this.network.afterLatency(() => this.state !== 'closed' && !this.isSilent && this.serverEnd?.receive(bytes));
  }

  close(): void {
    if (this.state === 'closed') return;
    this.state = 'closing';
    // A client that closes a silent line waits in vain for the other end.
    this.network.afterLatency(() => this.isSilent || this.cut());
  }

  /** Ends the connection now. What is on its way is lost. */
  cut(): void {
    if (this.state === 'closed') return;
    this.state = 'closed';
    this.serverEnd?.closed();
    this.listener.onClose();
  }

  /** Hands the client a message now, whatever the state: some hosts still deliver on a closed socket. */
  inject(bytes: Uint8Array): void {
    this.network.incoming.push(bytes);
    this.listener.onMessage(bytes);
  }

  private open(): void {
    if (this.state !== 'connecting' || this.isSilent) return;
    if (this.network.isDown) {
      this.listener.onError();
      return this.cut();
    }
    this.state = 'open';
    this.serverEnd = this.network.server.connect({
      send: bytes => this.network.afterLatency(() => this.state === 'open' && !this.isSilent && this.inject(bytes)),
      close: () => this.network.afterLatency(() => this.cut()),
    });
    this.listener.onOpen();
  }
}
