import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasons';
import { props as climbProps } from '@game/common/props/skyClimb';
import { buildProto, CmdCode, type Draft, type SeasonZhanLingJjlb } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { ClaimStatus } from '../../families/claims';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../families/goods';
import { pass } from '../../families/pass';
import { SEASON_VIP_PACK, seasonKit } from '../../families/season';
import { type Task, tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { toTask } from './seasonTasks';

const LEVELS = 50;
const EXP_PER_LEVEL = 100;
const VIP_BONUS = 20;
const EXP_PER_SANDAL = 20;

const [coins, keys, horns] = [props.COIN, props.WEEK_KEY, props.HORN].map(({ id }) => {
  return (count: number): Award => ({ id, count });
});

/** What the levels bring, over and over; each tenth brings more. */
const FREE = [score(2000), coins(20), locks(2), score(3000), freezes(2), coins(20), lamps(1), score(3000), diamonds(5)];
const ELITE = [
  score(12_000),
  coins(50),
  diamonds(20),
  score(15_000),
  lasers(1),
  coins(50),
  lamps(2),
  horns(1),
  score(15_000),
];
const VIP: Award[][] = [
  [score(30_000)],
  [diamonds(40), coins(50)],
  [brassMissiles(1)],
  [score(30_000), locks(5)],
  [coins(150)],
  [chests(1)],
  [score(40_000), horns(1)],
  [brassMissiles(1)],
  [diamonds(60), lamps(2)],
];
const isTenth = (level: number) => level % 10 === 0;
const LINES = {
  free: (level: number) => [isTenth(level) ? brassMissiles(1) : FREE[(level % 10) - 1]],
  elite: (level: number) => [isTenth(level) ? silverMissiles(1) : ELITE[(level % 10) - 1]],
  vip: (level: number) => (isTenth(level) ? [goldMissiles(1), keys(1)] : VIP[(level % 10) - 1]),
};

const PACKS = {
  elite: { id: 408_001, name: '赛季精英战令', price: 680, awards: [score(680_000), coins(100)] },
  vip: { id: 408_002, name: '赛季至尊战令', price: 1280, awards: [score(1_280_000), coins(300)] },
  both: { id: 408_005, name: '赛季双享战令', price: 1680, awards: [score(1_680_000), coins(500)] },
  eliteAdvance: { id: 408_003, name: '精英进阶礼包', price: 300, awards: [score(300_000)] },
  vipAdvance: { id: 408_004, name: '至尊进阶礼包', price: 600, awards: [score(600_000), coins(100)] },
};
/** In the order in which they are sold together: what each says of itself. */
const PACK_TEXTS = [
  { awardDesc: '解锁精英奖励', priceDesc: '一次解锁，整季有效' },
  { awardDesc: '解锁至尊奖励', priceDesc: '一次解锁，整季有效' },
  {
    awardDesc: '解锁精英与至尊奖励',
    priceDesc: `立省${PACKS.elite.price + PACKS.vip.price - PACKS.both.price}点券`,
  },
];
/** Levels for tickets or money, and for the season's own currency. */
const LEVEL_PACKS = [
  { id: 408_011, name: '战令5级礼包', levels: 5, price: 60, awards: [score(60_000)], limit: 2 },
  { id: 408_012, name: '战令10级礼包', levels: 10, price: 120, awards: [score(130_000)], limit: 2 },
];
const COIN_PACK = { itemId: 1, levels: 1, cost: coins(200), awards: [score(2000)], limit: 5 };
/** By pack id. */
const LEVELS_OF = new Map([
  ...LEVEL_PACKS.map(({ id, levels }) => [id, levels] as const),
  [PACKS.eliteAdvance.id, 10],
  [PACKS.vipAdvance.id, 20],
]);

const PackState = { ON_SALE: 1, NOT_YET: 2, BOUGHT: 3 };

interface PassTask extends Task {
  title: string;
  loop: number;
}

/** A task that can be done several times has a goal for each. */
const looped = (title: string, text: string, loop: number, { need, ...task }: Omit<Task, 'name'>): PassTask[] =>
  range(1, loop).map(time => ({
    ...task,
    title,
    loop,
    name: text.replace('#', String(need * time)),
    need: need * time,
  }));

const TASKS = {
  day: [
    ...looped('勤练炮术', '今日发射#发炮弹', 3, { measure: 'shots', need: 200, exp: 20, awards: [] }),
    ...looped('渔获满仓', '今日捕获#条鱼', 3, { measure: 'catches', need: 60, exp: 20, awards: [] }),
    ...looped('坐镇渔场', '今日在渔场停留#分钟', 2, { measure: 'minutes', need: 10, exp: 30, awards: [] }),
  ],
  week: [
    ...looped('全勤渔夫', '本周登录#天', 2, { measure: 'loginDays', need: 3, exp: 100, awards: [] }),
    ...looped('炮声隆隆', '本周发射#发炮弹', 3, { measure: 'shots', need: 1500, exp: 80, awards: [] }),
    ...looped('收获之周', '本周捕获#条鱼', 3, { measure: 'catches', need: 400, exp: 80, awards: [] }),
  ],
};
const WEEK_TASKS_FROM = 101;

/** The season's pass: its levels come from its own tasks, from the season's challenges and from packs. */
export const seasonPass = feature('seasonPass', owner => {
  const kit = seasonKit(owner);
  const { occasion, world, onPlayer, page } = kit;
  const { tally, mall } = world;
  const recordOf = kit.state(() => ({ coinLevels: 0, seenLevel: 1 }), { key: 'levels' });
  const coinPacksToday = kit.state(() => ({ bought: 0 }), { key: 'coinPacks', per: 'day' });

  const lists = [
    tasks(kit, { key: 'day', per: 'day', list: TASKS.day }),
    tasks(kit, { key: 'week', per: 'week', list: TASKS.week, firstId: WEEK_TASKS_FROM }),
  ];
  const hasBonus = (player: Player) => mall.bought(player, SEASON_VIP_PACK) > 0;

  function expOf(player: Player): number {
    const packLevels = [...LEVELS_OF].reduce((sum, [id, levels]) => {
      return sum + levels * tally.count(player, occasion, 'packs', { kinds: [String(id)] });
    }, recordOf(player).coinLevels);
    const earned = tally.count(player, occasion, 'seasonPass.exp') + tally.count(player, occasion, 'seasonTasks.exp');
    return earned + packLevels * EXP_PER_LEVEL;
  }

  const track = pass(kit, {
    levels: LEVELS,
    expPerLevel: EXP_PER_LEVEL,
    exp: expOf,
    lines: [
      { awardsAt: LINES.free },
      { awardsAt: LINES.elite, pack: PACKS.elite },
      { awardsAt: LINES.vip, pack: PACKS.vip },
    ],
    bundle: PACKS.both,
  });
  /** None is worn out beyond the last level. */
  function sandalsToWear(player: Player): number {
    const missing = (LEVELS - 1) * EXP_PER_LEVEL - expOf(player);
    return Math.min(player.wallet.count(climbProps.SANDAL.id), Math.max(0, Math.ceil(missing / EXP_PER_SANDAL)));
  }
  const levelAhead = (player: Player) =>
    Math.min(LEVELS, 1 + Math.floor((expOf(player) + sandalsToWear(player) * EXP_PER_SANDAL) / EXP_PER_LEVEL));
  kit.when('seasonLevel', (answer, player) => (answer.level = track.info(player).curLevel));
  const isTaskDue = (player: Player) => lists.some(list => list.isDue(player));
  kit.dot('pass', player => track.isDue(player) || isTaskDue(player));

  page(CmdCode.SEASON_ZHANLING_MAIN_PAGE, buildProto.SeasonZhanLingMainPage, player => ({
    awardRp: track.isDue(player),
    taskRp: lists.reduce((flags, list, index) => flags + (list.isDue(player) ? 1 << index : 0), 0),
  }));
  page(CmdCode.SEASON_ZHANLING_AWARD_PAGE, buildProto.SeasonZhanLingAwardPage, player => {
    const { curLevel, curExp, needExp, lb1State, lb2State, awardInfo } = track.info(player);
    return {
      level: curLevel,
      levelExp: needExp,
      exp: curExp,
      jyState: lb1State,
      dcState: lb2State,
      awards: awardInfo.map(row => ({
        level: row.level,
        fa: [...row.lb0awards],
        fs: row.lb0state,
        sa: [...row.lb1awards],
        ss: row.lb1state,
        ta: [...row.lb2awards],
        ts: row.lb2state,
      })),
      maxLevel: curLevel === LEVELS,
      toLevel: levelAhead(player),
      expItem: { id: climbProps.SANDAL.id, count: player.wallet.count(climbProps.SANDAL.id) },
    };
  });
  page(CmdCode.SEASON_ZHANLING_ADD_EXP, buildProto.SeasonZhanLingAddExpResp, player => {
    const count = sandalsToWear(player);
    if (count === 0) throw new Refusal(`${climbProps.SANDAL.fullname}不足`);
    player.wallet.take({ id: climbProps.SANDAL.id, count });
    tally.add(player, 'seasonPass.exp', count * EXP_PER_SANDAL);
    return { level: track.info(player).curLevel };
  });
  page(CmdCode.SEASON_ZHANLING_LIBAO, buildProto.CmTokenLibaoPage, player => ({
    libaos: track.packPage(player).libaos.map((pack, index) => ({ ...pack, ...PACK_TEXTS[index] })),
  }));
  page(CmdCode.SEASON_ZHANLING_GET_AWARD, buildProto.SeasonZhanLingGetAward, player => ({
    awards: track.claim(player),
  }));

  /** Of a task that is done several times, the first that is still to claim stands for all. */
  function rowsOf(player: Player, list: (typeof lists)[number]) {
    const rows = list.rows(player).sort((a, b) => a.id - b.id) as (ReturnType<typeof list.rows>[number] & PassTask)[];
    return [...new Set(rows.map(({ title }) => title))]
      .map(title => {
        const steps = rows.filter(row => row.title === title);
        const times = steps.filter(({ status }) => status === ClaimStatus.CLAIMED).length;
        return { times, row: steps[Math.min(times, steps.length - 1)] };
      })
      .sort((a, b) => a.row.status - b.row.status);
  }

  const taskInfo = { request: buildProto.SeasonZhanLingTaskInfoReq, reply: buildProto.SeasonZhanLingTaskInfoResp };
  onPlayer(CmdCode.SEASON_ZHANLING_TASK_INFO, taskInfo, ({ player, request: { type }, reply }) => {
    const list = lists[type - 1];
    if (!list) throw new Refusal('任务不存在');
    reply({
      vipEnhance: hasBonus(player) ? VIP_BONUS : -VIP_BONUS,
      tasks: rowsOf(player, list).map(({ times, row }) => ({
        exp: row.exp,
        name: row.title,
        times,
        loop: row.loop,
        task: toTask(row),
      })),
    });
  });
  const taskClaim = { request: buildProto.SeasonZhanLingTaskAwardReq, reply: buildProto.SeasonZhanLingTaskAwardResp };
  onPlayer(CmdCode.SEASON_ZHANLING_TASK_AWARD, taskClaim, ({ player, request: { taskId }, reply }) => {
    const list = lists[taskId < WEEK_TASKS_FROM ? 0 : 1];
    const task = list.rows(player).find(({ id }) => id === taskId);
    list.claim(player, taskId);
    const bonus = hasBonus(player) ? Math.round(((task?.exp ?? 0) * VIP_BONUS) / 100) : 0;
    tally.add(player, 'seasonPass.exp', bonus);
    reply({ exp: (task?.exp ?? 0) + bonus });
  });

  // Asked after every purchase and task, and clients credit the awards each time.
  page(CmdCode.SEASON_ZHANLING_LEVEL_UP, buildProto.PushZhanLingLevelUp, player => {
    const record = recordOf(player);
    const level = track.info(player).curLevel;
    const gained = level - record.seenLevel;
    record.seenLevel = level;
    const awards = gained > 0 ? [coins(5 * gained), score(500 * gained)] : [];
    player.wallet.give(...awards);
    return { level, awards };
  });

  kit.offer(
    ...LEVEL_PACKS.map(({ id, levels, limit, ...pack }) => ({
      ...pack,
      cid: String(id),
      limit: { times: limit, per: 'day' as const },
      check: (player: Player) => checkRoom(player, levels),
    })),
  );
  /** Nobody pays for levels beyond the last. */
  function checkRoom(player: Player, levels: number): void {
    if (track.info(player).curLevel + levels > LEVELS) throw new Refusal('战令等级即将满级，无法购买');
  }
  page(CmdCode.SEASON_ZHANLING_DJLB_INFO, buildProto.SeasonZhanLingDjlbInfo, player => ({
    lbInfo: [
      ...LEVEL_PACKS.map(({ id, levels, limit }) => {
        const bought = mall.bought(player, String(id));
        return {
          lbId: id,
          isRmb: true,
          lv: levels,
          score: levels * EXP_PER_LEVEL,
          limit,
          bought,
          state: Number(bought >= limit),
        };
      }),
      {
        itemId: COIN_PACK.itemId,
        isRmb: false,
        lv: COIN_PACK.levels,
        awards: COIN_PACK.awards,
        limit: COIN_PACK.limit,
        bought: coinPacksToday(player).bought,
        state: Number(coinPacksToday(player).bought >= COIN_PACK.limit),
        costId: COIN_PACK.cost.id,
        cost: COIN_PACK.cost.count,
      },
    ],
  }));
  const buyLevels = { request: buildProto.SeasonZhanLingBuyDjlbReq, reply: buildProto.SeasonZhanLingBuyDjlbResp };
  onPlayer(CmdCode.SEASON_ZHANLING_DJLB_BUY, buyLevels, ({ player, request: { itemId }, reply }) => {
    if (itemId !== COIN_PACK.itemId) throw new Refusal('商品不存在');
    if (coinPacksToday(player).bought >= COIN_PACK.limit) throw new Refusal('已达购买上限');
    checkRoom(player, COIN_PACK.levels);
    player.wallet.take(COIN_PACK.cost);
    player.wallet.give(...COIN_PACK.awards);
    coinPacksToday(player).bought++;
    recordOf(player).coinLevels += COIN_PACK.levels;
    reply({ awards: COIN_PACK.awards });
  });

  /** An advance pack is sold once its line is open. */
  const advances = [
    { tier: PACKS.elite, advance: PACKS.eliteAdvance },
    { tier: PACKS.vip, advance: PACKS.vipAdvance },
  ];
  const isBought = (player: Player, { id }: { id: number }) => mall.bought(player, String(id)) > 0;
  const has = (player: Player, pack: { id: number }) =>
    isBought(player, pack) || (advances.some(({ tier }) => tier === pack) && isBought(player, PACKS.both));
  for (const { tier, advance } of advances) {
    const { id, ...pack } = advance;
    kit.offer({
      ...pack,
      cid: String(id),
      limit: { times: 1, per: occasion },
      check(player) {
        if (!has(player, tier)) throw new Refusal(`请先购买${tier.name}`);
      },
    });
  }
  page(CmdCode.SEASON_ZHANLING_JJLB_INFO, buildProto.SeasonZhanLingJjlbInfo, player => {
    const tierOf = (pack: { id: number }): Draft<SeasonZhanLingJjlb> => ({
      lbid: pack.id,
      state: has(player, pack) ? PackState.BOUGHT : PackState.ON_SALE,
    });
    const [jyjj, dcjj] = advances.map(({ tier, advance }) => ({
      ...tierOf(advance),
      ...(!has(player, tier) && { state: PackState.NOT_YET }),
      desc: `战令直升${LEVELS_OF.get(advance.id)}级`,
    }));
    return { jylb: tierOf(PACKS.elite), dclb: tierOf(PACKS.vip), jyjj, dcjj };
  });

  owner.cue(
    'raise the season’s pass',
    (player, levels = 5) => tally.add(player, 'seasonPass.exp', levels * EXP_PER_LEVEL),
    'levels',
  );
});
