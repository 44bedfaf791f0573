/*
 * Runs a new-year event of seven crafting days and a closing dinner. Each day object comes from
 * `playChore`, the dinner from `serveDinner`, and their position in one list decides the day id,
 * the opening day and the stored keys. Making things uses up materials, earns ranking points and
 * raises the day's progress; enough progress fills a red packet that is claimed at the dinner.
 * Claims for all days arrive by one command, pass the check in `openDay` and go on to that day's
 * own `claim`.
 */
import { LanternStatus } from '@game/common/data/activity339';
import { amountOf, type Award, score } from '@game/common/data/props';
import { dateOf } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/activity339';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

interface Chore {
  name: string;
  /** The materials that the play uses up. Tasks, packs and fish give them. */
  materials: readonly number[];
  /** For each thing that can be made, how many of each material it takes. */
  makes: readonly (readonly Award[])[];
  /**
   * Ranking points for one making, whatever amount it yields.
   */
  points: number;
  /** The least and the most that one making yields. Things that are weighed count in tenths. */
  yields: readonly [number, number];
  /** A player who has made so much finds a red packet in the day's lantern at the dinner. */
  goal: number;
}

/** A play makes something out of each material `alone`, or out of all of them `together`. */
const alone = (...materials: readonly { id: number }[]) => ({
  materials: materials.map(({ id }) => id),
  makes: materials.map(({ id }) => [{ id, count: 1 }]),
  points: 10,
});
/**
 * With a single material the recipe equals that of `alone`, but it earns 20 points instead of 10.
 */
const together = (...materials: readonly { id: number }[]) => ({
  materials: materials.map(({ id }) => id),
  makes: [materials.map(({ id }) => ({ id, count: 1 }))],
  points: 20,
});

/**
 * The order matters: the index sets the day id, the opening day, the pack ids and the keys of the
 * stored state, so moving a row would hand its saved progress to another chore. A goal of 100 with
 * yields of 8 to 15 takes between 7 and 13 makings.
 */
const CHORES: readonly Chore[] = [
  { name: '小年', ...alone(props.MALT, props.SUGAR, props.RICE), yields: [1, 1], goal: 12 },
  { name: '扫尘', ...alone(props.BROOM, props.CLOTH, props.DUSTER), yields: [1, 1], goal: 12 },
  { name: '豆腐', ...together(props.SOY, props.WATER), yields: [8, 15], goal: 100 },
  { name: '年货', ...together(props.COPPER), yields: [8, 15], goal: 100 },
  { name: '金鸡', ...together(props.GRAIN), yields: [0, 1], goal: 5 },
  { name: '窗花', ...together(props.PAPER, props.PASTE), yields: [1, 1], goal: 10 },
  { name: '美酒', ...together(props.WINE_TICKET), yields: [8, 15], goal: 100 },
];

/**
 * The day id of index 0. Ids and indexes differ by this number everywhere.
 */
const FIRST_DAY = 23;
/**
 * The dinner follows the seven chores at index 7, so this must equal FIRST_DAY plus the number of
 * chores.
 */
const EVE = 30;

/** The most beans that a seat at the dinner brings. */
const MOST_BEANS = 40_000;

/** An offering takes so many sweets of each kind. */
const SWEETS_OFFERED = 3;

const RULE = [
  '1. 从小年到除夕，每天点亮一盏灯笼，点亮后可随时进入，直到活动结束。',
  '2. 完成任务可获得当日的材料，在渔场捕鱼可获得已点亮各日的材料；消耗材料置办年货可获得奖励与积分。',
  `3. 小年每集齐麻糖、糖饼、年糕各${SWEETS_OFFERED}份，即可祭灶一次，获得丰厚奖励。`,
  '4. 每日进度达成后，年夜饭上对应的灯笼里会有一个红包。',
  `5. 除夕入座年夜饭，在座期间不断获得幸运豆，最多${markedBeans(MOST_BEANS)}，与排行奖励一同在活动结束后通过邮件发放。`,
].join('<br/>');

/** The new-year days. */
export const activity339 = event(
  {
    type: 339,
    name: '欢喜过大年',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { day: 7, props: Object.values(props).map(({ id }) => ({ id, count: 20 })) },
  },
  kit => {
    // One total for all days. Each chore adds to it through the callback, and the ranking reads
    // it.
    const pointsOf = kit.state(() => ({ won: 0 }), { key: 'points' });
    const chores = CHORES.map((chore, index) =>
      playChore(kit, chore, index, (player, points) => (pointsOf(player).won += points)),
    );
    // The chores must exist first, because the dinner hands out their packets. It finds a packet
    // by the index of its chore.
    const dinner = serveDinner(
      kit,
      chores.map(({ packet }) => packet),
    );
    kit.scenario('newYearBegins', { ...VETERAN, about: 'The first of the new-year days', activities: [339] });
    kit.cue('do all the chores', player => chores.forEach(chore => chore.finish(player)));
    kit.cue('do half of each chore', player => chores.forEach(chore => chore.finish(player, 0.5)));
    const days = [...chores, dinner];

    // The first two chores both open on day 1, and from then on one opens each day: index 2 on day
    // 2, up to the dinner, index 7, on day 7.
    const firstDayOf = (index: number) => Math.max(1, index);
    const isOpen = (player: Player, index: number) => kit.occasion.dayOf(player) >= firstDayOf(index);

    function statusOf(player: Player, index: number) {
      if (!isOpen(player, index)) return LanternStatus.NOT_OPEN;
      return days[index].isDue(player) ? LanternStatus.CLAIMABLE : LanternStatus.OPEN;
    }

    // Day 1 is the first day of the run itself, hence the minus one: index 3 opens two days after
    // `firstDay`.
    function openTimeOf(player: Player, index: number) {
      const { month, date } = dateOf((kit.occasion.runOf(player)?.firstDay ?? 0) + firstDayOf(index) - 1);
      return `${month}月${date}日`;
    }

    // Every request for a day passes through here. The `in` test refuses ids before the first day,
    // past the end of the given list or with a fraction. The caller chooses the list: with
    // `chores` the dinner's id 30 is refused, with `days` it is accepted.
    function openDay<Day>(player: Player, all: readonly Day[], dayId: number): Day {
      const index = dayId - FIRST_DAY;
      if (!(index in all) || !isOpen(player, index)) throw new Refusal('活动未开启');
      return all[index];
    }

    kit.drop({
      chance: byWorth(0.001),
      // The choice is made per award among the materials of the open days. On day 1 these are the
      // six of the first two chores.
      awards: (_fish, { player }) => {
        const materials = CHORES.filter((_, index) => isOpen(player, index)).flatMap(chore => chore.materials);
        return { id: kit.world.dice.pick(materials), count: 1 };
      },
    });
    // A lantern's badge shows only for awards. The event's icon also calls for what can be made.
    kit.dots([
      ...days.map((_, index) => (player: Player) => statusOf(player, index) === LanternStatus.CLAIMABLE),
      player => chores.some((chore, index) => isOpen(player, index) && chore.canMake(player)),
    ]);

    kit.page(CmdCode.YING_DA_NIAN_MAIN_PAGE, buildProto.YingDaNianMainPage, player => ({
      actTime: kit.occasion.timeText(player),
      playRule: RULE,
      itemList: days.map((_, index) => ({
        dayId: FIRST_DAY + index,
        status: statusOf(player, index),
        openTime: openTimeOf(player, index),
      })),
    }));
    // Looks only among the chores, since the dinner has a page and a reply type of its own.
    kit.onPlayer(
      CmdCode.YING_DA_NIAN_DAY_PAGE,
      { request: buildProto.YingDaNianDayReq, reply: buildProto.YingDaNianDayPage },
      ({ player, request: { dayId }, reply }) =>
        reply({ dayId, playRule: RULE, ...openDay(player, chores, dayId).page(player) }),
    );
    kit.page(CmdCode.YING_DA_NIAN_DINNER_PAGE, buildProto.YingDaNianDinnerPage, player => {
      // Called just for its refusal while the dinner is not yet open; the returned day is not
      // needed.
      openDay(player, days, EVE);
      return { playRule: RULE, ...dinner.page(player) };
    });
    // What `awardType` means depends on the day: a chore reads it as an offering, a recipe or a
    // task, the dinner as a seat or a packet.
    kit.onPlayer(
      CmdCode.YING_DA_NIAN_AWARD,
      { request: buildProto.YingDaNianAwardReq, reply: buildProto.YingDaNianAwardResp },
      ({ player, request: { dayId, awardType }, reply }) =>
        reply({ dayId, awardType, ...openDay(player, days, dayId).claim(player, awardType) }),
    );

    const ranking = contest(kit, {
      points: player => pointsOf(player).won,
      rivals: { count: 40, best: 2600, least: 60 },
    });
    kit.page(CmdCode.YING_DA_NIAN_RANK, buildProto.YingDaNianRankPage, player => {
      const { rankList, myRank } = ranking.page(player);
      return { items: rankList, myRank };
    });
  },
);

interface Claimed {
  awards: readonly Award[];
  /**
   * The amount that a making yielded. Other claims leave it out.
   */
  awardValue?: number;
}

/**
 * On a chore's page, award type 0 is the offering, 1 and up are the recipes, and 1001 and up are
 * the tasks.
 */
const OFFERING = 0;
const FIRST_TASK = 1001;
const FIRST_BLESSING = 101;
const OFFERING_POINTS = 50;
const OFFERING_PRIZES = [score(8000), diamonds(10)];
/** The red packet in the day's lantern at the dinner. */
const PACKET = [score(3000), diamonds(5)];

/**
 * The weights add up to 95, so a making brings the silver missile once in 95 times on average, and
 * the 1000 score 20 times in 95.
 */
const PRIZES = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 2 },
  { ...lamps(1), weight: 7 },
  ...[score(1000), diamonds(2)].map(prize => ({ ...prize, weight: 20 })),
  ...[score(500), locks(1), freezes(1)].map(prize => ({ ...prize, weight: 15 })),
];

/** One day's page: its materials, what they make, its tasks and its packs. */
function playChore(kit: EventKit, chore: Chore, index: number, addPoints: (player: Player, points: number) => void) {
  const { materials, makes, points, yields, goal, name } = chore;
  const hasOffering = index === 0;
  // `sweets` has one counter for each recipe, in the order of `makes`. Every chore counts them,
  // but only the first one can offer them.
  const bagOf = kit.state(() => ({ made: 0, sweets: makes.map(() => 0) }), { key: `chore${index}` });

  // The tasks of all days count from the same beginning, so each day asks for more than the one before.
  const step = index + 1;
  // Pairs a material with the next one, wrapping round at the end: with three materials, gift(3)
  // holds the first and the second. A chore with a single material gives score in place of the
  // second.
  const gift = (nth: number) => [
    amountOf(materials[nth % materials.length])(3),
    materials.length > 1 ? amountOf(materials[(nth + 1) % materials.length])(3) : score(500),
  ];
  // Task ids begin at 1001 on every day. The key keeps the days' progress apart, and a claim names
  // its day as well.
  const errands = tasks(kit, {
    key: `tasks${index}`,
    firstId: FIRST_TASK,
    list: [
      { name: `登录${Math.max(1, index)}天`, measure: 'loginDays', need: Math.max(1, index), awards: gift(0) },
      { name: `开炮${300 * step}次`, measure: 'shots', need: 300 * step, awards: gift(1) },
      { name: `捕获${60 * step}条鱼`, measure: 'catches', need: 60 * step, awards: gift(2) },
      { name: `在渔场游玩${10 * step}分钟`, measure: 'minutes', need: 10 * step, awards: gift(3) },
    ],
  });

  // Splits a total evenly over the materials and rounds up: 12 becomes 4 each of three, 6 each of
  // two, or 12 of one.
  const supply = (count: number) => materials.map(id => ({ id, count: Math.ceil(count / materials.length) }));
  // Each day owns two ids, 33901 and 33902 for the first. A third pack would collide with the next
  // day's first.
  const firstPack = 33901 + 2 * index;
  const gifts = packs(kit, {
    list: [
      { id: firstPack, name: `${name}福袋`, price: 60, limit: 5, awards: [score(60_000), ...supply(12)] },
      { id: firstPack + 1, name: `${name}礼盒`, price: 300, limit: 3, awards: [score(300_000), ...supply(60)] },
    ],
  });

  // Filled by this day's makings but handed to the dinner, which shows and claims it. That is why
  // `isDue` below leaves it out.
  const packet = claims(kit, {
    key: `packet${index}`,
    goals: [{ id: index, need: goal, awards: PACKET }],
    progress: player => bagOf(player).made,
    isPaidFor: true,
  });

  const canOffer = (player: Player) => hasOffering && bagOf(player).sweets.every(count => count >= SWEETS_OFFERED);

  // Call this only after `canOffer`, or the counts go below zero. It returns the prizes without
  // giving them, so that `offer` can put them in the wallet and the leftovers can go by mail.
  function takeOffering(player: Player): readonly Award[] {
    const bag = bagOf(player);
    bag.sweets = bag.sweets.map(count => count - SWEETS_OFFERED);
    addPoints(player, OFFERING_POINTS);
    return OFFERING_PRIZES;
  }

  /** Pays for the sweets that are too few for an offering. */
  function sellSweets(player: Player): Award[] {
    const bag = bagOf(player);
    // A surplus of one kind cannot stand in for another. Counts of 5, 2 and 0 are worth 3 + 2 + 0
    // = 5 of the 9 sweets, so 5/9 of the prizes.
    const counted = bag.sweets.reduce((sum, count) => sum + Math.min(count, SWEETS_OFFERED), 0);
    bag.sweets = bag.sweets.map(() => 0);
    return partOf(OFFERING_PRIZES, counted / (SWEETS_OFFERED * makes.length));
  }

  function offer(player: Player): Claimed {
    if (!canOffer(player)) throw new Refusal('祭品不足');
    const awards = takeOffering(player);
    player.wallet.give(...awards);
    return { awards };
  }
  // Whole offerings are cashed first. The loop ends because each round takes three of every kind,
  // and what remains is then paid in proportion.
  mailLeftovers(kit, undefined, player => {
    const prizes: Award[] = [];
    while (canOffer(player)) prizes.push(...takeOffering(player));
    return [...prizes, ...(hasOffering ? sellSweets(player) : [])];
  });

  function make(player: Player, which: number): Claimed {
    // Checked before the wallet is touched, because the number comes from the client and
    // `makes[which]` must exist.
    if (!(which in makes)) throw new Refusal(Refusal.INVALID);
    player.wallet.take(...makes[which]);
    const awardValue = kit.world.dice.integer(...yields);
    // Takes just the id and count, so the weight does not travel with the award.
    const { id, count } = kit.world.dice.weighted(PRIZES);
    player.wallet.give({ id, count });
    const bag = bagOf(player);
    // Progress may run past the goal; only the page caps it.
    bag.made += awardValue;
    bag.sweets[which]++;
    addPoints(player, points);
    return { awards: [{ id, count }], awardValue };
  }

  return {
    isDue: (player: Player) => errands.isDue(player) || canOffer(player),
    // One recipe with all of its materials in the wallet is enough.
    canMake: ({ wallet }: Player) => makes.some(costs => costs.every(({ id, count }) => wallet.count(id) >= count)),
    // Overwrites the progress, and leaves wallet and points alone. Half of the first chore is 6
    // made and, rounded down, 1 sweet of each kind.
    finish: (player: Player, part = 1) =>
      Object.assign(bagOf(player), { made: goal * part, sweets: makes.map(() => Math.floor(SWEETS_OFFERED * part)) }),
    packet,

    // The task ids are tested first because they are the highest. The remaining numbers count
    // recipes from 1, as `makeId` does on the page, so 1 is taken off. On days without an
    // offering, type 0 ends in the refusal of `offer`.
    claim(player: Player, awardType: number): Claimed {
      if (awardType >= FIRST_TASK) return { awards: errands.claim(player, awardType) };
      return awardType === OFFERING ? offer(player) : make(player, awardType - 1);
    },

    page: (player: Player) => ({
      myProps: materials.map(id => ({ id, count: player.wallet.count(id) })),
      blessList: hasOffering
        ? bagOf(player).sweets.map((nowCount, nth) => ({
            blessId: FIRST_BLESSING + nth,
            nowCount,
            needCount: SWEETS_OFFERED,
          }))
        : [],
      makeList: makes.map((costItems, nth) => ({ makeId: nth + 1, costItems, rankPoints: points })),
      myProcess: Math.min(bagOf(player).made, goal),
      maxProcess: goal,
      taskList: errands.rows(player),
      liBaoList: gifts
        .rows(player)
        .map(({ id, bought, limit }) => ({ liBaoId: String(id), myBuyCount: bought, maxBuyCount: limit })),
    }),
  };
}

/**
 * Buttons 1 to 4 are seats and 11 to 17 are packets. The numbers between give a negative packet
 * index, which `openPacket` refuses.
 */
const SEATS = 4;
/** The number of the button for the first day's red packet. */
const FIRST_PACKET = 11;
const WELCOME = [score(2000), diamonds(8)];
const BEANS_A_SECOND = 5;

/**
 * The client has no status for a claimed packet, so it appears as an open lantern, and an
 * unfinished one as not open.
 */
const PACKET_STATUS = {
  [ClaimStatus.CLAIMABLE]: LanternStatus.CLAIMABLE,
  [ClaimStatus.CLAIMED]: LanternStatus.OPEN,
  [ClaimStatus.UNFINISHED]: LanternStatus.NOT_OPEN,
};

/** The dinner lasts all New Year's Eve. A player with a seat wins beans until it ends. */
function serveDinner(kit: EventKit, packets: readonly ReturnType<typeof playChore>['packet'][]) {
  // Seat 0 means that the player has not sat down yet.
  const placeOf = kit.state(() => ({ seat: 0, since: 0 }), { key: 'dinner' });

  function beansOf(player: Player): number {
    const { seat, since } = placeOf(player);
    const seconds = Math.floor((kit.world.calendar.now() - since) / 1000);
    // Without a seat the result is 0, whatever the seconds say. The cap is reached at 8000
    // seconds.
    return seat ? Math.min(MOST_BEANS, seconds * BEANS_A_SECOND) : 0;
  }

  function sitDown(player: Player, seat: number): readonly Award[] {
    const place = placeOf(player);
    const isNew = place.seat === 0;
    place.seat = seat;
    // Moving to another seat keeps the first `since` and brings no second welcome gift.
    if (!isNew) return [];
    place.since = kit.world.clock.now();
    player.wallet.give(...WELCOME);
    return WELCOME;
  }

  function openPacket(player: Player, index: number): readonly Award[] {
    if (!(index in packets)) throw new Refusal(Refusal.NOT_DUE);
    return packets[index].claimAll(player);
  }

  // The beans are paid here and nowhere else; the page merely shows the running sum. The
  // comparison leaves out the end of any other run, and a player without a seat gets no mail.
  kit.when('runEnds', (player, ended) => {
    const beans = ended === kit.occasion ? beansOf(player) : 0;
    if (beans > 0)
      kit.world.post.send(player, {
        title: '年夜饭',
        content: ['除夕团圆，福气满满！这是您在年夜饭上的收获。'],
        awards: [score(beans)],
      });
  });

  return {
    isDue: (player: Player) => placeOf(player).seat === 0 || packets.some(packet => packet.isDue(player)),

    claim(player: Player, button: number): Claimed {
      const isSeat = button >= 1 && button <= SEATS;
      return { awards: isSeat ? sitDown(player, button) : openPacket(player, button - FIRST_PACKET) };
    },

    page: (player: Player) => ({
      totalGetScore: beansOf(player),
      leftSeconds: kit.occasion.secondsLeft(player),
      dinnerTimeDesc: '除夕全天，入座即享',
      itemList: packets.map(packet => ({ status: PACKET_STATUS[packet.rows(player)[0].status] })),
      userStatus: placeOf(player).seat,
    }),
  };
}
