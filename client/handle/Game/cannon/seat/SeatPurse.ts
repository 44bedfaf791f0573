import { leaveOutBeans } from '@game/client/handle/login/manager/untoldGains';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ANSWERS_LOST } from '@game/client/util/lostAnswers';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { LAST_SHOT_MS } from '@game/common/data/relief';
import { CLOSEGAMECODE } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { clock, events } from '@game/engine';
import { WingCommonConfig } from '../../wing/WingConstanVals';
import { layers } from '../../layers';
import type { SeatBase } from '../SeatBase';
import { UnansweredShots } from './UnansweredShots';

const isLeaving = () => WebSocketUtil.getWebSocketUil().isLeaving;

/** Pays for the own shots. All sums are in the server's units. */
export class SeatPurse {
  /** The armed crab's play runs. */
  _isArmedCrab = false;
  _isWingBulletFree = false;

  private _isCannonFree = false;
  private _isFurySkill = false;
  private readonly unanswered = new UnansweredShots();
  private lastPrice = 0;
  private lastShotAt = -Infinity;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat, unanswered } = this;
    if (seat.bIsTop) return;
    seat.hearChairFirst(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, this.notifyArmedCrabTimeStart, this);
    seat.hearChairFirst(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, this.notifyArmedCrabTimeOver, this);
    seat.hearChairFirst(WingCommonConfig.notifyWingFreeBullet, this.notifyWingFreeBullet, this);
    seat.hear(ConstantVals.CHANGE_SKILL_STATUS, this.changeSkillStatus, this);
    seat.hear(ANSWERS_LOST, this.expectPricesBack, this);
    seat.listen(CmdCode.GAMESERVER_FISHFIRE, null, () => unanswered.answerOldest());
    seat.listen(CmdCode.QUERY_USER_SCORE, null, () => unanswered.noteServerScore());
    for (const cmd of [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHCATCHSPEFISH])
      seat.listen(cmd, null, () => {
        unanswered.noteServerScore();
        // The seat shows what it catches. Only a player who is leaving has yet to be told what his play has paid.
        if (!isLeaving()) leaveOutBeans();
      });
  }

  /**
   * True when a shot may go, and is paid; false when the seat can't fire. Nothing while it waits: for a fish to be locked,
   * for the answers to its last shots, by automatic fire also for what these catch, for beans that a play has kept, or for
   * the smaller multiple that it has asked for.
   */
  checkScore(): boolean | undefined {
    const { chairId, lockFishId, nCannonmultiple } = this.seat;
    if (this.seat.getMyPowerfulStatus(chairId) && lockFishId <= 0) return undefined;
    if (this._isCannonFree || this._isWingBulletFree) return this.shootForFree();

    const multiple = nCannonmultiple / PropmultManager.MultRate;
    const score = GameUtil.userInfo.serverScore;
    const { debt } = this.unanswered;
    if (multiple === 0) return false;
    if (score - debt >= multiple)
      return this.pay(multiple * (this._isFurySkill ? GameUtil.globalDataInfo.scoreRate : 1));
    return debt > 0 || this.seat.fetchBeans() ? undefined : this.fallShort(score);
  }

  /**
   * When a player leaves, the server gives back the price of his flying bullets. It never takes that of a lost shot.
   */
  private expectPricesBack(commands: readonly number[]): void {
    const { areOpen, debt } = this.unanswered;
    const inFlight = layers.bullets()?.bulletCountMy ?? 0;
    // Only a lost line loses shots: a player who leaves has sent all of his before.
    if (!isLeaving()) return void (areOpen && leaveOutBeans());
    if (commands.includes(CLOSEGAMECODE)) leaveOutBeans(inFlight * this.lastPrice - debt);
  }

  private shootForFree(): true {
    if (this._isWingBulletFree) {
      events.emit(WingCommonConfig.notifyPlayWingShowTextAnim, this.seat.chairId, WingCommonConfig.wingTextAnimFree);
    }
    this._isWingBulletFree = false;
    return this.pay(0);
  }

  private pay(price: number): true {
    const { userInfo } = GameUtil;
    userInfo.payAhead(price);
    this.unanswered.add(price);
    this.lastShotAt = clock.elapsed();
    // A wing's free shot flies among paid ones.
    if (price > 0 || this._isCannonFree) this.lastPrice = price;
    this.seat.panel.showScore(userInfo.lUserScore);
    return true;
  }

  private fallShort(score: number): false | undefined {
    const { seat } = this;
    const { minCanoon } = seat.enterRoomResp;
    const isLowRoom = minCanoon < ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE.limitRoomMultiple;
    const levelFloor = isLowRoom ? seat.cannonUtils.getFireLimitScore(GameUtil.userInfo.level, minCanoon) : 0;
    if (score >= Math.max(minCanoon, levelFloor)) return void seat.askForPayableMultiple(score);
    // Bankruptcy ends automatic fire, so that waits for the last shot's catch. A player who taps can fire again.
    const mayBePaid = clock.elapsed() - this.lastShotAt < LAST_SHOT_MS;
    if (mayBePaid && layers.buttons()?.autoFire.isOn) return undefined;
    seat.bankruptcy.declare();
    return false;
  }

  private notifyArmedCrabTimeStart(isFree = false): void {
    this._isArmedCrab = true;
    this._isCannonFree = isFree;
  }

  private notifyArmedCrabTimeOver(): void {
    this._isArmedCrab = this._isCannonFree = false;
  }

  private notifyWingFreeBullet(): void {
    this._isWingBulletFree = true;
  }

  private changeSkillStatus({ skillId, isInUse }: { skillId: number | string; isInUse: boolean }): void {
    if (Number(skillId) === ConstantVals.SKILL_ATTACKFURY) this._isFurySkill = isInUse;
  }
}
