/*
 * Gives the player daily tasks in three groups, each with one award and points, which he has to
 * submit himself once they are done. `TAGS` is the source of it all: its flattened list is
 * registered with `tasks`, and its groups shape the page. The page joins the two by task name, so
 * names must be unique across the groups. A submission is checked against the player's rows before
 * it is claimed.
 */
import { GiveawayStatus, GiveawayTarget } from '@game/common/data/centre';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { type Award, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { coloredAndSized } from '../../core/markup';
import { ClaimStatus } from '../../families/claims';
import { diamonds } from '../../families/goods';
import { type Task, tasks } from '../../families/tasks';
import { feature } from '../../feature';

const POINTS_A_TASK = 10;
const STATUSES = {
  [ClaimStatus.UNFINISHED]: GiveawayStatus.OPEN,
  [ClaimStatus.CLAIMABLE]: GiveawayStatus.FINISHED,
  [ClaimStatus.CLAIMED]: GiveawayStatus.SUBMITTED,
};

const marked = (text: string | number) => coloredAndSized('#d9342b', 24, text);

/**
 * `rooms` limits what counts to this room, while `roomId`, the room's first multiple, is what the
 * page sends as `gameRoom`. The marked room name also keeps the names of equal tasks in different
 * rooms apart.
 */
function inRoom({ name, serverId, multiples: [cannon] }: RoomKind, what: string, task: Omit<Task, 'name'>): Task {
  return { name: `${marked(name)}<br/>${what}`, rooms: [serverId], roomId: cannon, ...task };
}

/**
 * There is no `rooms` here, as nothing is fished: `roomId` carries a jump target instead, and
 * doing the thing once is enough.
 */
const elsewhere = (roomId: number, place: string, what: string, measure: Task['measure'], award: Award): Task => ({
  name: `${marked(place)}<br/>${what}`,
  roomId,
  measure,
  need: 1,
  awards: [award],
});

const ROOMS = ROOM_KINDS.slice(0, 4);
/**
 * Fishing awards triple from room to room: 2000, 6000, 18,000 and 54,000.
 */
const TAGS = {
  捕鱼任务: ROOMS.map((room, index) =>
    inRoom(room, '捕获100条鱼', { measure: 'catches', need: 100, awards: [score(2000 * 3 ** index)] }),
  ),
  赢豆任务: ROOMS.map((room, index) => {
    // The goal grows with the room's lowest listed multiple: a multiple of 10 would ask for
    // winnings of 20,000.
    const need = 2000 * room.multiples[0];
    // Diamonds double from room to room: 3, 6, 12 and 24.
    const awards = [diamonds(3 * 2 ** index)];
    return inRoom(room, `赢取${markedBeans(need)}幸运豆`, { measure: 'winnings', need, awards });
  }),
  休闲任务: [
    elsewhere(ANY_PURCHASE, '商城', '购买任意商品', 'packs', diamonds(10)),
    elsewhere(GiveawayTarget.INVITATIONS, '邀请好友', '发出一次邀请', 'sharing.invitations', score(3000)),
    elsewhere(GiveawayTarget.RANKS, '排行榜', '为一位高手点赞', 'ranks.bows', score(2000)),
  ],
};

const RULES = [
  `1. 任务${marked('每日0点')}刷新，完成后记得提交。`,
  `2. 提交任务可获得${marked('幸运豆')}或${marked('绿钻')}。`,
  `3. 每提交一个任务得${marked(POINTS_A_TASK)}积分，记录你本期的战绩。`,
].join('<br/>');

/** Activity 229: the day's tasks under three tags. */
export const bigGiveaway = feature('bigGiveaway', kit => {
  const { tally, company } = kit.world;
  const activity = kit.activity({
    type: 229,
    name: '大派送',
    side: 'right',
    centre: true,
    // `chores` is declared further down and itself needs the activity, so it may be read only when
    // this function is called, not during setup.
    redPoints: (player): boolean => chores.isDue(player),
    scenario: {
      arrange(player) {
        // This finishes the first room's fishing task, while the 64 catches below leave the second
        // room's 36 short.
        tally.add(player, 'catches', 100, { room: ROOMS[0].serverId });
        tally.add(player, 'catches', 64, { room: ROOMS[1].serverId });
        tally.add(player, 'winnings', 24_000, { room: ROOMS[0].serverId });
      },
    },
  });
  const run = kit.during(activity);
  const list = Object.values(TAGS).flat();
  const chores = tasks(run, { per: 'day', list: list.map(task => ({ ...task, exp: POINTS_A_TASK })) });

  // Only the first award is described, and whatever isn't score is called green diamonds. A task
  // with two awards or another prop would need changes here and in the reply to a submission.
  function rowOf(player: Player, task: Task) {
    const row = chores.rows(player).find(({ name }) => name === task.name);
    const [{ id, count }] = task.awards;
    return {
      ...row,
      taskName: task.name,
      gameRoom: task.roomId,
      awardDesc: id === PropId.SCORE ? `${markedBeans(count)}幸运豆` : `${count}绿钻`,
      taskStatus: row && STATUSES[row.status],
    };
  }

  run.onPlayer(CmdCode.DAPAISONG_PAGE_INFO, { reply: buildProto.DaiPaiSongPageInfoResp }, ({ player, reply }) =>
    reply({
      timeStr: activity.timeText(player),
      leftCount: chores.rows(player).filter(({ status }) => status !== ClaimStatus.CLAIMED).length,
      userPoint: chores.exp(player),
      userCount: company.dice('giveaway').integer(120, 230),
      roomJmp: 1,
      tagList: Object.entries(TAGS).map(([tagName, tag]) => ({
        tagName,
        taskList: tag.map(task => rowOf(player, task)),
      })),
      playRule: RULES,
    }),
  );

  run.onPlayer(
    CmdCode.DAPAISONG_SUBMIT_TASK,
    { request: buildProto.DaiPaiSongSubmitTaskReq, reply: buildProto.DaiPaiSongSubmitTaskResp },
    ({ player, request: { taskId }, reply }) => {
      // The id must belong to one of today's rows that is done but not yet claimed, so a second
      // submission gets the reason instead of another award.
      const isDue = chores.rows(player).some(({ id, status }) => id === taskId && status === ClaimStatus.CLAIMABLE);
      if (!isDue) return reply({ success: 0, reason: '任务尚未完成或已经提交' });
      // The claim returns what was paid, and its id chooses which reply field carries the count.
      const [{ id, count }] = chores.claim(player, taskId);
      reply({ success: 1, [id === PropId.SCORE ? 'score' : 'greenDiamond']: count });
    },
  );
});
