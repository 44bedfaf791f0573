/*
 * Players earn hammers from daily tasks, spend one on each blow at animals that come up in holes,
 * and buy props with the points from kills. `declareTasks` sets the tasks up and returns a
 * function that finds the next task's room, which `declareGame` takes to fill the game page.
 * Points and purchases are kept in the kit's state, while the holes live only in memory, by player
 * object. The page must be opened first, since it creates the holes: before that, a request for an
 * animal gets no answer and a blow misses. Points left over are turned into goods and mailed.
 */
import { amountOf, PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { HitResult, HOLE_COUNT } from '@game/common/data/whackAMole';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { colored, coloredAndSized } from '../../core/markup';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { servesOnly } from '../../families/ofUse';
import { answerQuery } from '../../families/centre';
import { ClaimStatus } from '../../families/claims';
import { event, type EventKit } from '../../families/event';
import { goodsFor, mailLeftovers } from '../../families/leftovers';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';
import { bestRoomFor } from '../../room/RoomRules';

/**
 * The names rest on position alone, so a change in the order of `ROOM_KINDS` would move the tasks
 * to other rooms.
 */
const [NEWBIES, HUNDREDS, THOUSANDS] = ROOM_KINDS;

const hammers = amountOf(PropId.HAMMER);

/**
 * The two ids differ: `rooms` holds the server id that limits which catches count, while `roomId`
 * holds the room's lowest listed multiple, which is compared with what the player can afford and
 * sent as `gameRoom`.
 */
const catchingIn = ({ name, serverId, multiples }: typeof NEWBIES, need: number, count: number) =>
  ({
    name: `在${name}捕获${need}条鱼`,
    measure: 'catches',
    rooms: [serverId],
    roomId: multiples[0],
    need,
    awards: [hammers(count)],
  }) as const;

/** The day's tasks pay hammers as soon as they are done. Returns the room of the next that he can afford, or 0. */
function declareTasks(kit: EventKit): (player: Player) => number {
  // The hammer task has no `rooms`, which is how the search for the next room leaves it out.
  // Spending 20 hammers gives 5 back.
  const chores = tasks(kit, {
    per: 'day',
    list: [
      catchingIn(NEWBIES, 30, 5),
      catchingIn(HUNDREDS, 100, 10),
      catchingIn(THOUSANDS, 200, 20),
      { name: '在敲敲乐中挥锤20次', measure: 'spent', kinds: [PropId.HAMMER], need: 20, awards: [hammers(5)] },
    ],
  });

  kit.when('tallied', (player, measure) => {
    // 'spent' is listed beside 'catches' because blows advance the hammer task. Other measures
    // leave at the first test, before any task is looked up.
    if (!['catches', 'spent'].includes(measure) || !kit.occasion.isOpen(player) || !chores.isDue(player)) return;
    chores.claimAll(player);
    player.pushBackpack();
  });

  answerQuery(kit, kit.occasion, ({ wallet }) => ({
    tips: `完成每日任务获得${colored('#ffe680', '锤子')}，<br/>敲打冒头的小家伙赢积分，<br/>积分可以${colored('#ffe680', '兑换奖励')}。`,
    totalVal: wallet.count(PropId.HAMMER),
  }));

  kit.page(CmdCode.QIAO_QIAO_LE_TASK_LIST, buildProto.TaskPageResp, player => ({
    tips: '任务每天刷新，完成后锤子自动放入背包',
    taskList: chores.rows(player).map(row => ({ ...row, hammerCount: row.awards[0].count, gameRoom: row.roomId })),
  }));

  return player => {
    // The room he is in counts as well as the best one for him, so the dearer of the two sets the
    // bound. Both are first multiples, the same unit as a task's `roomId`.
    const dearest = Math.max(bestRoomFor(player).multiples[0], kit.world.rooms.hallRoomFor(player).multiples[0]);
    const next = chores
      .rows(player)
      .find(({ rooms, status, roomId }) => rooms && status === ClaimStatus.UNFINISHED && roomId <= dearest);
    // The search goes in list order and stops at the first unfinished fishing task within reach.
    // With all of them done or too dear, the page gets 0.
    return next?.roomId ?? 0;
  };
}

/** The tougher an animal, the more each blow at it is worth. */
export const ANIMALS = [
  { animalId: 101, totalBlood: 8, killScore: 10, showMillis: 4500, weight: 24 },
  { animalId: 102, totalBlood: 16, killScore: 20, showMillis: 4500, weight: 20 },
  { animalId: 103, totalBlood: 24, killScore: 30, showMillis: 5000, weight: 17 },
  { animalId: 104, totalBlood: 32, killScore: 45, showMillis: 5000, weight: 14 },
  { animalId: 105, totalBlood: 40, killScore: 60, showMillis: 5500, weight: 12 },
  { animalId: 106, totalBlood: 60, killScore: 100, showMillis: 6000, weight: 8 },
  { animalId: 107, totalBlood: 80, killScore: 150, showMillis: 6500, weight: 5 },
];
/**
 * A blow takes 8 to 12 blood, or 16 to 24 when critical. Animal 101 with its 8 blood falls to any
 * blow, and 107 with 80 takes 4 to 10.
 */
const BLOW = { least: 8, most: 12, criticalChance: 0.2 };
/**
 * A new page may call this many animals, as far as there are free holes.
 */
const FIRST_ANIMALS = 3;
/** An animal's hole stays empty for so long: a blow may be on its way, and a client needs two seconds to clear it. */
const CLEARING_MS = SLOWEST_ANSWER_MS;

/**
 * The client gets this value as `totalCount`, so code that compares with a limit must test for it
 * first; as a plain number, -1 would refuse every purchase.
 */
const UNLIMITED = -1;
/**
 * The same list feeds the page, the exchange and the mailed leftovers, so a new price holds in all
 * three. `needScore` is the price of one piece, and `totalCount` limits what one player buys in
 * total, not in a day.
 */
export const WARES = [
  { itemId: PropId.LOCK, needScore: 6, totalCount: UNLIMITED },
  { itemId: PropId.FREEZE, needScore: 6, totalCount: UNLIMITED },
  { itemId: PropId.DIAMOND, needScore: 8, totalCount: 30 },
  { itemId: PropId.LAMP, needScore: 10, totalCount: 10 },
  { itemId: PropId.LUCKY_CHEST, needScore: 300, totalCount: 5 },
  { itemId: PropId.BRASS_MISSILE, needScore: 100, totalCount: 1 },
];

const stressed = (text: string) => coloredAndSized('#d8480c', 22, text);
const HOW_TO = `在渔场完成${stressed('每日捕鱼任务')}，锤子会自动放入背包。`;
const RULES = [
  `1. 小家伙冒头后点它，每敲一下消耗${stressed('1把锤子')}。`,
  `2. 在它溜走前敲光血量，就能得到${stressed('积分')}。`,
  `3. 每一下都可能${stressed('暴击')}，造成双倍伤害。`,
  `4. ${stressed('闪闪发光')}的小家伙更耐敲，积分也最多。`,
  '5. 积分可以兑换道具，活动结束时自动兑换剩余积分。',
].join('<br/>');

/**
 * A visit stays in the map after the animal has gone, because its `endsAt` tells when the hole may
 * be used again. The next animal in that hole replaces it.
 */
interface Visit {
  animal: (typeof ANIMALS)[number];
  leftBlood: number;
  endsAt: number;
}

/** The server keeps the holes and judges every blow. */
function declareGame(kit: EventKit, roomOfHammers: (player: Player) => number): void {
  const { clock, dice } = kit.world;
  const purseOf = kit.state(() => ({ points: 0, bought: {} as Record<number, number | undefined> }));
  // The weak keys let a player's holes go when his object does. Animals may be lost that way, but
  // points aren't, as they are in `purseOf`.
  const fields = new WeakMap<Player, Map<number, Visit>>();

  /** Sends an animal to a free hole. While all holes are taken, none comes. */
  function callAnimal(holes: Map<number, Visit>) {
    // An unused hole counts as ended at 0 and is free. An animal shown for 4500 ms blocks its hole
    // for 4500 + `CLEARING_MS`; killed after 1000 ms, it blocks it for 1000 + `CLEARING_MS`.
    const free = range(1, HOLE_COUNT).filter(id => clock.now() >= (holes.get(id)?.endsAt ?? 0) + CLEARING_MS);
    if (free.length === 0) return [];
    // The weights add up to 100, so they read as percentages: animal 101 comes 24 times in 100,
    // animal 107 only 5 times.
    const [holeId, animal] = [dice.pick(free), dice.weighted(ANIMALS)];
    holes.set(holeId, { animal, leftBlood: animal.totalBlood, endsAt: clock.now() + animal.showMillis });
    return [{ ...animal, holeId }];
  }

  // The caller must have checked that the animal can still be hit and that there is a hammer to
  // take. With 16 blood left, a critical 9 does 18 damage, the blood stops at 0 and the purse
  // gains 20 points.
  function strike(player: Player, visit: Visit) {
    const critical = Number(dice.chance(BLOW.criticalChance));
    const damage = dice.integer(BLOW.least, BLOW.most) * (1 + critical);
    player.wallet.take(hammers(1));
    visit.leftBlood = Math.max(0, visit.leftBlood - damage);
    if (visit.leftBlood === 0) {
      // A kill ends the visit now rather than at the end of its show time, so the hole starts
      // clearing at once.
      visit.endsAt = clock.now();
      purseOf(player).points += visit.animal.killScore;
    }
    return { critical, damage, leftBlood: visit.leftBlood, animalId: visit.animal.animalId };
  }

  const holdingsOf = (player: Player) => ({
    userScore: purseOf(player).points,
    hammerCount: player.wallet.count(PropId.HAMMER),
  });

  /** The animals that are up. An open page asks again and must get these; for a new page the first ones come. */
  function animalsIn(holes: Map<number, Visit>) {
    // Killed animals and those whose time is up are still in the map and must be left out.
    const visits = [...holes].filter(([, { leftBlood, endsAt }]) => leftBlood > 0 && endsAt > clock.now());
    if (visits.length === 0) return range(1, FIRST_ANIMALS).flatMap(() => callAnimal(holes));
    // An animal goes out again with the time it has left: one shown for 4500 ms that came 1500 ms
    // ago gets 3000.
    return visits.map(([holeId, { animal, endsAt }]) => ({ ...animal, holeId, showMillis: endsAt - clock.now() }));
  }

  kit.page(CmdCode.QIAO_QIAO_LE_GAME_MAIN_PAGE, buildProto.GameMainPageResp, player => {
    // An existing map is used again, so opening the page anew neither heals animals nor frees
    // holes.
    const holes = fields.get(player) ?? new Map<number, Visit>();
    fields.set(player, holes);
    return {
      ...holdingsOf(player),
      getHammerTips: HOW_TO,
      playRule: RULES,
      animalList: animalsIn(holes),
      intervalMillisMin: 900,
      intervalMillisMax: 1700,
      iconList: ANIMALS,
      itemList: WARES.map(ware => ({ ...ware, doneCount: purseOf(player).bought[ware.itemId] })),
      gameRoomId: roomOfHammers(player),
    };
  });

  kit.onPlayer(CmdCode.QIAO_QIAO_LE_GET_ANIMAL, { reply: buildProto.AnimalItem }, ({ player, reply }) => {
    const holes = fields.get(player);
    if (holes) for (const animal of callAnimal(holes)) reply(animal);
  });

  const hit = { request: buildProto.UserHitReq, reply: buildProto.UserHitResp };
  kit.onPlayer(CmdCode.QIAO_QIAO_LE_HIT, hit, ({ player, request: { holeId }, reply }) => {
    const visit = fields.get(player)?.get(holeId);
    // No page, no animal and a killed animal all end here as a miss. A blow still counts for
    // `SLOWEST_ANSWER_MS` after the animal left, and the hole stays empty for that same time, so a
    // late blow can't hit the next animal.
    if (!visit?.leftBlood || clock.now() > visit.endsAt + SLOWEST_ANSWER_MS)
      return reply({ success: HitResult.MISSED, reason: '洞里没有动物' });
    if (holdingsOf(player).hammerCount === 0) return reply({ success: HitResult.NO_HAMMER, reason: '锤子不足' });
    // `strike` must come before `holdingsOf`: fields are evaluated in order, and the score and
    // hammers sent have to include this blow.
    reply({ success: HitResult.HIT, holeId, ...strike(player, visit), ...holdingsOf(player) });
  });

  const trade = { request: buildProto.ExchangeReq, reply: buildProto.ExchangeResp };
  kit.onPlayer(CmdCode.QIAO_QIAO_LE_EXCHANGE, trade, ({ player, request: { itemId, count }, reply }) => {
    const ware = WARES.find(it => it.itemId === itemId);
    // A count below 1 is refused because a negative one would add points in the subtraction below.
    if (!ware || count < 1) throw new Refusal(Refusal.INVALID);
    const purse = purseOf(player);
    // This is the total including the present purchase. With 8 lamps bought of 10, another 2 make
    // 10 and pass, while 3 make 11 and are turned down.
    const doneCount = (purse.bought[itemId] ?? 0) + count;
    if (ware.totalCount !== UNLIMITED && doneCount > ware.totalCount) return reply({ reason: '次数不足!' });
    if (count * ware.needScore > purse.points) return reply({ reason: '分数不足!' });
    // Both limits are checked before this line, so a purchase that is turned down changes nothing.
    purse.points -= count * ware.needScore;
    purse.bought[itemId] = doneCount;
    player.wallet.give({ id: itemId, count });
    reply({ success: 1, itemId, exchangedCount: count, userScore: purse.points, doneCount });
  });

  mailLeftovers(kit, undefined, player => {
    const purse = purseOf(player);
    const { points, bought } = purse;
    // The points are copied first and then cleared, so they can't be exchanged a second time. What
    // was bought earlier still lowers what is left of each limited ware.
    purse.points = 0;
    return goodsFor(
      points,
      WARES.map(({ itemId: id, needScore: price, totalCount }) => ({
        price,
        left: totalCount === UNLIMITED ? Infinity : totalCount - (bought[id] ?? 0),
        award: { id, count: 1 },
      })),
    );
  });

  kit.cue('give whack-a-mole points', (player, points = 1000) => void (purseOf(player).points += points));
}

/** Whack-a-mole, and the tasks that pay its hammers. */
export const activity224 = event({ type: 224, name: '敲敲乐', side: 'right', centre: true }, kit => {
  servesOnly(kit, hammers(1));
  declareGame(kit, declareTasks(kit));
  kit.scenario('whackAMole', { about: 'Activity 224 with hammers in hand', activities: [224], props: [hammers(60)] });
});
