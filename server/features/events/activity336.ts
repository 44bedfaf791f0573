/*
 * Runs a collection event on three props: keys open boxes of cards, flames pay for draws on a
 * board, and feathers are traded for wing vouchers and other goods. Tasks, packs and drops bring
 * in keys and flames, and spending either also scores in the ranking. Most rewards are claimed
 * through one command, which a table routes by award type to the tasks, the book, the board or the
 * market. The book and the board keep state for each player and turn what is left of it into
 * mailed awards.
 */
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { voucherFor } from '@game/common/data/gear';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { wingIdOf } from '@game/common/data/wings';
import { props } from '@game/common/props/activity336';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName, merged, multiplied } from '../../families/awards';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partForCards, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { wingEffectText, wingSkillText } from '../../families/wardrobe';
import { Refusal } from '../../feature';

/**
 * Each name becomes a function from a count to an award, so keys(3) is three keys. The order of
 * the names must match the order of the ids.
 */
const [keys, flames, feathers] = [props.KEY.id, props.FLAME.id, props.FEATHER.id].map(amountOf);
const WING = wingIdOf(5);

/** What a claim brings, and for a draw the cells of the board that it has hit. */
type Claim = (player: Player, aid: number) => { awards: readonly Award[]; tbIndexList?: number[] };
/**
 * Wraps a claim that returns only awards into the shape of the reply. The board's draw goes
 * without it, because it also reports cells.
 */
const paying =
  (claim: (player: Player, aid: number) => readonly Award[]): Claim =>
  (player, aid) => ({ awards: claim(player, aid) });

/** The last prize of the book of cards. */
const FULL_BOOK = [goldMissiles(1), voucherFor(WING, 7), diamonds(50)];

/**
 * Only the last prize is filled in from the code. The 16 cards, the wish prize, the two packs a
 * round and the 10 points are written out, so a change to those values must be repeated here.
 */
const RULE = [
  '1. 完成幽冥任务或在渔场捕鱼，可获得幽冥秘钥与幽冥灵火。',
  `2. 使用秘钥开启怪物宝匣，必得1张怪物卡。首次获得的怪物卡可领取奖励，集齐16张可领取终极大奖：${FULL_BOOK.map(awardName).join('、')}。`,
  '3. 怪物卡可用于兑换好礼，兑换不影响图鉴进度。',
  '4. 消耗灵火可探宝，每次探宝增加1点祈愿值，祈愿值集满时额外获得1枚白银弹头与10根幽夜之羽。',
  '5. 幽夜之羽可兑换幽夜之翼。圣耀补给每轮2个礼包，全部购买后开启下一轮。',
  '6. 每消耗1把秘钥或1团灵火获得10积分，排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The netherworld collection. */
export const activity336 = event(
  {
    type: 336,
    name: '幽冥圣地',
    runs: 'headline',
    side: 'right',
    greets: true,
    scenario: { props: [keys(40), flames(30), feathers(60)] },
  },
  kit => {
    kit.drop({ chance: byWorth(0.0005), awards: [keys(1), flames(1)] });

    const daily = tasks(kit, {
      key: 'daily',
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [keys(3), flames(2)] },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [keys(3), score(1000)] },
        { name: '开炮800次', measure: 'shots', need: 800, awards: [flames(3), locks(1)] },
        { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [keys(2), flames(3), diamonds(5)] },
      ],
    });
    // Ids from 101 keep this list apart from the daily one, since both are claimed under the same
    // award type. The claim table sends ids above 100 here, so the daily ids must stay at 100 or
    // below.
    const lasting = tasks(kit, {
      key: 'lasting',
      firstId: 101,
      list: [
        { name: '累计登录3天', measure: 'loginDays', need: 3, awards: [keys(5), feathers(5)] },
        { name: '累计捕获600条鱼', measure: 'catches', need: 600, awards: [keys(5), flames(5)] },
        {
          name: '累计开启20个怪物宝匣',
          measure: 'spent',
          kinds: [props.KEY.id],
          need: 20,
          awards: [flames(5), feathers(5)],
          roomId: IN_THE_EVENT,
        },
        { name: '累计开炮6000次', measure: 'shots', need: 6000, awards: [brassMissiles(1), feathers(10)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [keys(10), flames(10)] },
      ],
    });
    kit.page(CmdCode.YOU_MING_TASK_PAGE, buildProto.YouMingTaskPageResp, player => ({
      itemList1: daily.rows(player),
      itemList2: lasting.rows(player),
    }));

    const book = theBook(kit);
    const board = theBoard(kit);
    const market = theWingMarket(kit);
    giftRounds(kit);
    // The meaning of aid depends on the award type: a card number, a task id, the number of a
    // trade or offer, or the kind of draw. Inside this function the name hides the imported
    // claims, which theBook uses.
    const claims: Record<number, Claim> = {
      [YouMingAwardGetType.collectExchange]: paying(book.trade),
      [YouMingAwardGetType.collectEndAward]: paying(book.claimAll),
      [YouMingAwardGetType.collectGetOne]: paying(book.claim),
      [YouMingAwardGetType.task]: paying((player, id) => (id > 100 ? lasting : daily).claim(player, id)),
      [YouMingAwardGetType.lottery]: board.draw,
      [YouMingAwardGetType.exchange]: paying((player, id) => market.trade(player, id)),
    };
    kit.onPlayer(
      CmdCode.YOU_MING_AWARD,
      { request: buildProto.YouMingAwardReq, reply: buildProto.YouMingAwardResp },
      ({ player, request: { awardType, aid }, reply }) => {
        const claim = claims[awardType];
        // The award type comes from the client, so a number without an entry is refused before
        // anything is claimed.
        if (!claim) throw new Refusal(Refusal.INVALID);
        reply({ awardType, ...claim(player, aid) });
      },
    );

    // Points follow what was spent, not what is held: 3 keys and 2 flames spent make 10 * 5 = 50
    // points.
    const ranking = contest(kit, {
      points: player =>
        10 * kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.KEY.id, props.FLAME.id] }),
      rivals: { count: 50, best: 3200, least: 80 },
    });
    kit.page(CmdCode.YOU_MING_RANK_PAGE, buildProto.YouMingRankPageResp, player => {
      const { rankList, myRank } = ranking.page(player);
      return { items: rankList, myRank };
    });

    // Both task lists share one page and therefore one dot.
    const areTasksDue = (player: Player) => daily.isDue(player) || lasting.isDue(player);
    // The client gets these flags as a plain list, so their order matters. The two nulls keep
    // their places in it.
    const flagsOf = kit.dots([book.isDue, areTasksDue, board.isDue, market.isDue, null, null]);
    kit.page(CmdCode.YOU_MING_MAIN_PAGE, buildProto.YouMingMainPageResp, player => ({
      actTime: `剩余时间:${kit.occasion.timeLeftText(player)}`,
      rpList: flagsOf(player),
      playRule: RULE,
    }));
  },
);

/** The cards, from the first: how often a box holds a card, and what it pays when it is found. */
const CARDS: readonly { weight: number; awards: Award[] }[] = [
  ...[score(500), locks(1), score(500), freezes(1), score(800), diamonds(2), score(800), flames(2)].map(award => ({
    weight: 10,
    awards: [award],
  })),
  ...[diamonds(5), lamps(1), score(2000), flames(3)].map(award => ({ weight: 6, awards: [award] })),
  ...[score(5000), feathers(10), brassMissiles(1)].map(award => ({ weight: 3, awards: [award] })),
  { weight: 2, awards: [silverMissiles(1)] },
];
/**
 * With 16 cards the first tab shows cards 1 to 8 and the second 9 to 16.
 */
const HALF_OF_BOOK = CARDS.length / 2;
const KEYS_PER_BOX = 1;
const MOST_BOXES = 50;
/** A trade takes so many copies of each of its cards. */
const COPIES_PER_TRADE = 2;
/**
 * The numbers in cards are card ids, which count from 1, not indexes into CARDS.
 */
interface CardTrade {
  cards: readonly number[];
  awards: Award[];
}
/**
 * The client names a trade by its position plus one, so reordering the rows changes what an id
 * buys. Each card belongs to just one trade, so when the event ends no two rows compete for the
 * same copies.
 */
const CARD_TRADES: readonly CardTrade[] = [
  { cards: [1, 2, 3], awards: [flames(3)] },
  { cards: [4, 5, 6], awards: [score(3000), locks(2)] },
  { cards: [7, 8], awards: [keys(2)] },
  { cards: [9, 10], awards: [feathers(6)] },
  { cards: [11, 12], awards: [lamps(2), diamonds(5)] },
  { cards: [13, 14, 15], awards: [silverMissiles(1)] },
  { cards: [16], awards: [silverMissiles(1), feathers(10)] },
];

/** The monster cards. The book still shows a card that was traded away. */
function theBook(kit: EventKit) {
  // held counts the copies by card id, and claimed lists the cards whose own reward has been
  // taken. A card traded down to 0 keeps its entry in held, which is how the book remembers that
  // it was found.
  const bookOf = kit.state(() => ({ held: {} as Record<number, number>, claimed: [] as number[] }), { key: 'book' });
  const fullBook = claims(kit, {
    key: 'fullBook',
    goals: [{ id: 1, need: CARDS.length, awards: FULL_BOOK }],
    // Counts claimed rewards, not found cards. The final prize is therefore due only after all 16
    // single rewards have been taken.
    progress: player => bookOf(player).claimed.length,
    isPaidFor: true,
  });
  // The weights add up to 115, so a box holds card 1 with a chance of 10/115, about 8.7%, and card
  // 16 with 2/115, about 1.7%.
  const pool = CARDS.map(({ weight }, index) => ({ weight, cardId: index + 1 }));

  function statusOf(player: Player, cardId: number): number {
    const { held, claimed } = bookOf(player);
    if (claimed.includes(cardId)) return ClaimStatus.CLAIMED;
    // Asks whether the entry exists, not whether a copy is left, so trading a card away before
    // claiming doesn't lose its reward.
    return cardId in held ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
  }

  // Marks the card as claimed and returns its reward without paying it. The caller must pass it
  // on, to the wallet or to the mail, because a second call for the same card is refused.
  function take(player: Player, cardId: number): Award[] {
    if (!CARDS[cardId - 1] || statusOf(player, cardId) !== ClaimStatus.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    bookOf(player).claimed.push(cardId);
    return CARDS[cardId - 1].awards;
  }

  function pay(player: Player, awards: Award[]): Award[] {
    player.wallet.give(...awards);
    return awards;
  }

  // A card that was never found counts as 0 copies. The first trade needs two each of cards 1, 2
  // and 3, six copies in all.
  function canTrade(player: Player, { cards }: CardTrade): boolean {
    const { held } = bookOf(player);
    return cards.every(cardId => (held[cardId] ?? 0) >= COPIES_PER_TRADE);
  }

  // Call this only after canTrade has agreed. It subtracts unchecked, and a card without an entry
  // would end up as NaN.
  function tradeCards(player: Player, { cards, awards }: CardTrade): Award[] {
    for (const cardId of cards) bookOf(player).held[cardId] -= COPIES_PER_TRADE;
    return awards;
  }

  function trade(player: Player, id: number): Award[] {
    // Ids count from 1. An id of 0 or one past the last row finds no offer and is refused.
    const offer = CARD_TRADES[id - 1];
    if (!offer) throw new Refusal('商品不存在');
    if (!canTrade(player, offer)) throw new Refusal('怪物卡不足');
    return pay(player, tradeCards(player, offer));
  }

  // Repeats a trade until a card runs short, and returns the awards unpaid. With 5, 4 and 7 copies
  // of cards 1 to 3 it trades twice and leaves 1, 0 and 3. An offer without cards would keep the
  // loop running forever, since canTrade would stay true.
  function tradeAll(player: Player, offer: CardTrade): Award[] {
    const awards: Award[] = [];
    while (canTrade(player, offer)) awards.push(...tradeCards(player, offer));
    return awards;
  }

  /** Pays for the copies that are left when no trade can take them any more. */
  const sellCopies = (player: Player, { cards, awards }: CardTrade) =>
    partForCards(awards, Object.fromEntries(cards.map(cardId => [cardId, COPIES_PER_TRADE])), bookOf(player).held);

  function addCard(player: Player, cardId: number): void {
    const { held } = bookOf(player);
    held[cardId] = (held[cardId] ?? 0) + 1;
  }

  kit.onPlayer(
    CmdCode.YOU_MING_TU_JIAN_BOX,
    { request: buildProto.YouMingBoxReq, reply: buildProto.YouMingBoxResp },
    ({ player, request, reply }) => {
      // The button for ten boxes opens as many as the keys suffice for.
      const payable = Math.floor(player.wallet.count(props.KEY.id) / KEYS_PER_BOX);
      // A request for 10 boxes with 4 keys opens 4. Without a key the count stays at 1, so that
      // the wallet is still asked for payment instead of zero boxes being opened.
      const boxCount = Math.min(request.boxCount, Math.max(1, payable));
      // Payment comes before the dice and the book, so a payment that throws leaves no cards
      // behind.
      player.wallet.take(...multiplied(keys(KEYS_PER_BOX), boxCount, MOST_BOXES));
      const cardList = Array.from({ length: boxCount }, () => kit.world.dice.weighted(pool).cardId);
      for (const cardId of cardList) addCard(player, cardId);
      reply({ cardList });
    },
  );
  kit.page(CmdCode.YOU_MING_TU_JIAN_PAGE, buildProto.YouMingTuJianPageResp, player => {
    const cards = CARDS.map(({ awards }, index) => ({
      cardId: index + 1,
      status: statusOf(player, index + 1),
      awards,
    }));
    const { held } = bookOf(player);
    return {
      tag1: cards.slice(0, HALF_OF_BOOK),
      tag2: cards.slice(HALF_OF_BOOK),
      myPropCount: player.wallet.count(props.KEY.id),
      drawNeedCount: KEYS_PER_BOX,
      finalStatus: fullBook.rows(player)[0].status,
      finalAward: FULL_BOOK,
      exList: CARD_TRADES.map((offer, index) => ({
        aid: index + 1,
        fromItems: offer.cards.map(itemId => ({
          itemId,
          itemCount: COPIES_PER_TRADE,
          myCount: held[itemId] ?? 0,
        })),
        toItems: offer.awards,
      })),
    };
  });
  // Adds one copy of each of the first cards, so running a cue twice also yields the pairs that
  // trades need.
  const find = (player: Player, count: number) =>
    CARDS.slice(0, count).forEach((_, index) => addCard(player, index + 1));
  kit.cue('find every monster card', player => find(player, CARDS.length));
  kit.cue('leave only the last monster card hidden', player => find(player, CARDS.length - 1));

  const claimable = (player: Player) =>
    CARDS.map((_, index) => index + 1).filter(cardId => statusOf(player, cardId) === ClaimStatus.CLAIMABLE);
  // The order matters: whole trades are made first, and only the copies they leave over are then
  // paid for in part. The single rewards depend on found cards, not on copies, so trading can't
  // cost the player any of them.
  mailLeftovers(kit, undefined, player => [
    ...claimable(player).flatMap(cardId => take(player, cardId)),
    ...CARD_TRADES.flatMap(offer => [...tradeAll(player, offer), ...sellCopies(player, offer)]),
  ]);

  // Lights the dot for a reward to claim, the final prize or enough keys for a box. A possible
  // trade doesn't light it.
  const isDue = (player: Player) =>
    claimable(player).length > 0 || fullBook.isDue(player) || player.wallet.count(props.KEY.id) >= KEYS_PER_BOX;
  return {
    claim: (player: Player, cardId: number) => pay(player, take(player, cardId)),
    claimAll: fullBook.claimAll,
    trade,
    isDue,
  };
}

/** In the order of the board's cells. The weights are per cents. */
const BOARD = [
  { ...silverMissiles(1), weight: 1 },
  { ...score(500), weight: 12 },
  { ...feathers(2), weight: 10 },
  { ...locks(1), weight: 8 },
  { ...score(1000), weight: 10 },
  { ...diamonds(3), weight: 8 },
  { ...keys(1), weight: 9 },
  { ...brassMissiles(1), weight: 3 },
  { ...feathers(5), weight: 5 },
  { ...freezes(1), weight: 10 },
  { ...score(3000), weight: 4 },
  { ...lamps(1), weight: 6 },
  { ...keys(2), weight: 6 },
  { ...diamonds(5), weight: 8 },
];
const DRAWS_TO_A_WISH = 60;
const WISH = [silverMissiles(1), feathers(10)];

function theBoard(kit: EventKit) {
  const lottery = draw(kit, { cost: flames(1), pool: BOARD });
  // Draws since the last wish. It stays between 0 and 59, because each draw request takes out the
  // full wishes at once.
  const wishOf = kit.state(() => ({ value: 0 }), { key: 'wish' });
  const held = (player: Player) => player.wallet.count(props.FLAME.id);
  // An unfinished wish is paid in proportion: 45 of 60 draws give a share of 0.75.
  mailLeftovers(kit, undefined, player => partOf(WISH, drain(wishOf(player), 'value') / DRAWS_TO_A_WISH));

  kit.page(CmdCode.YOU_MING_TAN_BAO_PAGE, buildProto.YouMingTanBaoPageResp, player => ({
    wishValue: wishOf(player).value,
    maxWishValue: DRAWS_TO_A_WISH,
    userProps: held(player),
    drawNeedCount: 1,
    itemList: BOARD,
  }));

  // An aid of 0 rolls once, and any other value rolls as often as rollAll allows. Both count
  // towards the wish.
  function drawOnceOrAll(player: Player, aid: number) {
    const won = aid === 0 ? lottery.roll(player) : lottery.rollAll(player);
    const wish = wishOf(player);
    wish.value += won.length;
    // Several wishes can come due in one request. From 55, ten draws make 65, which is one wish
    // with 5 carried over; 70 draws make 125, which is two wishes, also with 5 left.
    const wishes = Math.floor(wish.value / DRAWS_TO_A_WISH);
    wish.value %= DRAWS_TO_A_WISH;
    const extra = wishes > 0 ? multiplied(WISH, wishes) : [];
    player.wallet.give(...extra);
    // Awards are merged for display, but the cells are listed once for each draw, so a cell that
    // was hit twice appears twice.
    return { awards: merged([...won, ...extra]), tbIndexList: won.map(({ index }) => index) };
  }

  return { draw: drawOnceOrAll, isDue: (player: Player) => held(player) > 0 };
}

function theWingMarket(kit: EventKit) {
  const market = exchange(kit, {
    offers: [
      { id: 1, cost: feathers(40), awards: [voucherFor(WING, 7)] },
      { id: 2, cost: feathers(120), awards: [voucherFor(WING, 30)] },
      { id: 3, cost: feathers(360), awards: [voucherFor(WING)] },
      { id: 4, cost: [feathers(5), keys(3)], awards: [brassMissiles(1)] },
      { id: 5, cost: [feathers(5), flames(3)], awards: [lamps(3), diamonds(5)] },
    ],
  });
  // A cost may be one prop or a list, so it is flattened into a list first. Offer 1 then shows one
  // item to pay and offer 4 shows two.
  kit.page(CmdCode.YOU_MING_WING_PAGE, buildProto.YouMingWingPageResp, player => ({
    attributeDesc: wingEffectText(WING),
    skillDesc: wingSkillText(WING),
    exList: market.rows(player).map(({ id, cost, awards }) => ({
      aid: id,
      fromItems: [cost].flat().map(({ id: itemId, count: itemCount }) => ({
        itemId,
        itemCount,
        myCount: player.wallet.count(itemId),
      })),
      toItems: awards,
    })),
  }));
  return market;
}

/**
 * Each row is a round: the price of the pack with keys, then that of the pack with flames.
 */
const SUPPLIES = [
  [60, 120],
  [120, 180],
  [180, 300],
  [300, 480],
  [480, 680],
];
/**
 * Leaves room for two packs a round: round 0 has 33601 and 33602, round 4 has 33609 and 33610. A
 * third pack in a row would collide with the next round. Purchases are looked up by these ids, so
 * they must stay stable.
 */
const idOf = (round: number, side: number) => 33601 + 2 * round + side;

/** Two packs a round. The next round begins once both are bought. */
function giftRounds(kit: EventKit): void {
  const isBought = (player: Player, id: number) => kit.world.mall.bought(player, String(id)) > 0;
  // Works out the round from the purchases instead of storing it. It is the first row with a pack
  // still unbought, counted from 0. Once everything is bought it stays on the last row, so the
  // page still has a round to show.
  function roundOf(player: Player): number {
    const open = SUPPLIES.findIndex((prices, round) => prices.some((_, side) => !isBought(player, idOf(round, side))));
    return open < 0 ? SUPPLIES.length - 1 : open;
  }

  // The contents grow with the price. A price of 680 gives score(680_000), 113 flames, 57 feathers
  // and 2 brass missiles; prices below 300 bring no missile.
  packs(kit, {
    list: SUPPLIES.flatMap((prices, round) =>
      prices.map((price, side) => ({
        id: idOf(round, side),
        name: `圣耀补给${round + 1}·${side === 0 ? '秘钥' : '灵火'}`,
        price,
        awards: [
          score(1000 * price),
          (side === 0 ? keys : flames)(Math.round(price / 6)),
          feathers(Math.round(price / 12)),
          ...(price >= 300 ? [brassMissiles(Math.floor(price / 300))] : []),
        ],
        // Keeps the rounds in order: a pack of a later round is refused until both packs of each
        // earlier one are bought.
        check(player: Player) {
          if (roundOf(player) !== round) throw new Refusal('请先购买当前轮次的礼包');
        },
      })),
    ),
  });

  kit.page(CmdCode.YOU_MING_SHENG_YAO_PAGE, buildProto.YouMingBuJiPageResp, player => {
    // Rounds count from 0 here and from 1 on the page.
    const round = roundOf(player);
    const [leftLiBao, rightLiBao] = [idOf(round, 0), idOf(round, 1)];
    return {
      currRound: round + 1,
      maxRound: SUPPLIES.length,
      leftLiBao,
      rightLiBao,
      leftStatus: Number(isBought(player, leftLiBao)),
      rightStatus: Number(isBought(player, rightLiBao)),
    };
  });
}
