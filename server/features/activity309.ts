/*
 * Runs a festival event made of five parts: a credit ladder, daily tasks, recharge steps, a lucky
 * draw and a collection of finds. Each part registers its own messages on the shared `kit` and
 * returns a function that tells whether something is due, from which the red dots are made. The
 * parts feed each other through the wallet: tasks give credit, draw tickets and leaves, credit
 * climbs the ladder, tickets pay for draws, and leaves buy boxes with finds. Recharge and finds
 * are instead measured by `tally` over the current occasion.
 */
import { propNameOf } from '@game/common/data/catalogue';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Activity } from '../calendar/Occasion';
import { dateOf } from '../calendar/days';
import { rulesOf } from '../core/markup';
import { merged } from '../families/awards';
import { claims, STATE_FROM_0 } from '../families/claims';
import { cardLadder } from '../families/creditLadder';
import { byWorth } from '../families/Drops';
import { event, type EventKit } from '../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../families/goods';
import { tasks } from '../families/tasks';
import { Refusal } from '../feature';
import { VETERAN } from '../scenarios/Scenario';
import { costing } from './ticketMall';

const { LEAF, CREDIT, TICKET, OFFER, MOONCAKE, LANTERN, OSMANTHUS, POMELO, FIREWORK, BALLOON, DRUM, FLOWERS } = props;
/**
 * Each of these takes a count and makes an award of that prop, as in `credit(300)`.
 */
const [leaves, credit, tickets] = [LEAF, CREDIT, TICKET].map(({ id }) => amountOf(id));

/**
 * The rule text and the ladder both use this number, so they can't disagree.
 */
const CREDIT_A_LEVEL = 100;
/** In these months it wears the festivals' own look, and a newer one for the rest of the year. */
const FESTIVE_MONTHS = [9, 10];

const RULE = rulesOf(
  `完成每日任务可获得双节积分，每${CREDIT_A_LEVEL}积分提升1级，每级都有奖励。`,
  '购买豪华版积分卡可立即获得积分，并解锁全部已达成等级的豪华奖励。',
  '每日可免费抽奖1次，之后每次消耗抽奖券；抽奖券来自每日任务与积分奖励。',
  '活动期间累计充值达到指定金额，可领取对应的充值奖励。',
  '活动结束后积分等级重置，请及时领取奖励。',
);

const isNewEdition = (activity: Activity, player: Player) => {
  // The look depends on the first day of the player's run and not on today, so it doesn't change
  // halfway through a run that crosses into another month. Without a run it counts as the festive
  // edition.
  const run = activity.runOf(player);
  return run !== undefined && !FESTIVE_MONTHS.includes(dateOf(run.firstDay).month);
};

/** The double festival, of mid-autumn and the national day. */
export const activity309 = event(
  {
    type: 309,
    name: '双节狂欢',
    runs: 'headline',
    side: 'left',
    // The festive look is signalled by an empty string rather than by `isNew: false`.
    extroinfo: (player, activity) => (isNewEdition(activity, player) ? { isNew: true } : ''),
    scenario: { date: '2030-10-01', arrange: prepare },
  },
  kit => {
    // The keys are the names under which the red points are reported. Their order matters too, as
    // the home page takes the flags apart by position.
    const parts = {
      DaKuangHuanPointsAward: creditTrack(kit),
      DaKuangHuanTask: dailyTasks(kit),
      DaKuangHuanCharge: recharge(kit),
      DaKuangHuanLuckyDraw: luckyDraw(kit),
      DaKuangHuanSignIn: festivals(kit),
    };
    const flagsOf = kit.dots(Object.values(parts));
    kit.when('redPoints', (points, player) => {
      // Outside the occasion the points are left as they were, with no keys added.
      if (!kit.occasion.isOpen(player)) return;
      for (const [key, isDue] of Object.entries(parts)) points[key] = isDue(player);
    });

    kit.page(CmdCode.DKH_ACT_PAGE_INFO, buildProto.DkhHomePageResp, player => {
      // Must follow the order of `parts`. A part inserted in the middle there would shift every
      // later flag here.
      const [rpPoints, rpTask, rpCharge, rpDraw, rpSign] = flagsOf(player).map(Boolean);
      // Rounded up, so 61 seconds show as 2 minutes, and 0 appears only when no time is left.
      const actLeftMins = Math.ceil(kit.occasion.secondsLeft(player) / 60);
      return { actLeftMins, playRule: RULE, rpPoints, rpTask, rpCharge, rpDraw, rpSign };
    });

    kit.scenario('309new', {
      ...VETERAN,
      about: 'The double festival in its newer look',
      activities: [309],
      date: '2030-12-02',
      arrange: prepare,
    });
  },
);

/** For the scenarios: a bit of everything to claim. */
function prepare({ wallet }: Player): void {
  // The credit is worth 12 levels with 40 left over. The 40 leaves pay for one box of each kind,
  // 12 + 20 = 32. The two finds come from different festivals.
  wallet.give(leaves(40), credit(1240), tickets(12), ...[MOONCAKE, DRUM].map(oneOf));
}

function oneOf({ id }: { id: number }): Award {
  return { id, count: 1 };
}

const CARD = { cid: 'DJ_30900', name: '豪华版积分卡', ...costing(30), awards: [credit(300)] };

/**
 * Every tenth level gives a missile, and the others cycle through five awards by remainder. Level
 * 7 gives `score(2000)`, as 7 % 5 is 2, and level 5 starts the cycle again with a ticket.
 */
const freeAt = (level: number) => [
  level % 10 ? [tickets(1), leaves(5), score(2000), leaves(3), diamonds(5)][level % 5] : brassMissiles(1),
];
/**
 * Two awards a level. The missiles are listed for levels 10, 20 and 30, at indexes 0 to 2, so a
 * longer ladder needs more entries there. The second award cycles by three: level 7 gives ten
 * leaves, as 7 % 3 is 1.
 */
const paidAt = (level: number) => [
  level % 10 ? score(10_000) : [silverMissiles(2), goldMissiles(1), goldMissiles(3)][level / 10 - 1],
  [tickets(2), leaves(10), diamonds(10)][level % 3],
];

/** Each part tells whether it has something for a player to take. */
function creditTrack(kit: EventKit) {
  const track = cardLadder(kit, { creditId: CREDIT.id, creditPerLevel: CREDIT_A_LEVEL, card: CARD, freeAt, paidAt });
  kit.page(CmdCode.DKH_POINTS_AWARD_PAGE_INFO, buildProto.DkhPointsAwardPageResp, track.page);
  const messages = { request: buildProto.DkhPointsAwardGetAwardReq, reply: buildProto.DkhPointsAwardGetAwardResp };
  kit.onPlayer(CmdCode.DKH_POINTS_AWARD_GET_AWARD, messages, ({ player, request, reply }) =>
    reply(track.claim(player, request)),
  );
  kit.page(CmdCode.DKH_POINTS_AWARD_GET_ALL_AWARD, buildProto.DkhPointsAwardGetAllAwardResp, player => ({
    awards: track.claimAll(player),
  }));
  // The default of 450 credit is four and a half levels, which leaves the bar partly filled.
  kit.cue(
    'earn festival credit',
    (player, count = 450) => {
      // The credit goes straight to the wallet, so the backpack is pushed for the client to
      // notice.
      player.wallet.give(credit(count));
      player.pushBackpack();
    },
    'how much',
  );
  return track.isDue;
}

/**
 * Sent in place of a task's id to claim whatever is ready at once.
 */
const ALL_TASKS = -1;

function dailyTasks(kit: EventKit) {
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [credit(40), tickets(1)] },
      { name: '开炮300次', measure: 'shots', need: 300, awards: [credit(50), leaves(3)] },
      { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [credit(60), leaves(4), tickets(1)] },
      { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [credit(70), leaves(5)] },
      { name: '捕获150条鱼', measure: 'catches', need: 150, awards: [credit(80), tickets(1), score(3000)] },
      { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [credit(100), tickets(2), leaves(8)] },
    ],
  });
  // The client reads the task's name from `taskName`, so it is copied there.
  kit.page(CmdCode.DKH_DAILY_TASK_PAGE_INFO, buildProto.DkhTaskPageResp, player => ({
    taskList: chores.rows(player).map(row => ({ ...row, taskName: row.name })),
  }));
  const messages = { request: buildProto.DkhTaskAwardReq, reply: buildProto.DkhTaskAwardResp };
  kit.onPlayer(CmdCode.DKH_DAILY_TASK_AWARD, messages, ({ player, request: { taskId }, reply }) =>
    reply({ taskId, awards: taskId === ALL_TASKS ? chores.claimAll(player) : chores.claim(player, taskId) }),
  );
  return chores.isDue;
}

/**
 * Prices in ascending order, each with its awards. The price doubles as the step's id and as the
 * total to reach.
 */
const CHARGES: [price: number, ...awards: Award[]][] = [
  [6, leaves(10), score(10_000), tickets(1)],
  [30, leaves(20), score(50_000), tickets(3)],
  [98, leaves(40), score(150_000), silverMissiles(1)],
  [198, tickets(10), score(300_000), silverMissiles(3)],
  [328, tickets(15), score(500_000), goldMissiles(2)],
  [648, tickets(30), score(1_000_000), goldMissiles(5)],
];

/** What the special offer holds: at least `min`, and perhaps none of what is not certain. */
const OFFER_CONTENTS = [
  { award: silverMissiles, min: 15, max: 18, isCertain: true },
  { award: diamonds, min: 200, max: 300, isCertain: true },
  { award: goldMissiles, min: 1, max: 2, isCertain: false },
];
/**
 * Rolled separately for each content that isn't certain.
 */
const UNCERTAIN_CHANCE = 0.5;

function recharge(kit: EventKit) {
  const { tally, mall, dice } = kit.world;
  // Counts the money spent during this occasion, so a new run starts from zero.
  const charged = (player: Player) => tally.count(player, kit.occasion, 'money');
  // The goals are cumulative and don't use up the total: a charge of 100 meets the steps of 6, 30
  // and 98 together.
  const steps = claims(kit, {
    key: 'charges',
    goals: CHARGES.map(([price, ...awards]) => ({ id: price, need: price, awards })),
    progress: charged,
  });
  const cid = 'DJ_30901';
  // The pack itself holds the certain contents at their minimum, 15 silver missiles and 200
  // diamonds. Whatever goes beyond that is rolled in the `buying` listener below. It can be bought
  // once per occasion.
  kit.offer({
    cid,
    name: OFFER.fullname,
    ...costing(30),
    awards: OFFER_CONTENTS.filter(({ isCertain }) => isCertain).map(({ award, min }) => award(min)),
    limit: { times: 1, per: kit.occasion },
    check({ record }) {
      if (record.vip === 0) throw new Refusal('成为VIP玩家后才能购买');
    },
  });
  // The listener hears of other packs as well, hence the test of `cid`. It adds to the purchase by
  // pushing onto the `awards` it is handed.
  kit.when('buying', (_, { pack, awards }) => {
    if (pack.cid !== cid) return;
    for (const { award, min, max, isCertain } of OFFER_CONTENTS) {
      // Certain contents are already in the pack at `min`, so just the difference is rolled: 0 to
      // 3 silver missiles on top of 15. Uncertain ones aren't in the pack, so their full count is
      // rolled, 1 or 2 gold missiles.
      const extra = dice.integer(isCertain ? 0 : min, isCertain ? max - min : max);
      // A certain content that rolled 0 adds no empty award, and the chance is rolled for the
      // uncertain ones alone.
      if (extra > 0 && (isCertain || dice.chance(UNCERTAIN_CHANCE))) awards.push(award(extra));
    }
  });

  kit.page(CmdCode.DKH_CUMULATIVE_RECHARGE_PAGE_INFO, buildProto.DkhChargePageResp, player => ({
    teHuiPropId: OFFER.id,
    teHuiStatus: mall.bought(player, cid) > 0,
    teHuiPropCode: cid,
    teHuiAwardList: OFFER_CONTENTS.map(({ award, min, max, isCertain }) => ({
      propId: award(1).id,
      minCount: min,
      maxCount: max,
      probable: Number(!isCertain),
    })),
    totalCharge: charged(player),
    chargeList: steps.rows(player).map(({ id, status, awards }) => ({ price: id, status, awards })),
  }));
  const messages = { request: buildProto.DkhChargeAwardReq, reply: buildProto.DkhChargeAwardResp };
  kit.onPlayer(CmdCode.DKH_DAILY_CHARGE_AWARD, messages, ({ player, request, reply }) => {
    // The request names the step by its price, which is the goal's id.
    steps.claim(player, request.price);
    reply({});
  });
  return steps.isDue;
}

/**
 * The weights add up to 200, so a weight of 1 is a chance of 0.5%. Beans are listed twice, as a
 * rare large prize and a common small one.
 */
const PRIZES = [
  { id: goldMissiles(1).id, min: 1, max: 1, weight: 1 },
  { id: silverMissiles(1).id, min: 1, max: 2, weight: 5 },
  { id: score(1).id, min: 10_000, max: 50_000, weight: 4 },
  { id: brassMissiles(1).id, min: 1, max: 1, weight: 12 },
  { id: diamonds(1).id, min: 3, max: 10, weight: 25 },
  { id: LEAF.id, min: 2, max: 8, weight: 30 },
  { id: score(1).id, min: 1000, max: 3000, weight: 40 },
  { id: lamps(1).id, min: 1, max: 2, weight: 25 },
  { id: locks(1).id, min: 1, max: 3, weight: 29 },
  { id: freezes(1).id, min: 1, max: 3, weight: 29 },
];
const TICKETS_A_DRAW = 1;
const FREE_DRAWS_A_DAY = 1;
/**
 * The numbers of draws that a request may ask for.
 */
const DRAWS = [1, 5];
const DrawStatus = { DONE: 0, TOO_FEW: 1 };

/**
 * Works the chances out from the weights, so the text follows any change to the prizes. The small
 * bean prize shows 100 * 40 / 200 = 20.0%.
 */
function chancesText(): string {
  const total = PRIZES.reduce((sum, { weight }) => sum + weight, 0);
  const counts = ({ min, max }: { min: number; max: number }) => (min === max ? min : `${min}-${max}`);
  return PRIZES.map(
    prize => `${propNameOf(prize.id)}x${counts(prize)}：${((100 * prize.weight) / total).toFixed(1)}%`,
  ).join('\n');
}

function luckyDraw(kit: EventKit) {
  const { dice } = kit.world;
  // Kept per day, so the free draw comes back without any reset here.
  const todayOf = kit.state(() => ({ freeDraws: 0 }), { key: 'draws', per: 'day' });
  const freeLeft = (player: Player) => FREE_DRAWS_A_DAY - todayOf(player).freeDraws;
  const paidLeft = ({ wallet }: Player) => Math.floor(wallet.count(TICKET.id) / TICKETS_A_DRAW);

  // Expects that the caller has checked free and paid draws against `times`. Free draws are used
  // up first: five draws with one still free cost four tickets.
  function draw(player: Player, times: number): Award[] {
    const free = Math.min(times, freeLeft(player));
    player.wallet.take(tickets((times - free) * TICKETS_A_DRAW));
    todayOf(player).freeDraws += free;
    // Prizes are picked independently, so one can come up several times. Its count is rolled
    // separately for each win.
    const won = Array.from({ length: times }, () => dice.weighted(PRIZES));
    const awards = merged(won.map(({ id, min, max }) => ({ id, count: dice.integer(min, max) })));
    player.wallet.give(...awards);
    return awards;
  }

  kit.page(CmdCode.DKH_LUCK_DRAW_PAGE_INFO, buildProto.DkhLuckyDrawPageResp, player => ({
    leftDrawTimes: paidLeft(player),
    freeDrawCount: freeLeft(player),
    oneTimesCost: TICKETS_A_DRAW,
    prizeList: PRIZES.map(({ id, min, max }) => ({ itemId: id, minCount: min, maxCount: max })),
    propDesc: chancesText(),
  }));
  const messages = { request: buildProto.DkhLuckyDrawDoDrawReq, reply: buildProto.DkhLuckyDrawDoDrawResp };
  kit.onPlayer(CmdCode.DKH_LUCK_DRAW_DO_DRAW, messages, ({ player, request: { drawTimes }, reply }) => {
    // Without this, a negative or fractional number could reach the payment in `draw`.
    if (!DRAWS.includes(drawTimes)) throw new Refusal('请求数据有误');
    // Free and paid draws count together. Too few is an ordinary answer with a status and no
    // awards, not a refusal, and takes nothing.
    const canDraw = freeLeft(player) + paidLeft(player) >= drawTimes;
    const awards = canDraw ? draw(player, drawTimes) : [];
    // Built after the draw, so the remaining counts already reflect it.
    reply({
      statusCode: canDraw ? DrawStatus.DONE : DrawStatus.TOO_FEW,
      leftDrawTimes: paidLeft(player),
      leftFreeDrawTimes: freeLeft(player),
      awards: awards.map(({ id, count }) => ({ itemId: id, itemCount: count })),
    });
  });
  return (player: Player) => freeLeft(player) + paidLeft(player) > 0;
}

const FESTIVAL_RULE = rulesOf(
  '捕鱼、完成每日任务可获得枫叶，捕鱼时还可能发现中秋与国庆的藏品。',
  '枫叶可兑换礼盒：“灯彩流金”必得1件中秋藏品，“山河壮丽”必得1件国庆藏品，优先开出尚未收集的。',
  '每收集到1种藏品，可领取1份奖励；集齐一个节日的4种藏品，可领取该节日的大奖。',
  '集齐两个节日的全部藏品，可领取双节大奖。',
);

interface Collection {
  /** As the client numbers the festivals. */
  id: number;
  /**
   * What has to be found, with the awards for having found all of it below.
   */
  finds: readonly { id: number }[];
  awards: readonly Award[];
}

const MID_AUTUMN: Collection = {
  id: 0,
  finds: [MOONCAKE, LANTERN, OSMANTHUS, POMELO],
  awards: [score(20_000), tickets(3), silverMissiles(1)],
};
const NATIONAL_DAY: Collection = {
  id: 1,
  finds: [FIREWORK, BALLOON, DRUM, FLOWERS],
  awards: [score(20_000), diamonds(30), silverMissiles(1)],
};
/**
 * Mid-autumn must come first. The sign-in page cuts the rows in two after its four finds, and the
 * prices of the finds go by their place in this list.
 */
const ALL_FINDS = [...MID_AUTUMN.finds, ...NATIONAL_DAY.finds];
/**
 * Needs all eight finds. Its id of -1 is what a claim for the grand prize has to carry.
 */
const BOTH: Collection = { id: -1, finds: ALL_FINDS, awards: [score(50_000), goldMissiles(1), tickets(5)] };
/** In beans, from one find of a festival to the next. */
const FIND_PRICES = [2000, 3000, 4000, 5000];

/** By the number that the client gives the box. */
const BOXES: Partial<Record<number, { cost: number; festival: Collection; treats: Award[] }>> = {
  1: { cost: 12, festival: MID_AUTUMN, treats: [score(3000), diamonds(5), locks(3)] },
  2: { cost: 20, festival: NATIONAL_DAY, treats: [score(8000), tickets(2), brassMissiles(1)] },
};
/**
 * These go out as the reply's `resCode`, so a failed exchange is an answer and not a refusal.
 */
const BoxResult = { DONE: 0, TOO_FEW_LEAVES: 1, NO_SUCH_BOX: 2 };

/** The finds of two festivals, and the boxes that leaves buy. */
function festivals(kit: EventKit) {
  const { tally, dice } = kit.world;
  // Asks whether the find was gained during this occasion, not whether the player still holds it.
  // One that he has since parted with still counts, and one from an earlier run doesn't.
  const hasFound = (player: Player, { id }: { id: number }) =>
    tally.count(player, kit.occasion, 'gained', { kinds: [id] }) > 0;
  // The price index starts over with the second festival: the pomelo at index 3 earns 5000, and
  // the firework at index 4 earns 2000 again.
  const finds = claims(kit, {
    key: 'finds',
    goals: ALL_FINDS.map(({ id }, index) => ({
      id,
      need: 1,
      awards: [score(FIND_PRICES[index % FIND_PRICES.length])],
    })),
    // Either 0 or 1 against a need of 1, so duplicates make no difference.
    progress: (player, find) => Number(hasFound(player, find)),
  });
  // Each goal keeps its collection's fields, which is how `progress` gets at the `finds`. The
  // needs come out as 4, 4 and 8.
  const finals = claims(kit, {
    key: 'finals',
    goals: [MID_AUTUMN, NATIONAL_DAY, BOTH].map(collection => ({ ...collection, need: collection.finds.length })),
    // Counts different finds, so three mooncakes are still one step.
    progress: (player, collection) => collection.finds.filter(find => hasFound(player, find)).length,
  });
  // Leaves and finds drop independently of each other, the finds with the smaller chance.
  kit.drop({ chance: byWorth(0.002), awards: [leaves(1)] });
  kit.drop({ chance: byWorth(0.0006), awards: ALL_FINDS.map(oneOf) });

  // Claims count their states from 1, while the client expects them from 0.
  const rewardOf = ({ status, awards }: { status: 1 | 2 | 3; awards: readonly Award[] }) => ({
    receiveAwardStatus: STATE_FROM_0[status],
    awards,
  });
  // Enough leaves for the cheapest box, which is 12 at present. Then the red dot stays on until
  // they are spent.
  const canOpen = ({ wallet }: Player) =>
    wallet.count(LEAF.id) >= Math.min(...Object.values(BOXES).map(it => it!.cost));

  kit.page(CmdCode.DKH_SIGN_IN_PAGE_INFO, buildProto.DkhSignInPageResp, player => {
    // The rows come in the order of the goals above, which this relies on.
    const [midAutumn, nationalDay, both] = finals.rows(player).map(rewardOf);
    const rows = finds.rows(player).map(row => ({
      itemId: row.id,
      count: player.wallet.count(row.id),
      rewardAndReceiveStatus: rewardOf(row),
    }));
    return {
      rules: FESTIVAL_RULE,
      dcljNeedCount: BOXES[1]?.cost,
      shzlNeedCount: BOXES[2]?.cost,
      currentMapleLeaves: player.wallet.count(LEAF.id),
      finalRewardAndReceiveStatus: both,
      midAutumnFinalRewardAndReceiveStatus: midAutumn,
      nationalDayFinalRewardAndReceiveStatus: nationalDay,
      midAutumnPropRewardAndReceiveStatus: rows.slice(0, MID_AUTUMN.finds.length),
      nationalDayPropRewardAndReceiveStatus: rows.slice(MID_AUTUMN.finds.length),
    };
  });

  const claim = { request: buildProto.DkhSignInReceiveAwardReq, reply: buildProto.DkhSignInReceiveAwardResp };
  // `optId` is the prop id of the find. The request is echoed so that the client can tell which
  // reward was answered.
  kit.onPlayer(CmdCode.DKH_SIGN_IN_GET_PROP_REWARD, claim, ({ player, request, reply }) =>
    reply({ ...request, awards: finds.claim(player, request.optId) }),
  );
  // Both commands share one handler, as `moduleId` alone picks the goal: 0 or 1 for a festival and
  // -1 for both.
  for (const command of [CmdCode.DKH_SIGN_IN_GET_FESTIVAL_FINAL_REWARD, CmdCode.DKH_SIGN_IN_GET_FINAL_REWARD])
    kit.onPlayer(command, claim, ({ player, request, reply }) =>
      reply({ ...request, awards: finals.claim(player, request.moduleId) }),
    );

  // Both failures return before anything is rolled or taken.
  function open(player: Player, type: number): { resCode: number; awards?: Award[] } {
    const box = BOXES[type];
    if (!box) return { resCode: BoxResult.NO_SUCH_BOX };
    if (player.wallet.count(LEAF.id) < box.cost) return { resCode: BoxResult.TOO_FEW_LEAVES };
    // Has to be worked out before the awards are given, since giving a find makes it count as
    // found. With three of four collected, the fourth is certain. A duplicate can come only once
    // the festival is complete.
    const missing = box.festival.finds.filter(find => !hasFound(player, find));
    // One find and one treat from each box.
    const awards = [oneOf(dice.pick(missing.length > 0 ? missing : box.festival.finds)), dice.pick(box.treats)];
    player.wallet.take(leaves(box.cost));
    player.wallet.give(...awards);
    return { resCode: BoxResult.DONE, awards };
  }
  const exchange = { request: buildProto.DkhSignInExchangeGiftReq, reply: buildProto.DkhSignInExchangeGiftResp };
  kit.onPlayer(CmdCode.DKH_SIGN_IN_EXCHANGE_GIFT, exchange, ({ player, request, reply }) =>
    reply(open(player, request.giftType)),
  );

  // Giving the props is enough to complete the collections, because progress is read from what was
  // gained.
  kit.cue('find everything of both festivals', player => {
    player.wallet.give(...ALL_FINDS.map(oneOf));
    player.pushBackpack();
  });
  // A dot for a find's reward, a festival's final prize or a box that can be paid for.
  return (player: Player) => finds.isDue(player) || finals.isDue(player) || canOpen(player);
}
