/*
 * Lets a player change nickname, gender and head, and tells the client which heads are open to
 * him. A head's status is worked out afresh from his noble rank, his VIP level and the head he
 * wears, so no list of unlocked heads is stored. Both ways to change a head go through the same
 * check before the record is written. Renaming has its own checks and a price that depends on how
 * often he has renamed before.
 */
import { NOBLE_HEADS } from '@game/common/data/nobles';
import {
  FACES_PER_GENDER,
  Gender,
  HeadStatus,
  HeadType,
  RENAME_COSTS,
  isNicknameLength,
  renameCost,
} from '@game/common/data/profile';
import { score } from '@game/common/data/props';
import { CmdCode, buildProto } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { nobleRankOf } from '../../families/nobleRanks';
import { oneLine } from '../../families/speech';
import { Refusal, feature } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { LAST_HEAD } from '@game/common/data/heads';

/**
 * The position in the list is the rank that the head needs, and -1 means that it isn't a noble's
 * head.
 */
const nobleRankFor = (id: number) => NOBLE_HEADS.indexOf(id);
/** The heads after the nobles' are for VIP 1, 2 and so on. */
const vipFor = (id: number) => id - Math.max(...NOBLE_HEADS);
/**
 * The number of VIP heads open at a level. It stops growing once the level passes the last head.
 */
export const vipHeadsAt = (vip: number): number => Math.min(vip, vipFor(LAST_HEAD));

/** Nickname, gender and head. */
export const profile = feature('profile', ({ onPlayer, when, scenario, world }) => {
  // The nobles' heads must be sorted out first. Their ids give `vipFor` zero or less, so they
  // would otherwise fall through to the plain heads, which are open to everyone.
  function headFor(player: Player, id: number) {
    const { faceId, vip } = player.record;
    // The head in use is reported as such even if the player no longer meets its condition, so
    // `checkUnlocked` lets him keep it.
    const statusIf = (isUnlocked: boolean) => {
      if (id === faceId) return HeadStatus.IN_USE;
      return isUnlocked ? HeadStatus.UNLOCKED : HeadStatus.LOCKED;
    };
    if (nobleRankFor(id) >= 0) {
      const status = statusIf(nobleRankOf(world, player) >= nobleRankFor(id));
      return { id, type: HeadType.VIP, status, condition: `noble${nobleRankFor(id)}` };
    }
    if (vipFor(id) > 0)
      return { id, type: HeadType.VIP, status: statusIf(vip >= vipFor(id)), condition: `vip${vipFor(id)}` };
    return { id, type: id <= FACES_PER_GENDER ? HeadType.MAN : HeadType.WOMAN, status: statusIf(true) };
  }

  // Head ids run from 1 to `LAST_HEAD` without a gap, hence the `index + 1`.
  const headsOf = (player: Player) => Array.from({ length: LAST_HEAD }, (_, index) => headFor(player, index + 1));

  // An id outside the list is refused just like a locked head.
  function checkUnlocked(player: Player, id: number): void {
    const head = headsOf(player).find(each => each.id === id);
    if (!head || head.status === HeadStatus.LOCKED) throw new Refusal('该头像尚未解锁');
  }

  // Both refusals come before the payment, so a name that is too long or taken costs nothing. The
  // price goes by the renames made so far, and the count goes up afterwards.
  function rename({ record, wallet }: Player, nickname: string): void {
    if (!isNicknameLength(nickname)) throw new Refusal('昵称长度为4-16个字符');
    if (world.accounts.players.some(other => other.record.nickname === nickname)) throw new Refusal('该昵称已被使用');
    const { renames = 0 } = record;
    const cost = renameCost(RENAME_COSTS, renames);
    if (cost) wallet.take(score(cost));
    Object.assign(record, { nickname, renames: renames + 1 });
  }

  when('configure', config => (config.feature_room_usercenter = 1));

  onPlayer(
    CmdCode.USERINFO_UPDATE_COMMONINFO,
    { request: buildProto.UpdateUserCommonInfoReq, reply: buildProto.UpdateUserCommonInfoResp },
    ({ player, request: { userNickName, userGener, userFaceID }, reply }) => {
      const { record, wallet } = player;
      // A face id of 0 means no change, so it skips the check and the current head stays. The
      // check runs before the rename, so a locked head doesn't cost the player a rename.
      if (userFaceID) checkUnlocked(player, userFaceID);
      // The client sends the name along with every update. An unchanged one must not count as a
      // rename, or a change of gender could cost beans.
      if (userNickName !== record.nickname) rename(player, oneLine(userNickName));
      record.faceId = userFaceID || record.faceId;
      // Whatever isn't `WOMAN` is stored as `MAN`.
      record.gender = userGener === Gender.WOMAN ? Gender.WOMAN : Gender.MAN;
      reply({
        userNickName: record.nickname,
        userGener: record.gender,
        userFaceID: record.faceId,
        userScore: wallet.score,
      });
    },
  );

  onPlayer(CmdCode.HEAD_IMAGE_LIST, { reply: buildProto.HeadImageListRes }, ({ player, reply }) =>
    reply({ images: headsOf(player), currentId: player.record.faceId }),
  );

  onPlayer(
    CmdCode.HEAD_IMAGE_UPDATE,
    { request: buildProto.HeadImageUpdateReq, reply: buildProto.HeadImageUpdateRes },
    ({ player, request: { id }, reply }) => {
      checkUnlocked(player, id);
      player.record.faceId = id;
      reply({ id });
    },
  );

  scenario('profile', { ...VETERAN, about: 'Touch the own head: a name to change, and heads and borders to choose' });
});
