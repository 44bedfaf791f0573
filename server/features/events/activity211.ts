/*
 * Runs a field of nine plots where a player sows seeds, waits, and reaps prizes and ranking
 * points. Seeds are earned by playing: the stock of a crop is what the event's tally has earned
 * less what has been sown, and is not stored itself. `farming` owns the field and its commands and
 * returns readers, from which the page, the red dot and the contest are fed. Plots and points last
 * as long as the event, while reaps and speed-ups are counted by the day. What is left at the end
 * is mailed.
 */
import { ALL } from '@game/common/data/activity211';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure, TallyFilter } from '../../calendar/Tally';
import { coloredAndSized } from '../../core/markup';
import { contest } from '../../families/contest';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { type Prices, pricesFor } from '../../families/prices';
import { type Prizes, tiersOf } from '../../families/rank';
import { shareLink } from '../../families/shareLink';

const PLOTS = 9;
/**
 * A finite number, since it is sent to the client as the reaps left and also bounds a slice of the
 * ripe plots.
 */
const UNLIMITED = 9_999_999;
const LEAST_VIP_WITHOUT_LIMIT = 5;
const SPEED_UP_MINUTES = 10;
const RANK_PAGE = 20;

/**
 * Extends the tally's filter, so that a crop can carry the `kinds` to which its measure is
 * limited. Crops without `kinds` count everything of their measure.
 */
interface Crop extends TallyFilter {
  code: number;
  name: string;
  minutes: number;
  points: number;
  /** The player earns `seeds` each time the tally has counted `every` more of this. */
  measure: Measure;
  every: number;
  seeds: number;
  /** A plant yields one of these. */
  yields: readonly Award[];
}

/** In tickets. The tasks count spent tickets and not packs, or the cheapest pack would bring as much as the dearest. */
const PUMPKIN_PRICE = 60;

/** The crops, the best first. */
const CROPS: readonly Crop[] = [
  {
    code: 6,
    name: '金南瓜',
    minutes: 30,
    points: 200,
    measure: 'spent',
    kinds: [PropId.TICKET],
    every: PUMPKIN_PRICE,
    seeds: 1,
    yields: [brassMissiles(1), score(20_000)],
  },
  {
    code: 4,
    name: '西瓜',
    minutes: 15,
    points: 60,
    measure: 'playedMs',
    every: 900_000,
    seeds: 1,
    yields: [score(3000), diamonds(5), lamps(1)],
  },
  {
    code: 3,
    name: '玉米',
    minutes: 5,
    points: 25,
    measure: 'catches',
    every: 100,
    seeds: 1,
    yields: [score(1200), locks(1), freezes(1)],
  },
  {
    code: 1,
    name: '胡萝卜',
    minutes: 2,
    points: 10,
    measure: 'loginDays',
    every: 1,
    seeds: 6,
    yields: [score(300), score(500), diamonds(1)],
  },
];

/**
 * Each row starts with the last rank of its tier, and the tier begins after the one above: 1, 2-3,
 * 4-10, 11-20, 21-50.
 */
const PRIZES: Prizes = [
  [1, goldMissiles(1), score(200_000), diamonds(200)],
  [3, silverMissiles(2), score(100_000), diamonds(100)],
  [10, silverMissiles(1), score(50_000)],
  [20, brassMissiles(1), score(25_000)],
  [50, score(10_000)],
];

/**
 * Apart from the pumpkin's price, the numbers are written out here. They repeat `every` and
 * `seeds` of `CROPS` and have to be changed along with them.
 */
const seedTexts = (prices: Prices) => [
  '胡萝卜：每日登录得6颗',
  '玉米：每捕100条鱼得1颗',
  '西瓜：在渔场每玩15分钟得1颗',
  `金南瓜：每消费${prices.text(PUMPKIN_PRICE)}得1颗`,
];

/**
 * `toReversed` makes a copy, which matters because `bestSeed` needs `CROPS` to stay best first.
 * The limits in the last paragraph repeat the sums in `reapsLeft` and `speedUpsLeft`.
 */
const rulesFor = (prices: Prices) =>
  [
    ['玩法', '点击空地播种，成熟后点击收获，可得道具或幸运豆，以及积分。铲除的种子不会退还。'],
    [
      '作物',
      CROPS.toReversed()
        .map(crop => `${crop.name}${crop.minutes}分钟成熟，${crop.points}积分`)
        .join('；') + '。',
    ],
    ['种子', `${seedTexts(prices).join('；')}。`],
    ['次数', `每天可收获18次、加速2次，每级VIP再加9次收获、2次加速；VIP${LEAST_VIP_WITHOUT_LIMIT}起收获不限次数。`],
  ]
    .map(([head, text]) => `${coloredAndSized('#ffd23c', 24, head)}<br/>${text}`)
    .join('<br/>');

/** The labour-day planting. */
export const activity211 = event({ type: 211, name: '勤劳致富', side: 'right', centre: true }, kit => {
  const farm = farming(kit);
  const ranking = contest(kit, {
    points: farm.points,
    rivals: { count: 48, best: 6000, least: 60 },
    prizes: PRIZES,
  });

  // Gives each row its points under the name `score` as well, for the replies that show the
  // ranking.
  function standings(player: Player) {
    const { rankList, myRank } = ranking.page(player);
    return { rows: rankList.map(row => ({ ...row, score: row.points })), own: { ...myRank, score: myRank.points } };
  }

  kit.dots([farm.hasWork]);
  shareLink(kit, 'labour_day_share', '我在海底种菜致富，快来一起丰收吧！');

  kit.page(CmdCode.LABOUR_DAY_PAGE_INFO, buildProto.MainPageInfoResp, player => {
    const { rows, own } = standings(player);
    return {
      ...farm.page(player),
      actTimeDesc: `活动时间:${kit.occasion.timeText(player)}`,
      seedDesc: seedTexts(pricesFor(kit.world, player)).join('\n'),
      speedUpDesc: `每次加速缩短${SPEED_UP_MINUTES}分钟`,
      rankList: rows.slice(0, 6),
      myRankInfo: own,
    };
  });

  const paging = { request: buildProto.ScoreRankReq, reply: buildProto.ScoreRankResp };
  kit.onPlayer(CmdCode.LABOUR_DAY_RANK, paging, ({ player, request: { pageNumber }, reply }) => {
    const { rows } = standings(player);
    // Pages count from 1: rank 20 is on page 1 and rank 21 on page 2. A page number out of range
    // gets an empty list.
    const rankList = rows.filter(({ rank }) => Math.ceil(rank / RANK_PAGE) === pageNumber);
    reply({ currentPage: pageNumber, totalPages: Math.ceil(rows.length / RANK_PAGE), rankList });
  });

  kit.page(CmdCode.LABOUR_DAY_AWARDS, buildProto.AwardsResp, () => ({
    awardList: tiersOf(PRIZES).map(({ first, last, awards }) => ({
      rank: first === last ? `第${last}名` : `第${first}-${last}名`,
      items: awards,
    })),
  }));
  kit.page(CmdCode.LABOUR_DAY_PLAY_RULES, buildProto.PlayRulesResp, player => ({
    playRules: rulesFor(pricesFor(kit.world, player)),
  }));
});

interface Farm {
  /**
   * Null is an empty plot. The index is the position that the client sends, from 0 to 8, and
   * `ripeAt` is a time of the world's clock in milliseconds.
   */
  plots: ({ code: number; ripeAt: number } | null)[];
  /** How many seeds of each crop the player has sown, by the crop's code. */
  sown: Record<number, number>;
  points: number;
}

function farming(kit: EventKit) {
  const { clock, dice, tally } = kit.world;
  const farmOf = kit.state((): Farm => ({ plots: Array(PLOTS).fill(null), sown: {}, points: 0 }), { key: 'farm' });
  const todayOf = kit.state(() => ({ reaps: 0, speedUps: 0 }), { key: 'today', per: 'day' });

  // For corn, 250 catches make floor(250 / 100) * 1 = 2 seeds, and with one sown, 1 is left. Three
  // login days make 18 carrot seeds. As the whole tally is valued anew at each call, changing
  // `every` or `seeds` during an event also changes what players have already earned.
  const stockOf = (player: Player, { code, measure, kinds, every, seeds }: Crop) =>
    Math.floor(tally.count(player, kit.occasion, measure, { kinds }) / every) * seeds -
    (farmOf(player).sown[code] ?? 0);
  const speedUpsLeft = (player: Player) => 2 + 2 * player.record.vip - todayOf(player).speedUps;
  // At VIP 4 the day starts with 18 + 36 = 54 reaps. From VIP 5 on the day's count is ignored.
  const reapsLeft = (player: Player) =>
    player.record.vip >= LEAST_VIP_WITHOUT_LIMIT ? UNLIMITED : 18 + 9 * player.record.vip - todayOf(player).reaps;

  // Zero seconds can mean ripe or empty, and `seedType` tells which: it is 0 for an empty plot.
  // Rounding up keeps a plot at 1 until it is really ripe, so it can't be reaped a moment early.
  const fieldOf = (player: Player) =>
    farmOf(player).plots.map((plot, position) => ({
      position,
      seedType: plot?.code ?? 0,
      leftTimeSeconds: Math.max(0, Math.ceil(((plot?.ripeAt ?? 0) - clock.now()) / 1000)),
    }));
  // A position outside the field matches no plot, so the commands that go through here then have
  // nothing to sow or reap.
  const chosen = (player: Player, position: number) =>
    fieldOf(player).filter(plot => position === ALL || plot.position === position);
  const emptyPlots = (player: Player, position = ALL) => chosen(player, position).filter(plot => !plot.seedType);
  const ripePlots = (player: Player, position = ALL) =>
    chosen(player, position).filter(plot => plot.seedType && plot.leftTimeSeconds === 0);
  // Also false for a position outside the field, where the lookup gives undefined. Speeding up and
  // pulling out rely on this before they touch the plot.
  const isGrowing = (player: Player, position: number) => fieldOf(player)[position]?.leftTimeSeconds > 0;
  // With `ALL` it finds the best crop in stock, because `CROPS` is ordered so.
  const bestSeed = (player: Player, code = ALL) =>
    CROPS.find(crop => (code === ALL || crop.code === code) && stockOf(player, crop) > 0);

  function use(player: Player, { code }: Crop, seeds: number): void {
    const { sown } = farmOf(player);
    sown[code] = (sown[code] ?? 0) + seeds;
  }

  // The position must be empty, as whatever stands there is overwritten. The seed is chosen anew
  // for each plot: with `ALL`, one pumpkin seed and two melon seeds fill three plots. Without a
  // seed the result is an empty list, which vanishes in the caller's `flatMap`.
  function sow(player: Player, position: number, seedType: number) {
    const crop = bestSeed(player, seedType);
    if (!crop) return [];
    use(player, crop, 1);
    farmOf(player).plots[position] = { code: crop.code, ripeAt: clock.now() + crop.minutes * 60_000 };
    return chosen(player, position);
  }

  /** Clears the position and returns its harvest. The caller hands it to the player. */
  function reap(player: Player, position: number) {
    const farm = farmOf(player);
    // Must come before the plot is cleared. The position has to hold a plant, or there is no crop
    // to find.
    const crop = CROPS.find(({ code }) => code === farm.plots[position]?.code)!;
    const award = dice.pick(crop.yields);
    farm.plots[position] = null;
    farm.points += crop.points;
    todayOf(player).reaps++;
    return { position, items: [award], score: crop.points };
  }

  // The limit is read once, before the first reap raises the day's count. With 5 ripe plots and 3
  // reaps left, the first three are reaped and the others stay.
  const reapAll = (player: Player, ripe: ReturnType<typeof ripePlots>) =>
    ripe.slice(0, reapsLeft(player)).map(({ position }) => reap(player, position));

  /** Returns what the seeds that were paid for and never sown would have yielded. */
  function redeemBoughtSeeds(player: Player): Award[] {
    return CROPS.filter(({ measure }) => measure === 'spent').flatMap(crop => {
      const seeds = stockOf(player, crop);
      // Counts the seeds as sown, so that a second call would find none to redeem.
      use(player, crop, seeds);
      return Array.from({ length: seeds }, () => dice.pick(crop.yields));
    });
  }

  // The field goes with the event, so neither ripeness nor the day's limit counts any more.
  mailLeftovers(kit, undefined, player => [
    ...fieldOf(player).flatMap(({ position, seedType }) => (seedType ? reap(player, position).items : [])),
    ...redeemBoughtSeeds(player),
  ]);

  const sowing = { request: buildProto.PlantSeedReq, reply: buildProto.PlantSeedResp };
  kit.onPlayer(CmdCode.LABOUR_DAY_PLANT, sowing, ({ player, request, reply }) => {
    const empty = emptyPlots(player, request.position);
    const plantList = empty.flatMap(({ position }) => sow(player, position, request.seedType));
    // Seeds that run out halfway still make a success, with the plots that were sown. The failure
    // tells a lack of seeds from a lack of empty plots.
    if (plantList.length > 0) reply({ success: 1, plantList });
    else reply({ failReason: empty.length > 0 ? '种子数量不足' : '没有可播种的土地' });
  });

  const reaping = { request: buildProto.ReapReq, reply: buildProto.ReapResp };
  kit.onPlayer(CmdCode.LABOUR_DAY_REAP, reaping, ({ player, request, reply }) => {
    const { wallet } = player;
    // Kept apart from what is reaped, so that a failure can tell a used-up limit from a field with
    // nothing ripe.
    const ripe = ripePlots(player, request.position);
    const itemList = reapAll(player, ripe);
    const gains = itemList.flatMap(({ items }) => items);
    wallet.give(...gains);
    if (itemList.length === 0) return reply({ failReason: ripe.length > 0 ? '收获次数不足' : '没有可收获的土地' });
    reply({ success: 1, itemList, treasureUpdate: wallet.totalsOf(...gains) });
  });

  const feeding = { request: buildProto.SpeedUpReq, reply: buildProto.SpeedUpResp };
  kit.onPlayer(CmdCode.LABOUR_DAY_SPEEDUP, feeding, ({ player, request: { position }, reply }) => {
    if (!isGrowing(player, position)) return reply({ reason: '这块地不需要加速' });
    if (speedUpsLeft(player) < 1) return reply({ reason: '加速次数不足' });
    todayOf(player).speedUps++;
    // The time may fall into the past: a plant with 4 minutes left is ripe at once, and the other
    // 6 minutes are lost.
    farmOf(player).plots[position]!.ripeAt -= SPEED_UP_MINUTES * 60_000;
    reply({ success: 1, position });
  });

  const pulling = { request: buildProto.PollOutReq, reply: buildProto.PollOutResp };
  kit.onPlayer(CmdCode.LABOUR_DAY_PULLOUT, pulling, ({ player, request: { position }, reply }) => {
    if (!isGrowing(player, position)) return reply({ reason: '只能铲除生长中的作物' });
    // `sown` stays as it is, so the seed doesn't come back.
    farmOf(player).plots[position] = null;
    reply({ success: 1, position });
  });

  kit.cue('earn seeds', player => {
    // Twice `every` earns two portions of each crop: 12 carrot seeds and 2 of each other kind.
    for (const { measure, kinds, every } of CROPS) tally.add(player, measure, 2 * every, { kind: kinds?.[0] });
  });

  return {
    points: (player: Player) => farmOf(player).points,
    // Lights up for work that can be done now: something ripe with a reap left, or an empty plot
    // with a seed for it.
    hasWork: (player: Player) =>
      (ripePlots(player).length > 0 && reapsLeft(player) > 0) || (emptyPlots(player).length > 0 && !!bestSeed(player)),
    page: (player: Player) => ({
      seedList: fieldOf(player),
      seedDetailList: CROPS.map(crop => ({ seedType: crop.code, seedCount: stockOf(player, crop) })),
      leftReapTimes: reapsLeft(player),
      leftSpeedUpTimes: speedUpsLeft(player),
    }),
  };
}
