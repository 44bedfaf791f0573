/*
 * Sets up an event around a tour of 34 places, together with a sign-in calendar, tasks, packs, a
 * lottery and a ranking. Two things drive it: experience from the tour's own tasks pays for the
 * legs of the drive, and tickets pay for the lottery. Places reached and tickets spent together
 * make the ranking points. The tour stores just the vehicle, the start and the legs driven, and
 * derives position, gifts and page contents from these. The setup callback reads constants
 * declared below it, so it can run only once the module has loaded.
 */
import { GoType, Option } from '@game/common/data/activity432';
import { ClaimStatus, PassState } from '@game/common/data/claims';
import { voucherFor } from '@game/common/data/gear';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { props } from '@game/common/props/activity432';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { refundRest } from '../../families/refund';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { COMPENSATION, withoutDoubles } from '../../families/wardrobe';
import { Refusal } from '../../feature';

const tickets = amountOf(props.TICKET.id);

const RULE = [
  '1. 选择自行车或汽车，再选择一个出发地，即可环游34地，终点为北京。',
  '2. 完成旅行任务可获得旅行经验，经验足够即可前往下一站，并领取沿途赠礼。',
  '3. 解锁豪华赠礼后，每到一地可额外获得豪华赠礼，已到达各地的豪华赠礼将立即补发，往日未得的每日任务旅行经验也一并补足。',
  `4. 已永久拥有豪华赠礼中的炮台时，自动折算为${COMPENSATION.count}绿钻。`,
  '5. 签到、完成活跃任务及捕鱼均可获得旅行券，用于抽取沿途好礼。',
  '6. 每到一地获得30旅行值，每消耗1张旅行券获得10旅行值。排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The province tour. */
export const activity432 = event(
  {
    type: 432,
    name: '神州漫游',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [tickets(30)] },
  },
  kit => {
    const { tally } = kit.world;
    const calendar = signIn(kit, {
      days: [tickets(3), score(5000), tickets(3), diamonds(20), tickets(5), lamps(5), silverMissiles(1)].map(award => [
        award,
      ]),
    });
    // These tasks carry no experience, so they don't move the tour. Their ids begin at 201 because
    // the claim option finds the list by the id alone.
    const chores = tasks(kit, {
      key: 'chores',
      per: 'day',
      firstId: 201,
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [tickets(1), score(500)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [tickets(2), freezes(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [tickets(2), diamonds(5)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [tickets(3), score(2000)] },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 43201, name: '轻装礼包', price: 60, limit: 3, awards: [score(60_000), tickets(4)] },
        { id: 43202, name: '畅游礼包', price: 180, limit: 2, awards: [score(180_000), tickets(12), locks(5)] },
        { id: 43203, name: '远行礼包', price: 300, limit: 2, awards: [score(300_000), tickets(20), diamonds(30)] },
        { id: 43204, name: '环游礼包', price: 680, awards: [score(680_000), tickets(48), brassMissiles(2)] },
      ],
    });
    const tour = theTour(kit);
    const lottery = draw(kit, { cost: tickets(1), pool: [...SUPER_PRIZES, ...PRIZES] });
    const held = (player: Player) => player.wallet.count(props.TICKET.id);
    const spent = (player: Player) => tally.count(player, kit.occasion, 'spent', { kinds: [props.TICKET.id] });
    const ranking = contest(kit, {
      // The start counts as a place, so setting out already brings 30 points. Five places and 12
      // spent tickets make 150 + 120 = 270.
      points: player => 30 * tour.placesReached(player) + 10 * spent(player),
      rivals: { count: 40, best: 2600, least: 90 },
    });
    // The flags go by position: sign-in, tour, lottery, chores. Moving one would light the dot of
    // another.
    const flagsOf = kit.dots([calendar.isDue, tour.isDue, player => held(player) > 0, chores.isDue, null, null]);

    kit.drop({ chance: byWorth(0.0005), awards: [tickets(1)] });
    kit.page(CmdCode.LFT_MAIN_PAGE, buildProto.LeFanTianMainPageRes, player => ({
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      rp: flagsOf(player),
      rule: RULE,
    }));
    kit.page(CmdCode.LFT_SIGN_PAGE, buildProto.SignPage, player => ({ signInfo: calendar.rows(player) }));
    kit.page(CmdCode.LFT_DRAW_PAGE, buildProto.LeFanTianDrawPageRes, player => ({
      superAwards: SUPER_PRIZES,
      normalAwards: PRIZES,
      cost: { ...tickets(1), myCount: held(player) },
      traffic: tour.vehicleOf(player),
    }));
    kit.page(CmdCode.LFT_HY_TASK_PAGE, buildProto.LeFanTianHYTaskPageRes, player => ({
      taskItem: chores.rows(player),
    }));
    kit.page(CmdCode.LFT_LIBAO_PAGE, buildProto.LibaoPage, player => ({
      infos: gifts.rows(player).map(row => ({ ...row, extra: kit.world.mall.get(`${row.id}`).awards.filter(isScore) })),
    }));
    kit.page(CmdCode.LFT_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    kit.options(
      CmdCode.LFT_OPT,
      {
        request: buildProto.LeFanTianOptReq,
        reply: buildProto.LeFanTianOptRes,
        // The second value becomes the argument of the chosen option below: a vehicle, a starting
        // place, a task id or the size of a draw.
        read: ({ opt, params }) => [opt, params],
        answer: (opt, awards) => ({ opt, awards }),
      },
      {
        [Option.GO_TYPE]: tour.chooseVehicle,
        [Option.START]: tour.setOut,
        [Option.SIGN]: calendar.sign,
        // Id 203 goes to the chores, 103 to the weekly tasks and 3 to the daily ones. A new list
        // needs an id range of its own.
        [Option.TASK]: (player, id) => (id > 200 ? chores : tour.taskListOf(id)).claim(player, id),
        // A request for 1 rolls once, and any other value rolls ten times.
        [Option.DRAW]: (player, series) => merged(lottery.roll(player, series === 1 ? 1 : SERIES)),
      },
    );
  },
);

const isScore = ({ id }: Award) => id === PropId.SCORE;

const SERIES = 10;
/**
 * Both lists form one pool, so these weights count against those of `PRIZES`: 16.4 here and 700
 * there. Changing one list shifts the chances of the other.
 */
const SUPER_PRIZES = [
  { ...goldMissiles(1), weight: 0.4 },
  { ...silverMissiles(1), weight: 2 },
  { ...brassMissiles(1), weight: 8 },
  { ...score(30_000), weight: 6 },
];
const PRIZES = [
  ...[score(5000), diamonds(8), lamps(2)].map(prize => ({ ...prize, weight: 50 })),
  ...[score(2000), score(1000), diamonds(2), locks(1), freezes(1)].map(prize => ({ ...prize, weight: 110 })),
];

/** Where every tour ends. */
const CAPITAL = 34;
const ALL_PLACES = Array.from({ length: CAPITAL }, (_, index) => index + 1);
const EXP_PER_LEG = 100;
/** The most legs of one drive, so that nobody watches it for minutes. */
const MOST_LEGS_A_RUN = 5;
const LUXURY = {
  id: 43200,
  name: '豪华行程',
  price: 980,
  awards: [score(400_000), tickets(20)],
  shown: { cannon: 'PT37', wing: 'CB08' },
};

/**
 * The remainder of the number by four picks the gift: place 5 gives 2000 score and place 4 a
 * ticket. The capital is handled first, as 34 would otherwise get an ordinary gift.
 */
const giftAt = (place: number): Award[] =>
  place === CAPITAL
    ? [silverMissiles(1), score(20_000), diamonds(50)]
    : [[tickets(1), score(2000), diamonds(5), score(1500)][place % 4]];
/**
 * Here each entry is itself a list of awards, so place 7 gives a brass missile and two tickets.
 */
const luxuryAt = (place: number): Award[] =>
  place === CAPITAL
    ? [voucherFor(LUXURY.shown.cannon), voucherFor(LUXURY.shown.wing, EVENT_WING_DAYS)]
    : [[score(20_000)], [score(15_000), tickets(1)], [score(20_000)], [brassMissiles(1), tickets(2)]][place % 4];

/** The route: once around all places in the order of their numbers, and then to the capital. */
const routeFrom = (start: number): number[] => [
  ...Array.from({ length: CAPITAL - 2 }, (_, leg) => 1 + ((start + leg) % (CAPITAL - 1))),
  CAPITAL,
];

/** The drive from place to place, which the experience of its own tasks pays for. */
function theTour(kit: EventKit) {
  const { tally } = kit.world;
  // Experience that doesn't come from claiming a task, such as the make-up for a late luxury
  // purchase, is added to this measure.
  const EXP: Measure = `${kit.name}.exp`;
  // A start of 0 means that the player hasn't set out, and a vehicle of 0 that none was chosen.
  // `legs` counts what has been driven and paid for, so experience is never deducted anywhere.
  const tourOf = kit.state(() => ({ vehicle: 0, start: 0, legs: 0 }), { key: 'tour' });
  // A full day earns 450 experience, which is four legs with 50 to spare.
  const daily = tasks(kit, {
    key: 'daily',
    per: 'day',
    list: [
      { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [score(500)], exp: 100 },
      { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [score(1000)], exp: 100 },
      { name: '开炮1000次', measure: 'shots', need: 1000, awards: [diamonds(3)], exp: 100 },
      { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [tickets(1)], exp: 150 },
    ],
  });
  // All four together earn 900 experience, or nine legs. The ids from 101 keep them apart from the
  // daily tasks when a claim comes in.
  const weekly = tasks(kit, {
    key: 'weekly',
    firstId: 101,
    list: [
      { name: '累计登录3天', measure: 'loginDays', need: 3, awards: [score(3000)], exp: 200 },
      { name: '累计捕获500条鱼', measure: 'catches', need: 500, awards: [tickets(3)], exp: 200 },
      {
        name: '累计消耗20张旅行券',
        measure: 'spent',
        kinds: [props.TICKET.id],
        need: 20,
        awards: [lamps(3)],
        exp: 200,
        roomId: IN_THE_EVENT,
      },
      { name: '累计开炮8000次', measure: 'shots', need: 8000, awards: [brassMissiles(1)], exp: 300 },
    ],
  });
  packs(kit, { list: [LUXURY] });
  const hasLuxury = (player: Player) => kit.world.mall.bought(player, `${LUXURY.id}`) > 0;
  const vehicleOf = (player: Player) => tourOf(player).vehicle || GoType.CAR;

  /** All places of the tour. The start is the first one. */
  function placesOf(player: Player): number[] {
    const { start } = tourOf(player);
    // From place 5 the route runs 6 to 33, then 1 to 4, then 34. Each start gives 34 places and
    // thus 33 legs.
    return start === 0 ? [] : [start, ...routeFrom(start)];
  }

  // After three legs from place 5 the player has reached four places: 5, 6, 7 and 8. Before the
  // start the list is empty and the result is 0.
  const placesReached = (player: Player) => placesOf(player).slice(0, tourOf(player).legs + 1).length;
  const legsLeft = (player: Player) => placesOf(player).length - placesReached(player);
  const spareExp = (player: Player) => daily.exp(player) - EXP_PER_LEG * tourOf(player).legs;
  // Before the start no legs are left either, so experience can pile up but can't be driven. With
  // 450 experience and three legs behind him, a player has 150 to spare and can pay for one more.
  const legsPaidFor = (player: Player) => Math.min(legsLeft(player), Math.floor(spareExp(player) / EXP_PER_LEG));
  // Legs beyond the five wait for the next run. The leftovers use `legsPaidFor` instead and settle
  // all of them at once.
  const legsDue = (player: Player) => Math.min(MOST_LEGS_A_RUN, legsPaidFor(player));
  const areTasksDue = (player: Player) => daily.isDue(player) || weekly.isDue(player);

  const luxuryFor = (player: Player, place: number) => withoutDoubles(kit.world, player, luxuryAt(place));
  const giftsOf = (player: Player, places: readonly number[]) =>
    merged(places.flatMap(place => [...giftAt(place), ...(hasLuxury(player) ? luxuryFor(player, place) : [])]));

  /** Drives on, and returns the places reached and their gifts. */
  function drive(player: Player, legs: number) {
    // Must be read before `legs` grows, because it marks the first new place. The function neither
    // checks the experience nor hands out the gifts: callers pass a number of legs that is paid
    // for and deliver the awards.
    const reached = placesReached(player);
    const runCity = placesOf(player).slice(reached, reached + legs);
    tourOf(player).legs += legs;
    return { runCity, awards: giftsOf(player, runCity) };
  }

  // The starting place has its own gift and costs no experience. The leftovers call this before
  // `drive`, which would find no route without a start.
  function begin(player: Player, start: number): Award[] {
    tourOf(player).start = start;
    return giftsOf(player, [start]);
  }

  // A player who never chose where to begin starts from the first place.
  mailLeftovers(kit, undefined, player => [
    ...(tourOf(player).start || daily.exp(player) === 0 ? [] : begin(player, 1)),
    ...drive(player, legsPaidFor(player)).awards,
  ]);

  function chooseVehicle(player: Player, vehicle: number): Award[] {
    if (!Object.values(GoType).includes(vehicle)) throw new Refusal(Refusal.INVALID);
    tourOf(player).vehicle = vehicle;
    return [];
  }

  function setOut(player: Player, start: number): Award[] {
    // The capital can't be a start because every route ends there. The next check keeps the first
    // gift from being paid twice.
    if (start < 1 || start >= CAPITAL) throw new Refusal('不能从该地出发');
    if (tourOf(player).start) throw new Refusal('旅程已经开始');
    const awards = begin(player, start);
    player.wallet.give(...awards);
    return awards;
  }

  /** The experience that the player has missed on the daily tasks of past days. */
  function missedExp(player: Player): number {
    const expOf = (rows: readonly { exp: number }[]) => rows.reduce((sum, { exp }) => sum + exp, 0);
    const today = daily.rows(player);
    const claimed = [...today, ...weekly.rows(player)].filter(({ status }) => status === ClaimStatus.CLAIMED);
    // The total includes both lists, so today's claims and all weekly claims come off, which
    // leaves the daily experience of earlier days. Take 1150 in total, 200 claimed today and 200
    // weekly: 750 remain. After three days at 450, the player has missed 1350 - 750 = 600.
    const earnedBefore = daily.exp(player) - expOf(claimed);
    return Math.max(0, kit.occasion.daysPast(player) * expOf(today) - earnedBefore);
  }

  // A player who buys the luxury line late gets its gifts of the places passed, and can still reach the capital.
  kit.when('buying', (player, { pack, awards }) => {
    // Purchases of other packs pass through here too, and are left as they are.
    if (pack.cid !== `${LUXURY.id}`) return;
    tally.add(player, EXP, missedExp(player));
    // Only places already reached are made up for here. Later ones bring their luxury gifts
    // through `giftsOf`, so no place pays twice.
    const passed = placesOf(player).slice(0, placesReached(player));
    // The array is changed in place because the caller holds it, and a new array would go
    // unnoticed. The spread copies the old awards before `splice` empties them.
    awards.splice(0, Infinity, ...merged([...awards, ...passed.flatMap(place => luxuryFor(player, place))]));
  });

  refundRest(kit, {
    packs: [LUXURY],
    gainsOf: player => placesOf(player).slice(0, placesReached(player)).flatMap(luxuryAt),
  });

  kit.cue(
    'earn experience for the tour',
    (player, legs = 1) => tally.add(player, EXP, legs * EXP_PER_LEG),
    'how many places',
  );

  const messages = { request: buildProto.LeFanTianQueryReq, reply: buildProto.LeFanTianQueryRes };
  kit.onPlayer(CmdCode.LFT_QUERY, messages, ({ player, request: { type }, reply }) =>
    reply({ type, city: tourOf(player).vehicle }),
  );

  kit.page(CmdCode.LFT_CITY_PAGE, buildProto.LeFanTianCityPageRes, player => {
    const [places, reached] = [placesOf(player), placesReached(player)];
    // There is no next place before the start or after the capital. Then -1 is sent, the page
    // shows the capital's gifts, and no experience is asked for.
    const nextCity = places[reached] ?? -1;
    const shown = nextCity > 0 ? nextCity : CAPITAL;
    return {
      startCity: tourOf(player).start,
      traffic: vehicleOf(player),
      currentCity: places[reached - 1],
      nextCity,
      runCity: places.slice(1, reached),
      needExp: nextCity > 0 ? EXP_PER_LEG : 0,
      currentExp: spareExp(player),
      normalAward: giftAt(shown),
      superAward: luxuryAt(shown),
      finalAward: giftAt(CAPITAL),
      canAward: legsDue(player) > 0,
      libaoId: LUXURY.id,
      lbState: Number(hasLuxury(player)),
      taskRp: areTasksDue(player),
    };
  });

  // Unlike the other pages, this one changes the state: each request drives up to five legs and
  // pays their gifts.
  kit.page(CmdCode.LFT_RUN_AWARD, buildProto.LeFanTianRunRes, player => {
    if (legsDue(player) <= 0) throw new Refusal('旅行经验不足');
    const run = drive(player, legsDue(player));
    player.wallet.give(...run.awards);
    return run;
  });

  kit.page(CmdCode.LFT_TOKEN_PAGE, buildProto.LeFanTianTokenPage, player => {
    const [reached, due, isOpen] = [placesReached(player), legsDue(player), hasLuxury(player)];
    // Before the start there is no route yet, so the places appear in the order of their numbers.
    const places = reached > 0 ? placesOf(player) : ALL_PLACES;
    // With four places reached and two legs due, the free gifts at index 0 to 3 are `GET`, 4 and 5
    // are `CAN`, and the rest `NOT`. Without the luxury line its gifts show one of the two locked
    // states, by whether the place has been reached.
    const statusOf = (index: number, isLocked: boolean) => {
      if (index < reached) return isLocked ? PassState.CAN_LOCK : PassState.GET;
      if (isLocked) return PassState.NOT_LOCK;
      return index < reached + due ? PassState.CAN : PassState.NOT;
    };
    return {
      cityAward: places.map((cityId, index) => ({
        cityId,
        normalAward: { awards: giftAt(cityId), status: statusOf(index, false) },
        superAward: { awards: luxuryAt(cityId), status: statusOf(index, !isOpen) },
      })),
      startCity: tourOf(player).start,
      libaoId: LUXURY.id,
      lbState: Number(isOpen),
      showCannonWing: Object.values(LUXURY.shown).join(','),
    };
  });

  kit.page(CmdCode.LFT_TASK_PAGE, buildProto.LeFanTianTxzTaskPageRes, player => {
    const [dayTask, weekTask] = [daily, weekly].map(list =>
      list.rows(player).map(taskItem => ({ exp: taskItem.exp, taskItem })),
    );
    return { dayTask, weekTask };
  });

  return {
    chooseVehicle,
    setOut,
    vehicleOf,
    placesReached,
    taskListOf: (id: number) => (id > 100 ? weekly : daily),
    // Stays true until the player sets out, even with no experience to spend.
    isDue: (player: Player) => !tourOf(player).start || legsDue(player) > 0 || areTasksDue(player),
  };
}
