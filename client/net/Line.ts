import { sessionState } from '@game/client/util/sessionState';
import { appState, clock, host, type Socket, type TimerHandle } from '@game/engine';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';

/** Whoever comes back wants to play on. A slow line loses nothing by an early doubt. */
const DOUBT_MS = 1000;

/** One that has never told the time is not held to an answer. */
const server = sessionState(() => ({ tellsTime: false }));

interface LineOwner {
  onOpen(): void;
  onMessage(socket: Socket, message: Uint8Array): void;
  onError(): void;
  onClose(socket: Socket): void;
  /** An answer is overdue: the time is to be asked for again. Told each second until it comes, or the line is given up. */
  onDoubt(): void;
  /** The line is dead, and to be renewed. */
  onSilence(): void;
}

/**
 * The socket to the server, and what notices that it has fallen silent without closing, as it does when a phone sleeps or
 * changes its network. The time is what the game asks again and again. When its answer is overdue, a second socket is opened
 * beside the first, and whichever speaks first is the line. To connect takes longer than to answer, however slow the
 * network, so a line that lives is kept.
 */
export class Line {
  socket: Socket | null = null;
  url = '';
  private rival: Socket | null = null;
  private openedAt = 0;
  /** Others have taken their place. They may still report their close, minutes later. */
  private readonly replaced = new WeakSet<Socket>();
  /** When the line may have died unseen, until it has shown that it lives. */
  private suspectSince = 0;
  private hasHeard = true;
  private wait?: TimerHandle;

  constructor(private readonly owner: LineOwner) {}

  connect(url: string): Socket {
    this.url = url;
    return this.follow(this.open());
  }

  /**
   * Call it when something waits for a connection. A first packet that was lost is repeated after ever longer pauses, so a
   * further socket may be there long before the first.
   */
  hurry(): void {
    if (this.socket?.state !== 'connecting' || clock.elapsed() - this.openedAt < SLOWEST_ANSWER_MS) return;
    if (this.rival) this.renew();
    this.rival = this.open();
  }

  /** The rival, or a new socket, takes the place of this one, whose close isn't waited for. */
  renew(): void {
    const { socket, rival } = this;
    this.rival = null;
    this.follow(rival ?? this.open());
    if (socket) this.putAway(socket);
  }

  /** On purpose, so nobody waits for an answer any more. */
  close(code: number, reason: string): void {
    this.settle();
    this.socket?.close(code, reason);
  }

  /** As if there had never been one. */
  forget(): void {
    this.settle();
    this.socket = null;
  }

  /** Call it when something has happened that ends lines without a word, and then ask for the time. */
  suspect(): void {
    this.settle();
    this.suspectSince = clock.elapsed();
  }

  /** To suspect it again would put off the end of the test that is under way. */
  get isSuspect(): boolean {
    return this.suspectSince > 0 || this.rival !== null;
  }

  /** Call it as the time is asked for. A login is answered by every server, but may take as long again. */
  expectAnswer(awaitsLogin: boolean): void {
    if (this.wait || !(awaitsLogin || server.tellsTime)) return;
    const patience = awaitsLogin ? 2 * SLOWEST_ANSWER_MS : SLOWEST_ANSWER_MS;
    const dueAt = clock.elapsed() + (this.suspectSince ? DOUBT_MS : patience);
    this.wait = clock.setInterval(() => this.goOnWaiting(clock.elapsed() - dueAt), DOUBT_MS);
  }

  /** Call it with every frame that comes on the line. It may have come before the line died, and lain there meanwhile. */
  hear(): void {
    this.hasHeard = true;
    if (!this.suspectSince) this.settle();
  }

  /** Call it with the time at which the question was sent. A server that doesn't return it is believed. */
  hearTime(askedAt: number): void {
    server.tellsTime = true;
    if (askedAt === 0 || askedAt >= this.suspectSince) this.settle();
  }

  /** Nothing has come since the last call. */
  isQuiet(): boolean {
    const { hasHeard } = this;
    this.hasHeard = false;
    return !hasHeard;
  }

  private open(): Socket {
    const { owner } = this;
    this.openedAt = clock.elapsed();
    const socket = host.openSocket(this.url, {
      onOpen: () => socket === this.socket && owner.onOpen(),
      onMessage: message => {
        if (socket === this.rival) owner.onSilence();
        owner.onMessage(socket, message);
      },
      onError: () => socket === this.socket && owner.onError(),
      onClose: () => this.onClose(socket),
    });
    return socket;
  }

  private follow(socket: Socket): Socket {
    this.settle();
    this.hasHeard = true;
    this.socket = socket;
    if (socket.state === 'open') this.owner.onOpen();
    return socket;
  }

  private onClose(socket: Socket): void {
    if (this.replaced.has(socket)) return;
    if (socket === this.rival) return void (this.rival = null);
    if (socket === this.socket) this.settle();
    this.owner.onClose(socket);
  }

  private goOnWaiting(overdueMs: number): void {
    if (overdueMs < 0 || appState.hidden) return;
    if (overdueMs >= SLOWEST_ANSWER_MS) return this.owner.onSilence();
    this.owner.onDoubt();
    this.rival ??= this.open();
  }

  /** There is no doubt any more, or no line. */
  private settle(): void {
    this.suspectSince = 0;
    this.wait?.cancel();
    this.wait = undefined;
    if (this.rival) this.putAway(this.rival);
    this.rival = null;
  }

  private putAway(socket: Socket): void {
    this.replaced.add(socket);
    socket.close();
  }
}
