/*
 * Declares the packs sold for money and the pages that show them: single packs, daily packs,
 * investment plans and help for players who are broke. Each pack is registered as an offer under a
 * cid, and the pages ask the mall or the tally by that cid what was bought, so the ids must match
 * throughout. Extra conditions sit in an offer's check. The investment also keeps its own record
 * of the levels that were claimed.
 */
import { propNameOf } from '@game/common/data/catalogue';
import { INVESTMENT_TIERS, ReturnState } from '@game/common/data/investment';
import { score } from '@game/common/data/props';
import { rechargeFor } from '@game/common/data/vip';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { World } from '../../core/World';
import {
  brassMissiles,
  diamonds,
  discountOf,
  freezes,
  goldMissiles,
  lamps,
  locks,
  silverMissiles,
} from '../../families/goods';
import { costing, pricesFor, TICKETS_PER_YUAN } from '../../families/prices';
import { feature, Refusal } from '../../feature';
import { areBagsSoldOut } from '../events/activity347';
import { isFirstChargeDone } from './firstCharge';

const SINGLE_PACKS = [
  {
    type: 235,
    cid: 'DJ_102',
    name: '开运福袋',
    ...costing(6),
    awards: [score(80_000), diamonds(20), locks(5)],
  },
  {
    type: 236,
    cid: 'DJ_103',
    name: '海神馈赠',
    ...costing(30),
    awards: [score(400_000), diamonds(80), locks(10), freezes(10), brassMissiles(1)],
  },
];

/** The good-luck pack and the sea god's gift. Each can be bought once a day, and its icon disappears with that. */
export const singlePacks = feature('singlePacks', kit => {
  for (const { type, ...pack } of SINGLE_PACKS) {
    // The undiscounted price, turned from tickets into whole yuan for the page.
    const worth = Math.round(discountOf(pack).oldPrice / TICKETS_PER_YUAN);
    // Looks up the limit of the offer that is declared below under the same cid, so after the one
    // purchase of the day nothing is left and the icon goes.
    const isFor = (player: Player) => kit.world.mall.left(player, pack.cid) > 0;
    const event = kit.activity({ type, name: pack.name, side: 'right', isFor });
    const singleAward = pack.awards.map(({ id, count }) => `${id},${count}`).join(';');
    kit.offer({ ...pack, during: event, limit: { times: 1, per: 'day' } });
    // Both packs answer the same command, so each handler must take only the requests meant for
    // its own event.
    kit.onPlayer(
      CmdCode.LOGIN_SERVER_ACTIVITY_QUERY,
      {
        request: buildProto.LoginServerQueryDaliyActivityReq,
        reply: buildProto.LoginServerQueryDaliyActivityResp,
        only: event.isMeant,
      },
      ({ player, reply }) =>
        reply({ ...event.page(player), singleAward, totalVal: pack.money, longVal: `${worth}`, shareUrl: pack.cid }),
    );
  }
});

export const DAILY_PACKS = [
  { name: '每日小礼', ...costing(1), vip: 0, awards: [score(15_000), locks(2)] },
  { name: '每日好礼', ...costing(6), vip: 0, awards: [score(80_000), diamonds(20)] },
  { name: '每日豪礼', ...costing(12), vip: 2, awards: [score(160_000), lamps(5)] },
  { name: '每日至尊礼', ...costing(30), vip: 4, awards: [score(420_000), brassMissiles(1)] },
].map((pack, index) => {
  // Relies on the order within awards: beans first, then exactly one extra. A third award would be
  // given but not named in the text.
  const [beans, extra] = pack.awards;
  const desc = `${markedBeans(beans.count)}幸运豆，另赠${propNameOf(extra.id)}x${extra.count}`;
  // The index is part of the id, so the packs are DJ_11300 to DJ_11303. Reordering them would move
  // today's purchases to other packs.
  return { ...pack, desc, cid: `DJ_1130${index}` };
});

export const dailyGift = feature('dailyGift', ({ activity, offer, onPlayer, world }) => {
  const { mall } = world;
  activity({ type: 113, name: '每日特供', side: 'right', runs: 'always' });

  for (const { cid, name, price, awards, vip } of DAILY_PACKS) {
    // The same vip level is shown on the page, but this check is what holds at the purchase.
    const check = ({ record }: Player) => {
      if (record.vip < vip) throw new Refusal('VIP等级不足');
    };
    offer({ cid, name, price, awards, check, limit: { times: 1, per: 'day' } });
  }

  onPlayer(CmdCode.LOGIN_SERVER_QUERY_MRLB, { reply: buildProto.LoginServerMRLBResp }, ({ player, reply }) => {
    const prices = pricesFor(world, player);
    // The price for this player replaces the one spread from the pack. totalNeedCharge is what he
    // still has to recharge for the pack's vip level, and never less than 0: with 100 needed and
    // 30 recharged it is 70.
    const items = DAILY_PACKS.map(pack => ({
      ...pack,
      id: pack.cid,
      price: prices.of(pack),
      propId: pack.awards[1].id,
      totalNeedCharge: Math.max(0, rechargeFor(pack.vip) - player.record.recharged),
    }));
    const todayBuyed = items.map(({ id }) => id).filter(id => mall.bought(player, id) > 0);
    reply({ items: { items }, todayBuyed, currVipLevel: player.record.vip });
  });
});

const PAYING_LEVELS = [1, 5, 10, 15, 20, 30, 40, 50];
/**
 * Multiplied by a tier's money for the award at each paying level: a tier of 30 yuan would pay
 * 75,000 beans a level, or 600,000 over all eight.
 */
const BEANS_PER_YUAN_AND_LEVEL = 2500;

/**
 * Fills in what depends on a tier's position. The ids start at DJ_105 for the plans and DJ_108 for
 * the additions, and there are three welcome gifts, so a fourth tier would collide with an id and
 * find no gift.
 */
const TIERS = INVESTMENT_TIERS.map((tier, stepId) => ({
  ...tier,
  stepId,
  liBaoId: `DJ_${105 + stepId}`,
  appendLiBaoId: `DJ_${108 + stepId}`,
  appendAwards: [score(50_000 * (stepId + 1)), diamonds(10 * (stepId + 1))],
  exp: 500 * (stepId + 1),
  award: score(tier.money * BEANS_PER_YUAN_AND_LEVEL),
  welcome: [brassMissiles, silverMissiles, goldMissiles][stepId](1),
}));

const isClaimed = (row: { btnStatusIndex: number }) => row.btnStatusIndex === ReturnState.CLAIMED;

export const investment = feature('investment', ({ activity, offer, onPlayer, state, world: { mall } }) => {
  // One list of claimed levels per tier, by stepId. It has no period, unlike the purchases of a
  // day.
  const claimsOf = state(() => ({ levels: TIERS.map((): number[] => []) }));
  const limit = { times: 1, per: 'life' } as const;

  // A claim is looked up first, because the conditions for READY stay true after it. Levels
  // reached before the purchase count too: a player of level 12 who buys a plan can claim 1, 5 and
  // 10 at once.
  function stateOf(player: Player, stepId: number, level: number): number {
    if (claimsOf(player).levels[stepId].includes(level)) return ReturnState.CLAIMED;
    return mall.bought(player, TIERS[stepId].liBaoId) > 0 && player.level >= level
      ? ReturnState.READY
      : ReturnState.WAITING;
  }

  const redPoints = (player: Player) =>
    TIERS.some(({ stepId }) => PAYING_LEVELS.some(level => stateOf(player, stepId, level) === ReturnState.READY));
  activity({ type: 237, name: '投资计划', side: 'right', runs: 'always', redPoints });

  for (const { name, money, appendMoney, liBaoId, appendLiBaoId, appendAwards, exp, welcome } of TIERS) {
    // The addition builds on the plan of the same tier, so it is refused until that plan is
    // bought.
    const check = (player: Player) => {
      if (mall.bought(player, liBaoId) === 0) throw new Refusal(`请先购买${name}投资`);
    };
    offer({ cid: liBaoId, name: `${name}投资`, ...costing(money), awards: [welcome], limit });
    offer({
      cid: appendLiBaoId,
      name: `${name}追加投资`,
      ...costing(appendMoney),
      awards: appendAwards,
      limit,
      check,
      onBought: player => player.gainExperience(exp),
    });
  }

  onPlayer(CmdCode.INVEST_TREE_PAGE, { reply: buildProto.InvestPlanPageResp }, ({ player, reply }) =>
    reply({
      stepList: TIERS.map(tier => ({
        ...tier,
        buy: mall.bought(player, tier.liBaoId),
        append: mall.bought(player, tier.appendLiBaoId),
        level: player.level,
        // Claimed rows go to the end, as they do on the page.
        item: PAYING_LEVELS.map(level => ({
          level,
          propId: tier.award.id,
          propCount: tier.award.count,
          btnStatusIndex: stateOf(player, tier.stepId, level),
        })).sort((a, b) => Number(isClaimed(a)) - Number(isClaimed(b))),
      })),
    }),
  );

  const messages = { request: buildProto.InvestPlanAwardReq, reply: buildProto.InvestPlanAwardResp };
  onPlayer(CmdCode.INVEST_TREE_AWARD, messages, ({ player, request: { level, stepId }, reply }) => {
    // The order matters: stateOf reads the tier's lists by stepId and would throw on an unknown
    // one. A level outside the list is refused, as otherwise any level up to the player's own
    // would pay.
    const isDue =
      stepId in TIERS && PAYING_LEVELS.includes(level) && stateOf(player, stepId, level) === ReturnState.READY;
    if (!isDue) throw new Refusal(Refusal.NOT_DUE);
    const { award } = TIERS[stepId];
    // Recording the level turns its state to CLAIMED, so a repeated request ends in the refusal
    // above.
    claimsOf(player).levels[stepId].push(level);
    player.wallet.give(award);
    reply({ level, propId: award.id, propCount: award.count });
  });
});

/**
 * The index makes the ids DJ_10400 to DJ_10402, which the purchase limit and the page rely on.
 */
const ASSISTANCE = [
  { price: 60, awards: [score(90_000), locks(3)] },
  { price: 180, awards: [score(300_000), freezes(10)] },
  { price: 300, awards: [score(560_000), brassMissiles(1)], givePrev: true },
].map((pack, index) => ({ ...pack, liBaoId: `DJ_1040${index}` }));

const RELIEF_PACK = 'DJ_104';
/** The packs that are sold to a player who is broke. */
export const RELIEF_PACKS = [RELIEF_PACK, ...ASSISTANCE.map(({ liBaoId }) => liBaoId)];

/** Packs for a player who is broke: one of three a day, and the relief pack. */
export const assistance = feature('assistance', ({ offer, onPlayer, onSeat, world }) => {
  const { mall, tally } = world;
  const kinds = ASSISTANCE.map(({ liBaoId }) => liBaoId);
  // Counts the three packs together, so buying one closes the other two for the day. The relief
  // pack isn't among them and doesn't use up this limit.
  const boughtToday = (player: Player) => tally.count(player, 'day', 'packs', { kinds });
  const check = (player: Player, times: number) => {
    // Counts the requested number as well, so asking for 2 at once is refused even with none
    // bought.
    if (boughtToday(player) + times > 1) throw new Refusal('已达购买上限');
  };
  for (const { liBaoId: cid, price, awards } of ASSISTANCE) offer({ cid, name: '助力礼包', price, awards, check });
  offer({ cid: RELIEF_PACK, name: '救济礼包', ...costing(3), awards: [score(30_000), score(6000)] });

  onPlayer(CmdCode.PO_CHAN_LI_BAO_PAGE, { reply: buildProto.PoChanLiBaoPageResp }, ({ player, reply }) => {
    const { amount } = pricesFor(world, player);
    // Both prices go through the player's own conversion, while the discount is worked out from
    // the listed price.
    const itemList = ASSISTANCE.map(pack => {
      const { oldPrice, discount } = discountOf(pack);
      return { ...pack, price: amount(pack.price), oldPrice: amount(oldPrice), discount: `${discount}` };
    });
    reply({ itemList, buyTimes: boughtToday(player), maxTimes: 1 });
  });

  const messages = { request: buildProto.PoChanLiBaoBuyReq, reply: buildProto.PoChanLiBaoBuyResp };
  onSeat(CmdCode.PO_CHAN_LI_BAO_BUY, messages, ({ player, request: { liBaoId }, reply }) => {
    // Without this, the command would sell any other cid that the mall knows.
    if (!kinds.includes(liBaoId)) throw new Refusal('商品不存在');
    reply({ awards: mall.sell(player, liBaoId, 1) });
    // The reply doesn't tell of the tickets that were spent.
    player.pushBackpack();
  });
});

/** Which of the offers for players who are broke the player has taken today. */
export function offersTaken(world: World, player: Player) {
  // One purchase from a group is enough. The relief pack is in neither group, so buying it leaves
  // both flags as they are.
  const hasAny = (kinds: string[]) => world.tally.count(player, 'day', 'packs', { kinds }) > 0;
  return {
    brokenFondV2Done: hasAny(ASSISTANCE.map(({ liBaoId }) => liBaoId)),
    meiRiLiBaoDone: hasAny(DAILY_PACKS.map(({ cid }) => cid)),
    firstChargeDone: isFirstChargeDone(world, player),
    lianGouDone: areBagsSoldOut(world, player),
  };
}
