/*
 * Runs a festival on three currencies: arrows are shot at a target, rings are thrown at a stall,
 * and the stall pays tokens that the shop takes. Sign-in, tasks, packs and drops hand out arrows
 * and rings. Shots and throws add to one shared tally, POINTS, from which the ranking is made.
 * Tasks also give activity points, which open the day's boxes and, through chores.exp, move the
 * pass. The parts are set up by functions that register their own pages and commands and hand back
 * an isDue, and the main set-up gathers these into the flags of the main page.
 */
import { OfferStatus } from '@game/common/data/activity419';
import { PassState, SignState, TASK_STATES } from '@game/common/data/claims';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity419';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { chances } from '../../families/chances';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * The names are matched by position, so they depend on the order in which props lists its entries.
 * A new entry in front would turn arrows into something else without any type error.
 */
const [arrows, rings, tokens] = Object.values(props).map(({ id }) => amountOf(id));

/**
 * The text repeats figures from the code, such as 100 rings at once, 2 points for a ring thrown
 * and the daily reset of tasks. Change them here too.
 */
const RULE = [
  '1. 签到、完成任务、购买礼包及捕鱼可获得穿云箭和圆梦环，任务每日0点重置。',
  '2. 射箭：按住屏幕拉弓，弓越正、拉得越满，越容易射中靶心。每次消耗1支穿云箭，环数越高奖励越好。',
  '3. 套圈：每次投出1个圆梦环，开启连投后一次最多投出100个，套中即得。',
  '4. 套圈所得的福兔令可在福兔商店兑换奖励。',
  '5. 每射中1环得1分，每投出1个圆梦环得2分。活动结束时，福兔榜前30名的奖励通过邮件发放。',
].join('<br/>');

const ARCHERY_RULE = [
  '弓在左右摇摆，越正时松手越准。',
  '弓弦拉得越满，越易射中靶心。',
  '每次消耗1支穿云箭，环数越高，奖励越丰厚。',
].join('\n');

/** What counts for the ranking. */
const POINTS = 'activity419.points';
/**
 * For a ring thrown at the stall. A shot at the target gives as many points as the ring it hits,
 * from 5 to 10.
 */
const POINTS_PER_RING = 2;

/**
 * Holds just the two states that have a counterpart. The sign page shows a day in any other state
 * as UNFINISHED.
 */
const SIGN_STATUS: Partial<Record<number, number>> = {
  [SignState.CLAIMABLE]: ClaimStatus.CLAIMABLE,
  [SignState.CLAIMED]: ClaimStatus.CLAIMED,
};

/** The rabbit festival. */
export const activity419 = event(
  {
    type: 419,
    name: '福兔嘉年华',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [arrows(30), rings(250), tokens(60)] },
  },
  kit => {
    const calendar = signIn(kit, {
      days: [[arrows(3)], [rings(5)], [score(3000)], [arrows(4)], [rings(8)], [diamonds(15)], [silverMissiles(1)]],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 41901, name: '月兔礼包', price: 60, limit: 3, awards: [score(60_000), arrows(4), rings(6)] },
        {
          id: 41902,
          name: '锦兔礼包',
          price: 300,
          limit: 2,
          awards: [score(300_000), arrows(20), rings(30), lamps(5)],
        },
        {
          id: 41903,
          name: '鸿兔礼包',
          price: 680,
          awards: [score(680_000), arrows(45), rings(70), brassMissiles(2)],
        },
      ],
    });
    // These functions read constants such as BOXES, STALL and OFFERS, which are declared further
    // down, so this set-up must not run before the module has loaded.
    const chores = theChores(kit);
    const archery = theArchery(kit);
    const stall = theStall(kit);
    const shop = theShop(kit);
    // Archery and the stall both add to this tally, so the ranking needs no knowledge of either
    // game.
    const ranking = contest(kit, {
      points: player => kit.world.tally.count(player, kit.occasion, POINTS),
      rivals: { count: 40, best: 1500, least: 20 },
    });

    kit.drop({ chance: byWorth(0.0004), awards: [arrows(1), rings(1)] });
    // The client gets the flags as a plain list, so their order is part of the protocol. An entry
    // without a dot stays as null to keep the later ones in place.
    const flagsOf = kit.dots([calendar.isDue, chores.isDue, stall.isDue, archery.isDue, null, shop.isDue, null]);
    kit.page(CmdCode.FUTU_MAIN_PAGE, buildProto.FuTuMainPageResp, player => ({
      rpList: flagsOf(player),
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rule: RULE,
    }));
    kit.page(CmdCode.FUTU_SIGN_PAGE, buildProto.FuTuSignPageResp, player => ({
      signInfo: calendar
        .rows(player)
        .map(({ state, ...day }) => ({ ...day, state: SIGN_STATUS[state] ?? ClaimStatus.UNFINISHED })),
    }));
    kit.onPlayer(
      CmdCode.FUTU_SIGN_AWARD,
      { request: buildProto.FuTuSignAwardReq, reply: buildProto.FuTuSignAwardResp },
      ({ player, request, reply }) => reply({ awards: calendar.sign(player, request.day) }),
    );
    // The message takes the pack's id as text, hence the template string.
    kit.page(CmdCode.FUTU_LIBAO_PAGE, buildProto.FuTuLibaoPageResp, player => ({
      libaoList: gifts.rows(player).map(({ id, limit, bought }) => ({ liBaoId: `${id}`, limit, bought })),
    }));
    kit.page(CmdCode.FUTU_RANK_PAGE, buildProto.FuTuRankPage, player => {
      const { rankList, myRank } = ranking.page(player);
      return { rankInfo: rankList, myRank };
    });
  },
);

/** The day's tasks. They give activity points, which fill the day's boxes and raise the pass. */
function theChores(kit: EventKit) {
  // The six tasks give 200 points in all. Without the one that needs a purchase it is 160, just
  // enough for the last of the day's boxes.
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [arrows(2)], exp: 20 },
      { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [rings(5)], exp: 30 },
      { name: '开炮600次', measure: 'shots', need: 600, awards: [arrows(3)], exp: 30 },
      { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [rings(8)], exp: 40 },
      { name: '捕获300条鱼', measure: 'catches', need: 300, awards: [arrows(3), rings(5)], exp: 40 },
      { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [arrows(4)], exp: 40 },
    ],
  });
  // The handler for task awards compares this count before and after a claim, so the key must be
  // the one under which tasks() books its exp.
  const pointsToday = (player: Player) => kit.world.tally.count(player, 'day', `${kit.name}.exp`);
  // A box's id is its need, which lets the client claim it by score: the box at 80 points is
  // claimed with 80.
  const boxes = claims(kit, {
    key: 'boxes',
    per: 'day',
    goals: BOXES.map(([need, ...awards]) => ({ id: need, need, awards })),
    progress: pointsToday,
  });
  // The pass moves by the exp of the tasks, not by pointsToday, which counts a single day.
  const track = thePass(kit, chores.exp);

  kit.cue(
    'earn activity points of the rabbit festival',
    (player, points = 100) => kit.world.tally.add(player, `${kit.name}.exp`, points),
    'how many',
  );
  kit.page(CmdCode.FUTU_TASK_PAGE, buildProto.FuTuTaskPageResp, player => ({
    tasks: chores.rows(player).map(task => ({ tasks: task, score: task.exp })),
    level: track.info(player).curLevel,
    txzRp: Number(track.isDue(player)),
    dayInfo: boxes
      .rows(player)
      .map(({ need, status, awards }) => ({ score: need, awards, state: TASK_STATES[status] })),
    score: pointsToday(player),
  }));
  kit.onPlayer(
    CmdCode.FUTU_TASK_AWARD,
    { request: buildProto.FuTuTaskAwardReq, reply: buildProto.FuTuTaskAwardResp },
    ({ player, request, reply }) => {
      // The reply tells how many points the claim brought, as a difference, so the count must be
      // read before claiming. It works alike for one task and for all: the login task alone gives
      // 20.
      const before = pointsToday(player);
      // Id 0 stands for all tasks at once. The ids of the tasks themselves must therefore never be
      // 0.
      if (request.id === 0) chores.claimAll(player);
      else chores.claim(player, request.id);
      reply({ score: pointsToday(player) - before });
    },
  );
  kit.onPlayer(
    CmdCode.FUTU_SCORE_AWARD,
    { request: buildProto.FuTuScoreAwardReq, reply: buildProto.FuTuScoreAwardResp },
    ({ player, request, reply }) => reply({ awards: boxes.claim(player, request.score) }),
  );
  // The dot on the tasks also covers the boxes and the pass. Each isDue is called detached from
  // its object, so none of them may rely on this.
  return { isDue: (player: Player) => [chores, boxes, track].some(({ isDue }) => isDue(player)) };
}

const BOXES = [
  [40, arrows(2)],
  [80, rings(6)],
  [120, diamonds(8), arrows(2)],
  [160, brassMissiles(1), rings(10)],
] as const;

const PASS_LEVELS = 30;
const PASS_PACK = {
  id: 41910,
  name: '福兔通行证',
  price: 300,
  awards: [score(150_000), arrows(10), rings(20)],
};

/**
 * Sets up two lines of awards: the first has no pack, the second is tied to PASS_PACK. In both,
 * the test for every tenth level decides first, because those levels are even as well and would
 * otherwise get the common award.
 */
function thePass(kit: EventKit, exp: (player: Player) => number) {
  const track = pass(kit, {
    levels: PASS_LEVELS,
    expPerLevel: 40,
    exp,
    lines: [
      { awardsAt: level => [level % 10 === 0 ? brassMissiles(1) : level % 2 === 0 ? rings(2) : score(500)] },
      {
        // Level 10 gives a silver missile and 5 arrows, level 4 gives 10000 score and 4 rings, and
        // level 5 gives 10000 score and 2 arrows.
        awardsAt: level =>
          level % 10 === 0 ? [silverMissiles(1), arrows(5)] : [score(10_000), level % 2 === 0 ? rings(4) : arrows(2)],
        pack: PASS_PACK,
      },
    ],
  });

  /** The page has no state for a locked award, so it shows as not reached. */
  const statusOf = (state: number) => (state === PassState.CAN || state === PassState.GET ? state : PassState.NOT);

  kit.page(CmdCode.FUTU_TXZ_PAGE, buildProto.FuTuTokenPageResp, player => {
    // Mind the case: lb1State belongs to the whole track and fills liBaoDone, while lb1state is
    // the state of one level's award.
    const { curLevel, curExp, needExp, awardInfo, lb1State } = track.info(player);
    return {
      myLevel: curLevel,
      myPoints: curExp,
      nextLevelPoints: curLevel < PASS_LEVELS ? needExp : 0,
      itemList: awardInfo.map(({ level, lb0awards, lb0state, lb1awards, lb1state }) => ({
        level,
        nAwards: lb0awards,
        nStatus: statusOf(lb0state),
        hAwards: lb1awards,
        hStatus: statusOf(lb1state),
      })),
      liBaoId: `${PASS_PACK.id}`,
      liBaoDone: lb1State,
    };
  });
  kit.onPlayer(
    CmdCode.FUTU_TXZ_AWARD,
    { request: buildProto.FuTuTokenAwardReq, reply: buildProto.FuTuTokenAwardResp },
    ({ player, request, reply }) => reply({ awards: track.claim(player, request.level) }),
  );
  return track;
}

/** What each ring of the target pays, and how often it is hit with the worst and with the best shot. */
const TARGET = [
  { ring: 5, odds: [36, 4], awards: [score(300)] },
  { ring: 6, odds: [26, 8], awards: [score(600)] },
  { ring: 7, odds: [18, 16], awards: [score(1000)] },
  { ring: 8, odds: [12, 26], awards: [score(1500), rings(1)] },
  { ring: 9, odds: [6, 28], awards: [score(2500), rings(1)] },
  { ring: 10, odds: [2, 18], awards: [score(4000), rings(2)] },
] as const;

/**
 * Strength runs from 1 to 5, and more is better.
 */
const STRENGTHS = 5;
/**
 * The angle runs from 1 to 3, and here less is better: 1 is the straightest bow.
 */
const ZONES = 3;

function theArchery(kit: EventKit) {
  const { dice, tally } = kit.world;

  /** How good the shot is: from 0, for a slack string and a bow far aslant, to 1. */
  function skillOf(strength: number, angle: number): number {
    // Both values come from the client. A fraction or a number out of range would push the skill
    // outside 0 to 1 and could make weights negative.
    const isInReach = (value: number, most: number) => Number.isInteger(value) && value >= 1 && value <= most;
    if (!isInReach(strength, STRENGTHS) || !isInReach(angle, ZONES)) throw new Refusal(Refusal.INVALID);
    // Each part is brought to 0 to 1 and counts for half. Strength 5 with angle 3 gives (1 + 0) /
    // 2 = 0.5, the same as strength 3 with angle 2.
    return ((strength - 1) / (STRENGTHS - 1) + (ZONES - angle) / (ZONES - 1)) / 2;
  }

  kit.page(CmdCode.FUTU_SHOOT_PAGE, buildProto.FuTuShootPageResp, player => ({
    count: player.wallet.count(props.ARROW.id),
    rule: ARCHERY_RULE,
  }));
  kit.onPlayer(
    CmdCode.FUTU_SHOOT_AWARD,
    { request: buildProto.FuTuShootAwardReq, reply: buildProto.FuTuShootAwardResp },
    ({ player, request, reply }) => {
      // Worked out before the arrow is taken, so a refused request costs nothing.
      const skill = skillOf(request.strength, request.angle);
      player.wallet.take(arrows(1));
      // Each weight slides from worst to best with the skill. At 0.5 ring 10 weighs 2 + 16 * 0.5 =
      // 10 and ring 5 weighs 36 - 32 * 0.5 = 20. Both columns of odds add up to 100, so the
      // weights do at any skill and can be read as percentages.
      const { ring, awards } = dice.weighted(
        TARGET.map(({ odds: [worst, best], ...hit }) => ({ ...hit, weight: worst + (best - worst) * skill })),
      );
      player.wallet.give(...awards);
      tally.add(player, POINTS, ring);
      reply({ res: ring, awards });
    },
  );
  return { isDue: (player: Player) => player.wallet.count(props.ARROW.id) > 0 };
}

/** The stall's prizes, row by row, the farthest first. */
const STALL = chances(
  [8, tokens(20)],
  [5, brassMissiles(1)],
  [2, diamonds(50)],
  [1, goldMissiles(1)],
  [2, score(20_000)],
  [2, silverMissiles(1)],
  [8, tokens(20)],

  [40, tokens(5)],
  [40, score(2000)],
  [36, diamonds(4)],
  [24, score(5000)],
  [40, arrows(1)],
  [40, freezes(2)],
  [40, tokens(5)],

  [120, tokens(1)],
  [100, score(300)],
  [90, locks(1)],
  [100, tokens(2)],
  [80, lamps(1)],
  [100, score(500)],
  [120, tokens(1)],
);

const MOST_RINGS_AT_ONCE = 100;

function theStall(kit: EventKit) {
  // The place of a prize in STALL matters: the page shows the pool in this order, and the reply
  // names the prizes won by their position in it.
  const game = draw(kit, { cost: rings(1), pool: STALL });
  const held = (player: Player) => player.wallet.count(props.RING.id);

  kit.page(CmdCode.FUTU_TAOHUAN_PAGE, buildProto.FuTuTaoHuanPageResp, player => ({
    ring: held(player),
    rabbit: player.wallet.count(props.RABBIT.id),
    rule: RULE,
    show: STALL.map(({ id, count }) => ({ awards: { id, count } })),
  }));
  kit.onPlayer(
    CmdCode.FUTU_TAOHUAN_AWARD,
    { request: buildProto.FuTuTaoHuanAwardReq, reply: buildProto.FuTuTaoHuanAwardResp },
    ({ player, request, reply }) => {
      // Type 1 throws all the rings held, up to the limit: 37 held make 37 throws, 250 make 100.
      // With none held it still asks for one throw, so a request never becomes a free roll of
      // zero. Any other type throws once.
      const times = request.type === 1 ? Math.min(MOST_RINGS_AT_ONCE, Math.max(1, held(player))) : 1;
      const won = game.roll(player, times);
      // Comes after the roll, so a roll that throws an error adds no points. 37 throws bring 74.
      kit.world.tally.add(player, POINTS, POINTS_PER_RING * times);
      // The hits stay one to a throw and count from 1, while the awards are merged into totals.
      reply({ bingo: won.map(({ index }) => index + 1), awards: merged(won) });
    },
  );
  return { isDue: (player: Player) => held(player) > 0 };
}

/**
 * Ids follow from the order, starting at 1, and the client trades by id. An offer put in the
 * middle would shift the ids of those behind it, so add new ones at the end.
 */
const OFFERS = [
  { name: '幸运豆', cost: tokens(8), awards: [score(2500)], limit: 10 },
  { name: '锁定', cost: tokens(5), awards: [locks(3)], limit: 10 },
  { name: '绿钻', cost: tokens(12), awards: [diamonds(10)], limit: 5 },
  { name: '穿云箭', cost: tokens(5), awards: [arrows(1)], limit: 5 },
  { name: '青铜弹头', cost: tokens(16), awards: [brassMissiles(1)], limit: 3 },
  { name: '白银弹头', cost: tokens(48), awards: [silverMissiles(1)], limit: 1 },
  { name: '黄金弹头', cost: tokens(128), awards: [goldMissiles(1)], limit: 1 },
  { name: '福兔宝箱', cost: tokens(25), awards: [score(5000), diamonds(10)], limit: 2 },
].map((offer, index) => ({ ...offer, id: index + 1 }));

function theShop(kit: EventKit) {
  // The limits in OFFERS hold for a day, like those of the packs.
  const market = exchange(kit, { per: 'day', offers: OFFERS });

  const rowsOf = (player: Player) =>
    market.rows(player).map(({ cost, ...offer }) => {
      const canPay = player.wallet.count(cost.id) >= cost.count;
      // The limit is checked first: an offer that is used up shows as such even to a player who
      // could pay. With 4 tokens an offer for 5 shows SHORT as long as its limit is not reached.
      const status = offer.bought >= offer.limit ? OfferStatus.USED_UP : canPay ? OfferStatus.OPEN : OfferStatus.SHORT;
      // The message wants a list of costs, so the single cost is wrapped in one.
      return { ...offer, costs: [cost], status };
    });

  kit.page(CmdCode.FUTU_EXCHANGE_PAGE, buildProto.FuTuExchangePageResp, player => ({
    rabbitCount: player.wallet.count(props.RABBIT.id),
    rabbitId: props.RABBIT.id,
    items: rowsOf(player),
  }));
  kit.onPlayer(
    CmdCode.FUTU_EXCHANGE_AWARD,
    { request: buildProto.FuTuExchangeReq, reply: buildProto.FuTuExchangeResp },
    ({ player, request, reply }) => reply({ awards: market.trade(player, request.id) }),
  );
  return { isDue: market.isDue };
}
