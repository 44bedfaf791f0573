/*
 * Shows the arena as a row with its weekly prize, its lock and a line of time. That line has two
 * forms: the opening hours once the arena is unlocked, or else a countdown to today's end that is
 * renewed every second. The data may arrive after the row, and the unlocking may come while it is
 * shown, so fill can run more than once.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals, UNLOCK_NEW_MODEL_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow, today } from '@game/client/util/math/serverTime';
import { clockText } from '@game/client/util/math/time';
import { MINUTE_MS, startOfDay } from '@game/common/days';
import { bind, events, Label, Node } from '@game/engine';
import { isArenaUnlocked } from '../arena/arenaShared';

const { ROOM_MATCH } = UNLOCK_NEW_MODEL_ENUM;

/**
 * Names the largest units only: 3660 gives one hour and one minute, 3600 just the hour, and
 * seconds appear only below a minute. Fractions are cut, so 59.8 reads 59. Zero and negative times
 * give an empty text, as no part is above zero.
 */
export function timeLeftText(seconds: number): string {
  const [h, m, s] = [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map(Math.floor);
  if (h > 0) return m > 0 ? `${h}小时${m}分钟后结束` : `${h}小时后结束`;
  if (m > 0) return `${m}分钟后结束`;
  return s > 0 ? `${s}秒后结束` : '';
}

/** The arena's row in the list of matches. */
export class MatchListItemArenaView extends ResourceKeepComponent {
  p_time = bind(Label);
  p_award = bind(Label);
  p_lockLevelLb = bind(Label);
  p_lock = bind(Node);
  p_maskNode = bind(Node);

  private endsAt = 0;

  override onLoad(): void {
    events.on(ConstantVals.ARENA_UNLOCK_RESFRESH, this.onUnlocked, this);
    // Tries once more after a second; if the data is still missing then, the row stays unfilled
    // until the unlocking event.
    if (GameUtil.globalDataInfo.arenaInfo) this.fill();
    else this.scheduleOnce(this.fill, 1);
  }

  /**
   * Checked on every enabling, because the player's level may have changed while the row was
   * hidden.
   */
  override onEnable(): void {
    this.p_lockLevelLb.string = `${GameUtil.getModuleUnlockLevel(ROOM_MATCH)}级开启`;
    this.showLock(!GameUtil.getModuleUnlocked(ROOM_MATCH));
  }

  clickEvent(): void {
    GameUtil.openArenaView();
  }

  private onUnlocked(): void {
    this.showLock(false);
    // The countdown must stop before fill writes the opening hours, or its next run would
    // overwrite them.
    this.unschedule(this.showTimeLeft);
    this.fill();
  }

  private showLock(isLocked: boolean): void {
    this.p_lock.active = this.p_maskNode.active = isLocked;
    this.p_time.node.active = !isLocked;
  }

  private fill(): void {
    const { arenaInfo } = GameUtil.globalDataInfo;
    if (!arenaInfo) return;
    const { weekprize, startmin, endmin } = arenaInfo;
    this.p_award.string = weekprize;
    if (isArenaUnlocked()) {
      this.p_time.string = `开始时间：${clockText(startmin)} -- ${clockText(endmin)}`;
      return;
    }
    // endmin counts minutes from midnight, so 1439 puts the end at 23:59 of the server's day.
    this.endsAt = startOfDay(today()) + endmin * MINUTE_MS;
    this.schedule(this.showTimeLeft, 1);
    // The timer first fires after a second, so the text is set once by hand.
    this.showTimeLeft();
  }

  private showTimeLeft(): void {
    const seconds = (this.endsAt - serverNow()) / 1000;
    this.p_time.string = timeLeftText(seconds);
    // Past the end the text is already empty, and further runs would change nothing.
    if (seconds < 0) this.unschedule(this.showTimeLeft);
  }
}
