/*
 * Runs the dragon king's room: his timetable, daily tasks, medal boxes and a weekly ranking. Hooks
 * on hits and catches do the main work. They adjust the king's luck and score, then turn big
 * catches into points and a caught king into a spin of the medal wheel. Medals live in the wallet
 * and points in the weekly tally, so the page, the boxes and the ranking read the same balances as
 * the catches fill.
 */
import { amountOf, score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/fourSymbols';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { bossTimetable } from '../../families/bossTimetable';
import { brassMissiles, diamonds, goldMissiles, locks, silverMissiles } from '../../families/goods';
import { playRank, roomPlay } from '../../families/roomPlay';
import { AZURE_ROOM } from '../../families/symbolRooms';
import { tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { type Haul, scoreOfHaul } from '../../room/Haul';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

const medals = amountOf(props.MEDAL.id);
const rooms = [AZURE_ROOM.serverId];
const BOSS = { kind: FISHNAMETYPE.AZUREDRAGON, seconds: 60, pathId: 0, isStanding: true };
/** A catch pays the dragon king's worth times one of these, and he is harder to catch by their average. */
const BOUNTIES = [1, 1, 1, 2, 3];
/**
 * The mean of BOUNTIES: (1 + 1 + 1 + 2 + 3) / 5. Change the two together, or the king's average
 * yield shifts.
 */
const AVERAGE_BOUNTY = 1.6;
/** The blocks of the medal wheel. The more a block holds, the rarer it is. */
const WHEEL = [10, 50, 20, 100, 15, 30, 25, 200];
/** Fish of at least this worth bring points: their score by `SCORE_PER_POINT`. */
const LEAST_WORTH = 30;
const SCORE_PER_POINT = 1000;
const POINTS_TO_BE_RANKED = 10_000;
/** The boxes by their types, from 1. A box pays up to a half more or less than its usual score. */
const BOXES = [
  { costMedal: 30, usualScore: 50_000, extra: locks(2) },
  { costMedal: 100, usualScore: 180_000, extra: silverMissiles(1) },
  { costMedal: 300, usualScore: 600_000, extra: goldMissiles(1) },
];

/** In 青龙闹海 the dragon king comes by the clock. His medals open boxes, and big fish bring points for a ranking. */
export const azureDragon = feature('azureDragon', kit => {
  const { world, onPlayer, onSeat, when, scenario } = kit;
  const plays = roomPlay(kit, '青');
  // Counts the same period as the ranking below, and must keep doing so for the two to agree.
  const pointsOf = (player: Player) => world.tally.count(player, 'week', 'azureDragon.points');

  const timetable = bossTimetable(kit, {
    name: 'the dragon king',
    plays,
    waits: [90, 180],
    release: room => room.spawner.releaseBoss(BOSS),
  });
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '在青龙闹海捕获30条鱼', measure: 'catches', rooms, need: 30, awards: [medals(5)] },
      { name: '在青龙闹海游玩15分钟', measure: 'minutes', rooms, need: 15, awards: [medals(5), locks(2)] },
      { name: '炼成1颗丹药', measure: 'fourSymbols.elixirs', need: 1, awards: [medals(10), score(10_000)] },
      { name: '捕获1次东海龙王', measure: 'catches', kinds: [BOSS.kind], need: 1, awards: [medals(20), diamonds(20)] },
    ],
  });
  const board = playRank(kit, {
    title: '青龙闹海积分',
    per: 'week',
    // A player with 9,999 points is measured as 0, one with 10,000 by his full points. The
    // invented rivals start at 40,000, well above that threshold.
    measure: player => (pointsOf(player) >= POINTS_TO_BE_RANKED ? pointsOf(player) : 0),
    rivals: { count: 30, best: 1_200_000, least: 4 * POINTS_TO_BE_RANKED },
    prizes: [
      [1, medals(600), goldMissiles(3)],
      [3, medals(300), goldMissiles(1)],
      [10, medals(100), silverMissiles(1)],
      // The page promises a place to every player with enough points.
      [Infinity, medals(30), brassMissiles(1)],
    ],
  });

  // Gives the medals before the broadcast and sends the whole wheel with the chosen index, so the
  // index must refer to WHEEL in this very order.
  function spinWheel({ room, chair, player, isRobot }: Seat, winScore: number, winPoints: number): void {
    // The weights add up to 0.325, so the block of 10 comes up in about 31% of spins and the block
    // of 200 in about 1.5%. A spin brings some 24.6 medals on average.
    const { index } = world.dice.weighted(WHEEL.map((count, index) => ({ index, weight: 1 / count })));
    player.wallet.give(medals(WHEEL[index]));
    room.broadcast(CmdCode.QING_LONG_FISH_BE_CATCHED, buildProto.UserCatchedQingLongFish, {
      chairId: chair,
      currentTotalScore: player.wallet.score,
      winScore,
      winPoints,
      medalCountList: WHEEL,
      selectedIndex: index,
    });
    if (!isRobot) player.pushBelongings();
  }

  // Turns a haul into points, counting just the fish that are worth enough. The king's catch ends
  // in the wheel, whose broadcast already carries the points, so the smaller message is skipped
  // for him.
  function reward(seat: Seat, { fish: caught }: Haul): void {
    const won = scoreOfHaul({ fish: caught.filter(({ fish }) => fish.species.worth >= LEAST_WORTH) });
    // Rounds to the nearest point: a score of 1,500 gives 2 points, and one of 499 gives none and
    // ends here.
    const points = Math.round(won / SCORE_PER_POINT);
    if (!plays(seat) || points === 0) return;
    // Robots stay out of the tally, though the room still sees their points.
    if (!seat.isRobot) world.tally.add(seat.player, 'azureDragon.points', points);
    if (caught[0].fish.species.kind === BOSS.kind) return spinWheel(seat, won, points);
    seat.room.broadcast(CmdCode.QING_LONG_USER_GET_POINTS, buildProto.QingLongUserGetPoints, {
      chairId: seat.chair,
      points,
    });
  }

  // Dividing by the average bounty offsets the multiplication in the next hook. The assignment is
  // the last operand, so it runs just for the king in this room.
  when('hitting', (seat, hit) => plays(seat) && hit.fish.species.kind === BOSS.kind && (hit.luck /= AVERAGE_BOUNTY));
  when('catching', (seat, { fish: [caught] }) => {
    // Changes the score inside the haul itself, so whoever reads that haul afterwards sees the
    // bounty included.
    if (plays(seat) && caught.fish.species.kind === BOSS.kind) caught.score *= world.dice.pick(BOUNTIES);
  });
  when('caught', reward, { robots: true });

  onSeat(CmdCode.QING_LONG_REMAIN_TIME_INFO, { reply: buildProto.QingLongBossInfoResp }, ({ seat, reply }) => {
    const { boss, ms } = timetable.statusIn(seat.room);
    // Clients see the boss off one second after their count has ended, so the seconds are rounded down.
    reply({ bossStatus: Number(boss !== undefined), remainTime: Math.floor(ms / 1000) });
  });
  onPlayer(
    CmdCode.QING_LONG_TREASURE_PAGE_INFO,
    { reply: buildProto.QingLongBaoZangPageInfoResp },
    ({ player, reply }) =>
      reply({
        currentPoints: pointsOf(player),
        currentMedalCount: player.wallet.count(props.MEDAL.id),
        currentTotalScore: player.wallet.score,
        treasureBoxList: BOXES,
        taskList: chores.rows(player).map(row => ({ ...row, taskName: row.name })),
      }),
  );
  onPlayer(
    CmdCode.QING_LONG_RECEIVE_TASK_REWARD,
    { request: buildProto.QingLongReceiveTaskRewardReq, reply: buildProto.QingLongReceiveTaskRewardResp },
    ({ player, request, reply }) => reply({ awards: chores.claim(player, request.taskId) }),
  );
  onSeat(
    CmdCode.QING_LONG_OPEN_TREASURE_BOX,
    { request: buildProto.QingLongOpenTreasureBoxReq, reply: buildProto.QingLongOpenTreasureBoxResp },
    ({ seat, request, reply }) => {
      const { wallet } = seat.player;
      // Types count from 1 and the array from 0: type 1 is the box for 30 medals, while 0 or 4
      // finds nothing and is refused.
      const box = BOXES[request.boxType - 1];
      if (!box) throw new Refusal('宝箱不存在');
      // The price is taken before anything is rolled or given, so an error thrown here leaves no
      // award behind.
      wallet.take(medals(box.costMedal));
      // A tenth of the usual score times 5 to 15: the first box pays 25,000 to 75,000 in steps of
      // 5,000.
      const awards = [score((box.usualScore / 10) * world.dice.integer(5, 15)), box.extra];
      wallet.give(...awards);
      // Built after the awards are given, so the total includes them. The opener and the player
      // opposite receive the same content.
      const opened = { chairId: seat.chair, awards, totalScore: wallet.score };
      reply(opened);
      seat.opposite?.push(CmdCode.QING_LONG_OPEN_TREASURE_BOX, buildProto.QingLongOpenTreasureBoxResp, opened);
    },
  );
  onPlayer(
    CmdCode.QING_LONG_POINTS_RANK_PAGE_INFO,
    { reply: buildProto.QingLongPointsRankingListResp },
    ({ player, reply }) => {
      const { rows, own } = board.page(player);
      const rankingList = rows.map(row => ({ ...row, points: row.value }));
      // The points come from the tally, not from the board, where a player below the threshold
      // counts as 0. He still sees his progress.
      reply({ rankingList, myRank: own.rank, points: pointsOf(player) });
    },
  );

  // Entries after the spread replace those of VETERAN with the same name. The 150 medals pay for
  // the boxes at 30 and 100 and leave 20.
  scenario('azureDragon', {
    ...VETERAN,
    about: 'In 青龙闹海 (四圣场) the dragon king comes soon and falls easily; medals for two boxes',
    props: [medals(150)],
    arrange: timetable.makeEasy,
  });
});
