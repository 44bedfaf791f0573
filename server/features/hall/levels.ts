import { levelOf, levelReward, titleAt } from '@game/common/data/levels';
import { awardsToText, score } from '@game/common/data/props';
import { UNLOCK_LEVELS } from '@game/common/data/rooms';
import { RENAME_COSTS } from '@game/common/data/profile';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const UNLOCKS = [...UNLOCK_LEVELS].map(([moduleId, needVal]) => ({ moduleId, needVal }));
const modulesWhere = (test: (needed: number) => boolean) =>
  UNLOCKS.filter(({ needVal }) => test(needVal)).map(({ moduleId }) => moduleId);

/** Levels, their rewards and what they open. */
export const levels = feature('levels', ({ onPlayer, when }) => {
  onPlayer(CmdCode.LOGIN_FETCH_PLAYER_INFO, { reply: buildProto.LoginServerPlayInfoResp }, ({ player, reply }) => {
    const { experience, phone, renames = 0 } = player.record;
    const { level, xp, next } = levelOf(experience);
    reply({
      exp: xp,
      nextexp: next,
      level,
      mobilephone: phone,
      title: titleAt(level),
      doneModifyTimes: renames,
      modifyCosts: RENAME_COSTS,
    });
  });

  onPlayer(CmdCode.MODULE_UNLOCK_INFO_QUERY, { reply: buildProto.ModuleUnlockResp }, ({ player, reply }) =>
    reply({ unlockInfo: UNLOCKS, moduleIdList: modulesWhere(needed => needed <= player.level) }),
  );

  when('levelUp', (player, newLevel) => {
    const { gold, props } = levelReward(newLevel);
    player.wallet.give(score(gold), ...props);
    player.push(CmdCode.PUSH_LEVEL_UP, buildProto.PushLevelUpMsg, { newLevel, gold, awards: awardsToText(props) });

    const moduleIdList = modulesWhere(needed => needed === newLevel);
    if (moduleIdList.length > 0)
      player.push(CmdCode.MODULE_UNLOCK_INFO_PUSH, buildProto.ModuleUnlockResp, { moduleIdList });
  });
});
