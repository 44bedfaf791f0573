/*
 * Displays awards that came with a server message and adds nothing to the backpack itself. The
 * opener hands over that message, and without it the view closes at once. The new total score is
 * held back until the view is destroyed.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import { DailyGreeting } from '../DailyGreeting';

const HOME = { x: -373, y: -287 };

/** One day's part of a first-charge pack, which the server has paid already. */
export class FirstRechargeLoginAward extends DailyGreeting {
  private totalScore?: number;

  override start(): void {
    const resp = PopDataLayer.of(this, ViewConstantVals.FIRSTRECHARGELOGINAWARD).data?.resp;
    if (!resp) return this.close();
    this.totalScore = resp.totalScore;
    GameUtil.setAwardIconComponent(this.row.node.children, resp.awards, true);
    const days = parseJson<{ totalDay: number; nowDay: number }>(resp.extInfo);
    // With 7 days in all and day 2 reached, the label says 5天. If `extInfo` yields nothing, it
    // keeps its old text.
    if (days) this.daysLab.string = `${days.totalDay - days.nowDay}天`;
    this.startCountDown();
  }

  override onDestroy(): void {
    // A score that the server left out reads as 0.
    if (this.totalScore) BackpackManager.refreshHallAllScore(this.totalScore);
    super.onDestroy();
  }

  /**
   * Here the whole cells fly, to a fixed point.
   */
  protected takeOff() {
    return { flyers: this.shownCells, home: HOME };
  }
}
