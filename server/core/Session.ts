import { encodeFrame, LOGINCODE } from '@game/common/frame';
import { MINUTE_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Clock, Peer } from './environment';
import type { Refusal } from './Refusal';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';

/** A page that shows asks for the time once a minute, whatever its player does. */
const HIDDEN_AFTER_MS = 2 * MINUTE_MS;

/** One socket. Who speaks on it is known from its login alone, never from what a frame claims. */
export class Session {
  player?: Player;
  /** The server id of the room or the small game that the game channel is logged in to. */
  stay?: number;
  /** What his web requests carry as `sign`. It follows from the password, so it is never saved. */
  sign?: string;
  /** From which window he has logged in. */
  deviceId?: string;
  isOpen = true;
  readonly openedAt: number;
  /** When its page was last known to be in sight. */
  private shownAt: number;
  /** What is done if nobody has heard the latest pushes. */
  private inDoubt: { since: number; act: (msAgo: number) => void }[] = [];

  constructor(
    private readonly peer: Peer,
    private readonly clock: Clock,
    private readonly onEnd: (session: Session) => void,
  ) {
    this.openedAt = this.shownAt = clock.now();
  }

  get address(): string {
    return this.peer.address ?? '';
  }

  /** Its player may well sit before it. */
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
   * For news that is told only once, since a line can die without a word: acts if it ends before anything more has come.
   * It is told how long ago the news was.
   */
  unlessHeard(act: (msAgo: number) => void): void {
    this.inDoubt.push({ since: this.clock.now(), act });
  }

  /**
   * This command has come from the client. Unless it was on its way already, what was told before has arrived. A heartbeat
   * proves nothing: it also comes from a page that is hidden, and whose player may go on elsewhere.
   */
  noteLife(cmd: number): void {
    if (cmd === CmdCode.SERVER_HEART) return;
    this.shownAt = this.clock.now();
    if (this.inDoubt.length === 0) return;
    this.inDoubt = this.inDoubt.filter(({ since }) => this.clock.now() - since < SLOWEST_ANSWER_MS);
  }

  /** Its player has gone, or speaks on another socket. */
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
