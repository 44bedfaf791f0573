/*
 * Keeps shot.isPowerful in step with the power skills of the seat's player. The server's begin and
 * end pushes, the notice that a skill's time is over and the hiding of the barrel all write this
 * one flag, so the latest event decides.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type SkillUseBegin } from '@game/common/proto';
import type { SeatBase } from '../SeatBase';
import type { ForChair } from '../seatEvents';

const isPowerSkill = (id: number | string) =>
  Number(id) === ConstantVals.SKILL_DOUBLEPOWERFUL || Number(id) === ConstantVals.SKILL_FOURPOWERFUL;

/** Follows the skills during which the seat's player shoots without bullets. */
export function followPowerfulRuns(seat: SeatBase): void {
  const { shot } = seat;
  const setRun = (isRunning: boolean, { id, uid }: Pick<SkillUseBegin, 'id' | 'uid'>) => {
    const isOwnSkill = uid === GameUtil.userInfo.dwUserID;
    // An own skill passes at the bottom seat (true !== false) and is dropped at the top one (true
    // !== true). Another player's skill does the reverse.
    if (isPowerSkill(id) && isOwnSkill !== seat.bIsTop) shot.isPowerful = isRunning;
  };
  seat.listen(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, skill => setRun(true, skill));
  seat.listen(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, skill => setRun(false, skill));

  seat.hearChair(ConstantVals.SKILL_TIME_OVER_STOPSKILL, ({ skillId }: ForChair & { skillId: number | string }) => {
    if (isPowerSkill(skillId)) shot.isPowerful = false;
  });

  // The skin's skill takes the barrel's place.
  seat.hearChairFirst(ConstantVals.PAOTAI_SKILL_YHNL_HIDECANNON, (isHidden = false) => {
    // An event that carries the chair alone counts as not hidden and brings the barrel back.
    const figure = seat.mpCannon?.children[0];
    if (figure) figure.active = !isHidden;
    if (!seat.bIsTop) shot.isPowerful = isHidden;
  });
}
