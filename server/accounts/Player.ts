import { levelOf } from '@game/common/data/levels';
import { awardsToText } from '@game/common/data/props';
import { LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import type { Hooks } from '../core/Hooks';
import type { Session } from '../core/Session';
import { FOR_THE_HALL, LASTING } from './lastingCalls';
import type { PlayerRecord } from './PlayerRecord';
import { Wallet } from './Wallet';

/** An account while the server runs. */
export class Player {
  readonly wallet: Wallet;
  session?: Session;

  constructor(
    readonly record: PlayerRecord,
    private readonly hooks: Hooks,
  ) {
    this.wallet = new Wallet(record);
  }

  get id(): number {
    return this.record.id;
  }

  get level(): number {
    return levelOf(this.record.experience).level;
  }

  /** Sends on the login channel. A player who is offline or has a dead line misses it, unless it is a lasting call. */
  push<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    const { session } = this;
    const isTold = session && (session.stay === undefined || !FOR_THE_HALL.includes(cmd));
    if (isTold) session.send(LOGINCODE, cmd, type.encode(body));
    if (!(cmd in LASTING)) return;
    const noteMissed = (msAgo: number) => this.hooks.emit('unheard', this, cmd, type.encode(body), msAgo);
    if (isTold) this.unlessHeard(noteMissed);
    else noteMissed(0);
  }

  /** Guards news that is told only once: calls `act` if the player's line is cut, or was cut as the news went out. */
  unlessHeard(act: (msAgo: number) => void): void {
    if (this.session) this.session.unlessHeard(act);
    else act(0);
  }

  /** Sends the props after gains that the client doesn't count by itself. It updates its ticket count only by this. */
  pushBackpack(): void {
    this.push(CmdCode.LOGIN_THIN_PACK_INFO, buildProto.LoginServerPackThinResp, {
      props: awardsToText(this.wallet.props),
    });
  }

  pushScore(): void {
    this.push(CmdCode.QUERY_USER_SCORE, buildProto.UserScoreInfoResp, { score: this.wallet.score });
  }

  pushBelongings(): void {
    this.pushScore();
    this.pushBackpack();
  }

  gainExperience(amount: number): void {
    const before = this.level;
    this.record.experience += amount;
    if (amount > 0) this.hooks.emit('experience', this, amount);
    for (let level = before + 1; level <= this.level; level++) this.hooks.emit('levelUp', this, level);
  }
}
