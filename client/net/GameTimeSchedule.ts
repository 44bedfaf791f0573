import { dayAt, startOfDay } from '@game/common/days';
import { buildProto, CmdCode, type TimeSynchronizationResp } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { serverNow } from '@game/client/util/math/serverTime';
import { sessionState } from '@game/client/util/sessionState';
import { appState, clock, events } from '@game/engine';
import { ConnectionManger } from './ConnectionManger';
import { WebsocketComponent } from './WebsocketComponent';

/** The end of the day outlives the scenes: midnight may pass in a scene that has no schedule, or between two scenes. */
const day = sessionState(() => ({
  /** The server's next midnight, in seconds, once the server's time is known. */
  endsAt: Infinity,
}));

/**
 * Keeps the server's time in whole seconds, in a scene where the player may stay for long. It removes the icons of
 * activities that have ended, and announces the end of the day. Its requests show the server that the page is visible.
 */
export class GameTimeSchedule extends WebsocketComponent {
  /** Ticks since the last request. */
  private _correctionTime = 0;
  private readonly _correctionInterval = 60;

  private get _currentTime(): number {
    return Math.floor(serverNow() / 1000);
  }

  override onLoad(): void {
    this.listen(CmdCode.TIME_SYN, buildProto.TimeSynchronizationResp, this.onServerTime);
    appState.on('show', this.resetInfo, this);
    // A day may have ended while the line was down.
    events.on(ConstantVals.LOGINSCUESS, this.resetInfo, this);
    this.startTimer();
  }

  setToDayEndTime(nowMs: number): void {
    day.endsAt = startOfDay(dayAt(nowMs) + 1) / 1000;
  }

  startTimer(): void {
    this.stopTimer();
    this.resetInfo();
    this.schedule(this.tick, 1);
  }

  stopTimer(): void {
    this.unschedule(this.tick);
  }

  resetInfo(): void {
    this._correctionTime = 0;
    this.sendTimeSync();
  }

  sendTimeSync(): void {
    if (ConnectionManger.getIsConnection()) return;
    this.sendLoginMsg(CmdCode.TIME_SYN, buildProto.TimeSynchronizationReq, { clinetTime: clock.elapsed() });
  }

  private onServerTime({ serverTime }: TimeSynchronizationResp): void {
    // On the return to a page that was hidden at midnight, the reply can come before the first tick.
    this.tellWhatHasEnded();
    this.setToDayEndTime(serverTime);
  }

  private tick(): void {
    if (this._correctionTime > this._correctionInterval) this.resetInfo();
    this._correctionTime++;
    this.tellWhatHasEnded();
  }

  /** The ended activities go first: views that hear of a new day ask for its list, which no longer names them. */
  private tellWhatHasEnded(): void {
    const sides = gameState.globalDataInfo.leftRightActResp;
    this.retireEndedIcons(sides?.left?.icons);
    this.retireEndedIcons(sides?.right?.icons);
    this.tellDayEnd();
  }

  private tellDayEnd(): void {
    if (this._currentTime < day.endsAt) return;
    this.setToDayEndTime(this._currentTime * 1000);
    // A new day brings a new sign-in, and the reminders of the newcomer's gifts are due again.
    gameState.userInfo.isReceived = 0;
    gameState.globalDataInfo.bShowTomorrowSevenDayGift = false;
    gameState.globalDataInfo.backLoginShowAdList.XINSHOUTOMORROW = false;
    events.emit(ConstantVals.TODAYEND);
  }

  private retireEndedIcons(icons: { type: number; actEndTime: number }[] = []): void {
    for (const icon of icons.filter(({ actEndTime }) => actEndTime <= this._currentTime).reverse()) {
      events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, icon.type);
      // A listener may have removed the icon already.
      if (icons.includes(icon)) icons.splice(icons.indexOf(icon), 1);
    }
  }
}
