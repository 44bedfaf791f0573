/*
 * Deals three cards to a player who catches one of two kinds of seal in one room, pays the hand at
 * once and turns the win into points. It all begins in the catch handler, which draws and pays the
 * hand, puts it in the list of latest hands, updates the player's figures for the day and the
 * week, and tells the room. The two ranking boards measure players by those figures, and the
 * request handlers report them. The list of latest hands is shared by all players and held in
 * memory, while the day's best hand is kept for each player.
 */
import { ServerCardsType as PokerType } from '@game/common/data/flopPoker';
import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode, type FlopWinPageRpInfoReq, type FlopWinPoker } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import type { Dice } from '../../core/Dice';
import { brassMissiles, diamonds, locks, silverMissiles } from '../../families/goods';
import { payPlayWin } from '../../families/playWin';
import { BADGE_POLL_MS, dailyGift, playRank, roomPlay } from '../../families/roomPlay';
import { feature, Refusal } from '../../feature';
import { land } from '../../room/catches';
import type { Haul } from '../../room/Haul';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const [, ROOM] = ROOM_KINDS;
const [BLUE_SEAL, GOLDEN_SEAL] = [100, 101];
/** By kind: how many shots a hand pays for each point of its multiple. */
const STAKES: Partial<Record<number, number>> = { [BLUE_SEAL]: 5, [GOLDEN_SEAL]: 10 };
/**
 * Card values run from 10 to 14, so a value less TEN is also its index in the lists of five
 * multiples.
 */
const [TEN, ACE] = [10, 14];
/** The multiples of the pairs and of the threes of a kind, from ten to ace. */
const MULTIPLES: Partial<Record<PokerType, number[]>> = {
  [PokerType.DuiZi]: [2, 3, 4, 5, 6],
  [PokerType.BaoZi]: [10, 15, 20, 30, 50],
};
/** Of all hands, 48% are unmatched, 48% pairs and 4% three of a kind. */
const AVERAGE_MULTIPLE = 0.48 * 1 + 0.48 * 4 + 0.04 * 25;
/** What the hand adds to the worth of a seal. */
const handWorthOf = (kind: number) => (STAKES[kind] ?? 0) * AVERAGE_MULTIPLE;
/** A hand brings a point for so much score. */
const SCORE_PER_POINT = 50;
/** The panel hears of a new best only when the points have flown to it. */
const SHOW_MS = 5500;
const FEED = { length: 10, madeUpEveryMs: 6000 };
const HITS_IN_SCENARIO = 3;

interface Hand {
  pokers: FlopWinPoker[];
  pokerType: number;
  /**
   * The multiple of the hand, not a number of cards: 1 for an unmatched hand, 50 for three aces.
   */
  count: number;
}

interface FeedEntry extends Hand {
  /**
   * Clock time in milliseconds, by which real and made-up hands are merged into one order.
   */
  at: number;
  nickname: string;
  fishType: number;
}

/** A hand of these values, sorted so that the cards of a pair lie next to each other. */
function handOf(values: number[]): Hand {
  // The color is the card's place in the sorted hand, so cards of equal value still differ.
  const pokers = values.toSorted((a, b) => b - a).map((num, color) => ({ num, color }));
  // The number of different values decides the type: one is three of a kind, two is a pair, three
  // is unmatched.
  const pokerType = [PokerType.BaoZi, PokerType.DuiZi, PokerType.SanPai][new Set(values).size - 1];
  // After sorting, the middle card always belongs to the pair. The values 14, 10, 14 become 14,
  // 14, 10, so the middle 14 gives index 4 and the multiple 6. Unmatched hands have no list and
  // fall back to 1.
  return { pokers, pokerType, count: MULTIPLES[pokerType]?.[pokers[1].num - TEN] ?? 1 };
}

/**
 * Each card is drawn on its own, so of 125 possible deals 60 are unmatched, 60 hold a pair and 5
 * are three alike. A change here also changes the shares in AVERAGE_MULTIPLE.
 */
const dealt = (dice: Dice) => handOf(range(1, 3).map(() => dice.integer(TEN, ACE)));

/** An example of each kind of hand, the best first, with the least that it pays. */
const TABLE = [
  [TEN, TEN + 2, ACE],
  ...range(TEN, ACE).map(value => [value, value, value === TEN ? ACE : TEN]),
  ...range(TEN, ACE).map(value => [value, value, value]),
]
  .toReversed()
  .map(handOf)
  .map(hand => {
    // The blue seal has the lower stake, so it gives the least pay: three aces bring 50 * 5 = 250
    // shots.
    const shots = hand.count * (STAKES[BLUE_SEAL] ?? 0);
    const points = (shots * ROOM.multiples[0]) / SCORE_PER_POINT;
    return { ...hand, pointsRewardDesc: `${points}分起`, scoreRewardDesc: `${shots}倍起` };
  });

/** In the hundred-cannon room, a player who catches a seal is dealt three cards. */
export const flopPoker = feature('flopPoker', kit => {
  const { world, onPlayer, when, state, scenario, cue } = kit;
  const plays = roomPlay(kit, '百');
  const bestOf = state(
    () => ({ points: 0, hand: { pokers: [], pokerType: PokerType.NoCardsType, count: 0 } as Hand }),
    { per: 'day' },
  );
  const luckOf = state(() => ({ isEasy: false }), { key: 'luck' });
  let realHands: FeedEntry[] = [];

  const isGiftDue = dailyGift(kit, CmdCode.FLOP_WIN_POINTS_DAILY_GIFT, buildProto.FlopWinDailyGiftResp, [
    score(3000),
    locks(2),
  ]);
  const day = playRank(kit, {
    title: '翻牌赢积分每日',
    per: 'day',
    // The day's board ranks the best single hand, while the week's adds up all hands. Hands of 120
    // and 60 points count as 120 here and as 180 there.
    measure: player => bestOf(player).points,
    rivals: { count: 60, best: 6000, least: 40 },
    prizes: [
      [1, silverMissiles(1), score(50_000)],
      [3, brassMissiles(2), score(20_000)],
      [10, brassMissiles(1), score(10_000)],
      [50, score(3000)],
    ],
  });
  const week = playRank(kit, {
    title: '翻牌赢积分每周',
    per: 'week',
    measure: player => world.tally.count(player, 'week', 'flopPoker.points'),
    rivals: { count: 60, best: 90_000, least: 300 },
    prizes: [
      [1, score(200_000), diamonds(100)],
      [3, score(100_000), diamonds(50)],
      [10, score(40_000), diamonds(20)],
      [50, score(10_000)],
    ],
  });

  const hasClimbed = (player: Player, { drank, wrank }: FlopWinPageRpInfoReq) =>
    Number(day.hasClimbed(player, drank) || week.hasClimbed(player, wrank));
  const infoOf = (player: Player) => ({ todayMaxPoints: bestOf(player).points });

  /** The latest hands, the newest first. Hands of made-up players lie between the real ones. */
  function feed(): FeedEntry[] {
    // Slots are stretches of six seconds, and the current one has already begun, so no made-up
    // hand lies in the future.
    const latest = Math.floor(world.clock.now() / FEED.madeUpEveryMs);
    // The range includes both ends, so eleven slots are made up and the list is full even before a
    // real hand is dealt. Nothing is stored for them: each call builds them again from their slot
    // numbers.
    const madeUp = range(latest - FEED.length, latest).map(slot => {
      const dice = world.company.dice(`${slot} flopPoker`, slot);
      const who = { nickname: dice.pick(world.company.all).nickname, fishType: dice.pick([BLUE_SEAL, GOLDEN_SEAL]) };
      return { ...dealt(dice), ...who, at: slot * FEED.madeUpEveryMs };
    });
    return [...realHands, ...madeUp].sort((a, b) => b.at - a.at).slice(0, FEED.length);
  }

  function record(seat: Seat, hand: Hand, points: number): void {
    const { player } = seat;
    // The week's sum takes every hand, so this must come before the return for hands that are no
    // new best.
    world.tally.add(player, 'flopPoker.points', points);
    // An equal result keeps the earlier hand.
    if (points <= bestOf(player).points) return;
    Object.assign(bestOf(player), { points, hand });
    // The figures are read when the timer fires, so if a better hand follows within the delay, the
    // panel is told of that one.
    world.timers.after(SHOW_MS, () =>
      seat.push(CmdCode.FLOP_WIN_POINTS_INFO, buildProto.FlopWinPointsInfoResp, infoOf(player)),
    );
  }

  /** Deals a hand for each seal. The catch's result is sent later, so its score includes the hand's win. */
  function deal(seat: Seat, haul: Haul): void {
    // Outside this play the loop gets an empty list. A haul with several seals brings a separate
    // hand for each.
    for (const { fish } of plays(seat) ? haul.fish : []) {
      const stake = STAKES[fish.species.kind];
      if (!stake) continue;
      const hand = dealt(world.dice);
      // The stake counts shots, so the bullet's multiple turns it into score. A pair of aces for a
      // golden seal at multiple 100 pays 6 * 10 * 100 = 6000, which makes 120 points.
      const winScore = hand.count * stake * haul.bullet.multiple;
      const winPoints = Math.round(winScore / SCORE_PER_POINT);
      const entry = { at: world.clock.now(), nickname: seat.player.record.nickname, fishType: fish.species.kind };
      // Robots' hands enter the list too. It never grows past the length of the feed, as older
      // hands could not be shown anyway.
      realHands = [{ ...hand, ...entry }, ...realHands].slice(0, FEED.length);
      payPlayWin(seat, winScore, fish.species.kind);
      // Robots are paid and shown to the room, but keep no best hand and no weekly points.
      if (!seat.isRobot) record(seat, hand, winPoints);
      seat.room.broadcast(CmdCode.FLOP_WIN_POINTS_CATCHED_FISH, buildProto.FlopWinPointsUserCatchedFishResp, {
        ...hand,
        chairId: seat.chair,
        catchedFishId: fish.id,
        winScore,
        winPoints,
      });
    }
  }

  world.rooms.guests.settle(ROOM.serverId, {
    weight: 3,
    least: 1,
    most: 2,
    kinds: [BLUE_SEAL, BLUE_SEAL, GOLDEN_SEAL],
  });
  when('catching', deal, { robots: true });
  // Adds the hand's average to the seal's worth, since the hand is paid on top of the catch: 5 *
  // 3.4 = 17 for a blue seal and 34 for a golden one.
  when('pricing', (seat, cost, kind) => {
    if (plays(seat)) cost.worth += handWorthOf(kind);
  });
  when('hitting', (seat, hit) => {
    const { kind, worth } = hit.fish.species;
    // The luck grows with the whole worth, the hand's share included, so that the higher price set
    // above does not make the scenario slower.
    if (kind in STAKES && plays(seat) && luckOf(seat.player).isEasy)
      hit.luck *= (worth + handWorthOf(kind)) / HITS_IN_SCENARIO;
  });

  onPlayer(CmdCode.FLOP_WIN_POINTS_INFO, { reply: buildProto.FlopWinPointsInfoResp }, ({ player, reply }) =>
    reply(infoOf(player)),
  );
  onPlayer(
    CmdCode.FLOP_WIN_POINTS_PAGE_RP,
    { request: buildProto.FlopWinPageRpInfoReq, reply: buildProto.FlopWinPageRpInfoResp },
    ({ player, request, reply }) =>
      reply({ drank: day.placeOf(player), wrank: week.placeOf(player), rankRp: hasClimbed(player, request) }),
  );
  onPlayer(
    CmdCode.FLOP_WIN_POINTS_MAIN_RP,
    { request: buildProto.FlopWinMainRpInfoReq, reply: buildProto.FlopWinMainRpInfoResp },
    ({ player, request, reply }) =>
      reply({ mainRp: isGiftDue(player) || hasClimbed(player, request), interval: BADGE_POLL_MS }),
  );
  onPlayer(CmdCode.FLOP_WIN_POINTS_DETAIL, { reply: buildProto.FlopWinPointsDetailResp }, ({ player, reply }) => {
    const { rows, own } = day.page(player);
    // The best hand's fields are spread into the reply. A player without a place gets the number
    // of rows as a negative rank, so with 50 rows he sees -50.
    reply({
      ...bestOf(player).hand,
      myRank: own.rank > 0 ? own.rank : -rows.length,
      myMaxPoints: own.value,
      giftRp: isGiftDue(player),
      todayPokerTypes: feed(),
      pokerTypeDesc: TABLE,
    });
  });
  onPlayer(
    CmdCode.FLOP_WIN_POINTS_TODAY_POKER_TYPE,
    { reply: buildProto.FlopWinPointsTodayPokerTypeResp },
    ({ reply }) => reply({ todayPokerTypes: feed() }),
  );
  for (const [command, board] of [
    [CmdCode.FLOP_WIN_POINTS_RANKS, day],
    [CmdCode.FLOP_WIN_POINTS_WEEKLY_RANK, week],
  ] as const) {
    // One handler serves both commands, and each registration keeps its own board. The rows carry
    // a general value, which is repeated as points for this reply.
    onPlayer(command, { reply: buildProto.FlopWinPointsRankingListResp }, ({ player, reply }) => {
      const { rows, own } = board.page(player);
      const rankingList = rows.map(row => ({ ...row, points: row.value }));
      reply({ nickname: own.nickname, points: own.value, myRank: own.rank, myReward: own.awards, rankingList });
    });
  }

  scenario('flopPoker', {
    ...VETERAN,
    about: 'In 百炮房, the blue and the golden seal fall after a few hits',
    arrange: player => (luckOf(player).isEasy = true),
  });
  cue('catch a seal', player => {
    const seat = seatForCue(world, player);
    const seal = seat.room.sea.fish.find(({ species }) => species.kind in STAKES);
    if (!seal) throw new Refusal('No seal swims here');
    land(seat, { id: 0, multiple: seat.multiple, power: 1 }, [seal]);
  });
});
