/*
 * Runs the draw of the demon hunt, paid in tickets and capped per day. The ring is turned once
 * into a prize list, which both the page and the dice use, so what is shown and what is drawn
 * can't drift apart. A draw checks the daily allowance, takes the tickets, rolls and hands each
 * prize over through `bestow`, which swaps skills already known for pills.
 */
import { Rarity } from '@game/common/data/demonHunt';
import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, locks, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import { drawTickets, pills, points, stones } from './goods';
import { bestow, PILLS_FOR_A_SKILL } from './skills';

/**
 * Counts single draws: a tenfold draw uses ten, so five of them empty the day.
 */
const DRAWS_A_DAY = 50;
/** The price in tickets, by the number of draws. */
const COSTS: Partial<Record<number, number>> = { 1: 1, 10: 9 };

const one = ({ id }: { id: number }): Award => ({ id, count: 1 });

/** The prizes in the order of the ring, each with its weight. */
const RING: [Award, number][] = [
  [one(props.THUNDER_ART), 8],
  [pills(2), 150],
  [score(1000), 150],
  [stones(1), 60],
  [locks(1), 90],
  [goldMissiles(1), 4],
  [points(20), 110],
  [one(props.FLAME_ART), 20],
  [score(10_000), 40],
  [pills(5), 80],
  [silverMissiles(1), 14],
  [diamonds(5), 90],
  [freezes(1), 90],
  [one(props.FROST_ART), 20],
  [score(3000), 80],
  [brassMissiles(1), 40],
];

/**
 * Rarity follows from the weight alone: 8 and 4 are supreme, 14 and 20 rare, 40 and more common.
 * Changing a weight can therefore change the rarity shown.
 */
const PRIZES = RING.map(([{ id, count }, weight], index) => ({
  index,
  itemId: id,
  itemCount: count,
  weight,
  rare: weight < 10 ? Rarity.SUPREME : weight < 30 ? Rarity.RARE : Rarity.COMMON,
}));

const RULES = rulesOf(
  `消耗秘境夺宝券即可夺宝，十连夺宝更划算，每日最多夺宝${DRAWS_A_DAY}次。`,
  '夺宝券可通过试炼任务、境界突破、阶段奖励、宝藏与功法礼包获得。',
  `抽到已拥有的功法时，将转化为${PILLS_FOR_A_SKILL}颗经验丹。`,
);

/** The result tells whether a player can draw. */
export function lottery(kit: EventKit) {
  const todayOf = kit.state(() => ({ left: DRAWS_A_DAY }), { key: 'draws', per: 'day' });
  const ticketsOf = (player: Player) => player.wallet.count(props.TICKET.id);

  // Despite its name, `leftDiamondCount` carries the number of tickets held.
  kit.page(CmdCode.SHAN_HAI_DUO_BAO_PAGE_INFO, buildProto.ShanHaiDuoBaoPageInfoResp, player => ({
    leftDiamondCount: ticketsOf(player),
    oneTimesCost: COSTS[1],
    tenTimesCost: COSTS[10],
    leftDrawTimes: todayOf(player).left,
    prizeList: PRIZES,
    rules: RULES,
  }));

  const messages = { request: buildProto.ShanHaiDuoBaoDoDrawReq, reply: buildProto.ShanHaiDuoBaoDoDrawResp };
  kit.onPlayer(CmdCode.SHAN_HAI_DUO_BAO_DO_DRAW, messages, ({ player, request: { drawTimes }, reply }) => {
    // Only 1 and 10 have a price, so this lookup also rejects zero, negative and other counts
    // before they reach the allowance or the array length below.
    const cost = COSTS[drawTimes];
    if (!cost) throw new Refusal(Refusal.INVALID);
    if (todayOf(player).left < drawTimes) throw new Refusal('今日夺宝次数不足');
    player.wallet.take(drawTickets(cost));
    todayOf(player).left -= drawTimes;
    const awards = Array.from({ length: drawTimes }, () => kit.world.dice.weighted(PRIZES));
    // Prizes are handed over one by one in drawn order. If an unknown skill comes up twice in one
    // tenfold draw, the first is given and the second becomes pills.
    const surplus = awards.filter(({ itemId, itemCount }) => !bestow(player, { id: itemId, count: itemCount }));
    reply({
      leftDiamondCount: ticketsOf(player),
      awards,
      extraPrizeList: surplus.map(({ itemId }) => ({ itemId, exchangeCount: PILLS_FOR_A_SKILL })),
    });
  });

  return (player: Player) => ticketsOf(player) > 0 && todayOf(player).left > 0;
}
