/*
 * Runs a joker festival around two prize draws and a card table. Magic cards and tokens pay for
 * the draws, while four kinds of costume pieces, found directly or exchanged for fragments, make a
 * joker that turns up one of three results. Points from magic draws and jokers go into one tally,
 * which the ranking and the draw page read. Completed sets still in the wallet at the end are
 * played automatically and their awards mailed.
 */
import { DrawType, Option, PIECES_A_JOKER } from '@game/common/data/activity416';
import { amountOf, type Award, score } from '@game/common/data/props';
import { HALL_ROOMS, ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/activity416';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { merged } from '../../families/awards';
import { type Chance, chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const { MAGIC_CARD, TOKEN, FRAGMENT, HAT, NOSE, BOW, SHOES } = props;
const [cards, tokens, fragments] = [MAGIC_CARD, TOKEN, FRAGMENT].map(({ id }) => amountOf(id));

/**
 * The order carries meaning: the amount functions on the next line are named by position, and the
 * table page lists the pieces in the same order.
 */
const PIECES = [HAT, NOSE, BOW, SHOES];
const [hats, noses, bows, shoes] = PIECES.map(({ id }) => amountOf(id));
/**
 * The price in fragments of one piece, whichever of the four the player picks.
 */
const FRAGMENTS_A_PIECE = 5;

/** How many points the worst joker takes away. */
const PENALTY = 100;
/** Three cards lie on the table, one of each type. */
const JOKERS = [
  { rankScore: 300, awards: [score(30_000), silverMissiles(1)] },
  { rankScore: 100, awards: [score(20_000), diamonds(15)] },
  { rankScore: -PENALTY, awards: [score(10_000), lamps(1)] },
];

/**
 * These weights add up to 130, not 100, so the silver missile has a chance of 1 in 130, or 0.77%.
 * The tokens among the prizes pay for the other draw, and the pieces and fragments lead to the
 * joker table.
 */
const MAGIC = chances(
  [1, silverMissiles(1)],
  [4, brassMissiles(1)],
  [8, tokens(1)],
  [12, hats(1)],
  [12, noses(1)],
  [12, bows(1)],
  [12, shoes(1)],
  [16, fragments(2)],
  [8, score(5000)],
  [15, score(1000)],
  [10, diamonds(3)],
  [10, locks(1)],
  [10, freezes(1)],
);
/**
 * These weights do add up to 100. No pieces come out directly, only fragments for them.
 */
const EVIL = chances(
  [1, goldMissiles(1)],
  [4, silverMissiles(1)],
  [12, brassMissiles(1)],
  [15, score(20_000)],
  [28, score(5000)],
  [20, diamonds(10)],
  [20, fragments(3)],
);
/**
 * Earned per draw, so ten at once bring 100. The rule text repeats the 10 by hand.
 */
const POINTS_A_MAGIC_DRAW = 10;

const RULE = [
  `1. 签到、完成任务及捕鱼可获得魔术牌和小丑行头，欢乐小丑在${ROOMS_IN_WORDS}现身。任务每日0点重置。`,
  '2. 魔术抽奖：每次消耗1张魔术牌，必得奖励，并获得10积分。',
  '3. 恶作剧机：每次消耗1枚小丑币，有机会获得黄金弹头。',
  `4. 四件小丑行头各集齐${PIECES_A_JOKER}个即可合成小丑，从三张牌中选出一张，获得对应的积分和奖励，其中一张会扣除${PENALTY}积分。`,
  '5. 排行按积分计算，排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The joker festival. */
export const activity416 = event(
  {
    type: 416,
    name: '小丑嘉年华',
    runs: 'headline',
    side: 'left',
    scenario: {
      props: [cards(25), tokens(12), fragments(12), hats(7), noses(7), bows(7), shoes(7)],
    },
  },
  kit => {
    // The calendar takes a list of awards for each day, so every single award is wrapped in one.
    const calendar = signIn(kit, {
      days: [cards(3), hats(1), noses(1), tokens(1), bows(1), shoes(1), cards(10)].map(award => [award]),
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [cards(2), fragments(1)] },
        { name: '开炮300次', measure: 'shots', need: 300, awards: [cards(2), fragments(2)] },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [cards(3), hats(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [tokens(1), bows(1)] },
        {
          name: '捕获1只欢乐小丑',
          measure: 'catches',
          rooms: HALL_ROOMS,
          kinds: [FISHNAMETYPE.JOKER],
          need: 1,
          awards: [tokens(1), fragments(5)],
        },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [tokens(2), cards(3)] },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 41601, name: '惊喜礼包', price: 60, limit: 3, awards: [score(60_000), cards(6), fragments(3)] },
        { id: 41602, name: '魔术礼包', price: 300, limit: 2, awards: [score(300_000), cards(25), tokens(5)] },
        {
          id: 41603,
          name: '嘉年华礼包',
          price: 680,
          awards: [score(680_000), cards(50), tokens(14), brassMissiles(2)],
        },
      ],
    });

    const POINTS: Measure = 'activity416.points';
    // The one reading of the score, shared by the ranking, the draw page and the limit on
    // deductions below.
    const pointsOf = (player: Player) => kit.world.tally.count(player, kit.occasion, POINTS);
    /** A sad joker takes no more points than the player has. */
    const addPoints = (player: Player, points: number) =>
      kit.world.tally.add(player, POINTS, Math.max(points, -pointsOf(player)));
    const ranking = contest(kit, { points: pointsOf, rivals: { count: 40, best: 4600, least: 90 } });

    const magic = drawing(kit, MAGIC_CARD.id, MAGIC);
    const evil = drawing(kit, TOKEN.id, EVIL);
    const table = jokerTable(kit);
    // Uses up one set and books the points, but only returns the awards; the caller has to give or
    // mail them. leastPoints is the lowest change allowed: with the default, the worst joker asks
    // for -100, and a player with 60 points ends at 0.
    function playJoker(player: Player, card: number, leastPoints = -PENALTY) {
      // The type counts from 1, as the client receives it, hence the minus one for the list.
      const choose = table.pick(player, card);
      const { rankScore, awards } = JOKERS[choose - 1];
      addPoints(player, Math.max(rankScore, leastPoints));
      return { awards, choose };
    }
    mailLeftovers(
      kit,
      undefined,
      player => {
        const won: Award[] = [];
        // A joker that the player didn't play himself costs him no points.
        while (table.isDue(player)) won.push(...playJoker(player, 1, 0).awards);
        return won;
      },
      PIECES.map(({ id }) => id),
    );

    // Goes by position, with null in the places that have no check.
    const flagsOf = kit.dots([calendar.isDue, chores.isDue, table.isDue, magic.isDue, evil.isDue, null, null]);

    kit.world.rooms.guests.add({
      kinds: [FISHNAMETYPE.JOKER],
      // Asked for the room as a whole, so there is no player to pass.
      visit: () => kit.occasion.isOpen(),
    });
    kit.drop(
      { chance: byWorth(0.0006), awards: [{ ...cards(1), weight: 4 }, fragments(1)] },
      { kinds: [FISHNAMETYPE.JOKER], chance: 1, awards: [hats(1), noses(1), bows(1), shoes(1)] },
    );

    kit.page(CmdCode.YRJ_MAIN_PAGE, buildProto.YuRenJieMainPageRes, player => ({
      remainSeconds: kit.occasion.secondsLeft(player),
      rpList: flagsOf(player).map(Boolean),
      rule: RULE,
    }));
    kit.page(CmdCode.YRJ_SIGN_PAGE, buildProto.YuRenJieSignPageRes, player => ({ signInfo: calendar.rows(player) }));
    kit.page(CmdCode.YRJ_TASK_PAGE, buildProto.YuRenJieTaskPageRes, player => ({ taskItem: chores.rows(player) }));
    kit.page(CmdCode.YRJ_CLOWN_PAGE, buildProto.YuRenJieClownPageRes, table.page);
    kit.page(CmdCode.YRJ_LIBAO_PAGE, buildProto.YuRenJieLibaoPageRes, player => ({
      libao: gifts.rows(player).map(({ libaoId, remain }) => ({ libaoId, dayRemain: remain })),
    }));
    kit.page(CmdCode.YRJ_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    // One command serves both draws: EVIL selects its own page, and any other type shows the magic
    // one. Both carry the current points.
    kit.onPlayer(
      CmdCode.YRJ_DRAW_PAGE,
      { request: buildProto.YuRenJieDrawPageReq, reply: buildProto.YuRenJieDrawPage },
      ({ player, request: { type }, reply }) =>
        reply({ ...(type === DrawType.EVIL ? evil : magic).page(player), rankScore: pointsOf(player) }),
    );

    // The second argument means something different for each option: a day, a task, a number of
    // draws, a piece or a card.
    const options: Record<number, (player: Player, param: number) => { awards: readonly Award[]; choose?: number }> = {
      [Option.SIGN]: (player, day) => ({ awards: calendar.sign(player, day) }),
      [Option.TASK]: (player, id) => ({ awards: chores.claim(player, id) }),
      [Option.MAGIC](player, times) {
        // The roll comes first, so a refused number of draws or a failed payment earns no points.
        const awards = magic.roll(player, times);
        addPoints(player, POINTS_A_MAGIC_DRAW * times);
        return { awards };
      },
      // Unlike the magic draw, this one adds nothing to the ranking.
      [Option.EVIL]: (player, times) => ({ awards: evil.roll(player, times) }),
      [Option.EXCHANGE]: (player, id) => ({ awards: table.exchange(player, id) }),
      [Option.PICK](player, card) {
        const joker = playJoker(player, card);
        // playJoker leaves the awards to its caller, so without this line the player would see
        // them in the reply but not own them.
        player.wallet.give(...joker.awards);
        return joker;
      },
    };
    kit.onPlayer(
      CmdCode.YRJ_OPT,
      { request: buildProto.YuRenJieOptReq, reply: buildProto.YuRenJieOptRes },
      ({ player, request: { opt, params }, reply }) => {
        // Turns away numbers that have no handler before the table is read.
        if (!Object.hasOwn(options, opt)) throw new Refusal(Refusal.INVALID);
        reply(options[opt](player, params));
      },
    );
  },
);

/**
 * The sizes a draw can have. The page offers exactly these, and roll refuses the rest.
 */
const TIMES = [1, 10];

/** One of the two draws. Each takes a prop of its own. */
function drawing(kit: EventKit, id: number, pool: readonly Chance[]) {
  const lottery = draw(kit, { cost: { id, count: 1 }, pool });
  // Dividing by the actual sum keeps the shown chances right for a pool whose weights don't add up
  // to 100.
  const whole = pool.reduce((sum, { weight }) => sum + weight, 0);
  // Worked out once, since the pool stays the same. The plus sign drops trailing zeros: 16 of 130
  // shows as 12.31%, and 20 of 100 as 20%, not 20.00%.
  const awardShow = pool.map(prize => ({
    itemId: prize.id,
    count: prize.count,
    prop: `${+((100 * prize.weight) / whole).toFixed(2)}%`,
  }));

  return {
    isDue: (player: Player) => player.wallet.count(id) > 0,
    // A draw costs one prop, so the size of the draw is also its price.
    page: (player: Player) => ({
      costInfo: TIMES.map(type => ({ type, cost: { id, count: type, myCount: player.wallet.count(id) } })),
      awardShow,
    }),
    roll(player: Player, times: number) {
      // Compares with the list itself, so zero, negative and fractional numbers are refused before
      // anything is paid.
      if (!TIMES.includes(times)) throw new Refusal(Refusal.INVALID);
      return merged(lottery.roll(player, times));
    },
  };
}

/** Pieces make a joker, and a joker lays out three cards. */
function jokerTable(kit: EventKit) {
  // One list serves as the condition, the display and the price of a joker, so the three can't
  // drift apart.
  const needed = PIECES.map(({ id }) => ({ id, count: PIECES_A_JOKER }));
  const pricePerPiece = fragments(FRAGMENTS_A_PIECE);

  return {
    // All four kinds must be complete. A surplus of hats doesn't make up for a missing nose.
    isDue: ({ wallet }: Player) => needed.every(({ id, count }) => wallet.count(id) >= count),

    // Every piece has the same price, so it is repeated once per entry to line up with itemInfo.
    page: ({ wallet }: Player) => ({
      itemInfo: needed.map(piece => ({ ...piece, myCount: wallet.count(piece.id) })),
      exchangeInfo: needed.map(() => pricePerPiece),
      exchangeOwner: fragments(wallet.count(FRAGMENT.id)),
      clownAwardShow: JOKERS,
      rule: '捕鱼、任务和魔术抽奖均可获得小丑行头，捕获<color=#d9342b>欢乐小丑</c>必得1件。',
      rule2: `每件行头集齐<color=#d9342b>${PIECES_A_JOKER}个</c>，即可合成小丑。`,
      rule3: `三张牌任选一张，赢得<color=#d9342b>积分和奖励</c>，其中一张扣除${PENALTY}积分。`,
    }),

    exchange({ wallet }: Player, id: number): Award[] {
      // Has to come before the payment. Without it, fragments could be turned into a prop of any
      // id that the request names.
      if (!needed.some(piece => piece.id === id)) throw new Refusal(Refusal.INVALID);
      wallet.take(pricePerPiece);
      const piece = { id, count: 1 };
      wallet.give(piece);
      return [piece];
    },

    /** Uses up the pieces, and returns the type of that card. */
    pick({ wallet }: Player, card: number): number {
      // Valid cards are 1 to 3. The check stands before the pieces are taken, so a bad number
      // costs nothing.
      if (!Number.isInteger(card) || !JOKERS[card - 1]) throw new Refusal(Refusal.INVALID);
      wallet.take(...needed);
      // The dice decide the type now, as a number from 1 to 3. The chosen card is checked above
      // but doesn't influence the draw, which is why the leftover loop can pass a fixed one.
      return kit.world.dice.pick(JOKERS.map((_, type) => type + 1));
    },
  };
}
