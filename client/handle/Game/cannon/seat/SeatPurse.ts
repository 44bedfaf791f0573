import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { WingCommonConfig } from '../../wing/WingConstanVals';
import type { SeatBase } from '../SeatBase';
import { UnansweredShots } from './UnansweredShots';

/** Pays for the own shots. All sums are in the server's units. */
export class SeatPurse {
  /** The armed crab's play runs. */
  isArmedCrab = false;
  isWingBulletFree = false;

  private _isCannonFree = false;
  private _isFurySkill = false;
  private readonly unanswered = new UnansweredShots();

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat, unanswered } = this;
    if (seat.bIsTop) return;
    seat.hearChairFirst(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, (isFree = false) => this.setArmedCrab(true, isFree));
    seat.hearChairFirst(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, () => this.setArmedCrab(false, false));
    seat.hearChairFirst(WingCommonConfig.notifyWingFreeBullet, () => (this.isWingBulletFree = true));
    seat.hear(ConstantVals.CHANGE_SKILL_STATUS, (skill: { skillId: number | string; isInUse: boolean }) => {
      if (Number(skill.skillId) === ConstantVals.SKILL_ATTACKFURY) this._isFurySkill = skill.isInUse;
    });
    seat.listen(CmdCode.GAMESERVER_FISHFIRE, null, () => unanswered.answerOldest());
    seat.listen(CmdCode.GAMESERVER_FISHCATCHFISH, null, () => unanswered.noteServerScore());
    seat.listen(CmdCode.GAMESERVER_FISHCATCHSPEFISH, null, () => unanswered.noteServerScore());
  }

  /** True when a shot may go, and is paid. When the score is short, this steps the multiple down or ends in bankruptcy. */
  checkScore(): boolean {
    const { shot, lockFishId, nCannonmultiple } = this.seat;
    if (shot.isPowerful && lockFishId <= 0) return false;
    if (this._isCannonFree || this.isWingBulletFree) return this.shootForFree();

    const multiple = nCannonmultiple / PropmultManager.MultRate;
    const score = GameUtil.userInfo.serverScore;
    const { debt } = this.unanswered;
    if (multiple === 0) return false;
    if (score - debt >= multiple)
      return this.pay(multiple * (this._isFurySkill ? GameUtil.globalDataInfo.scoreRate : 1));
    if (debt === 0) this.fallShort(score);
    return false;
  }

  private shootForFree(): true {
    if (this.isWingBulletFree) {
      events.emit(WingCommonConfig.notifyPlayWingShowTextAnim, this.seat.chairId, WingCommonConfig.wingTextAnimFree);
    }
    this.isWingBulletFree = false;
    return this.pay(0);
  }

  private pay(price: number): true {
    const { userInfo } = GameUtil;
    userInfo.lUserScore = userInfo.serverScore - price;
    this.unanswered.add(price);
    this.seat.panel.showScore(userInfo.lUserScore);
    return true;
  }

  private fallShort(score: number): void {
    const { seat } = this;
    const { minCanoon } = seat.enterRoomResp;
    const isLowRoom = minCanoon < ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE.limitRoomMultiple;
    const levelFloor = isLowRoom ? seat.cannonUtils.getFireLimitScore(GameUtil.userInfo.level, minCanoon) : 0;
    if (score >= Math.max(minCanoon, levelFloor)) seat.askForPayableMultiple(score);
    else seat.bankruptcy.declare();
  }

  private setArmedCrab(isRunning: boolean, isFree: boolean): void {
    this.isArmedCrab = isRunning;
    this._isCannonFree = isFree;
  }
}
