import { sessionState } from '@game/client/util/sessionState';
import { appState, clock, host, type Socket, type TimerHandle } from '@game/engine';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';

/** How soon a suspect line must answer: a player who comes back wants to play on, and an early doubt costs nothing. */
const DOUBT_MS = 1000;

/** A server that has never told the time is not expected to answer when it is asked for it. */
const server = sessionState(() => ({ tellsTime: false }));

interface LineOwner {
  onOpen(): void;
  onMessage(socket: Socket, message: Uint8Array): void;
  onError(): void;
  onClose(socket: Socket): void;
  /**
   * An answer is overdue, so the owner asks for the time again. Called each second until the line answers or is left.
   */
  onDoubt(): void;
  /** The line is dead, and the owner renews it. */
  onSilence(): void;
}

/**
 * The socket to the server. It notices when the server falls silent without closing, as happens when a phone sleeps or
 * changes its network. The game asks for the time again and again. When that answer is overdue, a second socket is
 * opened beside the first, and the one that speaks first becomes the line. Connecting takes longer than answering,
 * however slow the network, so a line that lives is kept.
 */
export class Line {
  socket: Socket | null = null;
  url = '';
  private rival: Socket | null = null;
  private openedAt = 0;
  /** Sockets that others have replaced. They may still report their close, minutes later. */
  private readonly replaced = new WeakSet<Socket>();
  /** When the line may have died unseen, or 0 once it has shown that it lives. */
  private suspectSince = 0;
  private hasHeard = true;
  private wait?: TimerHandle;

  constructor(private readonly owner: LineOwner) {}

  connect(url: string): Socket {
    this.url = url;
    return this.follow(this.open());
  }

  /**
   * Call it when something waits for a connection. A first packet that was lost is repeated after ever longer pauses,
   * so a further socket may be connected long before the first.
   */
  hurry(): void {
    if (this.socket?.state !== 'connecting' || clock.elapsed() - this.openedAt < SLOWEST_ANSWER_MS) return;
    if (this.rival) this.renew();
    this.rival = this.open();
  }

  /** The rival, or else a new socket, takes the place of the present one. Nobody waits for the old one's close. */
  renew(): void {
    const { socket, rival } = this;
    this.rival = null;
    this.follow(rival ?? this.open());
    if (socket) this.putAway(socket);
  }

  /** Closes the line on purpose, so nobody waits for an answer any more. */
  close(code: number, reason: string): void {
    this.settle();
    this.socket?.close(code, reason);
  }

  /** Lets go of the socket without closing it, as if there had never been one. */
  forget(): void {
    this.settle();
    this.socket = null;
  }

  /** Call it when something has happened that ends lines without a word, and then ask for the time. */
  suspect(): void {
    this.settle();
    this.suspectSince = clock.elapsed();
  }

  /** The line is being tested. To suspect it again would put off the end of that test. */
  get isSuspect(): boolean {
    return this.suspectSince > 0 || this.rival !== null;
  }

  /** Call it when asking for the time. Every server answers a login, but that may take twice as long. */
  expectAnswer(awaitsLogin: boolean): void {
    if (this.wait || !(awaitsLogin || server.tellsTime)) return;
    const patience = awaitsLogin ? 2 * SLOWEST_ANSWER_MS : SLOWEST_ANSWER_MS;
    const dueAt = clock.elapsed() + (this.suspectSince ? DOUBT_MS : patience);
    this.wait = clock.setInterval(() => this.goOnWaiting(clock.elapsed() - dueAt), DOUBT_MS);
  }

  /** Call it with every frame that comes on the line. One that came before the line died doesn't clear a suspicion. */
  hear(): void {
    this.hasHeard = true;
    if (!this.suspectSince) this.settle();
  }

  /** Call it with the time at which the question was sent. A server that returns 0 instead is believed. */
  hearTime(askedAt: number): void {
    server.tellsTime = true;
    if (askedAt === 0 || askedAt >= this.suspectSince) this.settle();
  }

  /** Whether nothing has come since the last call. */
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

  /** Ends the doubt: the line has shown that it lives, or there is no line any more. */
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
