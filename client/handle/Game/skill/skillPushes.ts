import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type SkillUseBegin } from '@game/common/proto';
import { events } from '@game/engine';

export const ownChair = (): number => GameUtil.userInfo.chairId;
export const otherChair = (): number => GameUtil.userInfo.chairIdOther;
export const chairOf = (isOwn: boolean): number => (isOwn ? ownChair() : otherChair());

interface SkillListeners {
  begin?(isOwn: boolean, push: SkillUseBegin): unknown;
  end?(isOwn: boolean): unknown;
  /** The own button's cool-down is over or the connection is lost, maybe before the end push. */
  stop?(): unknown;
}

/** Lets a component follow the uses of some skills, by either seat. */
export function followSkills(owner: WebsocketComponent, ids: readonly number[], on: SkillListeners): void {
  const isMeant = (id: number | string) => ids.includes(Number(id));
  const isOwn = (uid: number) => uid === GameUtil.userInfo.dwUserID;
  owner.listen(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, push => {
    if (isMeant(push.id)) on.begin?.(isOwn(push.uid), push);
  });
  owner.listen(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, push => {
    if (isMeant(push.id)) on.end?.(isOwn(push.uid));
  });
  events.on(
    ConstantVals.SKILL_TIME_OVER_STOPSKILL,
    ({ skillId, chairId }) => isMeant(skillId) && chairId === ownChair() && on.stop?.(),
    owner,
  );
}
