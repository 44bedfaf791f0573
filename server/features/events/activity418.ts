/*
 * Runs a board game paid for with tokens: a roll takes a tier's price, moves the player's position
 * on that tier's board by 1 to 6, and pays for the cell where it stops and for a box that it
 * reaches. Tasks, packs, drops and some step awards bring in new tokens. Each roll also adds its
 * steps to a tally of its tier, from which both the ranking points and the step awards are worked
 * out. The positions, cells and boxes are state held per player in boards(), while the set-up
 * function wires the pages and sends the client's requests through one table of options.
 */
import { Option, StepAwardState } from '@game/common/data/activity418';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity418';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { merged, scaled } from '../../families/awards';
import { claims, ClaimStatus } from '../../families/claims';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { Refusal } from '../../feature';

const tokens = amountOf(props.TOKEN.id);

/**
 * The text states the ranking factors 3 and 10, which the code takes from the costs in TIERS, so
 * the two must be changed together.
 */
const RULE = [
  '1. 完成任务、捕鱼及购买令牌礼包可获得寻宝令。',
  '2. 消耗寻宝令转动步数转盘，棋子按步数前进，停留的格子即为奖励；红色格子的奖励有额外加成。',
  '3. 每次到达终点可开启一个宝箱，随后格子上的奖励全部刷新。',
  '4. 白银、黄金、钻石三条道路各自前进，消耗的寻宝令越多奖励越丰厚。',
  '5. 累计步数达到要求可领取步数奖励。',
  '6. 排行榜按前进的步数排名（黄金按3倍、钻石按10倍计算），奖励在活动结束后通过邮件发放。',
].join('<br/>');

const CELLS = 22;
/** The place behind the last cell, where the box stands. */
const BOX = CELLS;
/**
 * The largest step is far below CELLS, so one roll can reach one box at most. The client gets this
 * list too, as stepChoose.
 */
const STEPS = [1, 2, 3, 4, 5, 6];
const BONUSES = [50, 100, 200];
const LUCKY_CELLS = 5;

/** What a cell may hold, for each token that a roll costs. */
const CELL_AWARDS = [score(800), score(1200), diamonds(2), locks(1), freezes(1), lamps(1)];

/** The three boards, from the cheapest. */
const TIERS = [
  { cost: 1, boxes: [score(6000), diamonds(20), brassMissiles(1)], steps: [30, 90, 180] },
  { cost: 3, boxes: [score(20_000), diamonds(60), silverMissiles(1)], steps: [20, 60, 120] },
  { cost: 10, boxes: [score(70_000), diamonds(200), goldMissiles(2)], steps: [10, 30, 60] },
];
/**
 * The tier counts from 0 here. A roll writes under this key and the ranking and the step awards
 * read it, so all three must build it in the same way.
 */
const stepsIn = (tier: number): Measure => `activity418.steps${tier}`;

const TOKEN_PACK = 41801;
const PACKS = [
  { id: 41802, name: '探路礼包', price: 60, limit: 3, awards: [score(60_000), tokens(10)], extra: [tokens(2)] },
  { id: 41803, name: '远航礼包', price: 300, limit: 2, awards: [score(300_000), tokens(55)], extra: [tokens(15)] },
  { id: 41804, name: '宝岛礼包', price: 680, awards: [score(680_000), tokens(140)], extra: [tokens(50)] },
];

/** The board walk. */
export const activity418 = event(
  {
    type: 418,
    name: '环岛寻宝',
    runs: 'turns',
    side: 'right',
    scenario: { props: [tokens(60)] },
  },
  kit => {
    const { tally, mall } = kit.world;
    const board = boards(kit);
    const milestones = stepAwards(kit);
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [tokens(2)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [tokens(3)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [tokens(3)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [tokens(3)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [tokens(2)] },
      ],
    });
    kit.offer({
      cid: String(TOKEN_PACK),
      name: '寻宝令礼包',
      price: 30,
      awards: [tokens(5), score(30_000)],
      hasOwnCommand: true,
    });
    const gifts = packs(kit, { per: 'day', list: PACKS });
    // Steps weigh as much as the tokens they cost: 40 steps on the first board, 10 on the second
    // and 5 on the third make 40 + 30 + 50 = 120 points.
    const ranking = contest(kit, {
      points: player =>
        TIERS.reduce((sum, { cost }, tier) => sum + cost * tally.count(player, kit.occasion, stepsIn(tier)), 0),
      rivals: { count: 40, best: 2600, least: 30 },
    });
    // One token is enough, because the cheapest board costs 1.
    const canRoll = (player: Player) => player.wallet.count(props.TOKEN.id) > 0;
    const flagsOf = kit.dots([player => canRoll(player) || milestones.isDue(player), chores.isDue, null, null]);

    kit.drop({ chance: byWorth(0.0008), awards: [tokens(1)] });
    kit.page(CmdCode.RICH_MAN_MAIN_PAGE, buildProto.RichManMainPageRes, player => ({
      rule: RULE,
      remainSeconds: kit.occasion.secondsLeft(player),
      rpList: flagsOf(player),
    }));
    kit.page(CmdCode.RICH_MAN_RUN_PAGE, buildProto.RichManRunPageRes, player => ({
      stepInfo: board.pages(player).map((page, tier) => ({ ...page, ...milestones.page(player, tier) })),
      cost: tokens(player.wallet.count(props.TOKEN.id)),
    }));
    kit.page(CmdCode.RICH_MAN_TASK_PAGE, buildProto.RichManTaskPageRes, player => ({
      taskItem: chores.rows(player),
      libaoId: TOKEN_PACK,
    }));
    kit.page(CmdCode.RICH_MAN_RANK_PAGE, buildProto.ActRankPage, ranking.page);
    // The extra awards are found by index, so this relies on the rows coming in the order of PACKS
    // with none left out.
    kit.page(CmdCode.RICH_MAN_LIBAO_PAGE, buildProto.RichManLibaoPageRes, player => ({
      libao: gifts.rows(player).map(({ libaoId, remain }, index) => ({
        libaoId,
        dayRemain: remain,
        extra: PACKS[index].extra,
      })),
    }));

    const options: Record<number, (player: Player, param: number) => Outcome> = {
      [Option.ROLL]: board.roll,
      [Option.CLAIM_TASK]: (player, id) => ({ awards: chores.claim(player, id) }),
      [Option.BUY_TOKENS]: (player, count) => ({ awards: mall.sell(player, String(TOKEN_PACK), count) }),
      [Option.CLAIM_STEPS]: (player, code) => ({ awards: milestones.claim(player, code) }),
    };
    kit.onPlayer(
      CmdCode.RICH_MAN_OPT,
      { request: buildProto.RichManOptReq, reply: buildProto.RichManOptRes },
      ({ player, request: { opt, params }, reply }) => {
        // Without this test an unknown option would end in a call of undefined instead of a proper
        // refusal, and an inherited key would pass for an option.
        if (!Object.hasOwn(options, opt)) throw new Refusal(Refusal.INVALID);
        const outcome = options[opt](player, params);
        // The count is taken after the option has run, so it includes the tokens just spent or
        // won.
        reply({ opt, remainTools: player.wallet.count(props.TOKEN.id), ...outcome });
      },
    );
    kit.cue('stand before the treasure box', board.standBeforeBox);
  },
);

interface Cell {
  /**
   * Already multiplied by the tier's cost, but without the bonus, which is added only when the
   * cell is won.
   */
  award: Award;
  /** How much the cell adds to its award, in percent. */
  bonus: number;
}

/** What a roll or a claim brings. */
interface Outcome {
  awards: readonly Award[];
  step?: number;
  /**
   * The box that the token was heading for before the roll, as an index into the tier's boxes. It
   * is set even if the box was not reached.
   */
  finalIndex?: number;
  /**
   * The cells as they are after the roll, so the client sees the new ones as soon as a box has
   * been reached.
   */
  gridAwardShow?: ReturnType<typeof shownCells>;
}

const shownCells = (cells: readonly Cell[]) =>
  cells.map(({ award, bonus }, grid) => ({ grid, add: bonus, awardShow: award }));

/** Each player's three boards, one to a tier. */
function boards(kit: EventKit) {
  const { dice, tally } = kit.world;

  function newCells(cost: number): Cell[] {
    // Cutting five indexes off a shuffled list makes five different cells lucky. Five separate
    // picks could hit the same cell twice.
    const lucky = dice.shuffled(Array.from({ length: CELLS }, (_, cell) => cell)).slice(0, LUCKY_CELLS);
    return Array.from({ length: CELLS }, (_, cell) => {
      // Two diamonds on the board of cost 3 become 6 here, and with a bonus of 50 a roll pays them
      // at 150 percent, which is 9.
      const { id, count } = dice.pick(CELL_AWARDS);
      return { award: { id, count: count * cost }, bonus: lucky.includes(cell) ? dice.pick(BONUSES) : 0 };
    });
  }
  // The bounds are written for the three boxes in each tier, so a list of another length needs
  // them changed.
  const pickBox = () => dice.integer(0, 2);
  const boardsOf = kit.state(() => TIERS.map(({ cost }) => ({ position: 0, box: pickBox(), cells: newCells(cost) })));

  /** Moves the token. It wins what lies where it stops, and a box that it reaches on its way. */
  function roll(player: Player, number: number): Outcome {
    const tier = TIERS.at(number - 1);
    // The client counts tiers from 1. Number 0 would become at(-1), which is the last tier, so it
    // needs a test of its own.
    if (!tier || number < 1) throw new Refusal(Refusal.INVALID);
    player.wallet.take(tokens(tier.cost));
    const board = boardsOf(player)[number - 1];
    // Read before a new box is drawn below, since the prize and the reply both mean the old one.
    const finalIndex = board.box;
    const step = dice.pick(STEPS);
    // From the box any step satisfies the sum in the next line, so without this flag leaving a box
    // would win it a second time.
    const leavesBox = board.position === BOX;
    const reachesBox = !leavesBox && board.position + step >= BOX;
    // Must come before the cell is paid: a token that passes the box stops on the fresh cells, not
    // on the old ones.
    if (reachesBox) board.cells = newCells(tier.cost);
    // There are 23 positions, the box included. From 20 a step of 2 stops at the box, 22, and a
    // step of 4 gives 24 % 23 = 1. From the box a step of 1 leads to cell 0.
    board.position = (board.position + step) % (BOX + 1);

    const won: Award[] = reachesBox ? [tier.boxes[finalIndex]] : [];
    // A stop exactly at the box pays no cell and keeps the box's index. The next box is drawn when
    // the token moves on, or at once if it went past.
    if (board.position !== BOX) {
      const { award, bonus } = board.cells[board.position];
      won.push(...scaled([award], 100 + bonus));
      if (leavesBox || reachesBox) board.box = pickBox();
    }
    const awards = merged(won);
    player.wallet.give(...awards);
    tally.add(player, stepsIn(number - 1), step);
    return { awards, step, finalIndex, gridAwardShow: shownCells(board.cells) };
  }

  /** The way to the next box of each board is worth its part. */
  mailLeftovers(kit, undefined, player =>
    boardsOf(player).flatMap((board, tier) =>
      // A token that stands at a box has just opened it.
      partOf([TIERS[tier].boxes[board.box]], (drain(board, 'position') % BOX) / BOX),
    ),
  );

  return {
    roll,
    // The boards come in the order of TIERS, by which the run page joins each of them with its
    // step awards.
    pages: (player: Player) =>
      boardsOf(player).map(({ position, box, cells }, tier) => ({
        gridAwardShow: shownCells(cells),
        redFloor: cells.flatMap(({ bonus }, cell) => (bonus > 0 ? [cell] : [])),
        currentPos: position,
        finalAwardShow: TIERS[tier].boxes,
        finalAwardIndex: box,
        stepChoose: STEPS,
        costCount: TIERS[tier].cost,
      })),
    // From the last cell any step reaches the box: a 1 stops at it, and a higher one goes past.
    standBeforeBox: (player: Player) => boardsOf(player).forEach(board => (board.position = BOX - 1)),
  };
}

const StepState = {
  [ClaimStatus.CLAIMABLE]: StepAwardState.CLAIMABLE,
  [ClaimStatus.CLAIMED]: StepAwardState.CLAIMED,
  [ClaimStatus.UNFINISHED]: StepAwardState.UNFINISHED,
};
/**
 * Must stay above every step goal, or ids of two tiers could meet. The goal of 60 steps on the
 * second board gets 10000 * 2 + 60 = 20060.
 */
const TIER_CODE = 10_000;

/** The awards for walking far. An award's id holds its tier and its steps. */
function stepAwards(kit: EventKit) {
  const walked = (player: Player, tier: number) => kit.world.tally.count(player, kit.occasion, stepsIn(tier));
  // The three prizes match a tier's three step goals by index. The board of cost 3 pays 9000 score
  // at 20 steps, 24 diamonds at 60 and 6 tokens at 120.
  const prizesOf = (cost: number) => [score(3000 * cost), diamonds(8 * cost), tokens(2 * cost)];
  const goals = claims(kit, {
    key: 'steps',
    goals: TIERS.flatMap(({ cost, steps }, tier) =>
      steps.map((need, index) => ({
        id: TIER_CODE * (tier + 1) + need,
        tier,
        need,
        awards: [prizesOf(cost)[index]],
      })),
    ),
    progress: (player, { tier }) => walked(player, tier),
    isPaidFor: true,
  });

  return {
    ...goals,
    // Gives one tier's part of the run page. The rows hold the goals of all tiers, hence the
    // filter, and awards[0] is enough because each goal is built with a single award.
    page(player: Player, tier: number) {
      const steps = walked(player, tier);
      const rows = goals.rows(player).filter(row => row.tier === tier);
      return {
        stepAwardShow: rows.map(({ need, status, awards }) => ({
          grid: need,
          state: StepState[status],
          awardShow: awards[0],
        })),
        currentStep: steps,
        totalStep: steps,
      };
    },
  };
}
