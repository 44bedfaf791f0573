/*
 * Keeps one flag for the own power skill and one for the other player's, set as the followed
 * skills begin and end. Other parts of the seat ask through getMyPowerfulStatus: the purse then
 * holds a shot until a fish is locked, and the shot goes out as a special bullet.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { followSkills } from '../../skill/skillPushes';
import type { SeatBase } from '../SeatBase';

const POWER_SKILLS: readonly number[] = [ConstantVals.SKILL_DOUBLEPOWERFUL, ConstantVals.SKILL_FOURPOWERFUL];

/** Follows the skills during which a player hits his locked fish without bullets. */
export class SeatPowerfulRuns {
  private _myPowerfuRun = false;
  private _otherPowerfuRun = false;
  /** The skin's skill has the barrel's place, and the own cannon fires nothing meanwhile. */
  private isBarrelHidden = false;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat } = this;
    followSkills(seat, POWER_SKILLS, {
      begin: isOwn => this.setRun(isOwn, true),
      end: isOwn => this.setRun(isOwn, false),
      // A stop clears the own run alone; the other player's flag stays until its end is reported.
      stop: () => this.setRun(true, false),
    });
    seat.hearChairFirst(ConstantVals.PAOTAI_SKILL_YHNL_HIDECANNON, this.notifyPaoTaiSkillYHNLHideCannon, this);
  }

  getMyPowerfulStatus(chairId: number): boolean {
    return GameUtil.isMyChair(chairId) ? this._myPowerfuRun || this.isBarrelHidden : this._otherPowerfuRun;
  }

  private notifyPaoTaiSkillYHNLHideCannon(isHidden = false): void {
    const figure = this.seat.mpCannon?.children[0];
    if (figure) figure.active = !isHidden;
    // At the top seat just the figure changes, since this flag counts for the own chair.
    if (!this.seat.bIsTop) this.isBarrelHidden = isHidden;
  }

  private setRun(isOwn: boolean, isRunning: boolean): void {
    if (isOwn) this._myPowerfuRun = isRunning;
    else this._otherPowerfuRun = isRunning;
  }
}
