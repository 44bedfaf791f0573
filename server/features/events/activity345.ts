/*
 * Runs an expedition whose parts feed one another: supplies and merchant orders bring harpoons and
 * merits, harpoons buy strikes at a sea monster, and merits open packs and pay for exchanges.
 * Merits are read in two ways, as the total ever gained and as what the wallet still holds. The
 * orders live in blackMarket, which keeps a few slots per player and measures progress against a
 * tally that runs through the whole event. A single command carries the claims, exchanges and
 * strikes, told apart by its option.
 */
import { Operation } from '@game/common/data/activity345';
import { SignState } from '@game/common/data/claims';
import { amountOf, type Award, score } from '@game/common/data/props';
import { voucherFor } from '@game/common/data/gear';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { MINUTE_MS } from '@game/common/days';
import { props } from '@game/common/props/activity345';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { awardName, itemOf, merged } from '../../families/awards';
import { ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { signIn } from '../../families/signIn';
import { Refusal } from '../../feature';

const { MERIT, HARPOON, PERMIT } = props;
/**
 * The ids go in and the makers come out in the same order, so both lists have to stay aligned.
 */
const [merits, harpoons, permits] = [MERIT, HARPOON, PERMIT].map(({ id }) => amountOf(id));

/**
 * Translates sign-in states into the claim statuses that the supplies page sends.
 */
const SUPPLY_STATUS: Record<number, number> = {
  [SignState.CLAIMABLE]: ClaimStatus.CLAIMABLE,
  [SignState.NOT_YET]: ClaimStatus.UNFINISHED,
  [SignState.CLAIMED]: ClaimStatus.CLAIMED,
};
/**
 * One entry for each sign-in day, in order.
 */
const SUPPLIES = [harpoons(3), permits(1), score(8000), harpoons(5), permits(2), merits(60), silverMissiles(1)];

/** By grade: how long an order takes to come, and how many permits bring it at once. */
const GRADES = [
  { minutes: 20, resetCost: 1 },
  { minutes: 40, resetCost: 2 },
  { minutes: 60, resetCost: 3 },
];

interface Order {
  /**
   * Counts from 1, so GRADES is read at grade - 1.
   */
  grade: number;
  /**
   * Counts relative to the orders that can be drawn at that moment, since those already there are
   * left out.
   */
  weight: number;
  name: string;
  measure: Measure;
  need: number;
  awards: Award[];
}

/** Accounts keep an order by its place in this list. */
const ORDERS: Order[] = [
  { grade: 1, weight: 18, name: '捕获30条鱼', measure: 'catches', need: 30, awards: [harpoons(1), merits(10)] },
  { grade: 1, weight: 18, name: '开炮200次', measure: 'shots', need: 200, awards: [merits(10), score(1000)] },
  { grade: 2, weight: 12, name: '捕获80条鱼', measure: 'catches', need: 80, awards: [harpoons(2), merits(25)] },
  { grade: 2, weight: 12, name: '开炮600次', measure: 'shots', need: 600, awards: [harpoons(2), merits(20), locks(1)] },
  {
    grade: 3,
    weight: 8,
    name: '捕获180条鱼',
    measure: 'catches',
    need: 180,
    awards: [harpoons(4), merits(60), brassMissiles(1)],
  },
  { grade: 1, weight: 14, name: '捕获50条鱼', measure: 'catches', need: 50, awards: [harpoons(1), merits(15)] },
  { grade: 2, weight: 11, name: '开炮400次', measure: 'shots', need: 400, awards: [harpoons(1), merits(20)] },
  {
    grade: 3,
    weight: 7,
    name: '开炮1200次',
    measure: 'shots',
    need: 1200,
    awards: [harpoons(4), merits(50), locks(3)],
  },
];
/**
 * Has to stay below the length of ORDERS. A claim draws a new order while all slots are still
 * filled, so with eight orders and four slots there are four to choose from.
 */
const ORDERS_AT_ONCE = 4;

/** What a strike can bring. `special` is the background of its cell. */
const LOOT = [
  { ...silverMissiles(1), weight: 1, special: 2 },
  { ...score(20_000), weight: 1, special: 2 },
  { ...merits(50), weight: 3, special: 2 },
  { ...diamonds(5), weight: 8, special: 1 },
  { ...score(3000), weight: 12, special: 1 },
  { ...merits(10), weight: 15, special: 1 },
  { ...lamps(1), weight: 12, special: 0 },
  { ...locks(1), weight: 14, special: 0 },
  { ...freezes(1), weight: 14, special: 0 },
  { ...score(800), weight: 20, special: 0 },
];
/**
 * Also the number shown as the price of ten strikes to a player without harpoons.
 */
const STRIKES_AT_ONCE = 10;

/** The shop's goods. `unlockPoint` counts all points ever earned, so a player who spends points locks no pack. */
const GOODS = [
  { id: 34501, name: '启航物资', price: 60, limit: 3, awards: [score(60_000), harpoons(5)], unlockPoint: 0 },
  {
    id: 34502,
    name: '远洋物资',
    price: 180,
    limit: 2,
    awards: [score(180_000), harpoons(12), permits(2)],
    unlockPoint: 50,
  },
  {
    id: 34503,
    name: '船长物资',
    price: 300,
    limit: 2,
    awards: [score(300_000), harpoons(20), permits(4), diamonds(30)],
    unlockPoint: 150,
  },
  {
    id: 34504,
    name: '传奇物资',
    price: 680,
    limit: 1,
    awards: [score(680_000), harpoons(50), permits(8), silverMissiles(1)],
    unlockPoint: 400,
  },
];

const WING = 'CB07';
/**
 * An offer takes its id from its award, so two offers of the same prop would share an id.
 */
const OFFERS = [
  { award: voucherFor(WING, EVENT_WING_DAYS), wing: WING, points: 800 },
  { award: goldMissiles(1), wing: '', points: 400 },
].map(({ award, points, ...offer }) => ({ ...offer, id: award.id, cost: merits(points), awards: [award], limit: 1 }));

const RULE = [
  '1. 每日登岛可领取1份起航供给，共7份。',
  '2. 完成黑市商人的订单可获得破浪鱼叉与远航功勋，商人稍后会送来新订单，使用黑市令可立即送达。',
  '3. 消耗破浪鱼叉可攻击海怪，每次攻击必得奖励。',
  '4. 累计的远航功勋可解锁物资礼包，并决定探险排行；功勋还可兑换翅膀与道具，兑换不影响排行。',
  '5. 排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The expedition: five islands on a sea map. */
export const activity345 = event(
  {
    type: 345,
    name: '远航大探险',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [harpoons(25), permits(6)], arrange: player => player.wallet.give(merits(900)) },
  },
  kit => {
    const { mall, tally } = kit.world;
    const supplies = signIn(kit, { days: SUPPLIES.map(award => [award]) });
    const merchant = blackMarket(kit);
    const shop = exchange(kit, { offers: OFFERS });
    const hunt = draw(kit, { cost: harpoons(1), pool: LOOT });
    // Merits gained during the event, whether or not they are spent. After gaining 900 and trading
    // away 800, a player still ranks and unlocks with 900 while the wallet holds 100.
    const earned = (player: Player) => tally.count(player, kit.occasion, 'gained', { kinds: [MERIT.id] });
    const ranking = contest(kit, { points: earned, rivals: { count: 50, best: 6000, least: 120 } });

    packs(kit, {
      per: 'day',
      list: GOODS.map(({ unlockPoint, ...pack }) => ({
        ...pack,
        // Checks the merits gained, the same number that the page sends as myPoint.
        check(player) {
          if (earned(player) < unlockPoint) throw new Refusal('远航功勋不足，尚未解锁');
        },
      })),
    });

    // Harpoons light the dot only while one can be thrown.
    const canStrike = ({ wallet }: Player) => wallet.count(HARPOON.id) > 0;
    // The page sends these flags as a list, so the place of each matters. The nulls hold the
    // places of parts without a dot; removing one would shift the flags behind it.
    const flagsOf = kit.dots([merchant.isDue, null, null, canStrike, supplies.isDue, shop.isDue]);

    kit.page(CmdCode.DA_TAN_XIAN_PAGE, buildProto.DaTanXianPageResp, player => {
      // The list may be empty, in which case both fields of the leader stay undefined.
      const [first] = ranking.page(player).rankList;
      return {
        rank1Nickname: first?.nickname,
        rank1Avatar: first?.avatar,
        actTime: kit.occasion.timeText(player),
        heiShiLeftSeconds: merchant.secondsAway(player),
        rpList: flagsOf(player),
        playRule: RULE,
      };
    });
    kit.page(CmdCode.DA_TAN_XIAN_YUAN_HANG, buildProto.DaTanXian1QiHangResp, player => ({
      itemList: supplies.rows(player).map(({ day, state, awards }) => ({ day, status: SUPPLY_STATUS[state], awards })),
    }));
    kit.page(CmdCode.DA_TAN_XIAN_HEI_SHI, buildProto.DaTanXian2HeiShiResp, player => ({
      taskList: merchant.rows(player),
      refreshItemId: PERMIT.id,
      refreshItemCount: player.wallet.count(PERMIT.id),
    }));
    // The weights of LOOT are printed as percentages, which is right only while they add up to
    // 100. The price for ten strikes falls to what the player holds: 4 harpoons show 4, while 25
    // show 10.
    kit.page(CmdCode.DA_TAN_XIAN_HAI_GUAI, buildProto.DaTanXian5HaiGuaiResp, player => {
      const held = player.wallet.count(HARPOON.id);
      return {
        awardList: LOOT.map(loot => ({ ...itemOf(loot), special: loot.special })),
        itemId: HARPOON.id,
        myItemCount: held,
        drawCost1: 1,
        drawCost10: strikesFor(held) || STRIKES_AT_ONCE,
        playRule: LOOT.map(prize => `${awardName(prize)}  ${prize.weight}%`).join(';'),
      };
    });
    kit.page(CmdCode.DA_TAN_XIAN_WU_ZI, buildProto.DaTanXian3WuZiResp, player => ({
      leftRefreshSeconds: kit.occasion.secondsToRefresh(player),
      myPoint: earned(player),
      liBaoList: GOODS.map(({ id, unlockPoint }) => ({
        liBaoId: id,
        leftBuyCount: mall.left(player, `${id}`),
        unlockPoint,
      })),
    }));
    // Here myPoint is what the wallet holds, because an exchange spends merits; the packs page
    // sends the total gained instead.
    kit.page(CmdCode.DA_TAN_XIAN_JI_SI, buildProto.DaTanXianJiSiResp, player => ({
      myPoint: player.wallet.count(MERIT.id),
      itemList: shop.rows(player).map(({ id, wing, cost, bought }) => ({
        itemId: id,
        windId: wing,
        needPoint: cost.count,
        status: bought,
      })),
    }));
    kit.page(CmdCode.DA_TAN_XIAN_RANK, buildProto.DaTanXian4RankResp, ranking.page);

    kit.options(
      CmdCode.DA_TAN_XIAN_OPT,
      {
        request: buildProto.DaTanXianOptReq,
        reply: buildProto.DaTanXianOptResp,
        read: ({ optType, optVal }) => [optType, optVal],
        // For strikes the reply tells how many were meant, not how many harpoons were offered: 25
        // comes back as 10. Other options get their value back unchanged.
        answer: (option, awards, optVal) => ({
          awards,
          optVal: option === Operation.seaMonster ? strikesFor(optVal) : optVal,
        }),
      },
      {
        [Operation.suplly]: supplies.sign,
        [Operation.merchantRefresh]: merchant.hurry,
        [Operation.merchantAward]: merchant.claim,
        [Operation.exchange]: (player, id) => shop.trade(player, id),
        [Operation.seaMonster](player, offered) {
          // Refused up front, because strikesFor would pass zero or a negative number on to the
          // roll.
          if (offered < 1) throw new Refusal('破浪鱼叉数量不足');
          return merged(hunt.roll(player, strikesFor(offered)));
        },
      },
    );
  },
);

/** How many strikes a request means. For ten strikes a client offers all of its harpoons. */
const strikesFor = (harpoonsOffered: number) => Math.min(STRIKES_AT_ONCE, harpoonsOffered);

/** The merchant's orders. Each is followed by another, which takes its time to come. */
function blackMarket(kit: EventKit) {
  const { clock, dice, tally } = kit.world;

  /** Draws the next order, which is none of those that are there. */
  function nextOrder(slots: readonly Slot[]): number {
    // Compares the entries of ORDERS themselves, not copies, which is also why indexOf can find
    // the drawn one.
    const there = slots.map(({ order }) => ORDERS[order]);
    return ORDERS.indexOf(dice.weighted(ORDERS.filter(order => !there.includes(order))));
  }
  const slotsOf = kit.state(
    () => {
      const slots: Slot[] = [];
      // Filled one by one, so that each draw sees the orders before it and none appears twice. A
      // comesAt of 0 lies in the past, so the first orders are there at once.
      while (slots.length < ORDERS_AT_ONCE) slots.push({ order: nextOrder(slots), comesAt: 0 });
      return slots;
    },
    { key: 'orders' },
  );
  // Never starts anew for an order, which is why each slot needs its own starting point in since.
  const counted = (player: Player, { measure }: Order) => tally.count(player, kit.occasion, measure);
  // Rounds up, so 0 means that the order has really come: with 1 ms to go it still says 1.
  const secondsTo = ({ comesAt }: Slot) => Math.max(0, Math.ceil((comesAt - clock.now()) / 1000));

  // Not a pure reading: the first call that finds an order arrived fixes its starting point, and
  // progress counts from there. If the tally stood at 400 then and stands at 425 now, 25 is done.
  // An order still on its way has no starting point and shows 0.
  function rows(player: Player) {
    return slotsOf(player).map((slot, index) => {
      const { name, grade, need, awards } = ORDERS[slot.order];
      const cdSeconds = secondsTo(slot);
      const total = counted(player, ORDERS[slot.order]);
      if (cdSeconds === 0) slot.since ??= total;
      const doneCount = Math.min(need, total - (slot.since ?? total));
      const status = doneCount < need ? ClaimStatus.UNFINISHED : ClaimStatus.CLAIMABLE;
      return {
        cdSeconds,
        resetCost: GRADES[grade - 1].resetCost,
        grade,
        taskItem: { taskId: index + 1, name, doneCount, needCount: need, awards, status, roomId: 0 },
      };
    });
  }

  // Rows and slots share their order, so the index leads back to the slot. Moving the starting
  // point up to the present count makes the paid order unfinished again, so that it isn't paid
  // twice.
  mailLeftovers(kit, undefined, player =>
    rows(player).flatMap(({ taskItem: { status, awards } }, index) => {
      if (status !== ClaimStatus.CLAIMABLE) return [];
      const slot = slotsOf(player)[index];
      slot.since = counted(player, ORDERS[slot.order]);
      return awards;
    }),
  );

  kit.cue('fill the merchant’s orders', player => {
    // Fixes the starting points of the orders that are there before the tally grows. Otherwise the
    // added counts could become part of the starting point and finish nothing.
    rows(player);
    for (const { measure, need } of ORDERS) tally.add(player, measure, need);
  });

  return {
    rows,
    isDue: (player: Player) => rows(player).some(({ taskItem }) => taskItem.status === ClaimStatus.CLAIMABLE),
    /** The seconds until the next order comes, or 0 while any order is there. */
    secondsAway: (player: Player) => Math.min(...slotsOf(player).map(secondsTo)),

    claim(player: Player, id: number): Award[] {
      const row = rows(player)[id - 1];
      if (row?.taskItem.status !== ClaimStatus.CLAIMABLE) throw new Refusal('订单尚未完成');
      // The finished order is still in its slot during the draw, so it can't follow itself.
      const order = nextOrder(slotsOf(player));
      const { minutes } = GRADES[ORDERS[order].grade - 1];
      // A new object drops the old starting point. The wait depends on the grade of the new order,
      // not of the finished one: a grade 2 order takes 40 minutes.
      slotsOf(player)[id - 1] = { order, comesAt: clock.now() + minutes * MINUTE_MS };
      player.wallet.give(...row.taskItem.awards);
      return row.taskItem.awards;
    },

    hurry(player: Player, id: number): Award[] {
      const row = rows(player)[id - 1];
      // Comes before the payment, so no permits are spent on an unknown slot or an order that is
      // already there.
      if (!row || row.cdSeconds === 0) throw new Refusal('订单已送达');
      player.wallet.take(permits(row.resetCost));
      // Ends the wait but sets no starting point; the next call of rows does that.
      slotsOf(player)[id - 1].comesAt = 0;
      return [];
    },
  };
}

interface Slot {
  /**
   * The place in ORDERS, counted from 0.
   */
  order: number;
  /**
   * A time in milliseconds, or 0 for an order that needs no waiting.
   */
  comesAt: number;
  /** What the tally had counted when the order came. */
  since?: number;
}
