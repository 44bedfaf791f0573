/*
 * Lets a player send three ships on timed voyages paid for with tokens, and collect boxes and
 * score when they return. The function `expeditions` owns the voyages and answers the ship
 * messages; the setup adds tasks, packs, a ranking and pages, and reads the fleet only through the
 * functions it gets back. A ship goes from idle to sailing to returned, and each message that
 * changes a ship is accepted in just one of these states. The state itself is not stored but
 * worked out from the voyage record and the clock.
 */
import { Outcome, ShipStateEnum } from '@game/common/data/activity408';
import { amountOf, type Award, score } from '@game/common/data/props';
import { MINUTE_MS } from '@game/common/days';
import { props } from '@game/common/props/activity408';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const { SMALL_TOKEN, SMALL_TOKEN_PIECE, MIDDLE_TOKEN, BIG_TOKEN, HOURGLASS, SMALL_BOX, MIDDLE_BOX, BIG_BOX } = props;
const [smalls, middles, bigs] = [SMALL_TOKEN, MIDDLE_TOKEN, BIG_TOKEN].map(({ id }) => amountOf(id));
const [pieces, hourglasses] = [SMALL_TOKEN_PIECE, HOURGLASS].map(({ id }) => amountOf(id));

/**
 * RULE repeats this figure and the hour of HOURGLASS_MS as plain text, so a change here must be
 * made there too.
 */
const PIECES_A_TOKEN = 10;
const HOURGLASS_MS = 60 * MINUTE_MS;

/**
 * A row such as [240, 3, 4, 2500, 6000] reads: four hours at sea, 3 tokens to sail, then 4 boxes
 * and a score between 2500 and 6000 on return.
 */
type Destination = [minutes: number, tokens: number, boxes: number, minScore: number, maxScore: number];

const shipOf = (tokenId: number, boxId: number, ...destinations: Destination[]) =>
  destinations.map(([minutes, costCount, boxCount, minScore, maxScore]) => ({
    minutes,
    costCount,
    costItem: tokenId,
    boxCount,
    minScore,
    maxScore,
    boxId,
  }));

/** The voyages of each ship, by the ship's type less 1. */
export const SHIPS = [
  shipOf(SMALL_TOKEN.id, SMALL_BOX.id, [60, 1, 1, 500, 1500], [120, 2, 2, 1200, 3200], [240, 3, 4, 2500, 6000]),
  shipOf(MIDDLE_TOKEN.id, MIDDLE_BOX.id, [120, 1, 1, 2000, 4000], [240, 2, 2, 5000, 9000], [480, 3, 4, 9000, 16_000]),
  shipOf(BIG_TOKEN.id, BIG_BOX.id, [240, 1, 1, 5000, 9000], [480, 2, 2, 12_000, 20_000], [720, 3, 4, 20_000, 36_000]),
];

/** The last minute at which a ship may sail: the longest voyage must end before the event does. */
const DEADLINE_MINUTES = Math.max(...SHIPS.flat().map(({ minutes }) => minutes));

const RULE = [
  '1. 消耗船令即可派出对应的探险船，航程越长，带回的宝箱越多。',
  '2. 捕鱼可获得船令碎片，10个碎片可合成1枚小型船令。完成每日任务可获得各种船令。',
  '3. 使用时光沙漏可使航行缩短1小时，航海时间仍按完整航程计算。探险截止后不能再加速。',
  '4. 探险船返航后即可领取收获，活动结束时尚未领取的通过邮件发放。',
  '5. 航海排行按航海总时间计算，排行奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The ship expedition, a page of the activity centre. */
export const activity408 = event(
  {
    type: 408,
    name: '深海探险',
    side: 'right',
    centre: true,
    scenario: { props: [smalls(5), middles(3), bigs(3), hourglasses(20), pieces(12)] },
  },
  kit => {
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [smalls(2)] },
        { name: '开炮300次', measure: 'shots', need: 300, awards: [smalls(2), hourglasses(1)] },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [middles(1)] },
        { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [middles(1), hourglasses(1)] },
        { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [bigs(1)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [bigs(1), hourglasses(2)] },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 40801, name: '沙漏小礼包', price: 60, limit: 3, awards: [score(60_000), hourglasses(4), smalls(2)] },
        { id: 40802, name: '沙漏中礼包', price: 300, limit: 2, awards: [score(300_000), hourglasses(12), middles(6)] },
        { id: 40803, name: '沙漏大礼包', price: 680, awards: [score(680_000), hourglasses(30), bigs(8)] },
      ],
    });
    const fleet = expeditions(kit);
    // Points are seconds at sea, so the rivals' figures are seconds too: 324,000 is 90 hours and
    // 10,800 is 3 hours.
    const ranking = contest(kit, {
      points: fleet.secondsAtSea,
      rivals: { count: 40, best: 324_000, least: 10_800 },
    });

    const canCompose = ({ wallet }: Player) => wallet.count(SMALL_TOKEN_PIECE.id) >= PIECES_A_TOKEN;
    // When no ship can sail any more, tokens are useless and light no dot.
    const paysTokens = (player: Player) => fleet.canSail(player) && (chores.isDue(player) || canCompose(player));
    const piecesOf = ({ wallet }: Player) => ({
      smallTokenPieces: wallet.count(SMALL_TOKEN_PIECE.id),
      smallTokenNeed: PIECES_A_TOKEN,
    });

    kit.dots([paysTokens, fleet.isDue]);
    kit.drop({ chance: byWorth(0.003), awards: [pieces(1)] });
    kit.page(CmdCode.SHTX_MAIN_PAGE, buildProto.ShenHaiTanXianMainPageResp, player => ({
      ...fleet.overview(player),
      actTime: kit.occasion.timeText(player),
      playRule: RULE,
      taskRp: Number(paysTokens(player)),
      smallToken: player.wallet.count(SMALL_TOKEN.id),
      midToken: player.wallet.count(MIDDLE_TOKEN.id),
      bigToken: player.wallet.count(BIG_TOKEN.id),
      speedItem: player.wallet.count(HOURGLASS.id),
    }));
    kit.page(CmdCode.SHTX_TOKEN_PAGE, buildProto.ShenHaiTanXianTokenPageResp, player => ({
      ...piecesOf(player),
      tasks: chores.rows(player),
    }));
    kit.page(CmdCode.SHTX_TOKEN_COMPOSE, buildProto.ShenHaiTanXiaTokenComposeResp, player => {
      // The pieces go first, so that if taking them throws, no token has been given. `piecesOf`
      // runs afterwards and reports what is left: 12 pieces become one token and 2 pieces.
      player.wallet.take(pieces(PIECES_A_TOKEN));
      player.wallet.give(smalls(1));
      return { awards: [smalls(1)], ...piecesOf(player) };
    });
    kit.onPlayer(
      CmdCode.SHTX_TOKEN_TASK_AWARD,
      { request: buildProto.ShenHaiTanXianTaskAwardResq, reply: buildProto.ShenHaiTanXianTaskAwardResp },
      ({ player, request: { taskId }, reply }) => reply({ awards: chores.claim(player, taskId) }),
    );
    kit.page(CmdCode.SHTX_SPEED_LIBAO_PAGE, buildProto.ShenHaiTanXianSpeedLibaoResp, player => ({
      libaos: gifts.rows(player).map(({ libaoId, limit, bought }) => ({ lbId: libaoId, info: limit, bought })),
    }));
    kit.page(CmdCode.SHTX_RANK_INFO, buildProto.ShenHaiTanXianRankInfoResp, player => {
      const { rankList, myRank } = ranking.page(player);
      // The player's own row stands first in the array so that it gets the same renaming as the
      // list, and is then split off again.
      const [own, ...ranks] = [myRank, ...rankList].map(({ rank, nickname, points, awards }) => ({
        rank,
        nick: nickname,
        time: points,
        awards,
      }));
      return { ranks, myRank: own };
    });
  },
);

/** The three ships, each on at most one voyage. */
function expeditions(kit: EventKit) {
  const { clock, dice, tally } = kit.world;
  const SECONDS: Measure = 'activity408.secondsAtSea';
  /** The running voyages, by the ship's type. */
  const voyagesOf = kit.state((): Partial<Record<number, { index: number; returnsAt: number }>> => ({}), {
    key: 'voyages',
  });

  // Twelve hours before the event ends for the player, as the longest voyage takes 720 minutes. A
  // voyage begun before this moment is back before the end, and hourglasses only bring its return
  // forward; the mailing of leftovers relies on that.
  const closesAt = (player: Player) => kit.occasion.endsAt(player) - DEADLINE_MINUTES * MINUTE_MS;
  const canSail = (player: Player) => clock.now() < closesAt(player);

  function stateOf(player: Player, type: number) {
    // A missing record is what makes a ship idle, so a ship that has returned stays over until its
    // record is deleted.
    const voyage = voyagesOf(player)[type];
    if (!voyage) return ShipStateEnum.LEISURE;
    return voyage.returnsAt > clock.now() ? ShipStateEnum.EXPEDING : ShipStateEnum.OVER;
  }

  // Guards each change to a ship. The type is tested first, since `stateOf` would report an
  // unknown type as idle. A returned ship skips the second test, so collecting stays open after
  // the deadline, while sailing and speeding up do not.
  function check(player: Player, type: number, state: number): void {
    if (!Object.hasOwn(SHIPS, type - 1) || stateOf(player, type) !== state) throw new Refusal('探险船状态已变化');
    if (state !== ShipStateEnum.OVER && !canSail(player)) throw new Refusal('探险已截止');
  }

  function unload(player: Player, type: number): Award[] {
    // The voyage must be read before its record is deleted. The deletion makes the ship idle
    // again, so a repeated claim fails in `check`. Time is credited here, not at sailing, and by
    // the full length in SHIPS: a 720-minute voyage adds 43,200 seconds however many hourglasses
    // were used.
    const { boxId, boxCount, minScore, maxScore, minutes } = SHIPS[type - 1][voyagesOf(player)[type]!.index];
    delete voyagesOf(player)[type];
    tally.add(player, SECONDS, minutes * 60);
    return [{ id: boxId, count: boxCount }, score(dice.integer(minScore, maxScore))];
  }

  /** Takes the price. If the player has too little, the reply says so, and the client opens a shop. */
  function pay({ wallet }: Player, price: Award, then: () => void) {
    if (wallet.count(price.id) < price.count) return { state: Outcome.SHORT };
    wallet.take(price);
    then();
    return { state: Outcome.DONE };
  }

  kit.onPlayer(
    CmdCode.SHTX_SHIP_INFO,
    { request: buildProto.ShenHaiTanXianShipInfoReq, reply: buildProto.ShenHaiTanXianShipInfoResp },
    ({ player, request: { type }, reply }) => {
      const views = SHIPS[type - 1];
      if (!views) throw new Refusal(Refusal.INVALID);
      const voyage = voyagesOf(player)[type];
      const state = stateOf(player, type);
      // An idle ship is shown with its possible voyages; one under way or back is shown with the
      // voyage it was sent on, its time left held at 0 after the return.
      if (!voyage) return reply({ state, views });
      reply({ state, leftTime: Math.max(0, voyage.returnsAt - clock.now()), awards: views[voyage.index] });
    },
  );

  kit.onPlayer(
    CmdCode.SHTX_SHIP_FORWARD,
    { request: buildProto.ShenHaiTanXianShipForwardReq, reply: buildProto.ShenHaiTanXianShipForwardResp },
    ({ player, request: { type, index }, reply }) => {
      check(player, type, ShipStateEnum.LEISURE);
      // `check` has already proved the type, so only the index can miss here. It counts from 0:
      // index 1 for the middle ship costs 2 tokens and takes 240 minutes.
      const destination = SHIPS[type - 1][index];
      if (!destination) throw new Refusal(Refusal.INVALID);
      const { costItem: id, costCount: count, minutes } = destination;
      // `pay` calls this only after taking the tokens, so a player who has too few gets no voyage.
      const setSail = () => (voyagesOf(player)[type] = { index, returnsAt: clock.now() + minutes * MINUTE_MS });
      reply(pay(player, { id, count }, setSail));
    },
  );

  kit.onPlayer(
    CmdCode.SHTX_SHIP_SPEED,
    { request: buildProto.ShenHaiTanXianShipSpeedReq, reply: buildProto.ShenHaiTanXianShipSpeedResp },
    ({ player, request: { type }, reply }) => {
      check(player, type, ShipStateEnum.EXPEDING);
      // An hour may be more than is left: with 20 minutes to go, the return moves 40 minutes into
      // the past and the ship is over at once.
      reply(pay(player, hourglasses(1), () => (voyagesOf(player)[type]!.returnsAt -= HOURGLASS_MS)));
    },
  );

  kit.onPlayer(
    CmdCode.SHTX_SHIP_AWARD,
    { request: buildProto.ShenHaiTanXianShipAwardReq, reply: buildProto.ShenHaiTanXianShipAwardResp },
    ({ player, request: { type }, reply }) => {
      check(player, type, ShipStateEnum.OVER);
      const awards = unload(player, type);
      player.wallet.give(...awards);
      reply({ awards });
    },
  );
  // Every ship is home by then, since none may sail too late.
  mailLeftovers(kit, kit.occasion, player =>
    Object.keys(voyagesOf(player)).flatMap(type => unload(player, Number(type))),
  );

  kit.cue('bring the ships home', player => {
    // The present moment is enough, as `stateOf` counts a voyage as running only while its return
    // lies ahead. The ships still have to be unloaded.
    for (const voyage of Object.values(voyagesOf(player))) if (voyage) voyage.returnsAt = clock.now();
  });

  return {
    canSail,
    secondsAtSea: (player: Player) => tally.count(player, kit.occasion, SECONDS),
    isDue: (player: Player) => SHIPS.some((_, index) => stateOf(player, index + 1) === ShipStateEnum.OVER),
    // Ship types 1, 2 and 3 are one above their places in SHIPS. `deadLine` is a length in
    // minutes, 720, while `endTime` is a moment in seconds.
    overview: (player: Player) => ({
      deadLine: DEADLINE_MINUTES,
      endTime: Math.floor(closesAt(player) / 1000),
      smallShip: stateOf(player, 1),
      midShip: stateOf(player, 2),
      bigShip: stateOf(player, 3),
    }),
  };
}
