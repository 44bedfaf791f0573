/*
 * Sets up a lantern festival in which ingredients from chests, riddles and drops are cooked into
 * balls, and balls into gifts. Cooking adds to one points tally, which drives a task of the daily
 * pot, the unlocking and buying of prizes, and two ranking boards. Separate parts handle chest,
 * lanterns, kitchen, pot, spending rewards and market; each registers its own pages and returns
 * its actions and an isDue check. A single request handler picks the action by operation number,
 * while the main page gathers the isDue checks into hint flags.
 */
import { ChestState, CostState, Operation } from '@game/common/data/activity342';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { HOUR_MS } from '@game/common/days';
import { props } from '@game/common/props/activity342';
import { buildProto, CmdCode, type Draft, type XiLeHuiOptResp } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName, multiplied } from '../../families/awards';
import { chances } from '../../families/chances';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, lamps, silverMissiles } from '../../families/goods';
import { goodsFor, mailLeftovers } from '../../families/leftovers';
import { type Prices, pricesFor } from '../../families/prices';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';
import { hangLanterns } from './activity342/lanterns';

/**
 * Names and props are paired by position here and in the next list, so reordering one side alone
 * would hand out the wrong goods.
 */
const [sesame, peanuts, beans, hawthorns, tea] = [
  props.SESAME,
  props.PEANUT,
  props.BEANS,
  props.HAWTHORN,
  props.TEA,
].map(({ id }) => amountOf(id));
const [gifts, greenKeys, redKeys, goldKeys] = [props.GIFT, props.GREEN_KEY, props.RED_KEY, props.GOLD_KEY].map(
  ({ id }) => amountOf(id),
);

/**
 * Built per player because the line about spending is worded by his prices. It also reads
 * PRICE_LIST, which is declared near the end, so it can be called only after the module has
 * loaded.
 */
const ruleFor = ({ spending }: Prices) =>
  [
    '1. 元宵宝箱每4小时可领取一次，猜灯谜、捕鱼也可获得汤圆食材。',
    '2. 每日有8盏灯笼，前3盏已点亮，其余每10分钟点亮一盏。答错后可用绿钻再答一次。',
    '3. 1份食材可制作1个汤圆，五种汤圆各1个可制作1个元宵礼盒，制作可获得积分。',
    '4. 完成任务可暴击福罐，暴击后可用点券买下其中的全部幸运豆。每日限买一次，买下后当日不能再暴击。福罐每日0点复原，未买下的幸运豆不保留。',
    spending('5. 活动期间累计消耗点券可领取宝箱，每充值30元可开启1个福盒，福盒中有莲花钥匙或幸运豆。'),
    `6. 积分可兑换奖励：${PRICE_LIST}。日榜奖励每日0点、总榜奖励在活动结束后通过邮件发放。`,
  ].join('<br/>');

const POINTS = 'activity342.points';

/** The lantern festival. */
export const activity342 = event(
  {
    type: 342,
    name: '元宵喜乐会',
    runs: 'headline',
    side: 'left',
    greets: true,
    overText: '该活动已结束!',
    scenario: {
      props: [sesame(7), peanuts(5), beans(4), hawthorns(3), tea(3), greenKeys(3), redKeys(1), gifts(4), diamonds(500)],
    },
  },
  kit => {
    const chest = openChest(kit);
    const lanterns = hangLanterns(kit);
    const kitchen = openKitchen(kit);
    const pot = fillPot(kit);
    const thanks = giveThanks(kit);
    const market = openMarket(kit);

    kit.drop(
      { chance: byWorth(0.003), awards: [sesame(1), peanuts(1), beans(1), hawthorns(1), tea(1)] },
      { chance: byWorth(0.0003), awards: [greenKeys(1)] },
    );

    // The amounts are chosen to fit the tables below: 30 in money is the price of one box, 680
    // tickets reach the chests at 60, 300 and 680, and 1000 points unlock the first three prizes.
    kit.cue('earn a box, three chests and 1000 points', player => {
      const { tally } = kit.world;
      tally.add(player, 'money', BOX_PRICE);
      // The kind is needed, since the spending chests count only what was spent in tickets.
      tally.add(player, 'spent', 680, { kind: PropId.TICKET });
      tally.add(player, POINTS, 1000);
    });

    const flagsOf = kit.dots([chest.isDue, lanterns.isDue, kitchen.isDue, pot.isDue, thanks.isDue, market.isDue]);
    kit.page(CmdCode.XI_LE_HUI_MAIN_PAGE, buildProto.XiLeHuiMainPage, player => ({
      actTime: kit.occasion.timeText(player),
      playRule: ruleFor(pricesFor(kit.world, player)),
      rpList: flagsOf(player).map(Boolean),
    }));

    // All actions share one shape with two numbers, whose meaning depends on the action: make
    // takes a recipe and a count, crit a task, and openBox ignores both.
    const operations: Record<number, (player: Player, first: number, second: number) => Draft<XiLeHuiOptResp>> = {
      [Operation.CLAIM_CHEST]: chest.claim,
      [Operation.ANSWER]: lanterns.answer,
      [Operation.MAKE]: kitchen.make,
      [Operation.CRIT]: pot.crit,
      [Operation.BUY_POT]: pot.buy,
      [Operation.CLAIM_SPENDING]: thanks.claimChest,
      [Operation.OPEN_BOX]: thanks.openBox,
      [Operation.EXCHANGE]: market.trade,
      [Operation.BUY_TRY]: lanterns.buyTry,
    };
    kit.onPlayer(
      CmdCode.XI_LE_HUI_OPT,
      { request: buildProto.XiLeHuiOptReq, reply: buildProto.XiLeHuiOptResp },
      ({ player, request: { optType, optV1, optV2 }, reply }) => {
        if (!(optType in operations)) throw new Refusal(Refusal.INVALID);
        // optType is written last, so the reply names the operation even when the action returns
        // an empty object, as crit does.
        reply({ ...operations[optType](player, optV1, optV2), optType });
      },
    );
  },
);

const CHEST_REST_MS = 4 * HOUR_MS;
/** The chests in the order in which they come. */
const CHESTS = [
  [score(2000), sesame(2), peanuts(1), beans(1)],
  [score(2000), hawthorns(2), tea(1), sesame(1)],
  [score(2000), beans(2), tea(2), diamonds(3)],
];

function openChest(kit: EventKit) {
  const { clock } = kit.world;
  // nextAt starts at 0, a moment long past, so the first chest is due at once.
  const visitsOf = kit.state(() => ({ claimed: 0, nextAt: 0 }), { key: 'chest' });
  // The chests repeat in a circle: after three claims, 3 % 3 is 0 and the first one comes again.
  const awardsOf = (player: Player) => CHESTS[visitsOf(player).claimed % CHESTS.length];
  const isDue = (player: Player) => clock.now() >= visitsOf(player).nextAt;

  /** The seconds until the next chest, or 0 after the last one. */
  function secondsToNext(player: Player): number {
    const { nextAt } = visitsOf(player);
    // Rounding up keeps the countdown at 1 until the time has really come. A 0 doesn't prove that
    // a chest is ready, because it also stands for a next chest that would fall after the end; the
    // status field tells the two apart.
    return kit.occasion.goesOnAt(nextAt, player) ? Math.max(0, Math.ceil((nextAt - clock.now()) / 1000)) : 0;
  }

  kit.page(CmdCode.XI_LE_HUI_SIAN_PAGE, buildProto.XiLeHuiQianDaoPage, player => ({
    awards: awardsOf(player),
    leftSeconds: secondsToNext(player),
    status: isDue(player) ? ChestState.CAN_SIGN : ChestState.ALREADY_SIGN,
  }));

  function claim(player: Player) {
    if (!isDue(player)) throw new Refusal(Refusal.NOT_DUE);
    // Must be read before the counter moves, or the player would get the chest after the one he
    // was shown.
    const awards = awardsOf(player);
    const visits = visitsOf(player);
    visits.claimed++;
    // The rest counts from the claim, not from the moment the chest became due. A chest due at
    // 12:00 and claimed at 13:00 puts the next one at 17:00.
    visits.nextAt = clock.now() + CHEST_REST_MS;
    player.wallet.give(...awards);
    return { awards };
  }
  return { isDue, claim };
}

const BALLS = [
  { makes: props.SESAME_BALL, from: [props.SESAME], points: 10 },
  { makes: props.PEANUT_BALL, from: [props.PEANUT], points: 10 },
  { makes: props.BEAN_BALL, from: [props.BEANS], points: 10 },
  { makes: props.HAWTHORN_BALL, from: [props.HAWTHORN], points: 10 },
  { makes: props.TEA_BALL, from: [props.TEA], points: 10 },
];
/** The recipes. Each takes one of everything in `from`. */
const RECIPES = [...BALLS, { makes: props.GIFT, from: BALLS.map(({ makes }) => makes), points: 50 }];
const MOST_AT_ONCE = 999;

function openKitchen(kit: EventKit) {
  // The scarcest ingredient sets the number. With 3, 2, 5, 1 and 4 balls only one gift can be
  // made, and a missing ingredient gives 0.
  const mostOf = ({ wallet }: Player, { from }: (typeof RECIPES)[number]) =>
    Math.min(MOST_AT_ONCE, ...from.map(({ id }) => wallet.count(id)));

  kit.page(CmdCode.XI_LE_HUI_LI_HE_PAGE, buildProto.XiLeHuiLiHePage, player => ({
    makeList: RECIPES.map(recipe => ({
      makeId: recipe.makes.id,
      myCount: player.wallet.count(recipe.makes.id),
      rankPoint: recipe.points,
      maxMakeCount: mostOf(player, recipe),
      props: recipe.from.map(({ id }) => ({ id, myCount: player.wallet.count(id) })),
    })),
    playRule: ruleFor(pricesFor(kit.world, player)),
  }));

  function make(player: Player, makeId: number, chosen: number) {
    // The id of the product names the recipe, so no two recipes may make the same prop.
    const recipe = RECIPES.find(({ makes }) => makes.id === makeId);
    if (!recipe) throw new Refusal(Refusal.INVALID);
    // The gift has only one button, which makes as many as possible.
    const count = recipe.makes === props.GIFT && chosen === 0 ? mostOf(player, recipe) : chosen;
    const awards = multiplied({ id: makeId, count: 1 }, count);
    // Takes the same count of every ingredient before giving the product. Three gifts cost three
    // of each of the five balls.
    player.wallet.take(...recipe.from.map(({ id }) => ({ id, count })));
    player.wallet.give(...awards);
    // Points come at both stages. A gift cooked from raw ingredients earns 5 × 10 for its balls
    // and 50 for itself, 100 in all.
    kit.world.tally.add(player, POINTS, recipe.points * count);
    return { awards };
  }
  return { make, isDue: (player: Player) => RECIPES.some(recipe => mostOf(player, recipe) > 0) };
}

/**
 * The pot starts at 20,000 beans; the price stays at 30 however far it grows.
 */
const POT = { cid: 'pot', base: 20_000, price: 30 };
/** By how much a task lets the pot grow, in tenths. */
const CRIT = [5, 8] as const;

/** A pot of beans that grows with each task, until it is bought. */
function fillPot(kit: EventKit) {
  // The multiple is kept in whole tenths, so that adding to it stays exact. Pot and tasks both run
  // per day and therefore start afresh together.
  const potOf = kit.state(() => ({ tenths: 10, isBought: false }), { key: 'pot', per: 'day' });
  // The awards are empty on purpose: claiming one of these tasks pays by making the pot grow, in
  // crit.
  const chores = tasks(kit, {
    key: 'crits',
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [] },
      { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [] },
      { name: '开炮500次', measure: 'shots', need: 500, awards: [] },
      { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [] },
      { name: '制作汤圆与礼盒得60积分', measure: POINTS, need: 60, awards: [], roomId: IN_THE_EVENT },
    ],
  });
  // Two tasks that bring 5 and 8 tenths lift the pot from 10 to 23, worth 20,000 × 23 / 10 =
  // 46,000 beans.
  const worthOf = (player: Player) => (POT.base * potOf(player).tenths) / 10;
  // No flag of its own is stored: a claimed task is the proof that the pot has grown.
  const wasCrit = (player: Player) => chores.rows(player).some(({ status }) => status === ClaimStatus.CLAIMED);

  kit.page(CmdCode.XI_LE_HUI_BAO_JI_PAGE, buildProto.XiLeHuiBaoJiPage, player => {
    const list = chores.rows(player);
    return {
      buyStatus: Number(potOf(player).isBought),
      baseScore: POT.base,
      nowTotalScore: worthOf(player),
      nowMultiple: potOf(player).tenths / 10,
      maxMultiple: 1 + (list.length * CRIT[1]) / 10,
      ticketPrice: POT.price,
      taskList: list,
    };
  });

  // Guards both growing and buying, so a purchase settles the pot for the rest of the day.
  const checkOpen = (player: Player) => {
    if (potOf(player).isBought) throw new Refusal('今日福罐已购买');
  };

  function crit(player: Player, taskId: number) {
    checkOpen(player);
    // Comes before the growth, so that a claim that throws leaves the pot as it was.
    chores.claim(player, taskId);
    potOf(player).tenths += kit.world.dice.integer(...CRIT);
    return {};
  }

  function buy(player: Player) {
    checkOpen(player);
    if (!wasCrit(player)) throw new Refusal('请先暴击一次');
    const awards = kit.world.mall.sellFilled(player, POT, [score(worthOf(player))]);
    // Set only after the sale has gone through; if the sale throws, the pot stays open and can
    // still grow.
    potOf(player).isBought = true;
    return { awards };
  }
  // The hint points to a task that can be claimed. A grown pot that is merely unbought doesn't
  // raise it.
  return { crit, buy, isDue: (player: Player) => !potOf(player).isBought && chores.isDue(player) };
}

/**
 * The id is the number of tickets needed, copied into need. Changing a threshold therefore also
 * changes the id by which the chest is claimed.
 */
const SPENDING_CHESTS = [
  { id: 60, awards: [greenKeys(2)] },
  { id: 300, awards: [redKeys(2)] },
  { id: 680, awards: [redKeys(4)] },
  { id: 1280, awards: [goldKeys(3)] },
  { id: 3280, awards: [goldKeys(8)] },
].map(chest => ({ ...chest, need: chest.id }));
const BOX_PRICE = 30;
/**
 * The weights add up to 100 and read as percentages.
 */
const BOX = chances([50, greenKeys(2)], [35, redKeys(1)], [10, score(8000)], [5, goldKeys(1)]);

/** Chests for spent tickets, boxes for paid money, and the keys that both bring. */
function giveThanks(kit: EventKit) {
  const { tally, dice } = kit.world;
  const boxesOf = kit.state(() => ({ opened: 0 }), { key: 'boxes' });
  const spentBy = (player: Player) => tally.count(player, kit.occasion, 'spent', { kinds: [PropId.TICKET] });
  const paidBy = (player: Player) => tally.count(player, kit.occasion, 'money');
  // Boxes are derived from the money paid, not stored. After paying 100 and opening one box, the
  // player has 3 - 1 = 2 left, and the remaining 10 count towards the next.
  const boxesLeft = (player: Player) => Math.floor(paidBy(player) / BOX_PRICE) - boxesOf(player).opened;
  const chests = claims(kit, { key: 'chests', goals: SPENDING_CHESTS, progress: spentBy });
  // Calls each maker once just to learn its prop id, then again with the number held. Keys the
  // player lacks stay in the list with a count of 0.
  const keysOf = ({ wallet }: Player) => [greenKeys, redKeys, goldKeys].map(key => key(wallet.count(key(1).id)));

  kit.page(CmdCode.XI_LE_HUI_HUI_KUI_PAGE, buildProto.XiLeHuiHuiKuPage, player => ({
    chargeList: chests.rows(player).map(({ need, awards, status }) => ({
      costTickets: need,
      awardDone: Number(status === ClaimStatus.CLAIMED),
      awards,
    })),
    nowCostTickets: spentBy(player),
    maxCostTickets: SPENDING_CHESTS[SPENDING_CHESTS.length - 1].need,
    keys: keysOf(player),
    nowCharge: paidBy(player) % BOX_PRICE,
    boxPrice: BOX_PRICE,
    leftBoxes: boxesLeft(player),
    actLeftSeconds: kit.occasion.secondsLeft(player),
    playRule: ruleFor(pricesFor(kit.world, player)),
  }));

  // Counts the box as opened and draws its contents, but doesn't hand them over: openBox pays into
  // the wallet, while the leftovers go by mail. Sharing this step keeps a mailed box from being
  // opened again.
  function unpack(player: Player): Award {
    boxesOf(player).opened++;
    // Copies only id and count, so nothing else that the drawn entry carries gets into the award.
    const { id, count } = dice.weighted(BOX);
    return { id, count };
  }

  function openBox(player: Player) {
    if (boxesLeft(player) < 1) throw new Refusal('没有可开启的福盒');
    const award = unpack(player);
    player.wallet.give(award);
    return { awards: [award] };
  }
  // Boxes that are still closed at the end were paid for, so their contents are mailed.
  mailLeftovers(kit, undefined, player => Array.from({ length: boxesLeft(player) }, () => unpack(player)));
  return {
    openBox,
    claimChest: (player: Player, tickets: number) => ({ awards: chests.claim(player, tickets) }),
    // Keys in the wallet raise the hint too, even when no chest or box is waiting.
    isDue: (player: Player) =>
      chests.isDue(player) || boxesLeft(player) > 0 || keysOf(player).some(({ count }) => count > 0),
  };
}

interface Prize {
  /**
   * The prop id of the first award. Trades look prizes up by it, so two prizes may not start with
   * the same prop.
   */
  id: number;
  /**
   * Compared with all points earned so far, not with those left to spend.
   */
  unlock: number;
  /**
   * The price in points, or 0 for a prize paid for with the props in cost.
   */
  points: number;
  cost: readonly Award[];
  awards: readonly Award[];
  limit: number;
}

/** The prizes, each numbered by its prop. */
const PRIZES: readonly Prize[] = [
  { unlock: 100, points: 80, cost: [], awards: [lamps(1)], limit: 10 },
  { unlock: 300, points: 0, cost: [gifts(2)], awards: [redKeys(1)], limit: 5 },
  { unlock: 500, points: 250, cost: [], awards: [brassMissiles(1)], limit: 5 },
  { unlock: 1500, points: 700, cost: [], awards: [silverMissiles(1)], limit: 2 },
  { unlock: 3000, points: 1500, cost: [], awards: [{ id: PropId.GOLD_MISSILE, count: 1 }], limit: 1 },
].map(prize => ({ ...prize, id: prize.awards[0].id }));
/** The prices for the rules, since the page shows a price only to a player who has unlocked the prize. */
const PRICE_LIST = PRIZES.map(
  ({ points, cost, awards }) => `${awardName(awards[0])}需${points ? `${points}积分` : cost.map(awardName).join('、')}`,
).join('，');

/** The points, with a board for the day and one for the whole festival. */
function openMarket(kit: EventKit) {
  const { tally } = kit.world;
  // Spending is kept apart from the tally, so buying a prize lowers neither the rank nor what is
  // unlocked. With 1000 earned and 250 spent, 750 are left, yet a prize that unlocks at 1000 or
  // less stays open.
  const purseOf = kit.state(() => ({ spent: 0 }), { key: 'purse' });
  const earnedBy = (player: Player) => tally.count(player, kit.occasion, POINTS);
  const leftTo = (player: Player) => earnedBy(player) - purseOf(player).spent;

  const isUnlocked = (player: Player, { unlock }: Prize) => earnedBy(player) >= unlock;
  const hasPointsFor = (player: Player, prize: Prize) => isUnlocked(player, prize) && leftTo(player) >= prize.points;
  const stall = exchange(kit, { offers: PRIZES, isOpen: hasPointsFor });

  /** A prize that the player has unlocked never reads as locked. If he can't pay for it, the purchase tells him so. */
  const statusOf = (player: Player, prize: Prize & { bought: number }) => {
    // Comes first, so a sold-out prize shows as such whatever the points say.
    if (prize.bought >= prize.limit) return CostState.ALREADY_DUIHUAN;
    return isUnlocked(player, prize) ? CostState.DUIHUAN : CostState.LOCK;
  };

  mailLeftovers(kit, undefined, player => {
    const points = leftTo(player);
    // Prizes that also cost props are left out, since only points are being converted here. Locked
    // ones are left out too, as in a normal trade.
    const wares = stall.rows(player).filter(prize => prize.cost.length === 0 && isUnlocked(player, prize));
    // Uses up the whole balance, so the same points can't be turned into goods twice or spent
    // later.
    purseOf(player).spent += points;
    return goodsFor(
      points,
      wares.map(({ points: price, limit, bought, awards: [award] }) => ({ price, left: limit - bought, award })),
    );
  });

  // The rank page unpacks the boards by position, so the festival board must stay first.
  const boards = [
    contest(kit, { key: 'festival', points: earnedBy, rivals: { count: 40, best: 4200, least: 60 } }),
    contest(kit, {
      key: 'day',
      daily: true,
      title: '元宵日榜',
      // Counts today's points only, whereas the festival board uses the total of the occasion.
      points: player => tally.count(player, 'day', POINTS),
      rivals: { count: 40, best: 900, least: 20 },
      prizes: [
        [1, silverMissiles(1), score(20_000)],
        [3, brassMissiles(1), score(10_000)],
        [10, score(10_000)],
        [30, score(3000)],
      ],
    }),
  ];

  kit.page(CmdCode.XI_LE_HUI_RANK, buildProto.XiLeHuiRankPage, player => {
    const [festival, day] = boards.map(board => board.page(player));
    return {
      leftPoint: leftTo(player),
      exList: stall.rows(player).map(prize => ({
        propId: prize.id,
        leftExCount: prize.limit - prize.bought,
        unlockPoints: prize.unlock,
        costs: [{ rankPoint: prize.points, props: prize.cost, status: statusOf(player, prize) }],
      })),
      rankList0: festival.rankList,
      rankList1: day.rankList,
      myRank0: festival.myRank,
      myRank1: day.myRank,
    };
  });

  function trade(player: Player, propId: number) {
    const prize = stall.rows(player).find(({ id }) => id === propId);
    if (!prize || !isUnlocked(player, prize)) throw new Refusal('兑换条件不足');
    // Checked here as well, so that a player who has unlocked the prize but lacks points hears the
    // real reason.
    if (leftTo(player) < prize.points) throw new Refusal('积分不足');
    const awards = stall.trade(player, propId);
    // Charged only after the stall has traded, so a trade that throws costs no points. With 600
    // earned and 300 spent, a prize at 250 brings spent to 550 and leaves 50.
    purseOf(player).spent += prize.points;
    return { awards };
  }
  return { trade, isDue: stall.isDue };
}
