/*
 * Runs a dice game on a series of boards: a throw moves the player round a ring of squares, where
 * he takes awards, opens locks, or meets a find, a loss or a fishing task. Opening every lock of a
 * board gives access to the next, and cleared boards yield boxes. Asking for a board's details
 * also makes it the current one, on which later throws act. A pending task blocks throwing until
 * it is committed or abandoned. Progress lasts for the event, while the free dice have a state of
 * their own by day.
 */
import {
  _awardType,
  _etaskType,
  _gameDoneMapId,
  _getFromeCell,
  _levelAwardType,
  _lockStatus,
  _tiledType,
  BOARDS,
  roadOf,
  signAt,
} from '@game/common/data/diceBoards';
import { amountOf, type Award, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { quarry } from '@game/common/fish/species';
import { props } from '@game/common/props/activity240';
import { buildProto, CmdCode, type Draft, type PlayGroundRollResp } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { awardName } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { servesOnly } from '../../families/ofUse';
import { Refusal } from '../../feature';
import { bestRoomFor } from '../../room/RoomRules';

const dice = amountOf(props.DIE.id);
const CLEARANCE_MAP_ID = _gameDoneMapId + 1;
const DAILY_DICE = 5;
/** A throw that ends on a lock or an award which is still there is so many times as likely as another. */
const PULL = 4;

const RULE = [
  `1. 每天首次进入赠送${DAILY_DICE}个骰子，在任意渔场捕鱼也有机会掉落骰子。`,
  '2. 掷出几点就走几步，停在奖励旁的格子即可拿走奖励，拿完全部奖励可开启本岛宝箱。',
  '3. 停在锁上即可开锁，打开全部的锁就能前往下一座岛，并在地图上领取解锁宝箱。',
  '4. 其他格子可能捡到道具或丢失幸运豆，也可能遇到捕鱼任务；完成或放弃任务后才能继续投掷。',
  '5. 打开五座岛上全部的锁，可领取通关大奖。',
].join('\n');

/** The boxes by board. The unlock boxes have a sixth entry, which is the award for clearing all boards. */
const BOARD_BOXES = [score(10_000), brassMissiles(3), score(20_000), silverMissiles(2), goldMissiles(1)];
/**
 * The entry at index `mapId - 1` falls due when the board before it has no locks left, so the
 * first is due from the start and the sixth after the fifth board.
 */
const UNLOCK_BOXES = [
  [dice(3), locks(2)],
  [dice(3), score(5000)],
  [dice(3), diamonds(15)],
  [dice(3), brassMissiles(2)],
  [dice(3), silverMissiles(1)],
  [goldMissiles(1), score(30_000)],
];
/**
 * The awards are dealt in this order to the award squares of one board, so six such squares at
 * most get one. Board 3 has 3000 score, 3 locks, 6 diamonds, 4500 score, 3 freezes and a lamp.
 */
const squareAwards = (mapId: number) => [
  score(1000 * mapId),
  locks(mapId),
  diamonds(2 * mapId),
  score(1500 * mapId),
  freezes(mapId),
  lamps(1),
];

const FINDS: [story: string, award: Award][] = [
  ['浪花送来一只漂流瓶', score(500)],
  ['帮寄居蟹搬了新家', locks(1)],
  ['在路边挖到一只旧木箱', freezes(1)],
  ['海鸥捎来一份礼物', dice(1)],
];
/**
 * Amounts are positive here too; the minus sign is added only in the reply.
 */
const LOSSES: [story: string, award: Award][] = [
  ['口袋破了一个洞', score(200)],
  ['被贪吃的海鸥盯上了', score(300)],
];
/**
 * `quarry` adds the `kinds` to count and the `words` to show. The position in the list matters: it
 * is stored in a player's task, and whether it is even decides the sort of award.
 */
const ERRANDS = [
  { kind: 1, need: 8 },
  { kind: 3, need: 6 },
  { kind: 5, need: 4 },
  { kind: 6, need: 3 },
].map(errand => ({ ...errand, ...quarry(errand.need, errand.kind) }));
/**
 * The weights add up to 100: half of the plain landings bring nothing, 28 a find, 10 a loss and 12
 * a task.
 */
const PLAIN_LANDINGS = [
  { kind: _etaskType.no, weight: 50 },
  { kind: _etaskType.getProp, weight: 28 },
  { kind: _etaskType.lost, weight: 10 },
  { kind: _etaskType.task, weight: 12 },
];

/** The squares of each board in the order of their ids. */
const CELLS = BOARDS.map((board, index) => {
  const road = roadOf(board);
  const awards = squareAwards(index + 1);
  return road.map((_, place) => {
    // The road is turned so that place 0 is the start. On a road of 20 squares that starts at 3,
    // place 18 is road square (3 + 18) % 20 = 1.
    const sign = signAt(board, road[(board._roadStartPos + place) % road.length]);
    const cellType = { A: _tiledType.award, L: _tiledType.lock }[sign] ?? _tiledType.normal;
    // Ids count from 1, so square `cellId` is at index `cellId - 1`. `shift` uses up the board's
    // awards, which ties each award to its place along the road.
    return { cellId: place + 1, cellType, award: sign === 'A' ? awards.shift() : undefined };
  });
});

type Cell = (typeof CELLS)[number][number];

interface Task {
  /**
   * The index of the errand in `ERRANDS`.
   */
  errand: number;
  /** The index of the task's room in `ROOM_KINDS`. */
  room: number;
  /** What the tally had counted when the task was set. */
  countedBefore: number;
}

/** The board's page leads to no higher room than this, whatever the player can afford. */
const HIGHEST_TASK_ROOM = 1;

const plan = { type: 240, name: '掷骰闯岛', runs: 'headline', side: 'right', centre: true, greets: true } as const;

/** The dice board game. */
export const activity240 = event({ ...plan, scenario: { props: [dice(200)] } }, kit => {
  const { world, occasion } = kit;
  // Every board keeps its own position, so a player who returns to an island goes on where he
  // stood. `done` holds the ids of squares whose lock or award is taken. The task belongs to the
  // game, not to a board, and stays when he changes islands.
  const gameOf = kit.state(() => ({
    mapId: 1,
    boards: BOARDS.map(() => ({ cellId: 1, done: [] as number[], isBoxTaken: false })),
    unlockBoxesTaken: [] as number[],
    task: null as Task | null,
  }));
  const todayOf = kit.state(() => ({ hasDice: false }), { key: 'today', per: 'day' });
  /** What a cue has chosen for the next throw. */
  const wishes = new WeakMap<Player, number>();

  // Gives `undefined` for an id without a board, such as the sixth unlock box's; callers that take
  // ids from outside must allow for that.
  const boardOf = (player: Player, mapId = gameOf(player).mapId) => gameOf(player).boards[mapId - 1];
  const cellsLeft = (player: Player, mapId: number, type: number) =>
    CELLS[mapId - 1].filter(cell => cell.cellType === type && !boardOf(player, mapId).done.includes(cell.cellId));

  function statusOf(player: Player, mapId: number): number {
    // Looks only at the board before, so it also works for the sixth box, which has no board of
    // its own.
    if (mapId > 1 && cellsLeft(player, mapId - 1, _tiledType.lock).length > 0) return _lockStatus.lock;
    // `hasAward` means here that the box has been taken, and `unlockAward` that it is waiting.
    return gameOf(player).unlockBoxesTaken.includes(mapId) ? _lockStatus.hasAward : _lockStatus.unlockAward;
  }

  function progressOf(player: Player, mapId: number) {
    const totalAwardCount = CELLS[mapId - 1].filter(cell => cell.award).length;
    return {
      totalAwardCount,
      doneAwardCount: totalAwardCount - cellsLeft(player, mapId, _tiledType.award).length,
      leftUnlockCount: cellsLeft(player, mapId, _tiledType.lock).length,
    };
  }

  // The comparison with `false` also rejects an id without a board, and does so before `cellsLeft`
  // would look up its squares.
  const isBoxDue = (player: Player, mapId: number) =>
    boardOf(player, mapId)?.isBoxTaken === false && cellsLeft(player, mapId, _tiledType.award).length === 0;

  // Counts all such catches of the event, including those before the task was set. Progress is
  // this number less `countedBefore`.
  const catchesFor = (player: Player, { errand, room }: Omit<Task, 'countedBefore'>) =>
    world.tally.count(player, occasion, 'catches', {
      kinds: ERRANDS[errand].kinds,
      rooms: [ROOM_KINDS[room].serverId],
    });

  function taskEventOf(player: Player) {
    const { task } = gameOf(player);
    if (!task) return undefined;
    const { kind, need, words } = ERRANDS[task.errand];
    // Errands at even positions pay diamonds, the others score, and the second room pays double:
    // 10 diamonds or 4000 score.
    const award = task.errand % 2 === 0 ? diamonds(5 * (task.room + 1)) : score(2000 * (task.room + 1));
    return {
      gameRoom: task.room + 1,
      desc: `在${colored('#1f7fd0', ROOM_KINDS[task.room].name)}捕获${colored('#e23a3c', words)}`,
      doneCount: Math.min(need, catchesFor(player, task) - task.countedBefore),
      needCount: need,
      awardId: award.id,
      awardCount: award.count,
      fishType: kind,
    };
  }

  function setTask(player: Player): void {
    // The best room's index is capped at 1, so a task is set in the first or second room, and in
    // the first alone for a player who can't afford more.
    const highest = Math.min(HIGHEST_TASK_ROOM, ROOM_KINDS.indexOf(bestRoomFor(player)));
    const task = { errand: world.dice.integer(0, ERRANDS.length - 1), room: world.dice.integer(0, highest) };
    // The present count is stored with the task, so only catches from now on advance it: with 125
    // before and 130 now, 5 are done.
    gameOf(player).task = { ...task, countedBefore: catchesFor(player, task) };
  }

  function landOnPlainSquare(player: Player, kind: number): Draft<PlayGroundRollResp> {
    if (kind === _etaskType.task) {
      setTask(player);
      return { getFromCell: kind, taskEvent: taskEventOf(player) };
    }
    const isLoss = kind === _etaskType.lost;
    const [story, award] = world.dice.pick(isLoss ? LOSSES : FINDS);
    // A loss is taken in full or not at all: with 150 score, a loss of 200 passes as an empty
    // landing. This test also keeps the `take` below from asking for more than there is.
    if (kind === _etaskType.no || (isLoss && player.wallet.count(award.id) < award.count)) return {};
    if (isLoss) player.wallet.take(award);
    else player.wallet.give(award);
    const desc = `${story}\n${isLoss ? colored('#e23a3c', `丢失${awardName(award)}`) : colored('#1f9a3c', `获得${awardName(award)}`)}`;
    return { getFromCell: kind, propEvent: { desc, propId: award.id, propCount: isLoss ? -award.count : award.count } };
  }

  // Must be called just for squares still to be taken, as it adds the id without looking for it.
  // Locks have no award, and that alone tells the two replies apart.
  function takeSquare(player: Player, { cellId, award }: Cell): Draft<PlayGroundRollResp> {
    boardOf(player).done.push(cellId);
    if (award) player.wallet.give(award);
    return { getFromCell: award ? _getFromeCell.award : _getFromeCell.unlock };
  }

  // Chooses among the six possible landings rather than plain numbers, so the odds can favour
  // squares that still hold something.
  function throwDie(player: Player) {
    const board = boardOf(player);
    const cells = CELLS[gameOf(player).mapId - 1];
    const throws = [1, 2, 3, 4, 5, 6].map(points => {
      // The road is a ring: from square 19 of 20, a 3 leads to index (18 + 3) % 20 = 1, which is
      // square 2.
      const cell = cells[(board.cellId - 1 + points) % cells.length];
      const isPrize = cell.cellType !== _tiledType.normal && !board.done.includes(cell.cellId);
      // With one prize among the six landings, it comes 4 times in 9 instead of once in 6. While a
      // wish is pending, prizes weigh 0, because the wished event can only happen on a plain
      // square.
      return { points, cell, isPrize, weight: isPrize ? Number(!wishes.has(player)) * PULL : 1 };
    });
    return world.dice.weighted(throws);
  }

  kit.page(CmdCode.PLAY_GROUND_HOME, buildProto.PlayGroundHomeResp, player => {
    // The daily dice come with the first opening of this page, so a day without a visit brings
    // none.
    if (!todayOf(player).hasDice) player.wallet.give(dice(DAILY_DICE));
    todayOf(player).hasDice = true;
    return {
      userMapId: gameOf(player).mapId,
      mapList: UNLOCK_BOXES.map((unlockAwards, index) => ({
        mapId: index + 1,
        mapStatus: statusOf(player, index + 1),
        unlockAwards,
      })),
      hasTask: Number(gameOf(player).task !== null),
      diceCount: player.wallet.count(props.DIE.id),
      playRule: RULE,
    };
  });

  const mapInfo = { request: buildProto.PlayGroundMapDetailReq, reply: buildProto.PlayGroundMapDetailResp };
  kit.onPlayer(CmdCode.PLAY_GROUND_MAP_INFO, mapInfo, ({ player, request: { mapId }, reply }) => {
    const board = boardOf(player, mapId);
    // An unknown id is refused along with locked islands; the board is tested first because the
    // lines below read it.
    if (!board || statusOf(player, mapId) === _lockStatus.lock) throw new Refusal('该岛屿尚未解锁');
    // From here on, throws and the progress sent with them refer to this board.
    gameOf(player).mapId = mapId;
    reply({
      mapId,
      ...progressOf(player, mapId),
      mapAwardDone: Number(board.isBoxTaken),
      passAwards: BOARD_BOXES[mapId - 1],
      cellList: CELLS[mapId - 1].map(({ cellId, cellType, award }) => ({
        cellId,
        cellType,
        awardDone: Number(board.done.includes(cellId)),
        awardId: award?.id,
        awardCount: award?.count,
      })),
      userCellId: board.cellId,
      taskEvent: taskEventOf(player),
    });
  });

  kit.page(CmdCode.PLAY_GROUND_ROLL, buildProto.PlayGroundRollResp, player => {
    // Checked before the die is taken, so a throw refused for a pending task costs nothing.
    if (gameOf(player).task) throw new Refusal('请先完成或放弃当前任务');
    player.wallet.take(dice(1));
    const { points, cell, isPrize } = throwDie(player);
    const kind = wishes.get(player) ?? world.dice.weighted(PLAIN_LANDINGS).kind;
    // The wish may go only now: `throwDie` above needs it to keep off prizes, and the line before
    // reads its kind.
    wishes.delete(player);
    boardOf(player).cellId = cell.cellId;
    // The landing is settled first, as fields are evaluated in order. The progress, dice and score
    // after it therefore include what it brought, such as a die that was found.
    return {
      ...(isPrize ? takeSquare(player, cell) : landOnPlainSquare(player, kind)),
      ...progressOf(player, gameOf(player).mapId),
      rollNum: points,
      nowCellId: cell.cellId,
      diceCount: player.wallet.count(props.DIE.id),
      totalScore: player.wallet.score,
    };
  });

  // Marks the box as taken and returns its contents without paying them, so that the claim can put
  // them in the wallet and the leftovers can mail them. An empty list means that nothing was due.
  function takeBoardBox(player: Player, mapId: number): Award[] {
    if (!isBoxDue(player, mapId)) return [];
    boardOf(player, mapId).isBoxTaken = true;
    return [BOARD_BOXES[mapId - 1]];
  }

  function takeUnlockBox(player: Player, mapId: number): Award[] {
    // The entry is looked up first: for an id past the last box, `statusOf` could ask for the
    // squares of a board that doesn't exist.
    if (!UNLOCK_BOXES[mapId - 1] || statusOf(player, mapId) !== _lockStatus.unlockAward) return [];
    gameOf(player).unlockBoxesTaken.push(mapId);
    return UNLOCK_BOXES[mapId - 1];
  }

  function openBox(player: Player, awardType: number, mapId: number): Award[] {
    if (awardType === _levelAwardType) return takeBoardBox(player, mapId);
    // The clearance award has an entry type of its own, and a request whose type doesn't match its
    // map id gets nothing.
    const typeOfEntry = mapId === CLEARANCE_MAP_ID ? _awardType.clearanceAwardId : _awardType.levelAwardTypeId;
    return awardType === typeOfEntry ? takeUnlockBox(player, mapId) : [];
  }

  const box = { request: buildProto.PlayGroundGetAwardReq, reply: buildProto.PlayGroundGetAwardResp };
  kit.onPlayer(CmdCode.PLAY_GROUND_GET_AWARD, box, ({ player, request: { awardType, mapId }, reply }) => {
    const awards = openBox(player, awardType, mapId);
    if (awards.length === 0) throw new Refusal(Refusal.NOT_DUE);
    player.wallet.give(...awards);
    reply({ awards, awardType, totalScore: player.wallet.score });
  });

  function doneTaskOf(player: Player) {
    const task = taskEventOf(player);
    return task && task.doneCount >= task.needCount ? task : undefined;
  }

  function takeDoneTask(player: Player) {
    const task = doneTaskOf(player);
    // The returned description was built beforehand, so it still holds the award after the task is
    // cleared.
    if (task) gameOf(player).task = null;
    return task;
  }

  kit.page(CmdCode.PLAY_GROUND_COMMIT_TASK, buildProto.PlayGroundCommitTaskResp, player => {
    const task = takeDoneTask(player);
    if (!task) throw new Refusal(Refusal.NOT_DUE);
    player.wallet.give({ id: task.awardId, count: task.awardCount });
    return task;
  });

  mailLeftovers(kit, occasion, player => {
    // The first island's unlock box is due from the start. A player who never came doesn't get it.
    if (!gameOf(player).task && gameOf(player).boards.every(({ done }) => done.length === 0)) return [];
    // An unfinished task yields nothing here. Taking marks the task and the boxes as settled, so
    // what is mailed can't be claimed as well.
    const task = takeDoneTask(player);
    return [
      ...UNLOCK_BOXES.flatMap((_, index) => [...takeBoardBox(player, index + 1), ...takeUnlockBox(player, index + 1)]),
      ...(task ? [{ id: task.awardId, count: task.awardCount }] : []),
    ];
  });

  kit.onPlayer(CmdCode.PLAY_GROUND_ABANDON_TASK, {}, ({ player, reply }) => {
    // A finished task can't be abandoned, since clearing it would throw away the award that is
    // due.
    if (doneTaskOf(player)) throw new Refusal('任务已完成，请领取奖励');
    gameOf(player).task = null;
    reply();
  });

  /** Whether any lock or award is left. A player may leave awards behind on an island whose locks are open. */
  const isUnfinished = (player: Player) =>
    BOARDS.some((_, index) =>
      [_tiledType.lock, _tiledType.award].some(type => cellsLeft(player, index + 1, type).length > 0),
    );
  servesOnly(kit, props.DIE);
  const dieChance = byWorth(0.004);
  // Dice stop dropping for a player once every lock and award on all boards is taken, as throws
  // could win no more of them.
  kit.drop({ chance: (fish, seat) => (isUnfinished(seat.player) ? dieChance(fish) : 0), awards: [dice(1)] });
  const isAwardDue = (player: Player) =>
    doneTaskOf(player) !== undefined ||
    UNLOCK_BOXES.some(
      (_, index) => isBoxDue(player, index + 1) || statusOf(player, index + 1) === _lockStatus.unlockAward,
    );
  const canThrow = (player: Player) => isUnfinished(player) && player.wallet.count(props.DIE.id) > 0;
  kit.dots([player => !todayOf(player).hasDice, canThrow, isAwardDue]);

  // The cues only leave a wish; the next throw carries it out and uses it up.
  for (const [what, kind] of Object.entries({ find: _etaskType.getProp, loss: _etaskType.lost, task: _etaskType.task }))
    kit.cue(`the next throw brings a ${what}`, player => wishes.set(player, kind));
  kit.cue('finish the dice task', player => {
    const { task } = gameOf(player);
    // Lowering the starting count has the effect of new catches: with a need of 8, 125 becomes
    // 117, and the task counts as done without touching the tally.
    if (task) task.countedBefore -= ERRANDS[task.errand].need;
  });
  // Marks every square of the first `count` boards, plain ones too, which the counts of locks and
  // awards pass over. No awards are paid, but the boxes fall due.
  kit.cue(
    'clear dice boards',
    (player, count = 1) =>
      CELLS.slice(0, count).forEach(
        (cells, index) => (boardOf(player, index + 1).done = cells.map(cell => cell.cellId)),
      ),
    'how many',
  );
});
