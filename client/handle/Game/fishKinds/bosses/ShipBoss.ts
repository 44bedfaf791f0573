import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, DESIGN, events } from '@game/engine';
import { Fish } from '../../fish/Fish';

const WEIGH_ANCHOR_SECONDS = 1.2;
const EXIT_DISTANCE = 1.2 * DESIGN.width;

/** Sails the pirate ship off the screen, so that it is gone when the server's clock says so. */
export class ShipBoss extends ResourceKeepComponent {
  /** The server's time, in seconds, at which it must have left. */
  private _moveTime = 0;
  private isTimeToLeave = false;
  /** An exit that has begun goes on in a frozen sea and behind a hidden page. So it is no action of the node. */
  private exit: { fromX: number; seconds: number; beganAt: number } | null = null;

  private get fish(): Fish {
    return this.node.component(Fish);
  }

  private get secondsLeft(): number {
    return this._moveTime - (GameUtil.globalDataInfo.timerSyncer?.timestamp() ?? 0);
  }

  override onLoad(): void {
    this._moveTime = this.fish.follower?.path?.bigBossMoveTime ?? 0;
    events.on(ConstantVals.OPERATION_ALL_FISH_RUNING, this.leaveIfTime, this);
    events.on(ConstantVals.REFRESH_BOSS_SHIP_MOVETIME, this.refreshMoveTime, this);
  }

  refreshMoveTime({ moveTime }: { moveTime: number }): void {
    if (moveTime) this._moveTime = moveTime;
  }

  shipMove(): void {
    this.isTimeToLeave = true;
    this.leaveIfTime();
  }

  /** In a frozen sea the ship waits for the thaw. */
  private leaveIfTime(): void {
    if (!this.isTimeToLeave) return;
    this.scheduleOnce(() => {
      if (this.exit || this.fish.follower?.isStop !== false) return;
      const seconds = this.secondsLeft;
      this.exit = { fromX: this.node.x, seconds: seconds < 1 ? 0 : seconds, beganAt: clock.elapsed() };
    }, WEIGH_ANCHOR_SECONDS);
  }

  override update(): void {
    const { exit } = this;
    if (!exit || this.fish.isDie) return;
    const elapsed = (clock.elapsed() - exit.beganAt) / 1000;
    if (elapsed < exit.seconds) this.node.x = exit.fromX + (EXIT_DISTANCE * elapsed) / exit.seconds;
    else events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fish.fishId });
  }
}
