import { levelOf, levelReward, titleAt } from '@game/common/data/levels';
import { type Award, awardsToText, PropId, score } from '@game/common/data/props';
import { ModuleId, ROOM_KINDS, type RoomKind, UNLOCK_LEVELS } from '@game/common/data/rooms';
import { RENAME_COSTS } from '@game/common/data/profile';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { isGuided } from '../../families/guidance';
import { feature } from '../../feature';
import { comfortableScore } from '../../room/RoomRules';
import { LEAST_SCORE, UNLOCK_PRICE } from '../contests/arena/terms';

const UNLOCKS = [...UNLOCK_LEVELS].map(([moduleId, needVal]) => ({ moduleId, needVal }));
const modulesWhere = (test: (needed: number) => boolean) =>
  UNLOCKS.filter(({ needVal }) => test(needVal)).map(({ moduleId }) => moduleId);

/** What a player must have to pass the doors that the modules open. */
const ENTRY_TERMS = new Map<number | undefined, readonly Award[]>([
  ...ROOM_KINDS.map(kind => [kind.moduleId, [score(comfortableScore(kind))]] as const),
  [ModuleId.ROOM_MATCH, [UNLOCK_PRICE, score(LEAST_SCORE)]],
]);
/** A player may go on firing after he has read of a room, so he must have some more beans. */
const SPARE_SCORE = 1.2;

const passes = ({ wallet }: Player, moduleId: number) =>
  (ENTRY_TERMS.get(moduleId) ?? []).every(
    ({ id, count }) => wallet.count(id) >= count * (id === PropId.SCORE ? SPARE_SCORE : 1),
  );

/** Levels, their rewards and what they open. */
export const levels = feature('levels', ({ onPlayer, when, state }) => {
  const newsFor = state((): { moduleIds: number[] } => ({ moduleIds: [] }));

  /** Tells a player what he has unlocked, once he can enter and stay there. The guide leads to rooms by itself. */
  function announceModules(player: Player): void {
    const news = newsFor(player);
    if (news.moduleIds.length === 0 || isGuided(player)) return;
    const moduleIdList = news.moduleIds.filter(id => passes(player, id));
    if (moduleIdList.length === 0) return;
    news.moduleIds = news.moduleIds.filter(id => !moduleIdList.includes(id));
    player.push(CmdCode.MODULE_UNLOCK_INFO_PUSH, buildProto.ModuleUnlockResp, { moduleIdList });
  }

  /** Drops the news of a room that the player has already found. */
  function forgetNews(player: Player, { moduleId }: RoomKind): void {
    const news = newsFor(player);
    news.moduleIds = news.moduleIds.filter(id => id !== moduleId);
  }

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

    newsFor(player).moduleIds.push(...modulesWhere(needed => needed === newLevel));
    announceModules(player);
  });
  when('walletChanged', announceModules);
  when('enterRoom', ({ player, room }) => forgetNews(player, room.kind));
  when('roomRecommended', forgetNews);
});
