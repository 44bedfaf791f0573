/*
 * Runs event 433, a meal-delivery shop where vouchers pay for lottery draws and the points from
 * draws buy wings. Vouchers come in through sign-in, tasks, packs, drops and daily order numbers.
 * The tally of vouchers spent during the occasion drives both the ranking and the track towards
 * boxes, so no separate counter of draws exists. The kitchen has to be built before the ranking
 * and the dots, which take its functions. Requests reach these parts through the pages and the
 * option table that the callback registers.
 */
import { Draw, Option } from '@game/common/data/activity433';
import { SignState } from '@game/common/data/claims';
import { voucherFor } from '@game/common/data/gear';
import { NOTICES_IN_WORDS } from '@game/common/data/notices';
import { amountOf, type Award, score } from '@game/common/data/props';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { props } from '@game/common/props/activity433';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged, multiplied } from '../../families/awards';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const [vouchers, points] = [props.VOUCHER.id, props.POINT.id].map(amountOf);

const ORDERS_A_DAY = 3;
/**
 * The range of vouchers for one order number. The rule text, the task page and the payout share
 * this pair, so they change together.
 */
const ORDER_VOUCHERS = [1, 5] as const;

/**
 * The wing days, orders a day and voucher range are filled in from constants. The 10 points a draw
 * and 10 draws a box are written out, so changing POINTS_A_DRAW or DRAWS_A_BOX means editing the
 * text too.
 */
const RULE = [
  '1. 签到、完成任务及捕鱼均可获得配餐券，用于点餐抽奖。',
  '2. 每消耗1张配餐券获得10美食积分；每点餐10次，可开启1份套餐宝箱。',
  `3. 美食积分可兑换${EVENT_WING_DAYS}天翅膀，每款限兑1次。`,
  `4. ${NOTICES_IN_WORDS}每日发放${ORDERS_A_DAY}个订单号，每个可兑换${ORDER_VOUCHERS.join('至')}张配餐券，当日有效。`,
  '5. 排行榜按点餐次数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The octopus's meal delivery. */
export const activity433 = event(
  {
    type: 433,
    name: '八爪外卖铺',
    runs: 'turns',
    side: 'left',
    scenario: { props: [vouchers(30), points(300)] },
  },
  kit => {
    const calendar = signIn(kit, {
      days: [vouchers(2), score(5000), vouchers(2), diamonds(20), vouchers(3), lamps(5), silverMissiles(1)].map(
        award => [award, score(1000)],
      ),
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [vouchers(1), score(500)] },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [vouchers(2), locks(1)] },
        { name: '开炮800次', measure: 'shots', need: 800, awards: [vouchers(2), freezes(1)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [vouchers(3), score(2000)] },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 43301, name: '小份套餐', price: 60, limit: 3, awards: [score(60_000), vouchers(4)] },
        { id: 43302, name: '双人套餐', price: 300, limit: 2, awards: [score(300_000), vouchers(20), diamonds(30)] },
        { id: 43303, name: '全家盛宴', price: 680, awards: [score(680_000), vouchers(48), brassMissiles(2)] },
      ],
    });
    // WINGS and the kitchen's constants are declared below this call, so the callback must run
    // after the module has loaded, or they would still be uninitialized.
    const shop = exchange(kit, { offers: WINGS });
    const kitchen = theKitchen(kit);
    // Ranks by vouchers spent and not by points, so buying a wing doesn't lower a rank.
    const ranking = contest(kit, { points: kitchen.draws, rivals: { count: 40, best: 260, least: 5 } });
    const takesOrders = orderCounter(kit);
    // The flags go by position. A null keeps the place of a part without a due state, here the
    // packs and the ranking.
    const flagsOf = kit.dots([calendar.isDue, kitchen.isDue, chores.isDue, null, shop.isDue, null]);

    kit.drop({ chance: byWorth(0.0005), awards: [vouchers(1)] });
    kit.page(CmdCode.MY_SHOP_MAIN_PAGE, buildProto.LeFanTianMainPageRes, player => ({
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      rp: flagsOf(player),
      rule: RULE,
    }));
    kit.page(CmdCode.MY_SHOP_SIGN_PAGE, buildProto.MyShopDayWelfarePageRes, player => {
      const days = calendar.rows(player);
      // Decides which state to look for. With days 1 to 3 signed and nothing due, findLast gives
      // day 3; once day 4 is due, find gives day 4.
      const canAward = calendar.isDue(player);
      // After today's signature, the page shows what it has brought.
      const today = canAward
        ? days.find(({ state }) => state === SignState.CLAIMABLE)
        : days.findLast(({ state }) => state === SignState.CLAIMED);
      return { awardShow: today?.awards, canAward, today: today?.day };
    });
    // In awardShow, count and myCount carry the range of vouchers for an order number, 1 and 5,
    // not what the player holds.
    kit.page(CmdCode.MY_SHOP_TASK_PAGE, buildProto.MyShopTaskPageRes, player => ({
      taskItem: chores.rows(player),
      remainTimes: takesOrders(player),
      dayLimit: ORDERS_A_DAY,
      awardShow: { count: ORDER_VOUCHERS[0], myCount: ORDER_VOUCHERS[1] },
    }));
    kit.page(CmdCode.MY_SHOP_LIBAO_PAGE, buildProto.LibaoPage, player => ({ infos: gifts.rows(player) }));
    kit.page(CmdCode.MY_SHOP_EXCHANGE_PAGE, buildProto.MyShopExchangePageRes, player => ({
      items: shop.rows(player).map(({ id, cost, limit, bought, cannonWingId }) => ({
        id,
        cost: { ...cost, myCount: player.wallet.count(cost.id) },
        remain: limit - bought,
        limit,
        cannonWingId,
      })),
    }));
    kit.page(CmdCode.MY_SHOP_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    kit.options(
      CmdCode.MY_SHOP_OPT,
      {
        request: buildProto.MyShopOptReq,
        reply: buildProto.MyShopOptRes,
        // The first value picks the handler in the table below and the second is its parameter,
        // such as a draw mode or an offer's id.
        read: ({ opt, params }) => [opt, params],
        answer: (opt, award) => ({ opt, award }),
      },
      {
        [Option.SIGN]: calendar.sign,
        [Option.LOTTERY]: kitchen.draw,
        [Option.TASK]: chores.claim,
        [Option.EXCHANGE]: (player, id) => shop.trade(player, id),
        [Option.LOTTERYAWARD]: kitchen.openBoxes,
      },
    );
  },
);

const WINGS = [
  { id: 1, cannonWingId: 'CB05', cost: points(300), awards: [voucherFor('CB05', EVENT_WING_DAYS)], limit: 1 },
  { id: 2, cannonWingId: 'CB07', cost: points(1200), awards: [voucherFor('CB07', EVENT_WING_DAYS)], limit: 1 },
];

const DRAWS_A_BOX = 10;
const POINTS_A_DRAW = 10;
const MOST_AT_ONCE = 100;
const BOX: Award[] = [score(10_000), diamonds(10), brassMissiles(1)];
/**
 * These weights add up to 16.4 and those of PRIZES to 670, so about 2.4 percent of draws bring a
 * super prize. Adding a prize to either list lowers the odds of the others.
 */
const SUPER_PRIZES = [
  { ...goldMissiles(1), weight: 0.4 },
  { ...silverMissiles(1), weight: 2 },
  { ...brassMissiles(1), weight: 8 },
  { ...score(20_000), weight: 6 },
];
const PRIZES = [
  ...[score(3000), diamonds(5), lamps(1)].map(prize => ({ ...prize, weight: 40 })),
  ...[score(1000), score(500), diamonds(2), locks(1), freezes(1)].map(prize => ({ ...prize, weight: 110 })),
];

/** The lottery, whose draws fill a track towards boxes. */
function theKitchen(kit: EventKit) {
  const boxesOf = kit.state(() => ({ opened: 0 }), { key: 'boxes' });
  const lottery = draw(kit, { cost: vouchers(1), pool: [...SUPER_PRIZES, ...PRIZES] });
  const held = (player: Player) => player.wallet.count(props.VOUCHER.id);
  // Vouchers spent stand for draws. This holds as long as a draw costs one voucher and nothing
  // else in the event spends them.
  const draws = (player: Player) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.VOUCHER.id] });
  // Boxes earned but not opened, with the fraction: 37 draws and 2 opened boxes give 3.7 - 2 =
  // 1.7, of which one is ready.
  const filled = (player: Player) => draws(player) / DRAWS_A_BOX - boxesOf(player).opened;
  const ready = (player: Player) => Math.floor(filled(player));

  // Marks the full boxes as opened and returns their contents without giving them. The caller
  // pays, by wallet or by mail.
  function takeBoxes(player: Player): Award[] {
    const count = ready(player);
    boxesOf(player).opened += count;
    return count > 0 ? multiplied(BOX, count) : [];
  }

  /** Full boxes are opened, and the box that is only partly full is worth its part. */
  mailLeftovers(kit, undefined, player => {
    // Full boxes go first, so that filled then returns less than one box. Of 1.7 boxes, one goes
    // out whole and 0.7 is left for partOf.
    const boxes = takeBoxes(player);
    const part = filled(player);
    // Counting the part as opened brings filled down to about zero, so the same draws aren't paid
    // for twice. From then on, opened can hold a fraction.
    boxesOf(player).opened += part;
    return [...boxes, ...partOf(BOX, part)];
  });

  // With 37 draws and 2 boxes opened, currentProgress is 7 and the outer completeTimes is 3, the
  // boxes earned so far. The completeTimes inside completeAward is 1, the boxes still to open.
  kit.page(CmdCode.MY_SHOP_SHOP_PAGE, buildProto.MyShopShopPageRes, player => ({
    superAwards: SUPER_PRIZES,
    normalAwards: PRIZES,
    currentProgress: draws(player) % DRAWS_A_BOX,
    totalProgress: DRAWS_A_BOX,
    completeTimes: Math.floor(draws(player) / DRAWS_A_BOX),
    cost: { ...vouchers(1), myCount: held(player) },
    completeAward: { awards: BOX, completeTimes: ready(player) },
  }));

  return {
    draws,
    isDue: (player: Player) => held(player) > 0 || ready(player) > 0,

    // Drawing everything means 1 to 100 draws: 250 vouchers give 100, and an empty purse still
    // asks for one, which leaves the missing voucher to the lottery. Other modes draw once.
    draw(player: Player, mode: number): Award[] {
      const times = mode === Draw.ALL ? Math.min(MOST_AT_ONCE, Math.max(1, held(player))) : 1;
      const won = lottery.roll(player, times);
      const credit = points(POINTS_A_DRAW * times);
      // The points follow the roll, so a roll that throws credits none. The prizes aren't given
      // here and merely join the result.
      player.wallet.give(credit);
      return merged([...won, credit]);
    },

    openBoxes(player: Player): Award[] {
      if (ready(player) <= 0) throw new Refusal('暂无可开启的宝箱');
      const awards = takeBoxes(player);
      player.wallet.give(...awards);
      return awards;
    },
  };
}

/** Vouchers for the order numbers that the notices tell each day. Returns how many a player can still bring today. */
function orderCounter(kit: EventKit) {
  const { world, occasion } = kit;
  // Keeps the numbers and not just a count, because the list also shows whether a number is
  // brought twice.
  const broughtBy = kit.state((): string[] => [], { key: 'orders', per: 'day' });
  const left = (player: Player) => ORDERS_A_DAY - broughtBy(player).length;

  // Nothing is stored: the notice and the check both work the numbers out anew. They agree only as
  // long as the dice repeat the same sequence for the same label and day.
  function todaysOrders(): string[] {
    const dice = world.company.dice('order numbers', world.today());
    return Array.from({ length: ORDERS_A_DAY }, () => `${dice.integer(10_000_000, 99_999_999)}`);
  }

  kit.when('listNotices', notices => {
    if (!occasion.isOpen()) return;
    const content = `今日订单号：\n${todaysOrders().join('\n')}\n在活动“八爪外卖铺”的“任务兑换”中输入，可兑换配餐券。`;
    notices.push({ theme: '外卖订单号', content });
  });

  const messages = { request: buildProto.MyShopOrderExchangeReq, reply: buildProto.MyShopOrderExchangeRes };
  // The refusals come before the number is recorded, so a wrong or repeated one uses up none of
  // the day's three chances.
  kit.onPlayer(CmdCode.MY_SHOP_ORDER_EXCHANGE, messages, ({ player, request: { orderId }, reply }) => {
    if (left(player) <= 0) throw new Refusal('今日兑换次数已用完');
    if (!todaysOrders().includes(orderId)) throw new Refusal(`订单号无效，今日订单号在${NOTICES_IN_WORDS}里`);
    if (broughtBy(player).includes(orderId)) throw new Refusal('您已兑换过该订单号');
    broughtBy(player).push(orderId);
    const award = [vouchers(world.dice.integer(...ORDER_VOUCHERS))];
    player.wallet.give(...award);
    reply({ award });
  });

  return left;
}
