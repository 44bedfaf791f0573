/*
 * Offers one trial a day for each kind of room: catch enough of a given fish without going past a
 * limit on shots or minutes. The state of a day holds at most one running order and the way each
 * other trial has ended. Accepting notes the current tally, catches then raise the order's count,
 * and submitting pays it out. Nearly everything reads the state through `todayOf`, which first
 * clears away an order whose time has run out.
 */
import { Option, TaskStatus } from '@game/common/data/activity305';
import { type Award, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { HOUR_MS, secondsToMidnight } from '@game/common/days';
import { taskFish } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored, rulesOf } from '../../core/markup';
import { event } from '../../families/event';
import { diamonds, lamps, lasers, locks } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { Refusal } from '../../feature';
import type { Seat } from '../../room/Seat';

/**
 * Fish that are always plentiful, so that everybody can catch enough in a few minutes. A task asks for so many that
 * together they have this worth.
 */
const TASK_FISH = taskFish(3, 5);
/**
 * The count is rounded up: a fish worth 30 is asked for 7 times, as 200 / 30 is 6.67.
 */
const TASK_WORTH = 200;
const TASK_MS = HOUR_MS;

/** What the easiest way of a task pays, by the kind of room, from the lowest. */
const BEANS = [1500, 4000, 9000, 20_000];

/** The ways to do a task. The harder its limit is to keep, the more it pays. */
const WAYS: { name: string; counts: 'shots' | 'minutes'; limit: number; pays: number; extra: Award }[] = [
  { name: '稳扎稳打', counts: 'shots', limit: 1500, pays: 1, extra: locks(2) },
  { name: '弹无虚发', counts: 'shots', limit: 700, pays: 1.5, extra: lamps(3) },
  { name: '速战速决', counts: 'minutes', limit: 5, pays: 2, extra: lasers(1) },
];
const LIMITS = {
  shots: { name: '发射炮弹', unit: '发' },
  minutes: { name: '在房时间', unit: '分钟' },
};

const RULE = rulesOf(
  '每个房间每天有一项试炼，任选一种方式接受，接受后不可更改。同一时间只能进行一项。',
  '在指定房间捕获指定的鱼，并且不超出所选方式的限制，即可提交领奖。',
  `接受后须在${TASK_MS / HOUR_MS}小时内且当天完成，逾期未完成即作废。`,
  '放弃或过期的试炼同样消耗当天的任务次数。',
);

/**
 * The one trial under way. Its task id starts at 1 and also picks the room, as `ROOM_KINDS[taskId
 * - 1]`.
 */
interface Order {
  taskId: number;
  /**
   * Index into `WAYS`, from 0. The client knows it as `taskItemId`, which is one higher.
   */
  way: number;
  caught: number;
  /** What the tally had counted towards the limit when the player accepted the order. */
  countedBefore: number;
  expiresAt: number;
}

/**
 * A task is either the running order, listed in `ended`, or still open.
 */
interface Day {
  order?: Order;
  /** How each finished task has ended, by its id. */
  ended: Record<number, number>;
}

/**
 * Describes one way of a task for the client and works out its awards. Task 3 the second way pays
 * 9000 * 1.5 = 13,500 score, the lamps, and 2 * 3 * 1.5 = 9 diamonds; the first two tasks give no
 * diamonds.
 */
const itemOf = (taskId: number, way: number) => {
  const { name, counts, limit, pays, extra } = WAYS[way];
  return {
    taskItemName: name,
    taskItemDesc: `${LIMITS[counts].name}不超过${colored('#d2321e', limit)}${LIMITS[counts].unit}`,
    awards: [score(BEANS[taskId - 1] * pays), extra, ...(taskId > 2 ? [diamonds(2 * taskId * pays)] : [])],
    taskItemType: way,
    taskId,
    taskItemId: way + 1,
    limitVal: limit,
  };
};

/** The refining of treasures: a task a day for each kind of room, numbered from 1. */
export const activity305 = event({ type: 305, name: '试炼夺宝', side: 'right', centre: true }, kit => {
  const { clock, company, rooms, tally } = kit.world;
  const stateOf = kit.state((): Day => ({ ended: {} }), { per: 'day' });

  // The pick isn't stored in the order. The page, the count and the check for completion each ask
  // again, and rely on getting the same fish for the same task.
  const fishOf = (taskId: number) => company.dice(`refining ${taskId}`).pick(TASK_FISH);
  const needOf = (taskId: number) => Math.ceil(TASK_WORTH / fishOf(taskId).worth);
  const isCaught = ({ taskId, caught }: Order) => caught >= needOf(taskId);

  /** The player's day. An order whose time has run out ends here, unless its fish were caught in time. */
  function todayOf(player: Player): Day {
    const today = stateOf(player);
    const { order } = today;
    // An order is over at the very millisecond of `expiresAt`.
    if (order && !isCaught(order) && order.expiresAt <= clock.now()) end(today, order, TaskStatus.EXPIRED);
    return today;
  }

  // The entry in `ended` closes the task for the rest of the day, however it ended, so giving up
  // uses it up as well.
  function end(today: Day, { taskId }: Order, status: number): void {
    today.ended[taskId] = status;
    delete today.order;
  }

  // Takes in only what the player spent in the room of the task, so playing elsewhere costs
  // nothing.
  const counted = (player: Player, { taskId, way }: Pick<Order, 'taskId' | 'way'>) =>
    tally.spentAtSea(player, 'day', WAYS[way].counts, { rooms: [ROOM_KINDS[taskId - 1].serverId] });
  // The tally runs all day, so what came before the order is subtracted: 40 shots before accepting
  // and 100 now make 60 used.
  const usedBy = (player: Player, order: Order) => counted(player, order) - order.countedBefore;
  // Reaching the limit is still within it: with a limit of 700, shot 701 is the first too many.
  const isPastLimit = (player: Player, order: Order) => usedBy(player, order) > WAYS[order.way].limit;
  // A running order closes all the other tasks too. A number without a room is never open.
  const isOpen = ({ order, ended }: Day, taskId: number) =>
    !order && ROOM_KINDS[taskId - 1] !== undefined && !(taskId in ended);

  function baseTask({ order, ended }: Day, taskId: number) {
    return {
      limitRoomType: ROOM_KINDS[taskId - 1].multiples[0],
      fishType: fishOf(taskId).kind,
      catchFishCountLimit: needOf(taskId),
      status: order?.taskId === taskId ? TaskStatus.UNDER_WAY : (ended[taskId] ?? TaskStatus.OPEN),
      taskId,
    };
  }

  function accept(player: Player, taskId: number, itemId: number): void {
    // Going through `todayOf` ends an order that has run out, which would otherwise block the new
    // one.
    const [today, way] = [todayOf(player), itemId - 1];
    if (!WAYS[way] || !isOpen(today, taskId)) throw new Refusal('该试炼不可接受');
    // Asked before anything is stored, so that nobody uses up a trial in a room he can't enter.
    const obstacle = rooms.obstacleTo(player, ROOM_KINDS[taskId - 1]);
    if (obstacle) throw new Refusal(obstacle);
    const now = clock.now();
    // The order has to end with the day because the state does. Accepted at 23:30, it lasts 30
    // minutes instead of the full hour.
    today.order = {
      taskId,
      way,
      caught: 0,
      countedBefore: counted(player, { taskId, way }),
      expiresAt: now + Math.min(TASK_MS, secondsToMidnight(now) * 1000),
    };
  }

  // Ends the order before its awards go out, so they can't be collected twice. Paying is up to the
  // caller: `commit` fills the wallet, the leftovers go by mail.
  function takeAwards(player: Player, order: Order): Award[] {
    end(stateOf(player), order, TaskStatus.DONE);
    return itemOf(order.taskId, order.way).awards;
  }

  // An order whose fish were caught in time survives `todayOf`, so it can still be submitted after
  // its hour, as long as the day lasts.
  function commit(player: Player): Award[] {
    const { order } = todayOf(player);
    if (!order) throw new Refusal('试炼已过期');
    if (!isCaught(order)) throw new Refusal('试炼尚未完成');
    const awards = takeAwards(player, order);
    player.wallet.give(...awards);
    return awards;
  }

  // Reads the bare state, since expiry makes no difference here: a completed order is paid in any
  // case, and an unfinished one yields nothing.
  mailLeftovers(kit, 'day', player => {
    const { order } = stateOf(player);
    return order && isCaught(order) ? takeAwards(player, order) : [];
  });

  /** Ends the running order. An order that has just run out needs no giving up. */
  function giveUp(player: Player): void {
    const today = todayOf(player);
    if (!today.order) return;
    // Giving up now would throw away awards that are already earned.
    if (isCaught(today.order)) throw new Refusal('试炼已完成，请提交领奖');
    end(today, today.order, TaskStatus.GIVEN_UP);
  }

  /** Counts caught fish for the running order. Fish that are caught past its limit don't count. */
  function count({ player, room }: Seat, kinds: readonly number[]): void {
    const { order } = todayOf(player);
    if (!order || room.placeId !== ROOM_KINDS[order.taskId - 1].serverId || isPastLimit(player, order)) return;
    const { kinds: wanted } = fishOf(order.taskId);
    // Capped at the goal: with 6 of 7 caught, a haul of 3 matching fish gives 7. Once there, the
    // order stays complete even if the player goes past the limit later.
    order.caught = Math.min(needOf(order.taskId), order.caught + kinds.filter(kind => wanted.includes(kind)).length);
  }

  function progressOf(player: Player, order: Order) {
    const { unit } = LIMITS[WAYS[order.way].counts];
    // Rounded up, and kept at 0 for a completed order that has outlived its time.
    const minutes = Math.max(0, Math.ceil((order.expiresAt - clock.now()) / 60_000));
    const used = usedBy(player, order);
    return {
      taskItemInfo: itemOf(order.taskId, order.way),
      currentCatchCount: order.caught,
      catchFishCountLimit: needOf(order.taskId),
      currentVal: used,
      tips: `剩余时间${colored('#d2321e', minutes)}分钟，已用${colored('#d2321e', used)}${unit}`,
    };
  }

  kit.when('caught', (seat, haul) =>
    count(
      seat,
      haul.fish.map(({ fish }) => fish.species.kind),
    ),
  );
  kit.dots([
    player => {
      const { order } = todayOf(player);
      return order !== undefined && isCaught(order);
    },
  ]);

  kit.page(CmdCode.REFINE_TREASURE_ACTIVITY_INFO, buildProto.RefineTreasurePageInfoResp, player => {
    const today = todayOf(player);
    // The count of done tasks includes those given up or expired, because they use up the day's
    // tasks too.
    return {
      todayHasDoneTaskCount: Object.keys(today.ended).length,
      todayTaskCount: ROOM_KINDS.length,
      timeStr: `活动时间:${kit.occasion.timeText(player)}`,
      tips: '试炼每日0点更新',
      rules: RULE,
      baseTaskList: ROOM_KINDS.map((_, index) => baseTask(today, index + 1)),
    };
  });

  kit.onPlayer(
    CmdCode.REFINE_TREASURE_GET_TASK_DETAIL,
    {
      request: buildProto.RefineTreasureGetTaskItemsOrOngoingTaskReq,
      reply: buildProto.RefineTreasureGetTaskItemListResp,
    },
    ({ player, request: { taskId }, reply }) => {
      const today = todayOf(player);
      // A running order goes first, whichever task was asked for. Its progress is pushed under a
      // command of its own in place of the reply.
      if (today.order) {
        const progress = progressOf(player, today.order);
        player.push(CmdCode.REFINE_TREASURE_ONGOING_TASK, buildProto.RefineTreasureGetOngoingTaskResp, progress);
      } else if (isOpen(today, taskId)) reply({ taskItems: WAYS.map((_, way) => itemOf(taskId, way)) });
      else throw new Refusal('该试炼已结束');
    },
  );

  kit.onPlayer(
    CmdCode.REFINE_TREASURE_USER_OPT,
    { request: buildProto.RefineTreasureOptReq, reply: buildProto.RefineTreasureOptResp },
    ({ player, request: { optType, taskId, taskItemId }, reply }) => {
      // Stays empty unless the player submits. Each of the three actions throws when it is
      // refused, so the reply is sent only after success.
      const awards: Award[] = [];
      if (optType === Option.ACCEPT) accept(player, taskId, taskItemId);
      else if (optType === Option.COMMIT) awards.push(...commit(player));
      else if (optType === Option.GIVE_UP) giveUp(player);
      else throw new Refusal(Refusal.INVALID);
      reply({ optType, taskId, taskItemId, awards });
    },
  );

  // The cues below change the running order directly, so they need one to work on.
  function orderForCue(player: Player): Order {
    const { order } = todayOf(player);
    if (!order) throw new Refusal('Accept a task first');
    return order;
  }
  kit.cue('catch the fish of the task', player => {
    const order = orderForCue(player);
    order.caught = needOf(order.taskId);
  });
  kit.cue('go past the limit of the task', player => {
    // Lowering the starting count raises the use by 10,000, far above the highest limit of 1500,
    // without a shot being fired.
    orderForCue(player).countedBefore -= 10_000;
  });
  kit.cue('let the task run out', player => {
    // The next call of `todayOf` ends the order, unless its fish are already caught.
    orderForCue(player).expiresAt = clock.now();
  });
});
