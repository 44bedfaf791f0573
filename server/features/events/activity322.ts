/*
 * Runs an event about a rabbit that makes beans over time, is trained with carrots, can be
 * shielded, and is raided by made-up owners whom the player may rob in turn. One function keeps
 * the rabbit and its production and hands its helpers to two others, for raising and for robbing;
 * the event itself adds tasks, packs, pages and the ranking. No timer runs: production is caught
 * up when the player opens the page, trains or shields, and once more for the closing mail.
 * Whatever changes level, blood or shield must therefore catch up first, or past productions would
 * be reckoned with the new values.
 */
import { amountOf, PropId, score } from '@game/common/data/props';
import { Times } from '@game/common/data/times';
import { dayAt, HOUR_MS, MINUTE_MS } from '@game/common/days';
import { props } from '@game/common/props/activity322';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { gold } from '../../core/markup';
import { tellOthers } from '../../families/banner';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, discountOf, goldMissiles, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { type Prices, pricesFor } from '../../families/prices';
import { prizeAt, type Prizes, sendPrize } from '../../families/rank';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const NAME = '玉兔保卫战';
const carrots = amountOf(props.CARROT.id);
const shields = amountOf(props.SHIELD.id);

const TOP_LEVEL = 15;
const TRAINING = { carrots: 2, exp: 20, blood: 15 };
/**
 * Kept in seconds, while the clock and the stored times are in milliseconds; hence the factors of
 * 1000 further down.
 */
const SHIELD_SECONDS = 2 * 3600;
const PRODUCTION_MS = 10 * MINUTE_MS;
/** A rabbit whose player stays away stops after so many productions. */
const MOST_UNATTENDED = 24;
/**
 * The chance applies to each production that no shield covers, not to a span of time.
 */
const RAID = { chance: 0.12, blood: 15 };
/**
 * The loot is the range of a hit before it is multiplied by the victim's level factor. After a rob
 * the victim takes cover for restSeconds, here half an hour.
 */
const ROB = {
  daily: 2,
  tickets: 100,
  bullets: 30,
  seconds: 45,
  hitChance: 0.6,
  loot: [1, 4],
  restSeconds: 1800,
} as const;
/**
 * What a bullet brings on average, misses included: 0.6 × (1 + 4) / 2 = 1.5, to be multiplied by
 * the victim's level factor.
 */
const AVERAGE_HIT = (ROB.hitChance * (ROB.loot[0] + ROB.loot[1])) / 2;
/** The time that a player gets on top for the way from a room to the hall. */
const ROB_GRACE_MS = 20_000;
/**
 * Caps both lists of robs, those suffered and those made.
 */
const MOST_RECORDS = 20;

/**
 * Level 1 needs 40, which is two trainings of 20; level 14 needs 300, which is fifteen.
 */
const maxExpAt = (level: number) => 20 + 20 * level;
const maxBloodAt = (level: number) => 80 + 20 * level;
/**
 * A hit on a rabbit of level 1 counts 60-fold, on one of level 15 200-fold.
 */
const multipleAgainst = (level: number) => 50 + 10 * level;
const dailyLimitAt = (level: number) => 4000 + 1000 * level;

const PRIZES: Prizes = [
  [1, goldMissiles(2), score(100_000), diamonds(100)],
  [3, goldMissiles(1), score(50_000)],
  [10, silverMissiles(1), score(20_000)],
  [20, brassMissiles(1)],
];

/**
 * The figures come from the constants, so the text follows a change of them: 24 productions of 10
 * minutes read as 4 hours. The line about tickets goes through the player's own prices, which is
 * why the rules are built per player.
 */
const ruleFor = ({ spending }: Prices) =>
  [
    `1. 玉兔每${PRODUCTION_MS / MINUTE_MS}分钟产出一次幸运豆，等级和血量越高，产出越多，每日有上限；${(MOST_UNATTENDED * PRODUCTION_MS) / HOUR_MS}小时无人照看则停止产出。`,
    `2. 每次培养消耗${TRAINING.carrots}根天山金笋，增加经验并恢复血量。`,
    `3. 没有保护的玉兔可能被掠夺，损失血量和产出；月宫神罩每个可保护${(1000 * SHIELD_SECONDS) / HOUR_MS}小时。`,
    spending(
      `4. 每天获得${ROB.daily}次掠夺机会，每消耗${ROB.tickets}点券再得1次。掠夺时子弹免费，打中玉兔就有机会得到幸运豆。消耗点券得到的次数如未用完，活动结束时折算成幸运豆，通过邮件发放。`,
    ),
    '5. 天山金笋和月宫神罩来自每日任务和礼包。',
    '6. 活动结束时按玉兔等级排名，奖励通过邮件发放。',
  ].join('\n');

const TASKS = [
  { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [carrots(4), shields(1)] },
  { name: '捕获100条鱼', measure: 'catches', need: 100, awards: [carrots(6)] },
  { name: '捕获500条鱼', measure: 'catches', need: 500, awards: [carrots(10), shields(1)] },
  { name: '在渔场捕鱼20分钟', measure: 'minutes', need: 20, awards: [carrots(8), shields(1)] },
] as const;

/**
 * The shop page reads the special mark from this list by position, so the order here has to be
 * that of the shop's rows.
 */
const PACKS = [
  { id: 32201, name: '金笋礼包', price: 60, limit: 3, awards: [score(60_000), carrots(10)], special: 1 },
  { id: 32202, name: '神罩礼包', price: 120, limit: 2, awards: [score(120_000), carrots(12), shields(4)], special: 0 },
  { id: 32203, name: '广寒礼包', price: 300, limit: 1, awards: [score(300_000), carrots(60), shields(8)], special: 5 },
  {
    id: 32204,
    name: '桂月礼包',
    price: 680,
    limit: 1,
    awards: [score(680_000), carrots(100), shields(12)],
    special: 0,
  },
];

interface RobRecord {
  /**
   * The other party: the robber in the list of robs suffered, the victim in the list of robs made.
   */
  userId: number;
  score: number;
}

/** Every player's rabbit, among those of the made-up owners. */
function warren(kit: EventKit) {
  const { world, occasion } = kit;
  // Rounds up, so a countdown reaches 0 no sooner than the time itself does, and a past time gives
  // 0. The default lets a missing entry of restingUntil count as long past.
  const secondsUntil = (time = 0) => Math.max(0, Math.ceil((time - world.clock.now()) / 1000));
  const rabbitOf = kit.state(() => ({
    level: 1,
    exp: 0,
    blood: maxBloodAt(1),
    protectedUntil: 0,
    producesAt: world.clock.now() + PRODUCTION_MS,
    /** The latest robs, the newest first. */
    robbedBy: [] as RobRecord[],
    /** By user id, until when an owner whom the player has robbed takes cover. */
    restingUntil: {} as Record<number, number>,
  }));
  /** What the rabbit made on the last day on which it made any. */
  const yieldOf = kit.state(() => ({ day: 0, beans: 0 }), { key: 'yield' });

  // The stored day may be an earlier one, since it changes only when beans are made. Its total
  // then counts as 0 for today.
  function producedToday(player: Player): number {
    const { day, beans } = yieldOf(player);
    return day === world.calendar.today() ? beans : 0;
  }

  // The best level rises with the event, from 6 on day 1 to 14 from day 5 on, one below the top. A
  // rob looks its victim up in a fresh call, so the same owners have to come back for the whole
  // run. Blood hangs on the user id for the same reason: at level 6, with at most 200, id 7 lacks
  // 3 × 15 and has 155.
  function rivals(player: Player) {
    const best = Math.min(TOP_LEVEL - 1, 4 + 2 * occasion.dayOf(player));
    const owners = world.company.rivals('rabbits', { count: 24, best, least: 2 }, occasion.runOf(player)?.firstDay);
    return owners.map(({ userId, nickname, value }) => {
      const level = Math.min(TOP_LEVEL, Math.max(1, Math.round(value)));
      return { userId, nickname, level, blood: maxBloodAt(level) - (userId % 4) * RAID.blood };
    });
  }

  /** How long an owner's shield lasts. Made-up owners keep a shield up for a third of the time. */
  function protectionOf(player: Player, userId: number): number {
    if (userId === player.id) return secondsUntil(rabbitOf(player).protectedUntil);
    // The cycle is three shield lengths, 21,600 seconds, and the user id shifts its start so that
    // the owners aren't all covered at once. At 5000 seconds into it 2200 remain; from 7200 on the
    // difference is 0 or less, and the rest after a rob, itself at least 0, decides.
    const intoCycle = (Math.floor(world.clock.now() / 1000) + userId * 7919) % (3 * SHIELD_SECONDS);
    return Math.max(SHIELD_SECONDS - intoCycle, secondsUntil(rabbitOf(player).restingUntil[userId]));
  }

  // Sorted by level, then by blood. The player stands last in the unsorted list, and the sort is
  // stable, so on a full tie the made-up owners go first.
  function ranks(player: Player) {
    const { level, blood } = rabbitOf(player);
    return [...rivals(player), { userId: player.id, nickname: player.record.nickname, level, blood }]
      .sort((a, b) => b.level - a.level || b.blood - a.blood)
      .map((owner, index) => ({ ...owner, rank: index + 1, leftSec: protectionOf(player, owner.userId) }));
  }

  // Blood scales the upper half of the yield, so a rabbit without any still makes about half. At
  // level 1 full blood gives 13 × 10 = 130 to 260 beans, half blood rounds 9.75 to 10 and gives
  // 100 to 200, and none gives 70 to 140.
  function nextProduction(player: Player) {
    const { level, blood, producesAt } = rabbitOf(player);
    const least = Math.round((10 + 3 * level) * (0.5 + (0.5 * blood) / maxBloodAt(level))) * 10;
    return { nextProduceLeftSec: secondsUntil(producesAt), nextProduceMinScore: least, nextProduceMaxScore: 2 * least };
  }

  // Records the loot but takes it from nowhere: the caller simply doesn't credit those beans.
  // Blood stops at 0.
  function raid(player: Player, loot: number): void {
    const rabbit = rabbitOf(player);
    rabbit.blood = Math.max(0, rabbit.blood - RAID.blood);
    rabbit.robbedBy = [{ userId: world.dice.pick(rivals(player)).userId, score: loot }, ...rabbit.robbedBy].slice(
      0,
      MOST_RECORDS,
    );
  }

  /** Returns the beans produced since the last look, less what robbers took. Each day has its own limit. */
  function gather(player: Player): number {
    const [rabbit, made] = [rabbitOf(player), yieldOf(player)];
    const now = world.calendar.now();
    let gathered = 0;
    // Fixed before the loop, which moves producesAt. The added 1 lets in a production that is due
    // this very millisecond, and the other bound allows 24 steps.
    const stopsAt = Math.min(now + 1, rabbit.producesAt + MOST_UNATTENDED * PRODUCTION_MS);
    for (; rabbit.producesAt < stopsAt; rabbit.producesAt += PRODUCTION_MS) {
      const day = dayAt(rabbit.producesAt);
      // The day is that of the production, not of the visit, so a night's absence fills the limits
      // of both days.
      if (day !== made.day) Object.assign(made, { day, beans: 0 });
      // Asked anew for each production, because a raid in this loop lowers the blood and with it
      // the later yields.
      const { nextProduceMinScore: least, nextProduceMaxScore: most } = nextProduction(player);
      const beans = Math.min(world.dice.integer(least, most), dailyLimitAt(rabbit.level) - made.beans);
      // Once the day's limit is reached, the rabbit makes nothing and isn't raided either. Stolen
      // beans don't count towards the limit.
      if (beans <= 0) continue;
      // The shield is compared with the time of the production, so one that has lapsed since still
      // covers what was made under it.
      if (rabbit.producesAt > rabbit.protectedUntil && world.dice.chance(RAID.chance)) raid(player, beans);
      else {
        made.beans += beans;
        gathered += beans;
      }
    }
    // Reached with an overdue time only after the 24 steps. After six hours away, four hours are
    // made up, the rest is dropped, and the next production is due ten minutes from now.
    if (rabbit.producesAt <= now) rabbit.producesAt = now + PRODUCTION_MS;
    return gathered;
  }

  function produce(player: Player): void {
    const beans = gather(player);
    if (beans === 0) return;
    player.wallet.give(score(beans));
    player.pushBelongings();
  }

  // Calls gather rather than produce, which would pay the same beans into the wallet as well.
  mailLeftovers(kit, undefined, player => {
    const beans = gather(player);
    return beans > 0 ? [score(beans)] : [];
  });

  return { rabbitOf, producedToday, secondsUntil, rivals, protectionOf, ranks, nextProduction, raid, produce };
}

type Warren = ReturnType<typeof warren>;

/**
 * Training and shielding. Both handlers change the rabbit that warren keeps, and both produce
 * first.
 */
function raising(kit: EventKit, { rabbitOf, secondsUntil, nextProduction, produce }: Warren) {
  // Below the top level there is always room for experience, since a full bar turns into a level.
  // At level 15 the bar fills to 320, and from then on only lost blood makes training useful.
  function wouldGain(player: Player): boolean {
    const { level, exp, blood } = rabbitOf(player);
    return exp < maxExpAt(level) || blood < maxBloodAt(level);
  }
  const canTrain = (player: Player) => wouldGain(player) && player.wallet.count(props.CARROT.id) >= TRAINING.carrots;

  // Two trainings lift a rabbit from level 1 with 0 to level 2 with 0.
  function trainOnce(player: Player): void {
    const rabbit = rabbitOf(player);
    player.wallet.take(carrots(TRAINING.carrots));
    rabbit.exp += TRAINING.exp;
    if (rabbit.exp >= maxExpAt(rabbit.level) && rabbit.level < TOP_LEVEL) {
      // The postfix step matters: the old level's bar is subtracted, then the level rises.
      rabbit.exp -= maxExpAt(rabbit.level++);
      if (rabbit.level === TOP_LEVEL) tellOthers(kit, player, `在${NAME}中将玉兔培养到${gold(`${TOP_LEVEL}级`)}`);
    }
    rabbit.exp = Math.min(rabbit.exp, maxExpAt(rabbit.level));
    // Uses the new level's maximum. A full rabbit of level 1 goes from 100 to 115 of 120 when it
    // rises.
    rabbit.blood = Math.min(rabbit.blood + TRAINING.blood, maxBloodAt(rabbit.level));
  }

  const train = { request: buildProto.DefendRabbitDoTrainReq, reply: buildProto.DefendRabbitDoTrainResp };
  kit.onPlayer(CmdCode.DEFEND_RABBIT_DO_TRAIN, train, ({ player, request, reply }) => {
    produce(player);
    const rabbit = rabbitOf(player);
    // A copy, because trainOnce changes the rabbit in place and the reply needs the differences.
    const before = { ...rabbit };
    // The first round leaves a lack of carrots to the wallet; the further rounds of a request for
    // all check the carrots themselves and stop quietly.
    if (wouldGain(player)) trainOnce(player);
    while (request.times === Times.ALL && canTrain(player)) trainOnce(player);
    reply({
      afterLevel: rabbit.level,
      incBlood: rabbit.blood - before.blood,
      incExp: rabbit.level > before.level ? TRAINING.exp : rabbit.exp - before.exp,
      leftCarrotCount: player.wallet.count(props.CARROT.id),
      ...nextProduction(player),
    });
  });

  const protect = { request: buildProto.DefendRabbitDoProtectReq, reply: buildProto.DefendRabbitDoProtectResp };
  kit.onPlayer(CmdCode.DEFEND_RABBIT_DO_PROTECT, protect, ({ player, request, reply }) => {
    // Must come before the shield grows: protectedUntil has no start, so productions still pending
    // from a bare spell would count as covered.
    produce(player);
    const rabbit = rabbitOf(player);
    const held = player.wallet.count(props.SHIELD.id);
    // The part of the event that the present shield leaves open.
    const bareSeconds = kit.occasion.secondsLeft(player) - secondsUntil(rabbit.protectedUntil);
    if (bareSeconds <= 0) throw new Refusal('玉兔已受保护至活动结束');
    const useful = Math.ceil(bareSeconds / SHIELD_SECONDS);
    // Uses no more than the event can fill: 9000 open seconds take two shields. With none held it
    // still asks for one, so that the wallet decides instead of a request for zero passing.
    const used = request.times === Times.ALL ? Math.min(useful, Math.max(1, held)) : 1;
    player.wallet.take(shields(used));
    // Adds to a running shield, or starts from now if the old one is over.
    rabbit.protectedUntil = Math.max(rabbit.protectedUntil, kit.world.clock.now()) + used * SHIELD_SECONDS * 1000;
    reply({ leftUmbrellaCount: held - used, incSecs: used * SHIELD_SECONDS });
  });

  return { canTrain };
}

/** Each hit is paid at once, so a rob that is never ended loses nothing. */
function robbing(kit: EventKit, { rabbitOf, rivals, protectionOf, secondsUntil }: Warren) {
  const { world, occasion } = kit;
  // Used counts the robs of the whole event. Flying counts the shots fired but not yet resolved,
  // and an endsAt of 0 means that no rob is open.
  const robberOf = kit.state(
    () => ({ used: 0, robs: [] as RobRecord[], endsAt: 0, multiple: 0, bullets: 0, flying: 0 }),
    { key: 'robber' },
  );
  const nameOf = (userId: number) => world.company.find(userId)?.nickname ?? '';
  const isRobbing = (player: Player) => world.clock.now() < robberOf(player).endsAt + ROB_GRACE_MS;

  // Reckoned from the total spent, so remainders add up: 250 tickets give two robs, and 50 more a
  // third.
  function robsPaid(player: Player): number {
    const spent = world.tally.count(player, occasion, 'spent', { kinds: [PropId.TICKET] });
    return Math.floor(spent / ROB.tickets);
  }

  /** Ends a rob. If its time ran out before the first shot, as on a lost line, it doesn't count as used. */
  function endRob(player: Player): void {
    const robber = robberOf(player);
    const hasRunOut = robber.endsAt > 0 && secondsUntil(robber.endsAt) === 0;
    if (hasRunOut && robber.bullets === ROB.bullets) robber.used--;
    // Also keeps a second call from giving the same rob back twice.
    robber.endsAt = 0;
  }

  function robsLeft(player: Player): number {
    // The page that should have ended the last rob may be gone.
    if (!isRobbing(player)) endRob(player);
    // Free robs that were not used carry over: on day 3, with one paid and four used, 6 + 1 − 4 =
    // 3 are left.
    return ROB.daily * occasion.dayOf(player) + robsPaid(player) - robberOf(player).used;
  }

  // Robs that were earned with tickets are played out for the player, against an average owner.
  mailLeftovers(kit, undefined, player => {
    // Free robs count as used first. On day 3, with two paid and seven used, one is left and one
    // is paid out; with three used, five are left but still only the two paid ones count.
    const count = Math.min(robsPaid(player), robsLeft(player));
    if (count <= 0) return [];
    // The free robs end with the event.
    robberOf(player).used += robsLeft(player);
    const owners = rivals(player);
    // At an average level of 8 the factor is 130, and a rob is worth 30 × 1.5 × 130 = 5850 beans.
    const level = owners.reduce((sum, owner) => sum + owner.level, 0) / owners.length;
    return [score(Math.round(count * ROB.bullets * AVERAGE_HIT * multipleAgainst(level)))];
  });

  // Needs at least one rob in the list; its callers ask only while a rob is open.
  function pageOf(player: Player) {
    const { robs, bullets, multiple, endsAt } = robberOf(player);
    return {
      totalScore: player.wallet.score,
      totalTicket: player.wallet.tickets,
      bulletCount: bullets,
      cannonMulti: multiple,
      totalWin: robs[0].score,
      beRobedUser: nameOf(robs[0].userId),
      leftSec: secondsUntil(endsAt),
    };
  }

  const rob = { request: buildProto.DefendRabbitRobReq, reply: buildProto.DefendRabbitRobPageResp };
  // Asking for the robs left also closes an expired rob, which may give it back, before the state
  // is overwritten by the new one.
  kit.onPlayer(CmdCode.DEFEND_RABBIT_DO_ROB, rob, ({ player, request: { userId }, reply }) => {
    const victim = rivals(player).find(rival => rival.userId === userId);
    if (!victim) return reply({ code: 500, msg: '没有找到这只玉兔' });
    if (robsLeft(player) <= 0) return reply({ code: 500, msg: '掠夺次数不足' });
    const protectLeftSec = protectionOf(player, userId);
    if (protectLeftSec > 0) return reply({ code: 500, protectLeftSec });

    const robber = robberOf(player);
    const now = world.clock.now();
    // Set when the rob starts, so the victim can't be chosen again for half an hour, however the
    // rob ends.
    rabbitOf(player).restingUntil[userId] = now + ROB.restSeconds * 1000;
    Object.assign(robber, {
      used: robber.used + 1,
      robs: [{ userId, score: 0 }, ...robber.robs].slice(0, MOST_RECORDS),
      endsAt: now + ROB.seconds * 1000,
      multiple: multipleAgainst(victim.level),
      bullets: ROB.bullets,
      flying: 0,
    });
    reply({ code: 200, robPageInfo: pageOf(player) });
  });

  // Closes without the grace period, which firing and hits still get.
  kit.page(CmdCode.DEFEND_RABBIT_ROBING_INFO, buildProto.DefendRabbitRobingPageResp, player =>
    secondsUntil(robberOf(player).endsAt) > 0 ? { code: 200, pageInfo: pageOf(player) } : { code: 500 },
  );

  // Moves a bullet from the magazine to those in flight. Without an open rob or a bullet the
  // counts stay, and the reply just repeats them.
  kit.page(CmdCode.DEFEND_RABBIT_FIRE, buildProto.DefendRabbitFireResp, player => {
    const robber = robberOf(player);
    if (isRobbing(player) && robber.bullets > 0) {
      robber.bullets--;
      robber.flying++;
    }
    return { leftBullet: robber.bullets, totalScore: player.wallet.score };
  });

  kit.page(CmdCode.DEFEND_RABBIT_CATCHED, buildProto.DefendRabbitRobResp, player => {
    const robber = robberOf(player);
    const [loot] = robber.robs;
    if (!loot) throw new Refusal('掠夺已结束');
    // Each report uses up one fired shot, so reports beyond the shots fired win 0.
    const counts = isRobbing(player) && robber.flying > 0;
    // Against a rabbit of level 6 the factor is 110, so a drawn 3 pays 330 beans.
    const winScore = counts && world.dice.chance(ROB.hitChance) ? robber.multiple * world.dice.integer(...ROB.loot) : 0;
    robber.flying -= Number(counts);
    // This is the record at the head of the list itself, so the list of robs shows the new total
    // as well.
    loot.score += winScore;
    player.wallet.give(score(winScore));
    return { winScore, totalWin: loot.score, totalScore: player.wallet.score };
  });

  kit.onPlayer(CmdCode.DEFEND_RABBIT_GAME_END, {}, ({ player }) => endRob(player));

  kit.page(CmdCode.DEFEND_RABBIT_ROB_RECORDS, buildProto.DefendRabbitRobRecordResp, player => {
    const rowOf = (record: RobRecord) => ({
      ...record,
      nickname: nameOf(record.userId),
      leftSec: protectionOf(player, record.userId),
    });
    return { beRobedRecords: rabbitOf(player).robbedBy.map(rowOf), robedRecoreds: robberOf(player).robs.map(rowOf) };
  });

  return { robsLeft };
}

const plan = { type: 322, name: NAME, runs: 'headline', side: 'left', overText: `${NAME} 活动未开启或已结束` } as const;

/** The jade rabbit: raise it, shield it, and rob those of the others. */
export const activity322 = event({ ...plan, scenario: { props: [carrots(30), shields(3)] } }, kit => {
  const rabbits = warren(kit);
  const { rabbitOf, producedToday, ranks } = rabbits;
  const { canTrain } = raising(kit, rabbits);
  const { robsLeft } = robbing(kit, rabbits);
  const chores = tasks(kit, { per: 'day', list: TASKS });
  const shop = packs(kit, { per: 'day', list: PACKS });
  const dotsOf = kit.dots([chores.isDue, canTrain]);

  // Weakness comes before the shield: a covered rabbit below half its blood still complains.
  function talkOf(player: Player): string {
    const { blood, level } = rabbitOf(player);
    if (blood < maxBloodAt(level) / 2) return '呜呜，有坏人欺负我，快喂我金笋吧！';
    if (rabbits.protectionOf(player, player.id) > 0) return '有神罩保护，我可以安心捣豆子啦~';
    return '多喂我金笋，捣出更多幸运豆！';
  }

  /** A rabbit that was never trained is not ranked. */
  function placeOf(player: Player): number {
    // Experience alone won't do, since it returns to 0 at a level-up. A place of 0 means unranked
    // and brings no prize.
    const { level, exp } = rabbitOf(player);
    return level > 1 || exp > 0 ? ranks(player).findIndex(({ userId }) => userId === player.id) + 1 : 0;
  }
  const prizeOf = (place: number) => (place > 0 ? prizeAt(place, PRIZES) : []);

  kit.page(CmdCode.DEFEND_RABBIT_PAGE_INFO, buildProto.DefendRabbitPageResp, player => {
    // First, so that wallet, blood and today's yield below already include the catch-up.
    rabbits.produce(player);
    const { level, exp, blood } = rabbitOf(player);
    return {
      tips: talkOf(player),
      currentLevel: level,
      currentBlood: blood,
      maxBlood: maxBloodAt(level),
      currentExp: exp,
      maxExp: maxExpAt(level),
      produceScore: producedToday(player),
      produceScoreLimit: dailyLimitAt(level),
      ...rabbits.nextProduction(player),
      umbrellaCount: player.wallet.count(props.SHIELD.id),
      carrotCount: player.wallet.count(props.CARROT.id),
      carrotCost: TRAINING.carrots,
      canRobCount: robsLeft(player),
      freeRobPrice: ROB.tickets,
      protectLeftSec: rabbits.protectionOf(player, player.id),
      ranks: ranks(player),
      rules: ruleFor(pricesFor(kit.world, player)),
      rpList: dotsOf(player),
    };
  });

  const search = {
    request: buildProto.DefendRabbitLevelRankSearchReq,
    reply: buildProto.DefendRabbitLevelRankSearchResp,
  };
  // Filters after ranking, so a rabbit that is found keeps its place in the full table. A blank
  // search finds them all.
  kit.onPlayer(CmdCode.DEFEND_RABBIT_SEARCH, search, ({ player, request, reply }) =>
    reply({ ranks: ranks(player).filter(({ nickname }) => nickname.includes(request.nickname.trim())) }),
  );

  // Rows without a prize drop out, which ends the list at place 20.
  kit.page(CmdCode.DEFEND_RABBIT_LEVEL_RANKS, buildProto.DefendRabbitLevelRankResp, player => ({
    myRank: placeOf(player),
    nickname: player.record.nickname,
    level: rabbitOf(player).level,
    blood: rabbitOf(player).blood,
    myReward: prizeOf(placeOf(player)),
    rankingList: ranks(player)
      .map(row => ({ ...row, awards: prizeOf(row.rank) }))
      .filter(({ awards }) => awards.length > 0),
  }));

  kit.page(CmdCode.DEFEND_RABBIT_TASK_PAGE, buildProto.DefendRabbitTaskPageResp, player => ({
    count: player.wallet.count(props.CARROT.id),
    tasks: chores.rows(player),
  }));
  const claim = { request: buildProto.DefendRabbitTaskAwardReq, reply: buildProto.DefendRabbitTaskAwardResp };
  kit.onPlayer(CmdCode.DEFEND_RABBIT_TASK_AWARD, claim, ({ player, request, reply }) =>
    reply({ awards: chores.claim(player, request.taskId) }),
  );

  kit.page(CmdCode.DEFEND_RABBIT_LIBAO_PAGE, buildProto.DefendRabbitLibaoPageResp, player => ({
    libaos: shop.rows(player).map(({ id, remain }, index) => ({
      lbId: id,
      count: remain,
      special: PACKS[index].special,
      oldPrice: pricesFor(kit.world, player).amount(discountOf(PACKS[index]).oldPrice),
    })),
  }));

  kit.when('runEnds', (player, occasion) => {
    // The signal may concern another occasion, which must not pay these prizes.
    if (occasion === kit.occasion) sendPrize(kit.world, player, NAME, placeOf(player), PRIZES);
  });

  kit.cue('rob my rabbit', player => rabbits.raid(player, 260));
  // Only makes a production due; the beans come with the next visit.
  kit.cue('let the rabbit produce', player => (rabbitOf(player).producesAt = kit.world.clock.now()));
});
