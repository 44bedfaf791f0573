import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type SkillUseBegin, type SkillUseEnd } from '@game/common/proto';
import type { SeatBase } from '../SeatBase';
import type { ForChair } from '../seatEvents';

type SkillId = number | string;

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
    seat.listen(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, it => this.reciveBeginSkill(it));
    seat.listen(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, it => this.reciveEndSkill(it));
    seat.hear(ConstantVals.SKILL_TIME_OVER_STOPSKILL, this.notifySkillTimeOver, this);
    seat.hearChairFirst(ConstantVals.PAOTAI_SKILL_YHNL_HIDECANNON, this.notifyPaoTaiSkillYHNLHideCannon, this);
  }

  getMyPowerfulStatus(chairId: number): boolean {
    return GameUtil.isMyChair(chairId) ? this._myPowerfuRun || this.isBarrelHidden : this._otherPowerfuRun;
  }

  private reciveBeginSkill({ id, uid }: SkillUseBegin): void {
    this.setRun(id, uid === GameUtil.userInfo.dwUserID, true);
  }

  private reciveEndSkill({ id, uid }: SkillUseEnd): void {
    this.setRun(id, uid === GameUtil.userInfo.dwUserID, false);
  }

  private notifySkillTimeOver({ skillId, chairId }: ForChair & { skillId: SkillId }): void {
    this.setRun(skillId, GameUtil.isMyChair(chairId), false);
  }

  private notifyPaoTaiSkillYHNLHideCannon(isHidden = false): void {
    const figure = this.seat.mpCannon?.children[0];
    if (figure) figure.active = !isHidden;
    if (!this.seat.bIsTop) this.isBarrelHidden = isHidden;
  }

  private setRun(skillId: SkillId, isOwn: boolean, isRunning: boolean): void {
    if (!POWER_SKILLS.includes(Number(skillId))) return;
    if (isOwn) this._myPowerfuRun = isRunning;
    else this._otherPowerfuRun = isRunning;
  }
}
