import { buildProto, CmdCode } from '@game/common/proto';
import { payPlayWin } from '../families/playWin';
import type { SkillRun } from './Skills';

/** The time in which the player can fire the next bomb, and that for the last one's blast. */
const BOMB_SECONDS = 6;
const LAST_BLAST_SECONDS = 1.5;
/** The time for a last press that is still on its way. It is short, since the player can't fire till then. */
const LAST_PRESS_SECONDS = 1;
const PROFIT = { perBomb: 0.02, most: 0.2 };

const profitAfter = (bombs: number) => Math.min(PROFIT.most, bombs * PROFIT.perBomb);

/** More missiles of the kind that has just struck, one for each press. Each raises the profit on all of them. */
export class MissileChain {
  private bombCount = 0;
  private total = 0;
  private profit = 0;

  /** `run` is the missile's, and lasts as long as the chain. */
  constructor(
    private readonly run: SkillRun,
    private readonly bombId: number,
    private readonly payout: () => number,
  ) {}

  private get leftBombs(): number {
    return this.run.seat.player.wallet.count(this.bombId);
  }

  begin(firstScore: number): void {
    this.total = firstScore;
    this.tell(CmdCode.LIAN_ZHA_BEGIN, firstScore);
  }

  /** Fires a bomb. The profit is paid as it grows, so the client's score is right, and a cut line loses nothing. */
  bomb(): void {
    if (this.leftBombs === 0) return;
    const { seat } = this.run;
    const [gain, paidProfit] = [this.payout(), this.profit];
    seat.player.wallet.take({ id: this.bombId, count: 1 });
    this.total += gain;
    this.profit = Math.round(this.total * profitAfter(++this.bombCount));
    payPlayWin(seat, gain + this.profit - paidProfit);
    this.tell(CmdCode.LIAN_ZHA_BOMB, gain);
  }

  end(): void {
    const { bombId, bombCount, total: totalBombScore, profit: profitScore } = this;
    const { room, chair: chairId } = this.run.seat;
    const result = { chairId, bombId, bombCount, totalBombScore, profitScore };
    room.broadcast(CmdCode.LIAN_ZHA_END, buildProto.LianZhaEndResp, result);
  }

  private tell(command: number, getScore: number): void {
    const { run, bombId, bombCount, leftBombs } = this;
    const seconds = leftBombs > 0 ? BOMB_SECONDS : LAST_BLAST_SECONDS;
    run.endIn(leftBombs > 0 ? seconds + LAST_PRESS_SECONDS : seconds);
    run.seat.room.broadcast(command, buildProto.LianZhaBombResp, {
      chairId: run.seat.chair,
      bombId,
      leftBombs,
      bombCount,
      leftMillis: seconds * 1000,
      getScore,
      userTotalScore: run.seat.player.wallet.score,
      nextBombCount: bombCount + 2,
      nextBombProfit: profitAfter(bombCount + 1),
    });
  }
}
