/*
 * Runs a football card event in which props won by fishing, tasks and packs buy box draws, penalty
 * kicks and matches. The card collection built by footballCards is the shared state: boxes, star
 * fish, kicks and task claims add cards to it through the same give call, and the ranking reads
 * its score. The set-up function wires everything once, and the helper functions register their
 * own commands on the kit. Player actions arrive either through the options table or through the
 * handlers in boxes and manageCards. A price is taken or a task claimed before its cards are
 * handed out, and that order matters.
 */
import { CardOption, CardScene, Option } from '@game/common/data/activity410';
import { FootBallErTypeEnum, WorldCupQualityEnum as Quality } from '@game/common/data/footballCards';
import { amountOf, type Award, score } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/activity410';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import {
  type CardRecord,
  type FootballCards,
  footballCards,
  type NewCard,
  previewOf,
  UNIVERSAL,
} from '../../families/footballCards';
import { footballMatches } from '../../families/footballMatches';
import { brassMissiles, diamonds, freezes, lamps, locks } from '../../families/goods';
import { packs } from '../../families/packs';
import { type Task, tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const { SCOUT_CARD, GOLD_SCOUT_CARD, GOLDEN_BALL, CHALLENGE } = props;
/**
 * Names and props pair up by position, so both lists must keep the same order. Each name becomes a
 * function from a count to an award: scouts(2) means two of SCOUT_CARD.
 */
const [scouts, goldScouts, balls, challenges] = [SCOUT_CARD, GOLD_SCOUT_CARD, GOLDEN_BALL, CHALLENGE].map(({ id }) =>
  amountOf(id),
);

/**
 * These two tallies are written in this event: kick adds to the first and the CHALLENGE option to
 * the second. The task lists name them as measures, which is how playing moves those tasks
 * forward.
 */
const KICKS: Measure = 'activity410.kicks';
const MATCHES: Measure = 'activity410.matches';

/**
 * Costs and limits are typed into this text by hand. If the price in kick changes, for example,
 * point 5 has to change with it.
 */
const RULE = [
  `1. 捕鱼、完成任务可获得球探卡、金球和挑战书，${ROOMS_IN_WORDS}的企鹅球星会带来球员卡。`,
  '2. 使用球探卡开启球员箱，收集11个位置的B、A、S级球员卡。',
  '3. 每个位置可上阵1名球员，消耗同位置的球员卡或万能卡可提升等级，最高10级。',
  '4. 两张同位置的10级S卡可突破为1张SSR卡。',
  '5. 点球：每次消耗1个金球。切磋：每次消耗1封挑战书，1分钟后领取结果。',
  '6. 排行按球队评分计算，排行奖励在活动结束后通过邮件发放，球员卡届时折算成幸运豆。',
].join('<br/>');

/** A task may bring a card on top of its awards. */
type CardTask = Task & { card?: Parameters<typeof previewOf>[0] };

/**
 * The position of a row matters: taskBoard takes id 1 for the first row when it looks up the card.
 * Moving a row therefore moves its card to another id.
 */
const DAILY: readonly CardTask[] = [
  { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [scouts(2)], card: { universal: UNIVERSAL.TRAINING } },
  { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [balls(2), scouts(2)] },
  { name: '开炮500次', measure: 'shots', need: 500, awards: [challenges(3), score(500)] },
  { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [goldScouts(1), balls(2)] },
  { name: '与球队切磋3次', measure: MATCHES, need: 3, awards: [scouts(2)], card: { universal: UNIVERSAL.COACH } },
  { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [goldScouts(1), balls(2)] },
];

/** The first two tasks bring a pair of cards from which a player can make an SSR card. */
const STRIKER = { quality: Quality.SUPER, position: FootBallErTypeEnum.ZHONGFENG } as const;
/**
 * Ids count on from FIRST_WEEKLY_ID, so 101 is the first row and 102 the one with 5000 shots.
 */
const WEEKLY: readonly CardTask[] = [
  { name: '本周捕获500条鱼', measure: 'catches', need: 500, awards: [goldScouts(2)], card: STRIKER },
  { name: '本周开炮5000次', measure: 'shots', need: 5000, awards: [balls(5)], card: STRIKER },
  { name: '本周射点球20次', measure: KICKS, need: 20, awards: [scouts(5), diamonds(20)] },
  {
    name: '本周捕获2只企鹅球星',
    measure: 'catches',
    kinds: [FISHNAMETYPE.WORLDCUP],
    need: 2,
    awards: [goldScouts(3), challenges(5)],
  },
];
/**
 * Splits the ids between the two boards. Smaller ids belong to the daily list, which can therefore
 * hold at most 100 rows.
 */
const FIRST_WEEKLY_ID = 101;

/** What one of the event's plays brings. */
interface Outcome {
  /**
   * The code of the row that was drawn from KICK_RESULTS.
   */
  result?: number;
  /**
   * Listed for the reply. In kick they are already in the wallet when this is filled in.
   */
  awards?: readonly Award[];
  /**
   * The records that cards.give returned, or an empty list when the play brought no card.
   */
  cards?: CardRecord[];
}

/** The football cards. */
export const activity410 = event(
  {
    type: 410,
    name: '星光球场',
    runs: 'headline',
    side: 'left',
    overText: '该活动已结束',
    scenario: { props: [scouts(30), goldScouts(22), balls(12), challenges(8)] },
  },
  kit => {
    const { tally, rooms } = kit.world;
    // One collection object serves all the helpers below, so a card won in one place shows up in
    // the team page, the score and the flags.
    const cards = footballCards(kit);
    const matches = footballMatches(kit, cards, CHALLENGE.id);
    const chores = taskBoard(kit, cards);
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 41001, name: '青训礼包', price: 60, limit: 3, awards: [score(60_000), scouts(6), balls(3)] },
        { id: 41002, name: '转会礼包', price: 300, limit: 2, awards: [score(300_000), goldScouts(10), challenges(10)] },
        {
          id: 41003,
          name: '豪门礼包',
          price: 680,
          awards: [score(680_000), goldScouts(24), balls(20), brassMissiles(2)],
        },
      ],
    });
    const ranking = contest(kit, { points: cards.score, rivals: { count: 40, best: 4600, least: 160 } });
    // Registers the box commands and hands back the check used for the flags, so it must run
    // before kit.dots is called.
    const canDraw = boxes(kit, cards);
    // Builds a check for one prop. The wallet is read when the check runs, not when it is built.
    const holds = (id: number) => (player: Player) => player.wallet.count(id) > 0;
    // The flags go by position. A null keeps the place of an entry without a check, so that
    // matches.isDue stays at index 5.
    const flagsOf = kit.dots([
      player => cards.improvable(player).length > 0,
      holds(GOLDEN_BALL.id),
      chores.isDue,
      canDraw,
      null,
      matches.isDue,
      null,
      null,
    ]);

    kit.drop(
      { chance: byWorth(0.003), awards: [scouts(1)] },
      { chance: byWorth(0.002), awards: [goldScouts(1), balls(1), challenges(1)] },
    );
    rooms.guests.add({
      kinds: [FISHNAMETYPE.WORLDCUP],
      // Asked without a player, because the guest is there for a whole room. The star fish handler
      // asks again for the player who made the catch.
      visit: () => kit.occasion.isOpen(),
    });
    starFish(kit, cards);

    kit.page(CmdCode.WORLD_CUP22_PAGE, buildProto.WorldCup22Page, player => ({
      actTimeDesc: kit.occasion.timeText(player),
      playRule: RULE,
      rpList: flagsOf(player),
      fBallCount: player.wallet.count(GOLDEN_BALL.id),
      fBallId: GOLDEN_BALL.id,
    }));
    kit.page(CmdCode.WORLD_CUP22_TEAM_PAGE, buildProto.WorldCup22MyTeamPage, cards.teamPage);
    kit.page(CmdCode.WORLD_CUP22_TASK_PAGE, buildProto.WorldCup22TaskPage, chores.page);
    kit.page(CmdCode.WORLD_CUP22_PK_PAGE, buildProto.WorldCup22PkPage, matches.page);
    kit.page(CmdCode.WORLD_CUP22_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    // The same id is spelled liBaoId in this message and libaoId in the pack rows, hence the
    // renaming.
    kit.page(CmdCode.WORLD_CUP22_LI_BAO_PAGE, buildProto.WorldCup22LiBaoPage, player => ({
      itemList: gifts.rows(player).map(({ libaoId, remain }) => ({ liBaoId: libaoId, todayRemainCount: remain })),
    }));
    manageCards(kit, cards);

    // Handlers share one signature, and the meaning of id depends on the option: a task for
    // CLAIM_TASK, for instance. KICK ignores it.
    const options: Record<number, (player: Player, id: number) => Outcome | void> = {
      [Option.KICK]: player => kick(kit, cards, player),
      [Option.CLAIM_TASK]: chores.claim,
      [Option.CHALLENGE](player, id) {
        // The challenge comes before the tally, so one that throws doesn't count towards the daily
        // task of three matches.
        matches.challenge(player, id);
        tally.add(player, MATCHES, 1);
      },
      [Option.REFRESH_TEAMS]: matches.refresh,
      [Option.CLAIM_MATCHES]: matches.claim,
    };
    kit.onPlayer(
      CmdCode.WORLD_CUP22_OPT,
      { request: buildProto.WorldCup22OptReq, reply: buildProto.WorldCup22OptResp },
      ({ player, request: { optType, optId }, reply }) => {
        // Looks at own keys only, so an unknown optType ends in a refusal instead of a call to
        // something that isn't a handler.
        if (!Object.hasOwn(options, optType)) throw new Refusal(Refusal.INVALID);
        // Spreading undefined adds nothing, so a handler without a result, such as CHALLENGE, gets
        // a reply with just its optType.
        reply({ optType, ...options[optType](player, optId) });
      },
    );

    kit.cue('end the football matches', matches.endMatches);
    kit.cue('bring two top strikers', player => cards.raiseToTop(player, FootBallErTypeEnum.ZHONGFENG));
  },
);

/**
 * Joins the daily and weekly boards behind one page, one flag and one claim. The tasks family
 * handles progress and awards, while the extra card of a task is looked up and given here.
 */
function taskBoard(kit: EventKit, cards: FootballCards) {
  // Id 5 reads DAILY[4] and finds the coach card, while 101 reads WEEKLY[0] and finds the striker.
  // An id outside the lists, or a row without a card, yields undefined.
  const cardOf = (id: number) => (id < FIRST_WEEKLY_ID ? DAILY[id - 1] : WEEKLY[id - FIRST_WEEKLY_ID])?.card;
  // Returns the new records so that claim can show them, or an empty list if the task has no card.
  function giveCard(player: Player, id: number): CardRecord[] {
    const card = cardOf(id);
    return card ? cards.give(player, [card]) : [];
  }
  // Both boards get giveCard as onMailed, so a card goes through the same lookup there as on a
  // claim.
  const daily = tasks(kit, { key: 'daily', per: 'day', list: DAILY, onMailed: giveCard });
  const weekly = tasks(kit, {
    key: 'weekly',
    per: 'week',
    list: WEEKLY,
    firstId: FIRST_WEEKLY_ID,
    onMailed: giveCard,
  });

  // Adds a preview of the card to each row. The list is empty for tasks without one, and showing
  // the page gives nothing away.
  const rowsOf = (board: typeof daily, player: Player) =>
    board.rows(player).map(taskItem => {
      const card = cardOf(taskItem.taskId);
      return { taskItem, awardCardItem: card ? [previewOf(card)] : [] };
    });

  return {
    page: (player: Player) => ({ dayTaskList: rowsOf(daily, player), weekTaskList: rowsOf(weekly, player) }),
    isDue: (player: Player) => daily.isDue(player) || weekly.isDue(player),
    claim(player: Player, id: number): Outcome {
      // The board's claim has to come first: if it throws, no card is given.
      const awards = (id < FIRST_WEEKLY_ID ? daily : weekly).claim(player, id);
      return { awards, cards: giveCard(player, id) };
    },
  };
}

/**
 * A weight counts relative to the sum of its own pool.
 */
type Pool = readonly (NewCard & { weight: number })[];

/**
 * The weights add up to 100, so a SUPER card comes in 2 of 100 draws. Star fish and kicks draw
 * from this pool too, so a change here reaches beyond the boxes.
 */
const PRIMARY: Pool = [
  { quality: Quality.NORMAL, weight: 56 },
  { quality: Quality.GOOD, weight: 16 },
  { quality: Quality.SUPER, weight: 2 },
  { universal: UNIVERSAL.TRAINING, weight: 26 },
];
/**
 * These also add up to 100. SUPER is ten times as likely as in PRIMARY, and no NORMAL card can
 * come out.
 */
const ADVANCED: Pool = [
  { quality: Quality.GOOD, weight: 48 },
  { quality: Quality.SUPER, weight: 20 },
  { universal: UNIVERSAL.TRAINING, weight: 12 },
  { universal: UNIVERSAL.COACH, weight: 20 },
];
/**
 * In each row the cost matches drawTimes, so ten draws at once cost the same per card as single
 * ones.
 */
const OFFERS = [
  { id: 1, bType: 1, drawTimes: 1, cost: scouts(1), pool: PRIMARY },
  { id: 2, bType: 1, drawTimes: 10, cost: scouts(10), pool: PRIMARY },
  { id: 3, bType: 2, drawTimes: 1, cost: goldScouts(1), pool: ADVANCED },
  { id: 4, bType: 2, drawTimes: 10, cost: goldScouts(10), pool: ADVANCED },
];

/** The result tells whether a player can open a box. */
function boxes(kit: EventKit, cards: FootballCards) {
  // Lists both kinds even at zero, since the page shows the two counts side by side.
  const held = (player: Player) =>
    [SCOUT_CARD, GOLD_SCOUT_CARD].map(({ id }) => ({ id, count: player.wallet.count(id) }));

  kit.page(CmdCode.WORLD_CIP22_DRAW_CARD_PAGE, buildProto.WorldCup22DrawCardPage, player => ({
    items: OFFERS.map(({ cost, ...offer }) => ({ ...offer, costItems: [cost] })),
    costItems: held(player),
  }));
  kit.onPlayer(
    CmdCode.WORLD_CUP22_GET_CARDS,
    { request: buildProto.WorldCup22DrawCardReq, reply: buildProto.WorldCup22AwardCardsResp },
    ({ player, request, reply }) => {
      const offer = OFFERS.find(({ id }) => id === request.drawId);
      if (!offer) throw new Refusal(Refusal.INVALID);
      // Taken in full before any draw, so nothing is drawn or given if the wallet refuses.
      player.wallet.take(offer.cost);
      // Each draw is independent of the others, so a box of ten may repeat a card and guarantees
      // no quality.
      const drawn = Array.from({ length: offer.drawTimes }, () => kit.world.dice.weighted(offer.pool));
      reply({ scene: CardScene.DRAWN, awards: cards.give(player, drawn) });
    },
  );
  // One card of either kind is enough, because offers 1 and 3 cost a single one.
  return (player: Player) => held(player).some(({ count }) => count > 0);
}

/**
 * Counted per fish, not per catch.
 */
const STAR_FISH_CARDS = 3;

/** The penguin in the rooms carries cards. They reach the player before it has finished falling. */
function starFish(kit: EventKit, cards: FootballCards): void {
  kit.when('caught', ({ player }, { fish }) => {
    // One catch can contain several fish, and only the star kind matters here.
    const stars = fish.filter(caught => caught.fish.species.kind === FISHNAMETYPE.WORLDCUP);
    if (!kit.occasion.isOpen(player)) return;
    // Each star gets a message of its own: two in one catch make two pushes of three cards.
    for (const _ of stars) {
      const won = Array.from({ length: STAR_FISH_CARDS }, () => kit.world.dice.weighted(PRIMARY));
      // The same command also answers a box draw. The scene tells the client which of the two it
      // is showing.
      player.push(CmdCode.WORLD_CUP22_GET_CARDS, buildProto.WorldCup22AwardCardsResp, {
        scene: CardScene.ROOM,
        awards: cards.give(player, won),
      });
    }
  });
}

/**
 * Passes requests on to the card collection. Only the kind of operation is checked here; the card
 * ids go on as they came.
 */
function manageCards(kit: EventKit, cards: FootballCards): void {
  kit.onPlayer(
    CmdCode.WORLD_CUP22_PLAYER_PAGE,
    { request: buildProto.WorldCup22PlayerReq, reply: buildProto.WorldCup22PlayerPage },
    ({ player, request, reply }) => reply(cards.positionPage(player, request.position)),
  );
  kit.onPlayer(
    CmdCode.WORLD_CUP22_CARD_OPT,
    { request: buildProto.WorldCup22CardOptReq, reply: buildProto.WorldCup22OptResp },
    ({ player, request: { optType, card1Id, card2Id, costUniversal }, reply }) => {
      // Which ids count depends on the operation: SET_ON and TAKE_OFF use card1Id, UPGRADE uses
      // both, and BREAK_THROUGH uses card2Id alone.
      if (optType === CardOption.SET_ON) cards.setOn(player, card1Id);
      else if (optType === CardOption.TAKE_OFF) cards.takeOff(player, card1Id);
      else if (optType === CardOption.UPGRADE) cards.upgrade(player, card1Id, card2Id, costUniversal);
      else if (optType === CardOption.BREAK_THROUGH) cards.breakThrough(player, card2Id);
      else throw new Refusal(Refusal.INVALID);
      reply({ optType });
    },
  );
}

/** The results of a kick: scored, saved and wide. */
const KICK_RESULTS = [
  { result: 0, weight: 55, awards: [score(1000), score(1500), diamonds(3), locks(1), lamps(1)], cardChance: 0.4 },
  { result: 1, weight: 30, awards: [score(300), freezes(1)], cardChance: 0 },
  { result: 2, weight: 15, awards: [score(200)], cardChance: 0 },
];

/**
 * Pays one ball, draws the result, then draws one award and perhaps a card from what that result
 * allows.
 */
function kick({ world: { dice, tally } }: EventKit, cards: FootballCards, player: Player): Outcome {
  player.wallet.take(balls(1));
  // Every paid kick counts for the weekly task, whether it scores or not.
  tally.add(player, KICKS, 1);
  // The weights add up to 100, so 55 of 100 kicks score.
  const { result, awards, cardChance } = dice.weighted(KICK_RESULTS);
  const award = dice.pick(awards);
  player.wallet.give(award);
  // Only a goal has a chance above zero. With 0.4 on 55 goals, about 22 of 100 kicks bring a card,
  // drawn from the same pool as the plain boxes.
  const won = dice.chance(cardChance) ? [dice.weighted(PRIMARY)] : [];
  return { result, awards: [award], cards: cards.give(player, won) };
}
