/*
 * Hands out the gifts of a host platform: daily and newcomer link gifts, one gift for each VIP
 * level, a desktop gift, the sign-in score and the extras of a first purchase. The client reports
 * its VIP level, which is kept per player and decides whether the two activities appear and which
 * level's gift is on offer. The once-only gifts pass through `giveOnce`, which notes a gift's name
 * in a list that lasts for the day or for good. Page requests read the same lists, so what they
 * show agrees with what can still be claimed.
 */
import { costing } from '../../families/prices';
import { GiftType } from '@game/common/data/linkGifts';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature, Refusal } from '../../feature';

const prop = (id: number, count: number): Award => ({ id, count });
/**
 * Size 3, for example, makes a score of 6000 with 3 LOCK and 3 FREEZE.
 */
const bundle = (size: number) => [score(2000 * size), prop(PropId.LOCK, size), prop(PropId.FREEZE, size)];

const LINK_GIFTS: Partial<Record<number, Award[]>> = {
  [GiftType.daily]: bundle(1),
  [GiftType.score]: bundle(2),
  [GiftType.festival]: [...bundle(3), prop(PropId.LAMP, 1)],
  [GiftType.newcomer]: bundle(5),
  [GiftType.vip]: bundle(4),
};
/**
 * Caps both the level that is stored and the next level that the gift page previews.
 */
const HIGHEST_VIP = 6;
const DESKTOP_GIFT = bundle(3);
const SIGN_IN_SCORE = 1000;
const FIRST_CHARGE = {
  bought: score(10_000),
  extras: [...bundle(5), prop(PropId.LAMP, 2), prop(PropId.BRASS_MISSILE, 1)],
};

/** The gifts of the QQ-zone channel, and the offer of the small app. The client's word on its host is taken as it is. */
export const channels = feature('channels', ({ activity, onPlayer, state, world }) => {
  const hostOf = state(() => ({ vipLevel: 0 }), { key: 'host' });
  const today = state(() => ({ taken: [] as string[] }), { key: 'today', per: 'day' });
  const ever = state(() => ({ taken: [] as string[] }), { key: 'ever' });

  // Level 0 stands for a player whose client has reported no VIP level, and hides both activities.
  const comesFromHost = (player: Player) => hostOf(player).vipLevel > 0;
  const hasTaken = (player: Player, gift: string) => ever(player).taken.includes(gift);
  // Both activities share this. Level 2 makes `isFor` true for a player who has taken nothing yet.
  const scenario = { arrange: (player: Player) => void (hostOf(player).vipLevel = 2) };
  activity({
    type: 231,
    name: '收藏有礼',
    side: 'left',
    runs: 'always',
    isFor: player => comesFromHost(player) && !hasTaken(player, 'desktop'),
    redPoints: () => true,
    scenario,
  });
  activity({
    type: 232,
    name: '空间礼包',
    side: 'left',
    runs: 'always',
    isFor: comesFromHost,
    // The name holds the level, so a player who rises from 2 to 3 sees the red point again for
    // `vip3`.
    redPoints: player => !hasTaken(player, `vip${hostOf(player).vipLevel}`),
    scenario,
  });

  /** Gives the gift once in that period. Returns whether it was still to be had. */
  function giveOnce(player: Player, period: typeof ever, gift: string, awards: readonly Award[]): boolean {
    // This must be the stored array itself, not a copy, since the push below is what records the
    // gift.
    const { taken } = period(player);
    if (taken.includes(gift)) return false;
    taken.push(gift);
    player.wallet.give(...awards);
    return true;
  }

  onPlayer(
    CmdCode.QZONE_DAILY_GIFT,
    { request: buildProto.QQzoneDailyGiftReq, reply: buildProto.QQzoneDailyGiftResp },
    ({ player, request: { giftType }, reply }) => {
      const awards = LINK_GIFTS[giftType];
      // A type that isn't in the table has no awards, so it is turned down before `giveOnce` can
      // note it. The newcomer's gift is noted for good, the others for the day.
      const isGranted =
        awards && giveOnce(player, giftType === GiftType.newcomer ? ever : today, `link${giftType}`, awards);
      reply(isGranted ? { success: 1, awards, tips: '恭喜获得以下奖励' } : { tips: '您已经领取过该礼包' });
    },
  );

  onPlayer(CmdCode.QZONE_USER_INFO, { request: buildProto.QQzoneUserInfoReq }, ({ player, request }) => {
    // Keeps the level within 0 to 6: 9 is stored as 6, and -1 as 0.
    hostOf(player).vipLevel = Math.min(Math.max(request.vipLevel, 0), HIGHEST_VIP);
  });

  onPlayer(CmdCode.QZONE_VIP_GIFT_PAGE, { reply: buildProto.QQzoneVipGiftPageResp }, ({ player, reply }) => {
    const { vipLevel } = hostOf(player);
    // A status of 1 means that there is nothing to take, because the level is 0 or its gift is
    // gone. At level 6 the next gifts equal the present ones.
    reply({
      vipLevel,
      giftVipLevel: vipLevel,
      gifts: bundle(vipLevel),
      nextGifts: bundle(Math.min(vipLevel + 1, HIGHEST_VIP)),
      giftStatus: Number(vipLevel === 0 || hasTaken(player, `vip${vipLevel}`)),
    });
  });

  onPlayer(CmdCode.QZONE_VIP_GIFT_AWARD, { reply: buildProto.QQzoneVipGiftAwardResp }, ({ player, reply }) => {
    const { vipLevel } = hostOf(player);
    const gifts = bundle(vipLevel);
    // The level is tested first, so that level 0 never marks a `vip0` gift as taken.
    const isGranted = vipLevel > 0 && giveOnce(player, ever, `vip${vipLevel}`, gifts);
    reply(isGranted ? { success: 1, gifts } : { reason: '暂时没有可领取的礼包' });
  });

  onPlayer(CmdCode.QZONE_COLLECT_PAGE, { reply: buildProto.QQzoneCollectPageResp }, ({ reply }) =>
    reply({ awards: DESKTOP_GIFT }),
  );

  onPlayer(CmdCode.QZONE_COLLECT_AWARD, { reply: buildProto.QQzoneCollectAwardResp }, ({ player, reply }) =>
    reply(giveOnce(player, ever, 'desktop', DESKTOP_GIFT) ? { success: 1, awards: DESKTOP_GIFT } : {}),
  );

  onPlayer(CmdCode.SIGN_MULTIPLE, { request: buildProto.QianDaoMultipleReq }, ({ player, request, reply }) => {
    // Only a multiple of exactly 2 doubles the score, to 2000. Any other value pays 1000.
    const award = score(SIGN_IN_SCORE * (request.multiple === 2 ? 2 : 1));
    if (!giveOnce(player, today, 'signIn', [award])) throw new Refusal('今日已签到');
    reply();
    player.pushScore();
  });

  onPlayer(
    CmdCode.LOGIN_SERVER_SUPER_CHARGE,
    { reply: buildProto.LoginServerSuperChargeInfoResp },
    ({ player, reply }) => {
      const extras = hasTaken(player, 'firstCharge') ? [] : FIRST_CHARGE.extras;
      reply({ awards: extras.map(({ id, count }) => ({ itemId: id, count })), txt: `${PropId.BRASS_MISSILE}` });
    },
  );

  world.mall.unnamed.push({
    cid: '',
    name: '首充礼包',
    ...costing(1),
    awards: [FIRST_CHARGE.bought],
    // Later purchases find the name in the lasting list and bring no extras.
    onBought: player => giveOnce(player, ever, 'firstCharge', FIRST_CHARGE.extras),
  });

  // There is no app to download from here, so the address stays empty.
  onPlayer(CmdCode.WECLIENT_ENTRY, { reply: buildProto.WeClientInfoResp }, ({ reply }) =>
    reply({ downloadAward: bundle(5) }),
  );
});
