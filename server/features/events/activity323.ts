/*
 * Runs a celebration whose parts share four props: lanterns, two sorts of fireworks and medals.
 * Tasks, drops, packs and some of the draws hand them out, while blessings, fireworks and the
 * wheel use them up. The event function sets up each part on the same kit and adds the common
 * page, the tasks and the ranking. The ranking doesn't hook into the parts but reads from the
 * tally how many of each prop were spent, so a part counts by taking its price in props.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity323';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { gold, rulesOf } from '../../core/markup';
import { awardName, itemOf, merged } from '../../families/awards';
import { chanceLines, chances } from '../../families/chances';
import { contest, runProgress } from '../../families/contest';
import { draw } from '../../families/draw';
import { tellOthers } from '../../families/banner';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * The names on the left and the props on the right are matched by position.
 */
const [lanterns, fireworks, grandFireworks, medals] = [
  props.LANTERN,
  props.FIREWORK,
  props.GRAND_FIREWORK,
  props.MEDAL,
].map(({ id }) => amountOf(id));

const NAME = '十一庆华诞';
/**
 * The measure that links two parts: a blessing adds to it, and the daily task for ten blessings
 * reads it.
 */
const WISHES = 'activity323.wishes';
/** The numbers that the buttons for blessings and draws offer. */
const COUNTS = [1, 10];

/** Each region's share of the jackpot, by its place in the ranking. */
const SHARES = [0.4, 0.3, 0.2, 0.1, 0];

const RULE = rulesOf(
  '捕鱼和完成任务可获得祝福花灯、礼花与庆典勋章，任务每日0点重置。',
  `举国欢庆：用花灯祝福五大地区，地区的祝福值越高越明亮。活动结束时，前${SHARES.filter(share => share > 0).length}名的地区瓜分奖池。`,
  '共庆华诞：燃放礼花，必得一份奖励。',
  '国庆快递：每波有两份礼包，全部购买后，快递车会送来下一波。',
  '勋章夺宝：消耗庆典勋章转动转盘，赢取奖励。',
  '每次祝福、燃放和夺宝都可获得庆典积分，排行奖励在活动结束后通过邮件发放。',
);

/** The national-day celebration. */
export const activity323 = event(
  {
    type: 323,
    name: NAME,
    overText: `${NAME} 活动未开启或已结束`,
    runs: 'headline',
    side: 'left',
    centre: true,
    scenario: { props: [lanterns(30), fireworks(12), grandFireworks(11), medals(25)] },
  },
  kit => {
    const { tally } = kit.world;
    // True if the player has at least one of the given props, which lets the two fireworks share
    // one dot.
    const holds =
      (...ids: number[]) =>
      (player: Player) =>
        ids.some(id => player.wallet.count(id) > 0);
    const spent = (player: Player, { id }: { id: number }) =>
      tally.count(player, kit.occasion, 'spent', { kinds: [id] });

    blessings(kit);
    fireworkShows(kit);
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [lanterns(5), medals(1)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [lanterns(5), fireworks(1)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [fireworks(2), medals(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [lanterns(5), medals(2)] },
        { name: '祝福任意地区10次', measure: WISHES, need: 10, awards: [fireworks(1), medals(1)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [grandFireworks(1), medals(2)] },
      ],
    });
    expressGifts(kit);
    medalWheel(kit);
    // Points come from what was spent, not from what is held: ten lanterns and two medals make 100
    // + 60 = 160.
    const ranking = contest(kit, {
      points: player =>
        10 * spent(player, props.LANTERN) +
        20 * spent(player, props.FIREWORK) +
        50 * spent(player, props.GRAND_FIREWORK) +
        30 * spent(player, props.MEDAL),
      rivals: { count: 40, best: 6800, least: 150 },
    });

    kit.drop(
      { chance: byWorth(0.002), awards: [lanterns(1)] },
      {
        chance: byWorth(0.0005),
        awards: [{ ...fireworks(1), weight: 3 }, { ...medals(1), weight: 2 }, grandFireworks(1)],
      },
    );
    // The order is that of the page's parts. A null holds the place of a part without a dot;
    // without it the medals' flag would no longer be fifth.
    const flagsOf = kit.dots([
      holds(props.LANTERN.id),
      holds(props.FIREWORK.id, props.GRAND_FIREWORK.id),
      chores.isDue,
      null,
      holds(props.MEDAL.id),
      null,
    ]);
    kit.page(CmdCode.HUA_DAN_MAIN_PAGE, buildProto.HuaDanMainPageResp, player => ({
      playRule: RULE,
      rpList: flagsOf(player),
      actTime: kit.occasion.timeText(player),
    }));
    kit.page(CmdCode.HUA_DAN_TASK_PAGE, buildProto.HuaDanTaskPageResp, player => ({
      taskList: chores.rows(player).map(({ name, ...task }) => ({ ...task, desc: name })),
    }));
    kit.onPlayer(
      CmdCode.HUA_DAN_TASK_AWARD,
      { request: buildProto.HuaDanTaskAwardReq, reply: buildProto.HuaDanTaskAwardResp },
      ({ player, request, reply }) => reply({ awards: chores.claim(player, request.taskId) }),
    );
    kit.page(CmdCode.HUA_DAN_RANK_PAGE, buildProto.HuaDanRankPageResp, player => {
      const { rankList, myRank } = ranking.page(player);
      return { itemList: rankList, myRank };
    });
  },
);

/**
 * A region's id is its position plus 1, and the stored counts follow the same order.
 */
const REGIONS = ['东部地区', '西部地区', '南部地区', '北部地区', '中部地区'];
/** The points below which each colour but the last stays, and those at which the last one begins. */
const COLOUR_BOUNDS = [2000, 5000, 10_000, 10_000];
/**
 * With 40,000 wishes in total the jackpot is 1,000,000 + 100 × 40,000 = 5,000,000.
 */
const JACKPOT = { base: 1_000_000, perWish: 100 };
/** What the made-up players give a region in one run. */
const COMPANY_WISHES = [5000, 15_000] as const;

/**
 * The percentages are written out here and have to agree with SHARES.
 */
const BLESSING_RULE = rulesOf(
  '每次祝福消耗1盏祝福花灯，地区的祝福值加1，奖池随之增加。',
  '活动结束时，五大地区按祝福值排名，前四名分别分得奖池的40%、30%、20%和10%。',
  '地区分得的奖池按祝福次数分给祝福过它的玩家，通过邮件发放。',
);

/**
 * The regions' contest. Counts are kept twice, for everyone together and for each player, because
 * a player's part of the jackpot is his share of a region's total.
 */
function blessings(kit: EventKit): void {
  const { world, occasion } = kit;
  const givenByAll = kit.shared(() => REGIONS.map(() => 0), { key: 'wishes' });
  const givenBy = kit.state(() => REGIONS.map(() => 0), { key: 'wishes' });

  // Adds a made-up part that grows with the run to the real wishes: a draw of 8000 at half time
  // and 120 real wishes give 4120. New dice are made at each call from the same name and first
  // day, and they must repeat their draws, or the totals would jump from look to look.
  function totals(): number[] {
    const dice = world.company.dice('activity323.regions', occasion.runOf()?.firstDay);
    return givenByAll().map(given => Math.floor(dice.integer(...COMPANY_WISHES) * runProgress(occasion)) + given);
  }
  const jackpot = () => JACKPOT.base + JACKPOT.perWish * totals().reduce((sum, count) => sum + count);
  // Stages run from 1 to 4: 4999 wishes are in stage 2, 5000 in stage 3. The last bound repeats
  // the one before it and is left out, or 10,000 would count twice and give 5.
  const stageOf = (wishes: number) => 1 + COLOUR_BOUNDS.slice(0, -1).filter(bound => wishes >= bound).length;
  // Ids are given before the sort and ranks after it. Equal regions keep their usual order.
  const ranked = () =>
    totals()
      .map((wishCount, index) => ({ areaId: index + 1, wishCount }))
      .sort((a, b) => b.wishCount - a.wishCount)
      .map((row, index) => ({ ...row, rank: index + 1, awardProb: SHARES[index] }));

  kit.page(CmdCode.HUA_DAN_HUAN_QING_PAGE, buildProto.HuaDanHuanQingPageResp, player => ({
    wishPropId: props.LANTERN.id,
    myPropCount: player.wallet.count(props.LANTERN.id),
    totalAward: jackpot(),
    colorList: COLOUR_BOUNDS,
    areaList: totals().map(stageOf),
  }));
  kit.page(CmdCode.HUA_DAN_HUAN_QING_RANK, buildProto.HuaDanHuanQingRankResp, () => ({
    itemList: ranked(),
    playRule: BLESSING_RULE,
  }));
  kit.onPlayer(
    CmdCode.HUA_DAN_HUAN_QING_WISH,
    { request: buildProto.HuaDanHuanQingWishReq, reply: buildProto.CodeAndMessageResp },
    ({ player, request: { areaId, wishCount }, reply }) => {
      // An id outside 1 to 5 finds no region, and counts other than 1 and 10 are turned down.
      if (!REGIONS[areaId - 1] || !COUNTS.includes(wishCount)) throw new Refusal(Refusal.INVALID);
      // Paid before anything is counted, so a refusal by the wallet leaves the counts as they
      // were.
      player.wallet.take(lanterns(wishCount));
      for (const counts of [givenByAll(), givenBy(player)]) counts[areaId - 1] += wishCount;
      world.tally.add(player, WISHES, wishCount);
      reply({});
    },
  );

  kit.when('runEnds', (player, ended) => {
    if (ended !== occasion) return;
    const pot = jackpot();
    // Each region's share is split by wishes, the made-up ones included. With a pot of 5,000,000,
    // 100 of the 10,000 wishes of the first region bring 5,000,000 × 0.4 × 100 / 10,000 = 20,000
    // beans.
    const gain = ranked().reduce(
      (sum, { areaId, wishCount, awardProb }) => sum + (pot * awardProb * givenBy(player)[areaId - 1]) / wishCount,
      0,
    );
    // Covers players who gave nothing or blessed only the last region, whose share is 0.
    if (gain < 1) return;
    const content = ['感谢您的祝福！您祝福过的地区榜上有名，这是您分得的奖池奖励。'];
    world.post.send(player, { title: '举国欢庆奖池奖励', content, awards: [score(Math.floor(gain))] });
  });

  kit.cue(
    'bring a region to ten blessings before its next colour',
    (_, region = 1) => {
      const wishes = totals()[region - 1];
      const next = COLOUR_BOUNDS.find(bound => bound > wishes);
      if (next === undefined) throw new Refusal('The region has its last colour');
      // Raises the common count alone; no player is credited with these wishes.
      givenByAll()[region - 1] += next - wishes - 10;
    },
    'region, from 1',
  );
}

/**
 * The position decides the number that the client sends: 1 for the first, 2 for the second. The
 * chances of each list add up to 100.
 */
const FIREWORKS = [
  {
    prop: props.FIREWORK,
    prizes: chances(
      [30, score(1000)],
      [24, score(2000)],
      [16, locks(3)],
      [14, freezes(3)],
      [10, diamonds(5)],
      [5, lanterns(3)],
      [1, brassMissiles(1)],
    ),
  },
  {
    prop: props.GRAND_FIREWORK,
    prizes: chances(
      [30, score(5000)],
      [24, score(10_000)],
      [16, lamps(6)],
      [14, diamonds(15)],
      [10, medals(2)],
      [5, brassMissiles(1)],
      [1, silverMissiles(1)],
    ),
  },
];

function fireworkShows(kit: EventKit): void {
  const kinds = FIREWORKS.map(({ prop, prizes }) => draw(kit, { cost: { id: prop.id, count: 1 }, pool: prizes }));

  kit.page(CmdCode.HUA_DAN_HUA_DAN_PAGE, buildProto.HuaDanHuaDanPageResp, player => ({
    fw1Count: player.wallet.count(props.FIREWORK.id),
    fw2Count: player.wallet.count(props.GRAND_FIREWORK.id),
    tips: '每支礼花必得一份奖励，国庆礼花的奖励更加丰厚',
  }));
  kit.onPlayer(
    CmdCode.HUA_DAN_HUA_DAN_FIRE,
    { request: buildProto.HuaDanHuaDanFireReq, reply: buildProto.HuaDanHuaDanFireResp },
    ({ player, request: { fwType, useCount }, reply }) => {
      // Another number finds no entry and is refused below.
      const kind = kinds[fwType - 1];
      if (!kind || !COUNTS.includes(useCount)) throw new Refusal(Refusal.INVALID);
      reply({ fwType, fwAwards: merged(kind.roll(player, useCount)) });
    },
  );
}

/** The two packs of each wave, in tickets. */
const WAVES = [60, 120, 200, 300, 500].map((price, index) => {
  // Wave 1 gets the ids 32301 and 32302 and a size of 3, wave 5 32309 and 32310 and a size of 25.
  // A price must be a multiple of 20 to give whole amounts.
  const [id, size] = [32301 + 2 * index, price / 20];
  return [
    {
      id,
      name: `第${index + 1}波礼花礼包`,
      price,
      awards: [score(1000 * price), fireworks(size), grandFireworks(1 + index * 2), diamonds(size)],
    },
    {
      id: id + 1,
      name: `第${index + 1}波勋章礼包`,
      price,
      awards: [score(1000 * price), medals(size), lanterns(2 * size)],
    },
  ];
});

/**
 * Sells the packs wave by wave. No wave number is stored: it follows from what the player has
 * bought.
 */
function expressGifts(kit: EventKit): void {
  const { mall, tally } = kit.world;
  const isSold = (player: Player, { id }: { id: number }) => mall.bought(player, String(id)) > 0;
  /** The first wave with a pack that the player can still buy, or else the last wave. */
  const waveOf = (player: Player) => {
    const index = WAVES.findIndex(wave => !wave.every(pack => isSold(player, pack)));
    // With everything sold the last wave stays on the page, both packs marked as sold.
    return index < 0 ? WAVES.length - 1 : index;
  };
  packs(kit, {
    list: WAVES.flatMap((wave, index) =>
      wave.map(pack => ({
        ...pack,
        // The packs of all waves are on offer from the start, so this is what holds back those of
        // other waves until both packs of the current one are sold.
        check(player: Player) {
          if (waveOf(player) !== index) throw new Refusal('这份礼包还在路上');
        },
      })),
    ),
  });

  function page(player: Player) {
    const wave = waveOf(player);
    // Relies on the order within a wave: fireworks first, medals second.
    const [yanHua, xunZhang] = WAVES[wave];
    return {
      yanHuaLibao: String(yanHua.id),
      xunZhangLiBao: String(xunZhang.id),
      currRound: wave + 1,
      totalRound: WAVES.length,
      yanHuaStatus: Number(isSold(player, yanHua)),
      xunZhangStatus: Number(isSold(player, xunZhang)),
    };
  }

  kit.page(CmdCode.HUA_DAN_KUAI_DI_PAGE, buildProto.HuaDanKuaiDiPageResp, page);
  kit.cue('send the next express gifts', player => {
    // The wave is worked out once, before the first pack is booked. The bookings finish it, so the
    // page pushed afterwards shows the next one.
    for (const pack of WAVES[waveOf(player)])
      if (!isSold(player, pack)) tally.add(player, 'packs', 1, { kind: String(pack.id) });
    player.push(CmdCode.HUA_DAN_KUAI_DI_PAGE, buildProto.HuaDanKuaiDiPageResp, page(player));
  });
}

/** The prizes in the order of the wheel. */
const WHEEL = chances(
  [0.5, goldMissiles(1)],
  [24, score(2000)],
  [16, lamps(3)],
  [18, diamonds(6)],
  [3, silverMissiles(1)],
  [20, score(5000)],
  [6, grandFireworks(1)],
  [12.5, locks(5)],
);
const MOST_RECORDS = 20;
/** How often a made-up player draws. */
const COMPANY_DRAWS_MS = 40_000;

interface DrawRecord {
  nickname: string;
  itemId: number;
  itemCount: number;
}

/**
 * A wheel at one medal a turn, with a list of recent draws that all players share and made-up ones
 * help to fill.
 */
function medalWheel(kit: EventKit): void {
  const { world } = kit;
  const { roll } = draw(kit, { cost: medals(1), pool: WHEEL });
  // Starting from 0 makes the first look reach the cap, so the list begins with 20 made-up draws.
  const book = kit.shared(() => ({ toldUntil: 0, records: [] as DrawRecord[] }), { key: 'draws' });

  function record(nickname: string, ...won: Award[]): void {
    const added = won.map(award => ({ nickname, ...itemOf(award) }));
    // The newest stand last, so the cut drops the oldest.
    book().records = [...book().records, ...added].slice(-MOST_RECORDS);
  }

  /** All records, after adding what made-up players have drawn since somebody last looked. */
  function records(): DrawRecord[] {
    const now = world.clock.now();
    const draws = Math.min(MOST_RECORDS, Math.floor((now - book().toldUntil) / COMPANY_DRAWS_MS));
    for (let i = 0; i < draws; i++) record(world.dice.pick(world.company.all).nickname, world.dice.weighted(WHEEL));
    // Moved on only when something was added. Otherwise looks less than 40 seconds apart would
    // keep resetting the wait, and no draw would ever be due. After 100 seconds two draws are
    // added.
    if (draws > 0) book().toldUntil = now;
    return book().records;
  }

  // Names the first prize of the wheel; the handler below tests for the same position, so the
  // finest prize has to stay first.
  const announce = (winner: Player) => tellOthers(kit, winner, `在勋章夺宝中获得${gold(awardName(WHEEL[0]))}`);

  kit.page(CmdCode.HUA_DAN_DUO_BAO_PAGE, buildProto.HuaDanDuoBaoPageResp, player => ({
    awardList: WHEEL.map(itemOf),
    xunZhangId: props.MEDAL.id,
    duoBao1Cost: COUNTS[0],
    duoBaoo10Cost: COUNTS[1],
    myPropCount: player.wallet.count(props.MEDAL.id),
    probDesc: chanceLines(WHEEL).join('_'),
    recordList: records(),
  }));
  kit.onPlayer(
    CmdCode.HUA_DAN_DUO_BAO_AWARD,
    { request: buildProto.HuaDanDuoBaoReq, reply: buildProto.HuaDanDuoBaoResp },
    ({ player, request: { times }, reply }) => {
      if (!COUNTS.includes(times)) throw new Refusal(Refusal.INVALID);
      const won = roll(player, times);
      record(player.record.nickname, ...won);
      // The ids are positions on the wheel from 1, one for each turn, while the awards are merged
      // for display.
      reply({ idList: won.map(({ index }) => index + 1), awards: merged(won) });
      // One announcement, even if ten turns hit the first prize more than once.
      if (won.some(({ index }) => index === 0)) announce(player);
    },
  );
  kit.cue('announce the finest medal prize', announce);
}
