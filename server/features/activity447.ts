/*
 * Sets up event 447 from four parts that return a Play, a due check plus numbered turns, and from
 * choice packs and standings, which register their own commands. The due checks become the main
 * page's red points, and the turns are merged into one table behind a single option command. Play
 * props and food link the parts: sign-in, tasks, drops, pass and packs hand them out, and the
 * tally of what was spent drives the dragon's growth, the spending tasks and the ranking. A play's
 * opening day is checked on the server for its turns, its task group and its drops.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { secondsToMidnight } from '../calendar/days';
import type { Play, PlayPlan, Turn } from '../dragonParty/Play';
import { PLAYS } from '../dragonParty/plays';
import { merged } from '../families/awards';
import { contest } from '../families/contest';
import { byWorth } from '../families/Drops';
import { event, type EventKit } from '../families/event';
import { brassMissiles, diamonds, goldMissiles, lamps, silverMissiles } from '../families/goods';
import { packs } from '../families/packs';
import { pass } from '../families/pass';
import { signIn } from '../families/signIn';
import { type Task, tasks } from '../families/tasks';
import { Refusal } from '../feature';
import { VETERAN } from '../scenarios/Scenario';

const food = amountOf(props.FOOD.id);
/**
 * Keeps the order of PLAYS. Sign-in days, pass levels and choice ids all pick from it by index, so
 * reordering PLAYS changes what they pay.
 */
const PLAY_PROPS = PLAYS.map(({ propId }) => propId);
const forEveryPlay = (count: number) => PLAY_PROPS.map(id => ({ id, count }));

const RULE = [
  '1. 活动期间每日可选一句祝福签到，领取当日奖励。',
  '2. 游园会共有七种玩法，按活动天数陆续开启，每种玩法消耗各自的道具。',
  '3. 完成任务及捕鱼可获得龙粮与玩法道具，任务每日0点重置；礼包还可自选一种道具。',
  '4. 用龙粮喂养神龙，神龙每长1米即可领取一份奖励，解锁战令可领取更多奖励。',
  '5. 排行榜按消耗的玩法道具数量排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The dragon's new year. */
export const activity447 = event(
  {
    type: 447,
    name: '龙腾新春',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { about: 'The last day, on which every play is open', day: 7, props: [food(60), ...forEveryPlay(60)] },
  },
  kit => {
    // In the order of the main page's red points.
    const parts = [blessings, growingDragon, playTasks, playCalendar].map(setUp => setUp(kit));
    const flagsOf = kit.dots(parts.map(({ isDue }) => isDue));
    choicePacks(kit);
    standings(kit);

    kit.page(CmdCode.DRAGON_MAIN_PAGE, buildProto.DragonNewYearMainPageRes, player => ({
      rp: flagsOf(player),
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      rule: RULE,
    }));
    // All parts share one set of option numbers. Object.assign lets the later part win, so a play
    // that used 1, 2, 3 or 13 would replace the turn of another part.
    kit.options(
      CmdCode.DRAGON_OPT,
      {
        request: buildProto.DragonNewYearOptReq,
        reply: buildProto.DragonNewYearOptRes,
        read: ({ opt, params }) => [opt, params],
        answer: (opt, awards, params) => ({ opt, params, awards }),
      },
      Object.assign({}, ...parts.map(({ turns }) => turns)),
    );
    kit.drop({
      chance: byWorth(0.0004),
      // Props of closed plays can't drop. Food is in the list on every day, so the pick has
      // something to choose from even when no play is open.
      awards: (_fish, { player }) => ({
        id: kit.world.dice.pick([props.FOOD.id, ...openProps(kit, player)]),
        count: 1,
      }),
    });
    kit.scenario('dragonPartyBegins', {
      ...VETERAN,
      about: 'The first day of the event 447, on which most plays are still closed',
      activities: [447],
      props: forEveryPlay(10),
    });
  },
);

/**
 * Counts event days as the player's occasion does. A play with opensOn 3 is closed on days 1 and 2
 * and open from day 3 on.
 */
const isOpen = (kit: EventKit, player: Player, { opensOn }: PlayPlan) => kit.occasion.dayOf(player) >= opensOn;
const openProps = (kit: EventKit, player: Player) =>
  PLAYS.filter(play => isOpen(kit, player, play)).map(({ propId }) => propId);

/** As the pages want it: 0 once it is open, else the day on which it opens. */
const statusOf = (kit: EventKit, player: Player, play: PlayPlan) => (isOpen(kit, player, play) ? 0 : play.opensOn);

/** Short enough not to run into one another on the screen. */
const BLESSINGS = ['龙年大吉', '金龙献瑞', '龙马精神', '鱼跃龙门', '龙腾四海'].map((desc, index) => ({
  id: index + 1,
  desc,
}));
/**
 * How many names to ask for on the sign-in page.
 */
const GREETERS = 12;

/** A day is signed for with a blessing, which runs across everybody's screen. */
function blessings(kit: EventKit): Play {
  const { company } = kit.world;
  // Day n pairs the nth award with five of the nth play's prop, so PLAYS needs at least seven
  // entries, or a day would pay an award without an id.
  const calendar = signIn(kit, {
    days: [food(5), diamonds(20), food(8), lamps(5), food(10), silverMissiles(1), food(15)].map((award, index) => [
      award,
      { id: PLAY_PROPS[index], count: 5 },
    ]),
  });

  kit.page(CmdCode.DRAGON_SIGN_PAGE, buildProto.DragonNewYearSignPageRes, player => {
    // In playerBless the id points to a blessing and desc holds a nickname, whereas in blessCfg
    // desc is the blessing's text. The client needs both lists to put a greeting together.
    const dice = company.dice('447.blessings');
    const others = company.some('447.blessings', GREETERS);
    return {
      page: { signInfo: calendar.rows(player) },
      playerBless: others.map(({ nickname }) => ({ id: dice.pick(BLESSINGS).id, desc: nickname })),
      blessCfg: BLESSINGS,
    };
  });
  return {
    isDue: calendar.isDue,
    turns: {
      1(player, blessing) {
        // The chosen blessing has no effect on the award, as sign receives only the player.
        // Checking it first means that a wrong id doesn't use up the day's sign-in.
        if (!BLESSINGS.some(({ id }) => id === blessing)) throw new Refusal('请选择祝福语');
        return calendar.sign(player);
      },
    },
  };
}

const METRES = 40;
/**
 * The dragon starts at metre 1, so it is full-grown after 39 steps, which is 390 food and not 400.
 */
const FOOD_A_METRE = 10;
const STAGES = 3;
const PASS_PACKS = [
  { id: 44711, name: '祥龙战令', price: 300, awards: [score(130_000), food(20)] },
  { id: 44712, name: '神龙战令', price: 680, awards: [score(300_000), food(40)] },
  { id: 44713, name: '双令合购', price: 880, awards: [score(430_000), food(80)] },
];
/**
 * Relies on the order of PASS_PACKS: first line, second line, then the bundle of both. The pack
 * page's texts rely on the same order.
 */
const [ONE_LINE, OTHER_LINE, BOTH_LINES] = PASS_PACKS;

/** A pass whose levels are the metres of a dragon that grows by what it is fed. */
function growingDragon(kit: EventKit): Play {
  // Growth has no field of its own. It is the food spent during this occasion, so whatever else
  // spends food counts as feeding too.
  const fed = (player: Player) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.FOOD.id] });
  const held = (player: Player) => player.wallet.count(props.FOOD.id);
  // The free line and the first paid line alternate: odd levels pay a prop on the free line and
  // score on the paid one, even levels the reverse. The prop is chosen by level modulo the number
  // of plays, so with seven plays level 9 takes index 2. The second paid line swaps its score for
  // a gold missile at every tenth level and adds diamonds throughout.
  const track = pass(kit, {
    levels: METRES,
    expPerLevel: FOOD_A_METRE,
    exp: fed,
    lines: [
      { awardsAt: level => [[score(1000), { id: PLAY_PROPS[level % PLAY_PROPS.length], count: 1 }][level % 2]] },
      {
        awardsAt: level => [level % 2 ? score(20_000) : { id: PLAY_PROPS[level % PLAY_PROPS.length], count: 3 }],
        pack: ONE_LINE,
      },
      { awardsAt: level => [level % 10 ? score(20_000) : goldMissiles(1), diamonds(5)], pack: OTHER_LINE },
    ],
    bundle: BOTH_LINES,
  });

  kit.page(CmdCode.DRAGON_TOKEN_PAGE, buildProto.DragonNewYearTokenPage, player => {
    // toLevel shows where the dragon would be if all held food were fed: 95 fed and 20 held give 1
    // + 11 = 12. Stage runs from 0 to 2, changing at levels 15 and 28; without the minus one,
    // level 40 would yield a stage 3.
    const txz = track.info(player);
    return {
      txz,
      toLevel: Math.min(METRES, 1 + Math.floor((fed(player) + held(player)) / FOOD_A_METRE)),
      exp: food(held(player)),
      stage: Math.floor(((txz.curLevel - 1) * STAGES) / METRES),
    };
  });
  // Rows are matched to PASS_PACKS and to the line names by index alone, so packPage must list the
  // packs in that same order.
  kit.page(CmdCode.DRAGON_TOKEN_LIBAO_PAGE, buildProto.CmTokenLibaoPage, player => ({
    libaos: track.packPage(player).libaos.map((libao, index) => ({
      ...libao,
      priceDesc: `仅需${PASS_PACKS[index].price}点券`,
      awardDesc: `解锁${['第一行', '第二行', '全部'][index]}进阶奖励`,
    })),
  }));
  return {
    // Food in hand counts as due only while the dragon can still grow; otherwise surplus food
    // would keep the red point lit for good.
    isDue: player => track.isDue(player) || (held(player) > 0 && fed(player) < (METRES - 1) * FOOD_A_METRE),
    turns: {
      /** As much as there is and as the dragon can still eat. */
      2(player) {
        // With 385 fed and 20 held, this takes 5 and leaves 15 in the wallet. The room left has to
        // be worked out before the food is taken, since taking it changes both numbers.
        const count = Math.min(held(player), (METRES - 1) * FOOD_A_METRE - fed(player));
        // Nothing to feed has two causes: food in hand means that the dragon is full-grown, an
        // empty hand that food is short.
        if (count < 1) throw new Refusal(held(player) ? '神龙已长成' : '龙粮不足');
        player.wallet.take(food(count));
        const thanks = score(100 * count);
        player.wallet.give(thanks);
        return [thanks];
      },
      3: player => track.claim(player),
    },
  };
}

/** What is to be done at sea for each play's group of tasks. */
const CHORES: readonly (readonly Pick<Task, 'name' | 'measure' | 'need'>[])[] = [
  [
    { name: '今日登录游戏', measure: 'loginDays', need: 1 },
    { name: '捕获30条鱼', measure: 'catches', need: 30 },
  ],
  [
    { name: '开炮300次', measure: 'shots', need: 300 },
    { name: '购买任意1个礼包', measure: 'packs', need: 1 },
  ],
  [
    { name: '捕获60条鱼', measure: 'catches', need: 60 },
    { name: '在渔场游玩10分钟', measure: 'minutes', need: 10 },
  ],
  [
    { name: '开炮600次', measure: 'shots', need: 600 },
    { name: '捕获90条鱼', measure: 'catches', need: 90 },
  ],
  [
    { name: '在渔场游玩15分钟', measure: 'minutes', need: 15 },
    { name: '开炮900次', measure: 'shots', need: 900 },
  ],
  [
    { name: '捕获120条鱼', measure: 'catches', need: 120 },
    { name: '在渔场游玩20分钟', measure: 'minutes', need: 20 },
  ],
  [
    { name: '开炮1200次', measure: 'shots', need: 1200 },
    { name: '捕获150条鱼', measure: 'catches', need: 150 },
  ],
];
/**
 * Spaces out the task ids: group 3 starts at 30, and claiming divides by this number to find the
 * group again. A group with more than ten tasks would run into the ids of the next.
 */
const MOST_TASKS = 10;
const MALL = -3;

/** A group of tasks for each play, which opens with it and pays its prop. */
function playTasks(kit: EventKit): Play {
  const groups = PLAYS.map((play, index) => {
    const type = index + 1;
    // Counts only this play's own prop. Using 3 pays 3 food and using 10 pays 5, each with 1000
    // score.
    const turns = [3, 10].map((need): Task => {
      const name = `在${play.name}中使用${need}个道具`;
      return { name, measure: 'spent', kinds: [play.propId], need, awards: [score(1000), food(need > 3 ? 5 : 3)] };
    });
    // CHORES is matched to PLAYS by index, so a new play needs its own entry there, or setting up
    // the event throws.
    const atSea = CHORES[index].map(task => ({
      ...task,
      awards: [{ id: play.propId, count: 3 }, food(3)],
      roomId: task.measure === 'packs' ? MALL : undefined,
    }));
    // Both key and ids come from the play's place in PLAYS, so moving a play changes which tasks
    // they stand for.
    const list = tasks(kit, {
      key: `tasks${type}`,
      per: 'day',
      firstId: type * MOST_TASKS,
      list: [...atSea, ...turns],
    });
    return { type, play, list };
  });
  // A closed group stays dark even if its chores, such as logging in, are already done, because
  // claiming from it would be refused.
  const isDue = (player: Player, { play, list }: (typeof groups)[number]) =>
    isOpen(kit, player, play) && list.isDue(player);
  /** The group that each player looks at, for a request that names none. */
  const lastAsked = new WeakMap<Player, number>();

  kit.onPlayer(
    CmdCode.DRAGON_TASK_PAGE,
    { request: buildProto.DragonNewYearTaskPageReq, reply: buildProto.DragonNewYearTaskPageRes },
    ({ player, request, reply }) => {
      // A type of 0 falls back to the group last shown, and an unknown one to the first group.
      // Whatever is shown is remembered, but only in memory and for as long as the Player object
      // lives.
      const wanted = request.type || lastAsked.get(player);
      const { type, list } = groups.find(group => group.type === wanted) ?? groups[0];
      lastAsked.set(player, type);
      reply({
        rp: groups.map(group => ({
          type: group.type,
          rp: isDue(player, group),
          status: statusOf(kit, player, group.play),
        })),
        type,
        taskItem: list.rows(player).map(row => ({ ...row, subRoomId: row.kinds ? type : 0 })),
        remainSeconds: secondsToMidnight(kit.world.clock.now()),
      });
    },
  );
  return {
    isDue: player => groups.some(group => isDue(player, group)),
    turns: {
      13(player, taskId) {
        // Task 23 belongs to group 2. Ids below 10 give 0, which matches no group because types
        // start at 1.
        const group = groups.find(({ type }) => type === Math.floor(taskId / MOST_TASKS));
        if (!group || !isOpen(kit, player, group.play)) throw new Refusal('任务尚未开启');
        return group.list.claim(player, taskId);
      },
    },
  };
}

/** The seven plays, each of which opens on its day. */
function playCalendar(kit: EventKit): Play {
  // setUp is optional. A plan without it still appears on the party page with its opening day, but
  // is never due and adds no turns.
  const plays = PLAYS.map((plan, index) => ({ plan, type: index + 1, play: plan.setUp?.(kit) }));
  const isDue = (player: Player, { plan, play }: (typeof plays)[number]) =>
    isOpen(kit, player, plan) && Boolean(play?.isDue(player));

  kit.page(CmdCode.DRAGON_PARTY_PAGE, buildProto.DragonNewYearPartyPage, player => ({
    party: plays.map(play => ({
      type: play.type,
      name: play.plan.name,
      status: statusOf(kit, player, play.plan),
      rp: isDue(player, play),
    })),
  }));
  // Wraps each play's turns in the opening check, so the plays needn't make it themselves. Option
  // numbers must differ between plays, as fromEntries keeps just the last of two equal ones.
  const turns = plays.flatMap(({ plan, play }) =>
    Object.entries(play?.turns ?? {}).map(([option, turn]): [string, Turn] => [
      option,
      (player, param) => {
        if (!isOpen(kit, player, plan)) throw new Refusal('玩法暂未开启');
        return turn(player, param);
      },
    ]),
  );
  return { isDue: player => plays.some(play => isDue(player, play)), turns: Object.fromEntries(turns) };
}

/**
 * The limit holds per day. The number in chosen is how many of the picked prop come on top of the
 * awards, whichever prop it is.
 */
const GIFTS = [
  { id: 44701, name: '迎春礼包', price: 60, limit: 5, awards: [score(60_000), food(5)], chosen: 5 },
  { id: 44702, name: '祥瑞礼包', price: 300, limit: 3, awards: [score(300_000), food(25), diamonds(20)], chosen: 25 },
  {
    id: 44703,
    name: '腾龙礼包',
    price: 680,
    limit: 2,
    awards: [score(680_000), food(60), brassMissiles(1)],
    chosen: 60,
  },
];

/** Packs with one prop of the player's choice. */
function choicePacks(kit: EventKit): void {
  const gifts = packs(kit, {
    per: 'day',
    list: GIFTS.map(pack => ({ ...pack, hasOwnCommand: true })),
  });
  // Ids count from 1: food is 1 and the first play's prop is 2. The page and the purchase both use
  // this function, so an id means the same in both.
  const choicesOf = ({ chosen }: (typeof GIFTS)[number]) =>
    [props.FOOD.id, ...PLAY_PROPS].map((id, index) => ({ id: index + 1, award: { id, count: chosen } }));

  kit.page(CmdCode.DRAGON_LIBAO_PAGE, buildProto.DragonLibaoPage, player => ({
    lbInfo: gifts.rows(player).map(({ id, total, remain }, index) => ({
      lbId: id,
      total,
      remain,
      chooseList: choicesOf(GIFTS[index]),
    })),
  }));
  kit.onPlayer(
    CmdCode.DRAGON_BUY_LIBAO,
    { request: buildProto.DragonLibaoBuyReq, reply: buildProto.DragonLibaoBuyRes },
    ({ player, request: { lbId, chooseId }, reply }) => {
      const gift = GIFTS.find(({ id }) => id === lbId);
      // An unknown pack leaves the choice undefined as well, so one test refuses both mistakes
      // before anything is sold.
      const choice = gift && choicesOf(gift).find(({ id }) => id === chooseId);
      if (!choice) throw new Refusal('请选择要购买的道具');
      // Selling comes first: if it throws, the chosen prop isn't given. Only the choice is paid
      // out here, while what sell returns just joins the reply.
      const bought: Award[] = kit.world.mall.sell(player, `${lbId}`, 1);
      player.wallet.give(choice.award);
      reply({ awards: merged([...bought, choice.award]) });
    },
  );
}

/** The last places share a row. */
const SINGLE_PLACES = 10;

/** Who has played most. */
function standings(kit: EventKit): void {
  const ranking = contest(kit, {
    // Food is left out, so feeding the dragon earns no place.
    points: player => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: PLAY_PROPS }),
    rivals: { count: 40, best: 360, least: 8 },
  });
  kit.page(CmdCode.DRAGON_RANK_PAGE, buildProto.DragonNewYearRankPageRes, player => {
    const { rankList, myRank } = ranking.page(player);
    // Index 10 is the eleventh row, which stands for all places after the tenth. If awards reach
    // place 20, it is shown as 11 to 20; with ten rows or fewer there is no shared row.
    const shared = rankList.at(SINGLE_PLACES);
    const last = rankList.findLast(({ awards }) => awards.length > 0);
    return {
      rankPage: { rankList: rankList.slice(0, SINGLE_PLACES + 1), myRank },
      rankShow: shared && last ? [{ rank: shared.rank, toRank: last.rank }] : [],
    };
  });
}
