/*
 * Sets up a carnival from shared families such as the sign-in, tasks, pass, packs and contest,
 * plus three parts built below: a party with a lottery, a cake table and awards for days with a
 * payment. The setup callback builds the parts first and then ties them to the client's commands,
 * since pages, dots and handlers use the objects that the parts return. Requests with no parameter
 * go through the options table, and those with two numbers go through `plays`. The three parts
 * hold their progress in records from `kit.state`, which they change in place. CHEER props pay for
 * helps and draws alike, and the ranking counts those that were spent.
 */
import { Charge, ChargeState, NullOption, ParamOption } from '@game/common/data/activity446';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity446';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * Both are functions from a count to an award, so `sticks(3)` is an award of three CHEER props.
 */
const [sticks, cakes] = [props.CHEER.id, props.CAKE.id].map(amountOf);

const RULE = [
  '1. 每日签到、完成任务及捕鱼可获得狂欢彩棒与蛋糕券，任务每日0点重置。',
  '2. 每次助力消耗1根狂欢彩棒，好友也会前来声援。狂欢值达到目标即可获得奖励，并点亮五位庆典伙伴。',
  '3. 狂欢值满1500后开启庆典抽奖，每次抽奖消耗1根狂欢彩棒。',
  '4. 叠蛋糕：每次消耗1张蛋糕券，稳稳叠上一层即可获得该层奖励。',
  '5. 活动期间每充值一笔可获得1次补签或提前签到机会；同一天内再次充值，可获得1次连充补签机会。',
  '6. 排行榜按使用的狂欢彩棒数排名，每根记10分，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** A claim of the command that most pages share. For the lottery, `param` is where its reel stops. */
type Play = (player: Player, p1: number, p2: number) => { awards: readonly Award[]; param?: number };

/** The anniversary carnival. */
export const activity446 = event(
  {
    type: 446,
    name: '周年狂欢节',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [sticks(30), cakes(30)] },
  },
  kit => {
    // The callback reaches constants that stand further down the module, such as GOALS and FLOORS,
    // so it has to run after the whole module has loaded.
    const { tally } = kit.world;
    const calendar = signIn(kit, {
      days: [
        [sticks(3), score(2000)],
        [cakes(3), diamonds(5)],
        [sticks(4), diamonds(10)],
        [cakes(4), lamps(2)],
        [sticks(5), score(5000)],
        [cakes(5), diamonds(20)],
        [sticks(8), silverMissiles(1)],
      ],
      makeUp: { chances: player => tally.count(player, kit.occasion, 'payments') },
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [sticks(2)], exp: 100 },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [sticks(2), cakes(1)], exp: 100 },
        { name: '开炮800次', measure: 'shots', need: 800, awards: [cakes(3)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [sticks(3)], exp: 100 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [sticks(4), cakes(2)], exp: 200 },
      ],
    });
    // The pass grows by the exp of the tasks above. A full day of them brings 4 * 100 + 200 = 600
    // exp, or six levels at 100 each. The free line repeats every three levels: level 1 gives
    // score, level 2 cakes and level 3 sticks, because `level % 3` picks from the list.
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [[sticks(1), score(1000), cakes(1)][level % 3]] },
        {
          awardsAt: level => [level % 2 ? sticks(2) : score(20_000)],
          pack: { id: 44611, name: '欢庆战令', price: 300, awards: [score(130_000), sticks(5)] },
        },
        {
          // Levels 10, 20 and 30 bring a gold missile instead of score. They are even, so sticks
          // come with it.
          awardsAt: level => [level % 10 ? score(20_000) : goldMissiles(1), level % 2 ? cakes(2) : sticks(2)],
          pack: { id: 44612, name: '盛典战令', price: 680, awards: [score(300_000), cakes(12)] },
        },
      ],
      bundle: { id: 44613, name: '双令合购', price: 880, awards: [score(430_000), sticks(10), cakes(12)] },
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44601, name: '气球礼包', price: 60, limit: 3, awards: [score(60_000), sticks(3), cakes(3)] },
        { id: 44602, name: '蛋糕礼包', price: 300, limit: 2, awards: [score(300_000), sticks(14), cakes(14)] },
        {
          id: 44603,
          name: '盛典礼包',
          price: 680,
          awards: [score(680_000), sticks(30), cakes(30), brassMissiles(1)],
        },
      ],
    });
    const revelry = carnival(kit);
    const table = cakeTable(kit);
    const recharge = rechargeDays(kit);
    const ranking = contest(kit, {
      // Points come from the tally of spent CHEER props and not from the party's value, so the
      // friends who add to a help don't raise the rank. Twelve sticks make 120 points.
      points: player => 10 * tally.count(player, kit.occasion, 'spent', { kinds: [props.CHEER.id] }),
      rivals: { count: 40, best: 1600, least: 40 },
    });

    kit.drop({ chance: byWorth(0.0002), awards: [sticks(1), cakes(1)] });
    kit.mainPage(CmdCode.KHZNQ_MAIN_PAGE, {
      rule: RULE,
      dots: [calendar.isDue, track.isDue, chores.isDue, table.canStack, recharge.isDue, null, null],
    });
    kit.page(CmdCode.KHZNQ_SIGN_PAGE, buildProto.KhznqSignPage, player => ({
      signInfo: calendar.rows(player),
      freeCount: calendar.chancesOf(player),
    }));
    kit.page(CmdCode.KHZNQ_TOKEN_PAGE, buildProto.CmTxz2Info, track.info);
    kit.page(CmdCode.KHZNQ_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, track.packPage);
    // The exp of a task travels beside its row, as `oneInt`, so it is split off and the rest of
    // the row becomes `base`.
    kit.page(CmdCode.KHZNQ_TASK_PAGE, buildProto.CmTokenTaskPage, player => ({
      tasks: chores.rows(player).map(({ exp, ...base }) => ({ base, oneInt: exp })),
    }));
    kit.page(CmdCode.KHZNQ_LIBAO_PAGE, buildProto.LibaoPage, player => ({ infos: gifts.rows(player) }));
    kit.page(CmdCode.KHZNQ_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    // These requests carry nothing but the option, so `read` fills in 0 as the parameter. The pass
    // claim is wrapped to keep that 0 from reaching `track.claim` as a second argument.
    kit.options(
      CmdCode.KHZNQ_NULL_OPT_REQ,
      {
        request: buildProto.KhznqNullOptReq,
        reply: buildProto.CmGetAwardsResp,
        read: ({ optType }) => [optType, 0],
        answer: (i1, awards) => ({ i1, awards }),
      },
      { [NullOption.HELP]: revelry.help, [NullOption.CLAIM_PASS]: player => track.claim(player) },
    );
    // The meaning of p1 and p2 depends on the option: a task id for CLAIM_TASK, a day and a kind
    // for SIGN, a day and an operation for RECHARGE, a position and a landed flag for STACK_CAKE.
    // DRAW reads p1 as the number of draws.
    const plays: Partial<Record<number, Play>> = {
      [ParamOption.DRAW]: revelry.draw,
      [ParamOption.CLAIM_TASK]: (player, taskId) => ({ awards: chores.claim(player, taskId) }),
      [ParamOption.SIGN]: (player, day, kind) => ({ awards: calendar.sign(player, day, kind) }),
      [ParamOption.RECHARGE]: recharge.claim,
      [ParamOption.STACK_CAKE]: table.stack,
    };
    kit.onPlayer(
      CmdCode.KHZNQ_PARAM_OPT_REQ,
      { request: buildProto.KhznqParamOptReq, reply: buildProto.TwoIntAwards },
      ({ player, request: { optType: type, p1, p2 }, reply }) => {
        // The table is partial, so an option that it doesn't list yields undefined and is refused
        // before any play runs.
        const play = plays[type];
        if (!play) throw new Refusal(Refusal.INVALID);
        // `param` is in the reply just when the play returns one, as the lottery does. The other
        // plays return awards alone.
        reply({ type, ...play(player, p1, p2) });
      },
    );
  },
);

/** The value at which each of the five characters joins in. */
const STAGES = [0, 200, 500, 900, 1200];
/**
 * A goal's `need` also serves as its id in the claims, so two goals can't share a value, and a
 * changed value is a new id. Keep the list ascending, because the lottery's threshold is read from
 * its last entry.
 */
const GOALS: [need: number, ...awards: Award[]][] = [
  [100, diamonds(10)],
  [200, score(3000), cakes(1)],
  [350, score(5000), cakes(2)],
  [500, brassMissiles(1)],
  [700, score(8000), cakes(2)],
  [900, diamonds(30)],
  [1200, silverMissiles(1)],
  [1500, score(30_000), sticks(10)],
];
/**
 * This is 1500, the need of the last goal. The lottery therefore opens at the same moment as the
 * last goal is reached.
 */
const PARTY_OPENS_AT = GOALS[GOALS.length - 1][0];
const HELP_VALUE = 10;
const MOST_FRIENDS = 3;
const THANKS = [score(1000), diamonds(2), locks(1), freezes(1), lamps(1)];

/**
 * These objects are named so that the reel can hold the very same ones. The hall page marks a
 * prize as special with `includes`, which compares by reference, so an equal copy in REEL would
 * lose its mark.
 */
const SPECIAL_PRIZES = [
  { ...goldMissiles(1), weight: 1 },
  { ...silverMissiles(1), weight: 4 },
  { ...score(50_000), weight: 2 },
];
const [GOLD_MISSILE, SILVER_MISSILE, FORTUNE] = SPECIAL_PRIZES;
/**
 * The order matters: the hall page sends the prizes in this order, and the index of a drawn prize
 * tells the client where to stop. The weights add up to 452, so the gold missile has 1 part in 452
 * and the 1000 score has 100.
 */
const REEL = [
  GOLD_MISSILE,
  { ...score(1000), weight: 100 },
  { ...locks(2), weight: 80 },
  { ...diamonds(5), weight: 60 },
  SILVER_MISSILE,
  { ...cakes(1), weight: 60 },
  { ...score(3000), weight: 50 },
  FORTUNE,
  { ...freezes(2), weight: 80 },
  { ...brassMissiles(1), weight: 15 },
];
const SERIES = 10;

/** The party. Its value rises with all that the player does, and at a certain value it opens its lottery. */
function carnival(kit: EventKit) {
  const { dice } = kit.world;
  const partyOf = kit.state(() => ({ value: 0 }), { key: 'revelry' });
  const isOpen = (player: Player) => partyOf(player).value >= PARTY_OPENS_AT;
  const goals = claims(kit, {
    key: 'revelryGoals',
    goals: GOALS.map(([need, ...awards]) => ({ id: need, need, awards })),
    progress: player => partyOf(player).value,
    isPaidFor: true,
  });
  const reel = draw(kit, { cost: sticks(1), pool: REEL });

  /** Raises the party's value, and pays the goals that it reaches. */
  function advance(player: Player, value: number): Award[] {
    // The value rises before the goals are checked, so that they see the new total. One step can
    // reach several goals: the cue's 300 on a fresh party passes both 100 and 200, which is why
    // all due goals are claimed together.
    partyOf(player).value += value;
    return goals.isDue(player) ? goals.claimAll(player) : [];
  }

  kit.cue('advance the carnival', (player, value = 300) => void advance(player, value), 'by how much');
  kit.page(CmdCode.KHZNQ_HALL_PAGE, buildProto.KhznqMainHallPageResp, player => {
    const { value } = partyOf(player);
    // `curIndex` counts the stages reached. At a value of 950 these are 0, 200, 500 and 900, so it
    // is 4. The first stage needs 0, so it is at least 1 from the start.
    return {
      curIndex: STAGES.filter(need => value >= need).length,
      lotState: Number(isOpen(player)),
      have: sticks(player.wallet.count(props.CHEER.id)),
      taskPage: {
        curSch: value,
        tasks: goals.rows(player).map(({ need, awards, status }) => ({ need, awards, state: status })),
      },
      lotAwards: REEL.map(prize => ({ i1: prize.id, i2: prize.count, i3: Number(SPECIAL_PRIZES.includes(prize)) })),
      lotCost: sticks(1),
    };
  });

  return {
    // Helping ends once the lottery is open, and from then on sticks go into draws. The stick is
    // taken before anything is given, so if taking it throws, neither the wallet nor the party has
    // gained anything.
    help(player: Player): readonly Award[] {
      if (isOpen(player)) throw new Refusal('庆典抽奖已开启，快去抽奖吧');
      player.wallet.take(sticks(1));
      const thanks = dice.pick(THANKS);
      player.wallet.give(thanks);
      const friends = dice.integer(1, MOST_FRIENDS);
      // The player counts as one helper beside the friends: with two friends the value rises by 10
      // * (1 + 2) = 30. The wallet was given just the thanks here. The goals' awards are joined in
      // for the reply, and paying them is left to `advance`.
      return merged([thanks, ...advance(player, HELP_VALUE * (1 + friends))]);
    },
    // Takes no sticks itself, because the reel was given its cost when it was built. Any number of
    // draws other than 1 or 10 is refused before the reel rolls.
    draw(player: Player, times: number) {
      if (!isOpen(player)) throw new Refusal('庆典抽奖尚未开启');
      if (times !== 1 && times !== SERIES) throw new Refusal(Refusal.INVALID);
      const prizes = reel.roll(player, times);
      // The reel can stop at one place, so in a series of ten it stops at the first prize, while
      // the awards cover all ten.
      return { param: prizes[0].index, awards: merged(prizes) };
    },
  };
}

const TIERS_OF_A_CAKE = 6;
/**
 * Twelve floors, two cakes of six. Floors 6 and 12 complete a cake and have awards of their own.
 * The others follow a pattern: floor 5 has index 4, so it gives 500 + 400 = 900 score and, as 4 %
 * 3 is 1, a lock.
 */
const FLOORS = Array.from({ length: 2 * TIERS_OF_A_CAKE }, (_, index): Award[] => {
  const level = index + 1;
  if (level === 2 * TIERS_OF_A_CAKE) return [silverMissiles(1), score(2000)];
  if (level === TIERS_OF_A_CAKE) return [brassMissiles(1), sticks(1)];
  return [score(500 + 100 * index), [diamonds(2), locks(1), freezes(1)][index % 3]];
});
const CRUMBS = [score(300)];
/** How far from the middle of the table a cake can stand. */
const TABLE = { from: -60, to: 330 };

/** Two cakes of six tiers, which the player builds one after the other, again and again. */
function cakeTable(kit: EventKit) {
  // `floor` is the next floor to build, from 1 to 12. `stack` holds the positions of the tiers
  // already standing on the current cake, so it has fewer than six entries.
  const tableOf = kit.state(() => ({ floor: 1, stack: [] as number[] }), { key: 'cakes' });
  const held = (player: Player) => player.wallet.count(props.CAKE.id);

  kit.page(CmdCode.KHZNQ_CAKE_PAGE, buildProto.KhznqCakePage, player => {
    const { floor, stack } = tableOf(player);
    // Floors below the current one count as claimed, since landing a tier pays at once. When the
    // second cake is complete the floor returns to 1, and all floors above it show 0 again.
    const stateOf = (level: number) => {
      if (level === floor) return ClaimStatus.UNFINISHED;
      return level < floor ? ClaimStatus.CLAIMED : 0;
    };
    return {
      cost: cakes(1),
      have: cakes(held(player)),
      awards: FLOORS.map((awards, index) => ({ level: index + 1, state: stateOf(index + 1), awards })),
      cakeIndexes: stack,
    };
  });

  return {
    canStack: (player: Player) => held(player) > 0,
    stack(player: Player, x: number, hasLanded: number) {
      // The position matters just for a tier that landed. For one that fell it is neither checked
      // nor stored.
      if (hasLanded && (x < TABLE.from || x > TABLE.to)) throw new Refusal(Refusal.INVALID);
      player.wallet.take(cakes(1));
      const table = tableOf(player);
      // The award must be picked before the floor moves on, or the player would be paid for the
      // next floor. A tier that fell still costs a cake and brings the crumbs, and the table stays
      // as it was.
      const awards = hasLanded ? FLOORS[table.floor - 1] : CRUMBS;
      if (hasLanded) {
        // A cake's sixth tier clears the stack for the next cake. This has to come before the
        // floor changes, because it tests the floor just built.
        table.stack = table.floor % TIERS_OF_A_CAKE === 0 ? [] : [...table.stack, x];
        // Wraps from 12 back to 1: 12 % 12 + 1 = 1, while 5 % 12 + 1 = 6.
        table.floor = (table.floor % FLOORS.length) + 1;
      }
      player.wallet.give(...awards);
      return { awards };
    },
  };
}

/**
 * Score grows by 2000 a day, from 10,000 on day 1 to 22,000 on day 7. Odd days have an even index
 * and bring sticks, and even days bring cakes.
 */
const DAILY_AWARDS: Award[][] = Array.from({ length: 7 }, (_, index) => [
  score(10_000 + 2000 * index),
  index % 2 ? cakes(4) : sticks(4),
  diamonds(10),
]);
const RUN_AWARDS = [goldMissiles(1), score(100_000), sticks(20), cakes(20)];

/** An award for each day with a payment, and one for a payment on every day. */
function rechargeDays(kit: EventKit) {
  // `paid` lists the days that count as paid, whether by a payment or by a repair, so it needn't
  // be in order. `claimed` lists the days whose award was taken, and a claimed day stays in
  // `paid`, because the run needs it there.
  const bookOf = kit.state(() => ({ paid: [] as number[], claimed: [] as number[], chances: 0, isRunClaimed: false }), {
    key: 'recharge',
  });
  const days = DAILY_AWARDS.map((_, index) => index + 1);
  const today = (player: Player) => kit.occasion.dayOf(player) ?? 0;
  const isPast = (player: Player, day: number) => day <= kit.occasion.daysPast(player);
  // Keeps the ascending order of `days`, on which `repair` relies when it takes the last entry.
  const missedBy = (player: Player) => days.filter(day => isPast(player, day) && !bookOf(player).paid.includes(day));

  // The first payment of a day marks the day, and each further one on that day adds a chance.
  // Three payments on day 2 leave day 2 in `paid` and two more chances.
  kit.when('paid', player => {
    const book = bookOf(player);
    if (book.paid.includes(today(player))) book.chances++;
    else book.paid.push(today(player));
  });

  // The order of the checks carries the rules. A claimed day is still in `paid`, so claimed is
  // tested first. A paid day stays claimable after it has passed, so paid is tested before past.
  function stateOfDay(player: Player, day: number) {
    const { paid, claimed } = bookOf(player);
    if (claimed.includes(day)) return ChargeState.CLAIMED;
    if (paid.includes(day)) return ChargeState.CLAIMABLE;
    if (isPast(player, day)) return ChargeState.MISSED;
    return day === today(player) ? ChargeState.UNPAID : ChargeState.TO_COME;
  }

  // The run is missed while any past day lacks a payment, and a repair can bring it back. With
  // days 1 to 3 paid, day 4 shows UNPAID until its payment arrives, then TO_COME until all seven
  // days are paid.
  function stateOfRun(player: Player) {
    const { paid, isRunClaimed } = bookOf(player);
    if (isRunClaimed) return ChargeState.CLAIMED;
    if (days.every(day => paid.includes(day))) return ChargeState.CLAIMABLE;
    if (missedBy(player).length > 0) return ChargeState.MISSED;
    return paid.includes(today(player)) ? ChargeState.TO_COME : ChargeState.UNPAID;
  }

  // Records the claim and returns the awards without paying them. The caller hands them over:
  // `claim` puts them into the wallet, and the leftovers callback returns them.
  function claimDay(player: Player, day: number): Award[] {
    if (stateOfDay(player, day) !== ChargeState.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    bookOf(player).claimed.push(day);
    return DAILY_AWARDS[day - 1];
  }

  const canRepair = (player: Player) => bookOf(player).chances > 0 && missedBy(player).length > 0;

  // Spends a chance to mark a missed day as paid. `canRepair` has made sure that there is one, so
  // the lookup below finds a day. The result is empty because the repaired day's award still has
  // to be claimed.
  function repair(player: Player): Award[] {
    if (!canRepair(player)) throw new Refusal('补签次数不足');
    const book = bookOf(player);
    book.chances--;
    // The last days bring most, so they are made up first.
    book.paid.push(missedBy(player).at(-1)!);
    return [];
  }

  function claimRun(player: Player): Award[] {
    if (stateOfRun(player) !== ChargeState.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    bookOf(player).isRunClaimed = true;
    return RUN_AWARDS;
  }

  const daysDueTo = (player: Player) => days.filter(day => stateOfDay(player, day) === ChargeState.CLAIMABLE);
  const isRunDue = (player: Player) => stateOfRun(player) === ChargeState.CLAIMABLE;
  // Repairs come first, since they turn missed days into due ones and may complete the run. The
  // loop ends because each repair uses up a chance. With days 3 and 5 missed and one chance left,
  // day 5 is repaired and paid, and the run stays missed.
  mailLeftovers(kit, kit.occasion, player => {
    while (canRepair(player)) repair(player);
    const awards = daysDueTo(player).flatMap(day => claimDay(player, day));
    return isRunDue(player) ? [...awards, ...claimRun(player)] : awards;
  });

  // All three share one signature so that `claim` can call them alike. The repair and the run
  // claim ignore the day.
  const operations: Partial<Record<number, (player: Player, day: number) => Award[]>> = {
    [Charge.CLAIM_DAY]: claimDay,
    [Charge.REPAIR]: repair,
    [Charge.CLAIM_RUN]: claimRun,
  };

  kit.page(CmdCode.KHZNQ_CHARGE_PAGE, buildProto.KhznqChargePage, player => ({
    dayAward: days.map(day => ({ days: day, awards: DAILY_AWARDS[day - 1], state: stateOfDay(player, day) })),
    accAward: [{ days: days.length, awards: RUN_AWARDS, state: stateOfRun(player) }],
    freeCount: bookOf(player).chances,
  }));

  return {
    isDue: (player: Player) => daysDueTo(player).length > 0 || isRunDue(player) || canRepair(player),
    // Pays whatever the operation returns. For a repair that is an empty list, so the wallet gets
    // nothing and the reply has no awards.
    claim(player: Player, day: number, operation: number) {
      const operate = operations[operation];
      if (!operate) throw new Refusal(Refusal.INVALID);
      const awards = operate(player, day);
      player.wallet.give(...awards);
      return { awards };
    },
  };
}
