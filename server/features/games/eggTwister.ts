/*
 * Runs a daily prize draw whose odds stay fixed while the prizes grow with the player's VIP level.
 * The tables for the page and the odds text are built once on loading, whereas a raffle builds the
 * table for the player's present level anew. Both handlers count the draws left from the same
 * per-day state, so a raffle changes what the next page shows.
 */
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { type Chance, chances, probDescOf } from '../../families/chances';
import { feature } from '../../feature';

const HIGHEST_VIP = 10;
const MISSILES = [PropId.BRASS_MISSILE, PropId.SILVER_MISSILE, PropId.GOLD_MISSILE, PropId.PLATINUM_MISSILE];

/** Clients show no page for level 0, so its players draw from the first page that they see. */
function prizesAt(level: number): Chance[] {
  const vip = Math.min(Math.max(1, level), HIGHEST_VIP);
  // The weights add up to 100, so each reads as a percentage. The missile changes every three
  // levels: level 3 gives index 0, level 4 gives 1, level 10 gives 3.
  return chances(
    [1, { id: MISSILES[Math.floor((vip - 1) / 3)], count: 1 }],
    [3, score(20_000 * vip)],
    [14, score(5000 * vip)],
    [30, score(2000 * vip)],
    [10, { id: PropId.DIAMOND, count: 2 * vip }],
    [10, { id: vip > 5 ? PropId.ADVANCED_LAMP : PropId.LAMP, count: Math.ceil(vip / 3) }],
    [16, { id: PropId.LOCK, count: 1 + vip }],
    [16, { id: PropId.FREEZE, count: 1 + vip }],
  );
}

const PAGES = Array.from({ length: HIGHEST_VIP + 1 }, (_, vip) => ({ vip, items: prizesAt(vip) }));
/**
 * Leaves out entry 0, which repeats the prizes of level 1.
 */
const PROB_DESC = probDescOf(PAGES.slice(1).map(({ vip, items }) => [`VIP${vip}`, items]));

/** Activity 246: a capsule a day, and one more for each VIP level. */
export const eggTwister = feature('eggTwister', kit => {
  // The arrow puts off reading `leftTimes`, a constant that is set only further down.
  const event = kit.activity({ type: 246, name: '扭蛋机', side: 'right', redPoints: player => leftTimes(player) > 0 });
  const { onPlayer } = kit.during(event);
  const todayOf = kit.state(() => ({ draws: 0 }), { per: 'day' });
  // At VIP 2 with one draw used, 1 + 2 - 1 = 2 are left.
  const leftTimes = (player: Player) => 1 + player.record.vip - todayOf(player).draws;

  onPlayer(CmdCode.VIP_DRAW_PAGE, { reply: buildProto.VipDrawPageResp }, ({ player, reply }) =>
    reply({ vipAwards: PAGES, leftTimes: leftTimes(player), probDesc: PROB_DESC }),
  );

  const raffle = { request: buildProto.VipDrawReq, reply: buildProto.VipDrawResp };
  onPlayer(CmdCode.VIP_DRAW_RAFFLE, raffle, ({ player, request: { drawTimes }, reply }) => {
    if (drawTimes < 1 || drawTimes > leftTimes(player)) return reply({ errorMsg: '抽奖次数不足！' });
    todayOf(player).draws += drawTimes;
    const awards = Array.from({ length: drawTimes }, () => kit.world.dice.weighted(prizesAt(player.record.vip)));
    player.wallet.give(...awards);
    reply({ awards, totalScore: player.wallet.score, leftTimes: leftTimes(player) });
  });
});
