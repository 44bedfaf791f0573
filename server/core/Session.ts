import { encodeFrame, LOGINCODE } from '@game/common/frame';
import { MINUTE_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Clock, Peer } from './environment';
import type { Refusal } from './Refusal';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';

/** A visible page asks for the time once a minute, whatever its player does. After so long, it is hidden. */
const HIDDEN_AFTER_MS = 2 * MINUTE_MS;

/** One socket. Only its login tells which player speaks on it, never what a frame claims. */
export class Session {
  player?: Player;
  /** The server id of the room or the small game that the game channel is logged in to. */
  stay?: number;
  /** The `sign` of the player's web requests. It follows from the password, so it is never saved. */
  sign?: string;
  /** The window from which the player has logged in. */
  deviceId?: string;
  isOpen = true;
  /** When the page was last known to be visible. */
  private shownAt: number;
  /** What to do for the latest pushes if it turns out that the client didn't get them. */
  private inDoubt: { since: number; act: (msAgo: number) => void }[] = [];

  constructor(
    private readonly peer: Peer,
    private readonly clock: Clock,
    private readonly onEnd: (session: Session) => void,
  ) {
    this.shownAt = clock.now();
  }

  get address(): string {
    return this.peer.address ?? '';
  }

  /** Whether the page is visible, so that the player may well sit before it. */
  get isInSight(): boolean {
    return this.clock.now() - this.shownAt < HIDDEN_AFTER_MS;
  }

  send(mainCode: number, cmd: number, body: Uint8Array | null = null): void {
    if (this.isOpen) this.peer.send(encodeFrame({ mainCode, cmd, userId: this.player?.id ?? -1, body }));
  }

  refuse(cmd: number, { code, message }: Refusal): void {
    this.send(LOGINCODE, CmdCode.SERVER_ERROR, buildProto.ErrorMsg.encode({ errorcode: code, msg: message, cmd }));
  }

  /**
   * Guards news that is told only once, since a line can die without a word. If the line ends before the client has
   * sent anything more, this calls `act` with the time since the news.
   */
  unlessHeard(act: (msAgo: number) => void): void {
    this.inDoubt.push({ since: this.clock.now(), act });
  }

  /**
   * Notes a command from the client, which proves that earlier news has arrived, unless the command was on its way
   * already. A heartbeat proves nothing: a hidden page sends it, too, and its player may go on elsewhere.
   */
  noteLife(cmd: number): void {
    if (cmd === CmdCode.SERVER_HEART) return;
    this.shownAt = this.clock.now();
    if (this.inDoubt.length === 0) return;
    this.inDoubt = this.inDoubt.filter(({ since }) => this.clock.now() - since < SLOWEST_ANSWER_MS);
  }

  /** Acts for all news that the client didn't get. The player has gone, or speaks on another socket. */
  makeUpForLost(): void {
    for (const { since, act } of this.inDoubt.splice(0)) act(this.clock.now() - since);
  }

  /** Cuts the connection from this side. */
  drop(): void {
    if (!this.isOpen) return;
    this.end();
    this.peer.close();
  }

  /** The socket is gone. */
  end(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.onEnd(this);
  }
}
