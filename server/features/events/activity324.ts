/*
 * Runs a board of 20 closed cards, 15 with prizes and 5 with blessings, which a player opens for
 * blessing cards or, after a wait, for free. Each player has a board and a time for the next free
 * card, and both change in place. A turn runs through bless, which finds the places, takes the
 * payment and then opens and pays card by card. A full board stays until a request that goes
 * through presentBoard replaces it. Purchases and drops supply more cards, and winners of the
 * fifth blessing enter a list that the players share.
 */
import { Choice } from '@game/common/data/activity324';
import { amountOf, type Award, score } from '@game/common/data/props';
import { HOUR_MS, startOfDay } from '@game/common/days';
import { props } from '@game/common/props/activity324';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { diamonds, freezes, lamps, lasers, locks } from '../../families/goods';
import { costsMoney, type Prices, pricesFor } from '../../families/prices';
import { mailLeftovers, partOf } from '../../families/leftovers';
import { Refusal } from '../../feature';

const cards = amountOf(props.BLESSING_CARD.id);
const newBoards = amountOf(props.NEW_BOARD.id);

const HOURS_TO_FREE_CARD = 3;
const PRICE = 1;
/** The price of all cards at once, in percent. */
const DISCOUNT = 80;
const YUAN_PER_CARD = 2;
const WINNERS_A_DAY = 14;
const WINNERS_SHOWN = 50;

/**
 * The numbers in a deck are positions in this list. Its order therefore gives a dealt board its
 * meaning, and its length is the border from which a number counts as a blessing.
 */
const PRIZES: Award[] = [
  ...[200, 500, 800, 1000, 1500, 2000].map(score),
  diamonds(2),
  diamonds(5),
  locks(1),
  locks(2),
  freezes(2),
  lamps(1),
  lamps(2),
  lasers(1),
  cards(1),
];
/** With any other number the last card of a board could fail to complete the collection. */
const BLESSINGS = 5;
const BOARD_SIZE = PRIZES.length + BLESSINGS;

/** What the first four blessings of a board pay; the fifth wins one of the levels. */
const STAGES = [500, 1000, 2000, 4000];
/**
 * The weights add up to 100, so each reads as a percentage: type 4, the largest prize, comes up in
 * 2 of 100 draws.
 */
const LEVELS = [
  { type: 1, beans: 8000, weight: 50 },
  { type: 2, beans: 18_000, weight: 28 },
  { type: 3, beans: 48_000, weight: 12 },
  { type: 4, beans: 200_000, weight: 2 },
  { type: 5, beans: 88_888, weight: 8 },
];
/**
 * Type 5 pays less than type 4, so the top prize has to be searched for and is not simply the last
 * level.
 */
const HIGHEST = Math.max(...LEVELS.map(({ beans }) => beans));

const ruleFor = ({ recharging }: Prices) =>
  [
    `1. 每轮共有${BOARD_SIZE}张福牌，其中${BLESSINGS}张藏有福字，其余均有奖励。`,
    `2. 翻开1张福牌消耗${PRICE}张祈福卡，每${HOURS_TO_FREE_CARD}小时可免费翻开1张；一次翻开全部剩余福牌（至少2张）享受折扣。`,
    '3. 每集到1个福字可获得对应的幸运豆；集齐五福即可翻牌赢取五档大奖之一，翻出三张相同的牌即中该档奖励。',
    '4. 全部福牌翻开后自动开始新一轮；也可使用换福符提前结束本轮，未翻开的福牌与已集的福字不再保留。',
    `5. 捕鱼有机会掉落祈福卡与换福符；活动期间${recharging}，每${YUAN_PER_CARD}元赠送1张祈福卡，每笔另赠1张换福符。`,
  ].join('<br/>');

interface Board {
  /** By place, the index of the prize that lies there. A higher number is a blessing. */
  deck: number[];
  /** The places that are open, in the order in which they were opened. */
  open: number[];
}

interface Winner {
  recordTime: number;
  nickname: string;
  vip: number;
  type: number;
}

/** The five blessings: a board of cards to turn, and a prize for a player who finds all five. */
export const activity324 = event(
  { type: 324, name: '五福临门', side: 'right', scenario: { props: [cards(60), newBoards(3)] } },
  kit => {
    const { clock, dice } = kit.world;
    const winners = winnersOf(kit);
    // Time 0 lies in the past, so a player's first card is free at once.
    const freeCardOf = kit.state(() => ({ comesAt: 0 }), { key: 'freeCard' });
    const boardOf = kit.state(newBoard, { key: 'board' });

    // Deals the numbers 0 to 19 in random order, each once. As 0 to 14 are prizes and 15 to 19
    // blessings, a board holds each prize once and exactly five blessings.
    function newBoard(): Board {
      return { deck: dice.shuffled(range(0, BOARD_SIZE - 1)), open: [] };
    }
    /** The player's board. When all its cards are open, a new one takes its place. */
    function presentBoard(player: Player): Board {
      // Object.assign refills the same object, so callers that use boardOf afterwards see the new
      // board too.
      const board = boardOf(player);
      return board.open.length === BOARD_SIZE ? Object.assign(board, newBoard()) : board;
    }
    const closedOf = ({ open }: Board) => range(0, BOARD_SIZE - 1).filter(place => !open.includes(place));
    const isBlessing = ({ deck }: Board, place: number) => deck[place] >= PRIZES.length;
    const blessingsOf = (board: Board) => board.open.filter(place => isBlessing(board, place)).length;
    // Clients count places from 1. For a number of 15 or more, at() finds no prize and awards
    // stays undefined, which is how bless recognises a blessing.
    const cardAt = (board: Board, place: number) => ({
      index: place + 1,
      awards: PRIZES.at(board.deck[place]),
      isFu: Number(isBlessing(board, place)),
    });

    /** The price of all closed cards. It is rounded down, or the last few cards would have no discount. */
    const priceOfAll = (player: Player) =>
      Math.max(PRICE, Math.floor((closedOf(boardOf(player)).length * PRICE * DISCOUNT) / 100));
    // Rounded up, so that 0 means the free card has really come: with 1 ms to go this still says
    // 1, and pay still charges.
    const secondsToFreeCard = (player: Player) =>
      Math.max(0, Math.ceil((freeCardOf(player).comesAt - clock.now()) / 1000));
    const purseOf = (player: Player) => ({
      currentDrawItem: player.wallet.count(props.BLESSING_CARD.id),
      currentEndItem: player.wallet.count(props.NEW_BOARD.id),
      drawAllCost: priceOfAll(player),
    });

    /** The places that the request means. If it names a card that is open already, there are none. */
    function chosen(board: Board, type: number): number[] {
      // Apart from the two special choices, type is a place counted from 1. A number outside the
      // board is not among the closed places and gives an empty list, just like an open card; so
      // does a random pick from a full board.
      const closed = closedOf(board);
      if (type === Choice.ALL) return closed;
      const place = type === Choice.ANY && closed.length > 0 ? dice.pick(closed) : type - 1;
      return closed.includes(place) ? [place] : [];
    }

    // Must run while the chosen cards are still closed, because priceOfAll counts closed cards.
    // Twenty cost 20 * 80 / 100 = 16, three cost 2, and a single one costs the minimum of 1.
    // Opening all leaves a waiting free card unused; a single turn uses it up and starts the next
    // three hours.
    function pay(player: Player, type: number): void {
      if (type === Choice.ALL) player.wallet.take(cards(priceOfAll(player)));
      else if (secondsToFreeCard(player) > 0) player.wallet.take(cards(PRICE));
      else freeCardOf(player).comesAt = clock.now() + HOURS_TO_FREE_CARD * HOUR_MS;
    }

    // Expects the count with the new blessing included. The second pays STAGES[1] = 1000 beans;
    // the fifth has no stage and draws a level instead, which also puts the player on the winners'
    // list.
    function payBlessing(player: Player, fuCount: number) {
      const level = fuCount === BLESSINGS ? dice.weighted(LEVELS) : undefined;
      const beans = level?.beans ?? STAGES[fuCount - 1];
      player.wallet.give(score(beans));
      if (level) winners.note(player, level.type);
      return { fuCount, score: beans, type: level?.type };
    }

    function bless(player: Player, type: number) {
      // A full board is not replaced here. It has no closed places, so the turn is refused until
      // the page has been asked for again.
      const board = boardOf(player);
      const places = chosen(board, type);
      if (places.length === 0) throw new Refusal('该福牌已翻开');
      pay(player, type);
      const fuRewards = [];
      for (const place of places) {
        // The place is opened before blessingsOf counts, so the count includes this card. If all
        // cards are opened with three blessings found, the fourth pays 4000 and the fifth draws a
        // level, in the same turn.
        board.open.push(place);
        const { awards } = cardAt(board, place);
        if (awards) player.wallet.give(awards);
        else fuRewards.push(payBlessing(player, blessingsOf(board)));
      }
      return { rewards: places.map(place => cardAt(board, place)), fuRewards };
    }

    // A player who finds all five blessings wins one of the levels. For those found so far he gets their part of it.
    mailLeftovers(kit, undefined, player => {
      // The blessings are counted before the board is replaced, since a new board has none. With
      // three found and a draw of 8000 beans, the player's part is three fifths of 8000. All five
      // give nothing here, as their level was paid when the fifth was opened.
      const board = boardOf(player);
      const found = blessingsOf(board);
      Object.assign(board, newBoard());
      return found < BLESSINGS ? partOf([score(dice.weighted(LEVELS).beans)], found / BLESSINGS) : [];
    });

    kit.dots([player => secondsToFreeCard(player) === 0]);
    kit.drop({ chance: byWorth(0.0004), awards: [cards(1)] }, { chance: byWorth(0.00004), awards: [newBoards(1)] });
    // Gifts join the awards of the purchase itself. Six yuan add 3 cards and 1 new board; one yuan
    // gives floor(1 / 2) = 0 cards, and the filter drops that empty award but keeps the new board.
    kit.when('buying', (player, { pack, money, awards }) => {
      if (money === 0 || !kit.occasion.isOpen(player) || !costsMoney(kit.world, player, pack)) return;
      const gifts = [cards(Math.floor(money / YUAN_PER_CARD)), newBoards(1)];
      awards.push(...gifts.filter(({ count }) => count > 0));
    });

    kit.page(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp, player => {
      // Comes first, because purseOf reads the board through boardOf and would otherwise give the
      // price for the full board that was just replaced.
      const board = presentBoard(player);
      return {
        ...purseOf(player),
        timeStr: kit.occasion.timeText(player),
        fuCount: blessingsOf(board),
        stages: [...STAGES, HIGHEST].map(beans => ({ score: beans })),
        rewards: board.open.map(place => cardAt(board, place)),
        freeDrawLeftSec: secondsToFreeCard(player),
        drawCostItem: props.BLESSING_CARD.id,
        drawOnceCost: PRICE,
        discount: DISCOUNT,
        endCostItem: props.NEW_BOARD.id,
        endItemCount: 1,
        wuFuAwards: LEVELS.map(({ beans }) => beans),
        rules: ruleFor(pricesFor(kit.world, player)),
      };
    });
    kit.page(CmdCode.WU_FU_BASE_PAGE, buildProto.WuFuBasePageResp, purseOf);
    // The order of the fields matters: bless runs first, so the purse, the number of open cards
    // and the wait are those after the turn. After the last card the count is 20, as the full
    // board is still there.
    kit.onPlayer(
      CmdCode.WU_FU_DO_BLESS,
      { request: buildProto.WuFuDoBlessReq, reply: buildProto.WuFuDoBlessResp },
      ({ player, request, reply }) =>
        reply({
          ...bless(player, request.type),
          ...purseOf(player),
          hasDrawCount: boardOf(player).open.length,
          freeDrawLeftSec: secondsToFreeCard(player),
        }),
    );
    kit.page(CmdCode.WU_FU_END_THIS_TURN, buildProto.WuFuEndThisTurnResp, player => {
      // A full board is exchanged for free here. It then has no open cards, so the request is
      // refused before an item is taken.
      const board = presentBoard(player);
      if (board.open.length === 0) throw new Refusal('本轮还未翻开福牌');
      player.wallet.take(newBoards(1));
      Object.assign(board, newBoard());
      return {};
    });
    // Several prizes differ just in amount, so the set lists each kind of item once.
    kit.page(CmdCode.WU_FU_ALL_REWARD, buildProto.WuFuRewardsPageResp, () => ({
      items: [...new Set(PRIZES.map(({ id }) => id))],
    }));
    kit.page(CmdCode.WU_FU_BLESS_RECORD, buildProto.WuFuRecordsResp, player => ({ items: winners.list(player) }));

    // The deck lies in order, so blessings 15 to 18 are open and the closed last place holds 19.
    kit.cue('leave only the fifth blessing closed', player => {
      const deck = range(0, BOARD_SIZE - 1);
      Object.assign(boardOf(player), { deck, open: deck.slice(0, -1) });
    });
    kit.cue('make the next card free', player => (freeCardOf(player).comesAt = 0));
  },
);

/** The players who found all five blessings in this run, made-up ones included. */
function winnersOf({ shared, occasion, world }: EventKit) {
  const { clock, company } = world;
  // Asked for without a player, so the list is common to all who play this run.
  const ownWinners = shared(() => ({ list: [] as Winner[] }));

  // Makes up the winners of one day. Their times are in seconds, from the day's start up to 86,399
  // seconds later, so they stay within that day.
  const othersOn = (day: number): Winner[] => {
    const dice = company.dice('fiveBlessings', day);
    return company.some('fiveBlessings', WINNERS_A_DAY, day).map(({ nickname, vip }) => ({
      recordTime: startOfDay(day) / 1000 + dice.integer(0, 86_399),
      nickname,
      vip,
      type: dice.weighted(LEVELS).type,
    }));
  };

  return {
    note({ record: { nickname, vip } }: Player, type: number): void {
      const winners = ownWinners();
      // The newest goes first and the list is cut at 50, as many as list() ever shows.
      winners.list = [{ recordTime: Math.floor(clock.now() / 1000), nickname, vip, type }, ...winners.list].slice(
        0,
        WINNERS_SHOWN,
      );
    },

    list(player: Player): Winner[] {
      // Goes back to the player's first day of the run: on day 3 that is today and the two days
      // before.
      const days = range(0, occasion.dayOf(player) - 1).map(daysAgo => world.today() - daysAgo);
      // Made-up winners of today can have a time that is still to come. They are held back until
      // the clock reaches it.
      return [...ownWinners().list, ...days.flatMap(othersOn)]
        .filter(({ recordTime }) => recordTime * 1000 <= clock.now())
        .sort((a, b) => b.recordTime - a.recordTime)
        .slice(0, WINNERS_SHOWN);
    },
  };
}
