/*
 * Runs three plays that share swords, tokens and stamina from the player's wallet. Catches in the
 * room fill a purse that turns into swords, and both the boss chain and the tower spend them
 * through `swordsFor` and `strike`. Fallen bosses pay tokens, which are the price of the bag, and
 * the tower takes stamina to open a floor. Both fights add to the tally 'cave.damage', which ranks
 * the weekly board, while each has a daily board fed from its own daily state.
 */
import { CAVE_BOSSES, FireType, TOWER_PACKS, TowerGiftType } from '@game/common/data/caveBosses';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { levelForRoom, ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/roomPlays';
import { buildProto, CmdCode, type YaoKuFireRecord, type YaoKuNews } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { awardName } from '../../families/awards';
import { BEANS_PER_TICKET } from '../../families/beanPacks';
import { draw } from '../../families/draw';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { BADGE_POLL_MS, dailyGift, playRank, roomPlay } from '../../families/roomPlay';
import { feature, type Kit, Refusal } from '../../feature';
import { withhold } from '../../room/catches';
import { valueOfHaul } from '../../room/Haul';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * The third entry of `ROOM_KINDS` sets both the level that unlocks the cave's props and the score
 * that a sword costs, so the order of that list matters here.
 */
const [, , ROOM] = ROOM_KINDS;
const tokens = amountOf(props.CAVE_TOKEN.id);
const swords = amountOf(props.DEMON_SWORD.id);
const stamina = amountOf(props.FINE_FIRE.id);

/** A sword is earned by so much score from catches. It brings `SWORD_SHARE` of that, and the hits pay so much less. */
const SCORE_PER_SWORD = 120 * ROOM.multiples[0];
const SWORD_SHARE = 0.015;
/**
 * A blow does 80 to 120, or 160 to 240 when it is critical, which comes to 115 on average. The
 * first boss has 300 blood and so takes two to four swords.
 */
const SWORD = { damage: [80, 120], critChance: 0.15, critFactor: 2 } as const;
const BOSS_PROPS = [PropId.LOCK, props.DEMON_SWORD.id, PropId.FREEZE, props.FINE_FIRE.id, PropId.DIAMOND];

type Board = ReturnType<typeof playRank>;

const heldBy = ({ wallet }: Player) => wallet.count(props.DEMON_SWORD.id);

/** The cave of the thousand-cannon room: a chain of bosses and a tower, both for the swords that fish drop, and a lucky bag. */
export const caveTreasure = feature('caveTreasure', kit => {
  const { world, onPlayer, scenario } = kit;
  const isGiftDue = dailyGift(kit, CmdCode.YAO_KU_DUO_BAO_DAILY_GIFT, buildProto.YaoKuDailyGiftResp, [
    tokens(1),
    swords(5),
    stamina(10),
  ]);
  const week = playRank(kit, {
    title: '妖窟夺宝每周',
    per: 'week',
    // Chain and tower both add to this tally, with the full damage of their blows, including what
    // goes beyond the blood that was left.
    measure: player => world.tally.count(player, 'week', 'cave.damage'),
    rivals: { count: 60, best: 200_000, least: 600 },
    prizes: [
      [1, goldMissiles(2), score(500_000), tokens(30)],
      [3, goldMissiles(1), score(200_000)],
      [10, silverMissiles(1), score(80_000)],
      [50, score(20_000)],
    ],
  });
  // An obstacle is set for the cave's three props while the player is below the room's level.
  // Other props pass through with the answer untouched.
  kit.when('oneMore', (answer, player, propId) => {
    const isMeant = [props.FINE_FIRE, props.CAVE_TOKEN, props.DEMON_SWORD].some(({ id }) => id === propId);
    if (isMeant && player.level < levelForRoom(ROOM))
      answer.obstacle = `${levelForRoom(ROOM)}级解锁${ROOM.name}后才能使用`;
  });
  bosses(kit, isGiftDue);
  luckyBag(kit);
  tower(kit);
  answerRank(kit, CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK, week);

  onPlayer(
    CmdCode.YAO_KU_DUO_BAO_PAGE_RP,
    { request: buildProto.YaoKuPageRpInfoReq, reply: buildProto.YaoKuPageRpInfoResp },
    ({ player, request, reply }) =>
      reply({ wrank: week.placeOf(player), rp2: Number(week.hasClimbed(player, request.wrank)) }),
  );
  onPlayer(
    CmdCode.YAO_KU_DUO_BAO_MAIN_RP,
    { request: buildProto.YaoKuMainRpInfoReq, reply: buildProto.YaoKuMainRpInfoResp },
    ({ player, request, reply }) => {
      // The badge lights for a gift that is due, for swords in hand or for a climb on the weekly
      // board. A player who keeps a sword therefore sees it lit all the time.
      const hasNews = isGiftDue(player) || heldBy(player) > 0 || week.hasClimbed(player, request.wrank);
      reply({ mainRp: Number(hasNews), interval: BADGE_POLL_MS });
    },
  );

  scenario('caveTreasure', {
    ...VETERAN,
    about: 'In 千炮房, with swords for the cave, tokens for its bag and stamina for its tower',
    props: [tokens(12), swords(12), stamina(25)],
  });
});

/**
 * Serves the weekly board and the tower's daily one, which share a reply type. With no rows,
 * `rank1Awards` is undefined.
 */
function answerRank({ onPlayer }: Kit, command: number, board: Board): void {
  onPlayer(command, { reply: buildProto.YaoKuWeekPageResp }, ({ player, reply }) => {
    const { rows, own } = board.page(player);
    reply({
      rankList: rows.map(row => ({ ...row, damages: row.value })),
      myRank: { ...own, damages: own.value },
      rank1Awards: rows[0]?.awards,
    });
  });
}

/** How many swords an attack may spend. */
function swordsFor(player: Player, fireCount: number): number {
  // The result is at least 1, as an empty stock is refused. The callers' loops rely on this to
  // make progress.
  const held = heldBy(player);
  if (fireCount !== FireType.one && fireCount !== FireType.all) throw new Refusal('数量有误');
  if (held < 1) throw new Refusal('诛邪剑数量不足');
  return fireCount === FireType.all ? held : 1;
}

/** Strikes until the boss's blood or the swords are used up. */
function strike({ world: { dice } }: Kit, most: number, blood: number) {
  const blow = { spent: 0, damage: 0, isCrit: false };
  // Both limits are tested before a blow, so the last one may overshoot. Against 300 blood, blows
  // of 100, 90, 80 and 110 spend four swords and do 380 damage. Swords beyond those needed are not
  // spent, and callers must take `spent`, not `most`, from the wallet.
  for (; blow.spent < most && blow.damage < blood; blow.spent++) {
    const isCrit = dice.chance(SWORD.critChance);
    blow.damage += dice.integer(...SWORD.damage) * (isCrit ? SWORD.critFactor : 1);
    // One critical blow marks the whole series.
    blow.isCrit ||= isCrit;
  }
  return blow;
}

/**
 * Derives everything about a boss from its level, so only level and wounds need storing. Names
 * stay at the last one once the list is used up, while the prop prizes go round in a cycle of
 * five. Level 7 has 1500 blood and gives 7 to 14 swords, 7500 to 15,000 score and 3 to 6 tokens.
 * The lower bounds of 1 keep the token range valid at level 1, where the formulas alone would give
 * 0.
 */
function bossAt(currLevel: number, wounds: number) {
  const totalBlood = 100 + 200 * currLevel;
  return {
    currLevel,
    bossName: CAVE_BOSSES[Math.min(currLevel, CAVE_BOSSES.length) - 1],
    totalBlood,
    leftBlood: Math.max(0, totalBlood - wounds),
    awardItemId: BOSS_PROPS[(currLevel - 1) % BOSS_PROPS.length],
    awardMinCount: currLevel,
    awardMaxCount: 2 * currLevel,
    awardMinScore: 5 * totalBlood,
    awardMaxScore: 10 * totalBlood,
    tokenMinCount: Math.max(1, Math.floor(currLevel / 2)),
    tokenMaxCount: Math.max(1, currLevel - 1),
  };
}

/** The chain of bosses begins anew each day; the swords stay. */
function bosses(kit: Kit, isGiftDue: (player: Player) => number) {
  const { world, onPlayer, when, state } = kit;
  const plays = roomPlay(kit, '千');
  // The purse has no `per: 'day'`, unlike the chain, so score that falls short of a sword is not
  // tied to the day it was earned.
  const purseOf = state(() => ({ earned: 0 }), { key: 'swords' });
  const chainOf = state(() => ({ level: 1, wounds: 0, scores: 0 }), { key: 'chain', per: 'day' });
  const day = playRank(kit, {
    title: '妖窟夺宝每日',
    per: 'day',
    measure: player => chainOf(player).scores,
    rivals: { count: 60, best: 3000, least: 20 },
    prizes: [
      [1, score(100_000), tokens(10)],
      [3, score(50_000), tokens(5)],
      [10, score(20_000), tokens(2)],
      [30, score(5000)],
    ],
  });

  function spoilsOf(boss: ReturnType<typeof bossAt>): Award[] {
    const { dice } = world;
    return [
      score(dice.integer(boss.awardMinScore, boss.awardMaxScore)),
      { id: boss.awardItemId, count: dice.integer(boss.awardMinCount, boss.awardMaxCount) },
      tokens(dice.integer(boss.tokenMinCount, boss.tokenMaxCount)),
    ].filter(({ count }) => count > 0);
  }

  // Swords that have only wounded the last boss have brought nothing yet, so the wounds are worth their part.
  mailLeftovers(kit, 'day', player => {
    // Only the blood total and the prize ranges matter here, so the boss is built without wounds.
    // With 150 wounds on the first boss, the player is due half of one roll of its spoils.
    const boss = bossAt(chainOf(player).level, 0);
    return partOf(spoilsOf(boss), drain(chainOf(player), 'wounds') / boss.totalBlood);
  });

  /** Spends swords on one boss. Ten points of damage are a point of the day's score. */
  function fight(player: Player, most: number): YaoKuFireRecord & { spent: number } {
    // `chain` is the stored state itself, so the changes below are what the next fight starts
    // from. Its boss has blood left whenever a fight begins, because a fall moves the level on at
    // once.
    const chain = chainOf(player);
    const blow = strike(kit, most, bossAt(chain.level, chain.wounds).leftBlood);
    // The wounds are stored first and the boss is built from them, before the level moves on. The
    // record thus shows the boss that was struck, with `leftBlood` at 0 if it fell.
    const boss = bossAt(chain.level, (chain.wounds += blow.damage));
    const awards = boss.leftBlood > 0 ? [] : spoilsOf(boss);
    // Damage beyond the boss's blood is dropped, and the next boss starts unhurt.
    if (boss.leftBlood === 0) Object.assign(chain, { level: chain.level + 1, wounds: 0 });
    // Rounding happens once per boss: 104 damage gives 10 points and 106 gives 11.
    chain.scores += Math.round(blow.damage / 10);
    player.wallet.take(swords(blow.spent));
    world.tally.add(player, 'cave.damage', blow.damage);
    player.wallet.give(...awards);
    return { ...blow, boss, awards };
  }

  when('hitting', (seat, hit) => plays(seat) && withhold(hit, SWORD_SHARE));
  when('catching', (seat, haul) => {
    if (plays(seat)) purseOf(seat.player).earned += valueOfHaul(haul);
  });
  when('droppedNothing', (seat, fish) => {
    if (!plays(seat)) return;
    const { player } = seat;
    // Whole swords are paid out and the remainder stays in the purse. Earnings of two and a half
    // times the price give two swords and leave half a price for later. This runs when a catch has
    // dropped nothing, so the earnings can pile up over several catches.
    const getBombs = Math.floor(purseOf(player).earned / SCORE_PER_SWORD);
    if (getBombs === 0) return;
    purseOf(player).earned %= SCORE_PER_SWORD;
    player.wallet.give(swords(getBombs));
    seat.push(CmdCode.YAO_KU_DUO_BAO_DROP, buildProto.YaoKuGetBombResp, {
      fishId: fish.id,
      getBombs,
      totalBombs: heldBy(player),
    });
    player.pushBackpack();
  });

  onPlayer(CmdCode.YAO_KU_DUO_BAO_PAGE, { reply: buildProto.YaoKuPageResp }, ({ player, reply }) => {
    const { rows, own } = day.page(player);
    reply({
      ...bossAt(chainOf(player).level, chainOf(player).wounds),
      open: 1,
      leftBomb: heldBy(player),
      giftRp: isGiftDue(player),
      rankList: rows.map(row => ({ ...row, scores: row.value })),
      myRank: { ...own, scores: own.value },
    });
  });
  onPlayer(
    CmdCode.YAO_KU_DUO_BAO_FIRE,
    { request: buildProto.YaoKuUserFireReq, reply: buildProto.YaoKuUserFireResp },
    ({ player, request, reply }) => {
      const fireList = [];
      // Each round fights one boss, and swords left after its fall go on to the next. `fight`
      // spends at least one sword, so the loop ends. Swords won from a boss on the way are not
      // added to `left`: they stay in the wallet for another attack.
      for (let left = swordsFor(player, request.fireCount); left > 0;) {
        const record = fight(player, left);
        fireList.push(record);
        left -= record.spent;
      }
      reply({ fireList, leftBomb: heldBy(player) });
      player.pushBelongings();
    },
  );
}

/** The weights are percentages. */
const BAG_PRIZES = [
  { ...goldMissiles(1), weight: 0.5 },
  { ...silverMissiles(1), weight: 1.5 },
  { ...score(50_000), weight: 1 },
  { ...brassMissiles(1), weight: 5 },
  { ...score(8000), weight: 8 },
  { ...diamonds(5), weight: 12 },
  { ...swords(3), weight: 12 },
  { ...stamina(5), weight: 12 },
  { ...lamps(1), weight: 8 },
  { ...locks(2), weight: 10 },
  { ...freezes(2), weight: 10 },
  { ...score(1500), weight: 20 },
];
/**
 * Prizes with a weight below 6 count as news, which takes in the three missiles and the largest
 * score.
 */
const NEWS = { length: 12, rarerThan: 6, madeUpEveryMs: 30_000 };

function luckyBag(kit: Kit): void {
  const { world, onPlayer } = kit;
  const bag = draw(kit, { cost: tokens(1), pool: BAG_PRIZES });
  // The filter keeps the very objects of `BAG_PRIZES`. The lottery's `includes` compares by
  // identity, so it must look a prize up by index and not pass the award that was won.
  const rare = BAG_PRIZES.filter(({ weight }) => weight < NEWS.rarerThan);
  const propDesc = BAG_PRIZES.map(prize => `${awardName(prize)}：${colored('#d9342b', `${prize.weight}%`)}`).join(
    '<br/>',
  );
  const held = ({ wallet }: Player) => wallet.count(props.CAVE_TOKEN.id);
  // This list is shared by all players of the feature and lives in memory, outside any player's
  // state.
  let winners: YaoKuNews[] = [];

  /** The latest winners, the newest last. Made-up winners fill the places that real ones leave. */
  function news(): YaoKuNews[] {
    // The slot number moves on every 30 seconds. Names and prizes are both asked for with it, so
    // they change together.
    const slot = Math.floor(world.clock.now() / NEWS.madeUpEveryMs);
    const dice = world.company.dice('cave bag prizes', slot);
    const madeUp = world.company
      .some('cave bag', NEWS.length, slot)
      .map(({ nickname }) => ({ nickname, award: dice.pick(rare) }));
    // Real winners stand at the end and push out made-up ones from the front. With 12 made-up
    // entries and 2 real ones, the first 2 made-up ones go.
    return [...madeUp, ...winners].slice(-NEWS.length);
  }

  onPlayer(CmdCode.YAO_KU_DUO_BAO_RED_POINT, { reply: buildProto.YaoKuRedPoint }, ({ player, reply }) =>
    reply({ redPoint: Number(held(player) > 0) }),
  );
  onPlayer(CmdCode.YAO_KU_DUO_BAO_BROADCAST, { reply: buildProto.BroadCastNewsResp }, ({ reply }) =>
    reply({ news: news() }),
  );
  onPlayer(CmdCode.YAO_KU_DUO_BAO_RED_PACK, { reply: buildProto.YaoKuRedPackResp }, ({ player, reply }) =>
    reply({ tokens: held(player), oneCost: 1, tenCost: 10, showItems: BAG_PRIZES.map(asItem), news: news(), propDesc }),
  );
  onPlayer(
    CmdCode.YAO_KU_DUO_BAO_LOTTERY,
    { request: buildProto.YaoKuLotteryReq, reply: buildProto.YaoKuLotteryResp },
    ({ player, request: { type: times }, reply }) => {
      if (times !== 1 && times !== 10) throw new Refusal('数量有误');
      const won = bag.roll(player, times);
      const { nickname } = player.record;
      const told = won.filter(({ index }) => rare.includes(BAG_PRIZES[index])).map(award => ({ nickname, award }));
      // Keeps the 6 latest real winners, half the length of the news. The minus binds before the
      // division, so this is `slice(-6)`.
      winners = [...winners, ...told].slice(-NEWS.length / 2);
      reply({ awards: won.map(asItem), tokens: held(player) });
    },
  );
}

const asItem = ({ id, count }: Award) => ({ itemId: id, count });

/** The id of the first pack of each kind. */
const [SWORD_PACKS, STAMINA_PACKS] = [10_063_001, 10_063_101];
/**
 * The shop request looks up its type here, and a type without an entry is refused.
 */
const FIRST_PACKS: Partial<Record<number, number>> = {
  [TowerGiftType.swords]: SWORD_PACKS,
  [TowerGiftType.stamina]: STAMINA_PACKS,
};

/**
 * Every fifth floor gives brass missiles in place of diamonds and raises the stamina price by 5.
 * Floor 4 has 600 blood, costs 10 stamina and gives 5 diamonds, 2 tokens and 6000 score. Floor 5
 * has 700 blood, costs 15 and gives 1 missile, 2 tokens and 7000 score.
 */
function floorAt(level: number) {
  const blood = 200 + 100 * level;
  const awards = [level % 5 === 0 ? brassMissiles(level / 5) : diamonds(1 + level), tokens(Math.ceil(level / 3))];
  return { blood, awards, needPoint: 10 + 5 * Math.floor(level / 5), beans: 10 * blood };
}

/** The tower is climbed anew each day. */
function tower(kit: Kit): void {
  const { world, onPlayer, state, offer } = kit;
  // `wounds` belong to the present floor and go back to 0 when it falls. `damage` runs on through
  // the day, since the daily board ranks by it.
  const climbOf = state(() => ({ level: 1, isOpen: false, wounds: 0, damage: 0 }), { key: 'tower', per: 'day' });
  const day = playRank(kit, {
    title: '镇妖塔每日',
    per: 'day',
    measure: player => climbOf(player).damage,
    rivals: { count: 60, best: 15_000, least: 200 },
    prizes: [
      [1, score(100_000), swords(20)],
      [3, score(50_000), swords(10)],
      [10, score(20_000), swords(5)],
      [30, score(5000)],
    ],
  });

  function pageOf(player: Player) {
    const { level, isOpen } = climbOf(player);
    const points = player.wallet.count(props.FINE_FIRE.id);
    return { ...floorAt(level), currLevel: level, levelState: Number(isOpen), leftBomb: heldBy(player), points };
  }

  // A floor that was paid for and has not fallen is worth its part. If it was never struck at, its price comes back.
  mailLeftovers(kit, 'day', player => {
    const climb = climbOf(player);
    if (!climb.isOpen) return [];
    const { needPoint, beans, awards, blood } = floorAt(climb.level);
    // The floor is closed before anything is worked out, so a second call for the same climb
    // yields nothing.
    climb.isOpen = false;
    const part = drain(climb, 'wounds') / blood;
    // With 350 wounds on floor 5, the player gets half of its score and prizes. An unhurt floor
    // returns its 15 stamina instead.
    return part > 0 ? partOf([score(beans), ...awards], part) : [stamina(needPoint)];
  });

  // The pack's place in the list makes its id: index 2 gives 10063003 for swords and 10063103 for
  // stamina. Reordering the list changes what an id buys, and more than 100 packs would make the
  // two ranges overlap.
  TOWER_PACKS.forEach(({ price, ...holds }, index) => {
    const beans = score(price * BEANS_PER_TICKET);
    offer(
      { cid: String(SWORD_PACKS + index), name: '诛邪剑礼包', price, awards: [beans, swords(holds.swords)] },
      { cid: String(STAMINA_PACKS + index), name: '体力礼包', price, awards: [beans, stamina(holds.stamina)] },
    );
  });
  answerRank(kit, CmdCode.YAO_KU_DAO_BAO2_DAY_RANK, day);

  onPlayer(CmdCode.YAO_KU_DUO_BAO2_PAGE, { reply: buildProto.YaoKu2PageResp }, ({ player, reply }) =>
    reply(pageOf(player)),
  );
  onPlayer(CmdCode.YAO_KU_DUO_BAO2_OPEN, { reply: buildProto.YaoKu2OpenResp }, ({ player, reply }) => {
    const climb = climbOf(player);
    // Opening a floor that is already open costs nothing, so a repeated request is not charged
    // twice. The stamina is taken before the flag is set, so the floor stays shut if taking it
    // throws.
    if (!climb.isOpen) player.wallet.take(stamina(floorAt(climb.level).needPoint));
    climb.isOpen = true;
    reply({ currLevel: climb.level });
  });
  onPlayer(
    CmdCode.YAO_KU_DUO_BAO2_FIRE,
    { request: buildProto.YaoKu2UserFireReq, reply: buildProto.YaoKu2UserFireResp },
    ({ player, request, reply }) => {
      const climb = climbOf(player);
      if (!climb.isOpen) throw new Refusal('请先挑战本关');
      const floor = floorAt(climb.level);
      // An open floor has blood left, because its fall resets the wounds and closes it. So at
      // least one sword is spent here.
      const { spent, damage } = strike(kit, swordsFor(player, request.fireCount), floor.blood - climb.wounds);
      player.wallet.take(swords(spent));
      world.tally.add(player, 'cave.damage', damage);
      climb.damage += damage;
      climb.wounds += damage;
      // Wounds stay on the floor between attacks, and the stamina is not asked for again until the
      // floor has fallen.
      if (climb.wounds < floor.blood) return reply({ leftBomb: pageOf(player).leftBomb });

      const awards = [score(floor.beans), ...floor.awards];
      player.wallet.give(...awards);
      // The climb must move on before `pageOf` is called, so that `refresh` shows the next floor,
      // still closed. Damage beyond the fallen floor's blood is not carried over.
      Object.assign(climb, { level: climb.level + 1, isOpen: false, wounds: 0 });
      const refresh = pageOf(player);
      reply({ awards, refresh, leftBomb: refresh.leftBomb });
    },
  );
  onPlayer(
    CmdCode.YAO_KU_DUO_BAO2_LIBAO,
    { request: buildProto.YaoKu2LiBaoReq, reply: buildProto.CmLibaoPage },
    ({ request, reply }) => {
      const first = FIRST_PACKS[request.type];
      if (!first) throw new Refusal('商品不存在');
      // These ids must be built in the same way as those given to `offer`, or the client would ask
      // for packs that are not on sale.
      reply({ libaos: TOWER_PACKS.map((_, index) => ({ libaoId: first + index })) });
    },
  );
}
