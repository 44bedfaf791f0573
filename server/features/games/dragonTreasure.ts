import { RANK_PRIZES } from '@game/common/data/dragonTreasure';
import { MODULEGUIDE_LIST } from '@game/common/data/guides';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { Dice } from '../../core/Dice';
import { itemOf } from '../../families/awards';
import { type Chance, chances, probDescOf } from '../../families/chances';
import { dayProgress } from '../../families/contest';
import { finishGuide, grantPrice, isGuided, isGuideDue } from '../../families/guidance';
import { type Prizes, rank, sendPrizes } from '../../families/rank';
import { isRare, ringDraws } from '../../families/ringDraws';
import { feature, Refusal } from '../../feature';
import { isContest, isListed, keyOf } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

export const CARD_PRICE = 2000;
const MOST_CARDS_AT_ONCE = 999;
const MOST_DRAWS_AT_ONCE = 10;
/** A ring is renewed after so many draws. One request draws fewer, so a reply never tells of two renewals. */
const DRAWS_PER_RING = 20;
/** One ring in so many pays double. */
export const DOUBLE_RING = 10;
/** The palace hides the sea, so it opens only when the octopus has paid. */
const OCTOPUS_PAYS_MS = 3000;
/** The palace's view needs so long to open. From then on it covers the skills. */
const PALACE_OPENS_MS = 2500;
/** An octopus brings free draws worth this many of the shots that caught it. */
const OCTOPUS_SHOTS = 100;
/** More free draws than this become fewer draws of a higher level, as long as there is one. */
const MOST_FREE_DRAWS = 25;
/** How often a day a VIP level may buy cards. */
export const cardPurchasesAt = (vip: number): number => 5 * (vip + 1);
const POINTS = 'dragonTreasure.points';
/** What the best rival spends, in cards. With less, the first prize would be more than its draws lose. */
export const BEST_RIVAL = 32_000;
const PRIZES: Prizes = RANK_PRIZES.map(([lastPlace, beans]) => [lastPlace, score(beans)]);

/** Whether this is the player's first visit, at which the guide has him draw once. */
const isIntroduced = (player: Player) => !isGuided(player) && isGuideDue(player, MODULEGUIDE_LIST.OpenDuoBao);

const cards = amountOf(PropId.TREASURE_CARD);
const one = (id: number): Award => ({ id, count: 1 });

/** The weights are in percent. The less the missiles are worth beside the cards, the likelier is the first prize. */
function level(name: string, cardCount: number, topWeight: number, skills: number[], missiles: number[]) {
  const beans = (share: number) => score(share * cardCount * CARD_PRICE);
  const [first, second, third] = skills.map(id => ({ id, count: Math.ceil(Math.sqrt(cardCount)) }));
  const prizes = chances(
    [topWeight, beans(25)],
    [0.2, one(missiles[1])],
    [0.8, one(missiles[0])],
    [1.7, beans(5)],
    [3, beans(2.5)],
    [5, beans(1.5)],
    [9, beans(1)],
    [12, beans(0.75)],
    [18, beans(0.5)],
    [20.3 - topWeight, beans(0.25)],
    [3, cards(2 * cardCount)],
    [4, { id: PropId.DIAMOND, count: cardCount }],
    [5, { id: PropId.SPAR, count: 5 * cardCount }],
    [6, first],
    [6, second],
    [6, third],
  );
  return { name, cardCount, prizes };
}

const { LOCK, FREEZE, QUICK_BULLET, LAMP, ADVANCED_LAMP, DOUBLE_LASER, FOURFOLD_LASER } = PropId;
const { LUCKY_CHEST, BRASS_MISSILE, SILVER_MISSILE, GOLD_MISSILE, PLATINUM_MISSILE } = PropId;
export const LEVELS = [
  level('初级夺宝', 1, 0.3, [LOCK, FREEZE, QUICK_BULLET], [LUCKY_CHEST, BRASS_MISSILE]),
  level('中级夺宝', 10, 0.75, [LOCK, LAMP, DOUBLE_LASER], [BRASS_MISSILE, SILVER_MISSILE]),
  level('高级夺宝', 100, 0.8, [ADVANCED_LAMP, DOUBLE_LASER, FOURFOLD_LASER], [GOLD_MISSILE, PLATINUM_MISSILE]),
];
const PROB_DESC = probDescOf(LEVELS.map(({ name, prizes }) => [name, prizes]));

interface FreeDraws {
  level: number;
  freeCount: number;
}

function levelAt(number: number) {
  if (!LEVELS[number - 1]) throw new Refusal('没有这个夺宝场次');
  return LEVELS[number - 1];
}

/** Free draws belong to a kind of room. Those of a listed room or a contest are kept under its least multiple. */
function freeDrawKeyOf({ room: { kind } }: Seat): number {
  return isListed(kind) || isContest(kind) ? kind.multiples[0] : keyOf(kind);
}

const priceAt = (level: number) => levelAt(level).cardCount * CARD_PRICE;

const worthOf = ({ level, freeCount }: FreeDraws) => freeCount * priceAt(level);

function freeDrawsWorth(beans: number): FreeDraws {
  const counts = LEVELS.map((_, index) => Math.ceil(beans / priceAt(index + 1)));
  const index = counts.findIndex((count, i) => count <= MOST_FREE_DRAWS || i === LEVELS.length - 1);
  return { level: index + 1, freeCount: counts[index] };
}

/** The dragon treasure: three rings of prizes, drawn for cards in the hall, and for nothing after an octopus. */
export const dragonTreasure = feature('dragonTreasure', kit => {
  const { onPlayer, when, state, world } = kit;
  const draws = ringDraws(kit);
  const huntOf = state(() => ({
    drawn: LEVELS.map(() => 0),
    free: {} as Record<string, FreeDraws>,
  }));
  /** The seats for which the palace has still to open. */
  const palaceIsDue = new WeakSet<Seat>();
  const todayOf = state(() => ({ draws: 0, purchases: 0 }), { key: 'today', per: 'day' });
  const standings = rank(kit, {
    measure: (player, day) => world.tally[day === world.today() ? 'count' : 'countBefore'](player, 'day', POINTS),
    rivals: { count: 24, best: BEST_RIVAL, least: 200 },
    progress: () => dayProgress(world),
    size: 20,
  });

  const leftExchanges = (player: Player) => cardPurchasesAt(player.record.vip) - todayOf(player).purchases;

  function ringOf(player: Player, number: number): { multiple: number; ring: Chance[] } {
    const { prizes } = levelAt(number);
    const round = Math.floor(huntOf(player).drawn[number - 1] / DRAWS_PER_RING) + 1;
    const multiple = round % DOUBLE_RING === 0 ? 2 : 1;
    const ring = Dice.seeded(`${player.id}.${number}.${round}`).shuffled(prizes);
    return { multiple, ring: ring.map(prize => ({ ...prize, count: prize.count * multiple })) };
  }

  function freeDrawsOf(player: Player) {
    const seat = world.rooms.seatOf(player);
    return seat && huntOf(player).free[freeDrawKeyOf(seat)];
  }

  const countsOf = (player: Player, number: number) => ({
    leftExchanges: leftExchanges(player),
    todayDoneCount: todayOf(player).draws,
    leftCountRefresh: DRAWS_PER_RING - (huntOf(player).drawn[number - 1] % DRAWS_PER_RING),
  });

  function buyCards(player: Player, count: number): void {
    if (leftExchanges(player) <= 0) throw new Refusal('您今日购买次数已耗尽，请提升VIP后再来！');
    player.wallet.take(score(count * CARD_PRICE));
    player.wallet.give(cards(count));
    todayOf(player).purchases++;
  }

  function spendFreeDraws(player: Player, number: number, count: number): void {
    const free = freeDrawsOf(player);
    if (free?.level !== number || free.freeCount < count) throw new Refusal('免费次数不足');
    free.freeCount -= count;
  }

  /** Pays with cards. Returns 0, or the beans that he has yet to agree to, which are negative if he lacks them. */
  function spendCards(player: Player, cost: number, mayBuy: boolean): number {
    const missing = cost - player.wallet.count(PropId.TREASURE_CARD);
    if (missing > 0) {
      const beans = missing * CARD_PRICE;
      if (player.wallet.score < beans) return -beans;
      if (!mayBuy) return beans;
      buyCards(player, missing);
    }
    player.wallet.take(cards(cost));
    world.tally.add(player, POINTS, cost);
    return 0;
  }

  /** Gives free draws for an octopus. While some are left, more come at their level, since they may be under way. */
  function grantFreeDraws(seat: Seat, multiple: number): void {
    const beans = multiple * OCTOPUS_SHOTS;
    const left = freeDrawsOf(seat.player);
    if (left?.freeCount) left.freeCount += Math.round(beans / priceAt(left.level));
    else huntOf(seat.player).free[freeDrawKeyOf(seat)] = freeDrawsWorth(beans);
    palaceIsDue.add(seat);
    world.timers.after(OCTOPUS_PAYS_MS, () => seat.holds.afterFight(openPalace));
  }

  /**
   * Moves free draws to the hall's first room, which asks for nothing, if the player can't enter the room of the hall
   * where they wait. All other rooms have hours, guests or terms of their own, and let him in another time.
   */
  function bringWithinReach(player: Player): void {
    const { free } = huntOf(player);
    const shut = ROOM_KINDS.filter(kind => world.rooms.obstacleTo(player, kind))
      .map(({ multiples }) => `${multiples[0]}`)
      .filter(key => free[key]?.freeCount > 0);
    if (shut.length === 0) return;
    const [home] = ROOM_KINDS[0].multiples;
    const beans = [`${home}`, ...shut].reduce((sum, key) => sum + (free[key] ? worthOf(free[key]) : 0), 0);
    for (const key of shut) delete free[key];
    free[home] = freeDrawsWorth(beans);
  }

  function openPalace(seat: Seat): void {
    const free = freeDrawsOf(seat.player);
    if (!palaceIsDue.delete(seat) || !free?.freeCount || isContest(seat.room.kind)) return;
    seat.holds.take('palace');
    // Nothing tells how long the player stays there.
    world.rooms.skills.giveBack(seat);
    world.timers.after(PALACE_OPENS_MS, () => seat.holds.release('palace'));
    seat.push(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp, free);
    seat.opposite?.push(CmdCode.DUO_BAO_OPPOSITE_PLAY, buildProto.DuoBaoPushOctopusDeadResp, free);
  }

  const page = { request: buildProto.DuobaoPageInfoReq, reply: buildProto.DuoBaoPageInfoResp };
  onPlayer(CmdCode.DUO_BAO_PAGE_INFO, page, ({ player, request: { level: number }, reply }) => {
    const { cardCount } = levelAt(number);
    const { ring, multiple } = ringOf(player, number);
    if (isIntroduced(player)) grantPrice(player, cards(1));
    reply({
      ...countsOf(player, number),
      level: number,
      itemList: ring.map(prize => ({ ...itemOf(prize), rare: Number(isRare(prize)) })),
      multiple,
      onceNeedCards: cardCount,
      tenthNeedCards: 10 * cardCount,
      leftDuobaoCards: player.wallet.count(PropId.TREASURE_CARD),
      exchangeCost: CARD_PRICE,
      freeCount: freeDrawsOf(player)?.freeCount,
      tips: multiple > 1 ? '本轮奖励全部翻倍！' : `每${DOUBLE_RING}轮奖池中有一轮奖励翻倍`,
      probDesc: PROB_DESC,
      pmdList: draws.rareWins(ring).toReversed(),
    });
  });

  const draw = { request: buildProto.DuoBaoDrawReq, reply: buildProto.DuoBaoDrawResp };
  onPlayer(CmdCode.DUO_BAO_DRAW, draw, ({ player, request, reply }) => {
    const { level: number, drawCount, confirmExchange } = request;
    const { cardCount } = levelAt(number);
    const count = Math.abs(drawCount);
    if (count < 1 || count > MOST_DRAWS_AT_ONCE) throw new Refusal('数量有误');
    if (drawCount < 0) spendFreeDraws(player, number, count);
    const needExchangeScore = drawCount < 0 ? 0 : spendCards(player, count * cardCount, confirmExchange === 1);
    if (needExchangeScore !== 0) return reply({ ...countsOf(player, number), drawCount, needExchangeScore });
    if (isIntroduced(player)) finishGuide(player, MODULEGUIDE_LIST.OpenDuoBao);

    const { leftCountRefresh } = countsOf(player, number);
    const itemList = Array.from({ length: count }, () => {
      const result = draws.draw(player, ringOf(player, number).ring);
      huntOf(player).drawn[number - 1]++;
      return result;
    });
    todayOf(player).draws += count;
    reply({
      ...countsOf(player, number),
      drawCount,
      itemList,
      userScore: player.wallet.score,
      leftDuoBaoCard: player.wallet.count(PropId.TREASURE_CARD),
      leftFreeCount: freeDrawsOf(player)?.freeCount,
      mapRefreshIndex: leftCountRefresh <= count ? leftCountRefresh : 0,
    });
  });

  const exchange = { request: buildProto.DuoBaoExchangeReq, reply: buildProto.DuoBaoExchangeResp };
  onPlayer(CmdCode.DUO_BAO_EXCHANGE, exchange, ({ player, request: { exchangeCount }, reply }) => {
    if (exchangeCount < 1 || exchangeCount > MOST_CARDS_AT_ONCE) throw new Refusal('数量有误');
    buyCards(player, exchangeCount);
    const duoBaoCards = player.wallet.count(PropId.TREASURE_CARD);
    reply({ duoBaoCards, leftExchanges: leftExchanges(player), userScore: player.wallet.score });
  });

  // A player in a room gives up that room's draws, and a player in the hall all of them.
  onPlayer(CmdCode.DUO_BAO_QUIT, {}, ({ player }) => {
    const seat = world.rooms.seatOf(player);
    if (seat) delete huntOf(player).free[freeDrawKeyOf(seat)];
    else huntOf(player).free = {};
  });

  onPlayer(CmdCode.DUO_BAO_FREE_COUNT_INFO, { reply: buildProto.DuoBaoGetFreeCountInfoResp }, ({ player, reply }) => {
    // For a player at a seat, this answer opens the palace.
    const seat = world.rooms.seatOf(player);
    if (seat) palaceIsDue.delete(seat);
    else bringWithinReach(player);
    const rooms = Object.entries(huntOf(player).free).map(([roomType, free]) => ({ ...free, roomType }));
    reply({ roomFreeCountInfos: rooms.filter(({ freeCount }) => freeCount > 0) });
  });

  onPlayer(CmdCode.DUO_BAO_DRAW_RECORD, { reply: buildProto.DuoBaoRecordResp }, ({ player, reply }) =>
    reply({ myRecords: draws.recordsOf(player), totalRecords: draws.rareWins(LEVELS[1].prizes) }),
  );

  onPlayer(CmdCode.DUO_BAO_RANK, { reply: buildProto.DuoBaoRankResp }, ({ player, reply }) => {
    const [today, yesterday] = [0, 1].map(daysAgo => {
      const { top, own } = standings(player, world.today() - daysAgo);
      const mine = { rank: own?.rank ?? -1, nickname: player.record.nickname, score: own?.value };
      return { mine, list: top.map(row => ({ ...row, score: row.value })) };
    });
    reply({
      myTodayRank: today.mine,
      todayRankList: today.list,
      myYestRank: yesterday.mine,
      yestRankList: yesterday.list,
    });
  });

  // A player without a card finds no other way there from the hall.
  kit.activity({ type: 106, name: '龙宫夺宝', centre: true, runs: 'always' });

  onPlayer(CmdCode.LOGIN_SERVER_DOVA_RANK, { reply: buildProto.DOVARankResp }, ({ player, reply }) => {
    const { top, own } = standings(player);
    const items = top.map(row => ({ rank: row.rank, name: row.nickname, score: row.value }));
    reply({ items, rank: own?.rank ?? -1, score: own?.value });
  });

  when('dayEnds', () => sendPrizes(world, '龙宫夺宝', standings().top, PRIZES));

  when('pricing', (_seat, cost, kind, multiple) => {
    if (kind !== FISHNAMETYPE.OCTOPUS) return;
    const { level: number, freeCount } = freeDrawsWorth(multiple * OCTOPUS_SHOTS);
    cost.worth += (freeCount * priceAt(number)) / multiple;
  });

  when('caught', (seat, { fish, bullet, isCredited }) => {
    if (isCredited && fish.some(caught => caught.fish.species.kind === FISHNAMETYPE.OCTOPUS))
      grantFreeDraws(seat, bullet.multiple);
  });

  kit.scenario('dragonTreasure', {
    ...VETERAN,
    about: 'Treasure cards in the backpack, and 23 free draws waiting in 百炮房',
    props: [cards(25)],
    arrange: player => (huntOf(player).free[100] = { level: 1, freeCount: 23 }),
  });
  kit.cue('open the dragon palace', player => {
    const seat = seatForCue(world, player);
    grantFreeDraws(seat, seat.multiple);
  });
});
