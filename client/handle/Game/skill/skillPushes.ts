import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type SkillUseBegin, type SkillUseEnd } from '@game/common/proto';
import { events } from '@game/engine';

export const ownChair = (): number => GameUtil.userInfo.chairId;
export const otherChair = (): number => GameUtil.userInfo.chairIdOther;
export const chairOf = (isOwn: boolean): number => (isOwn ? ownChair() : otherChair());

interface SkillListeners {
  begin?(isOwn: boolean, push: SkillUseBegin): unknown;
  end?(isOwn: boolean, push: SkillUseEnd): unknown;
  /** The own use ends here before its end push: its button's cool-down is over, or the connection is lost. */
  stop?(): unknown;
}

/** Lets a component follow the uses of some skills, by either seat. */
export function followSkills(owner: WebsocketComponent, ids: readonly number[], on: SkillListeners): void {
  const isMeant = (id: number | string) => ids.includes(Number(id));
  const isOwn = (uid: number) => uid === GameUtil.userInfo.dwUserID;
  /** The player's own uses that run. A play may end one early; its cool-down runs on, and must not end a later use. */
  const ownUses = new Set<number>();
  const otherUses = new Set<number>();
  const usesOf = (uid: number) => (isOwn(uid) ? ownUses : otherUses);
  owner.listen(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, push => {
    if (!isMeant(push.id)) return;
    usesOf(push.uid).add(Number(push.id));
    on.begin?.(isOwn(push.uid), push);
  });
  owner.listen(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, push => {
    if (!isMeant(push.id)) return;
    usesOf(push.uid).delete(Number(push.id));
    on.end?.(isOwn(push.uid), push);
  });
  events.on(
    ConstantVals.SKILL_TIME_OVER_STOPSKILL,
    ({ skillId, chairId }) => chairId === ownChair() && ownUses.delete(Number(skillId)) && on.stop?.(),
    owner,
  );
  const breakOff = () => {
    ownUses.clear();
    on.stop?.();
    // The other player's use may end while the line is down. The server tells again of a use that still runs.
    for (const id of otherUses) on.end?.(false, buildProto.SkillUseEnd.create({ id: `${id}` }));
    otherUses.clear();
  };
  events.on(ConstantVals.GAMECONNECTCLOSE, breakOff, owner);
}
