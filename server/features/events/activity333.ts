/*
 * Offers daily tasks to catch given numbers of given fish. The list is built once when the module
 * loads, and the task family counts, lists and pays it; the handlers here just rename its fields
 * for the client and pass claims on.
 */
import { type Award, score } from '@game/common/data/props';
import { quarry } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks } from '../../families/goods';
import { tasks } from '../../families/tasks';

/**
 * The number and kind go to quarry, which returns the wording and the kinds that count. `as const`
 * keeps the measure a literal type instead of a plain string.
 */
function prey(kind: number, need: number, ...awards: Award[]) {
  const { words, kinds } = quarry(need, kind);
  return { name: `捕获${words}`, measure: 'catches' as const, kinds, need, awards };
}

const PREY = [
  prey(7, 20, score(1000), locks(1)),
  prey(10, 15, score(1500), freezes(1)),
  prey(12, 12, score(2000), locks(1)),
  prey(14, 10, score(3000), diamonds(2)),
  prey(16, 8, score(4000), lamps(1)),
  prey(18, 6, score(5000), diamonds(5)),
  prey(19, 5, score(8000), brassMissiles(1), diamonds(5)),
];

const RULE = [
  '1. 活动期间，捕获指定的鱼即可完成任务，领取奖励。',
  '2. 任务不限渔场，点击前往可进入推荐的渔场。',
  '3. 任务每日0点重置。',
].join('<br/>');

/** The fishing master, a page of the activity centre: each task is a kind of fish. */
export const activity333 = event({ type: 333, name: '捕鱼达人', centre: true }, kit => {
  const hunts = tasks(kit, { per: 'day', list: PREY });

  kit.dots([hunts.isDue]);
  // The name, kinds and room are taken out of the row and sent under the client's names; the rest
  // passes unchanged. The first kind stands for the task.
  kit.page(CmdCode.FISHING_MASTER_PAGE, buildProto.FishingMasterPageInfoResp, player => ({
    timeStr: kit.occasion.timeText(player),
    rules: RULE,
    taskList: hunts.rows(player).map(({ name, kinds, roomId, ...row }) => ({
      ...row,
      taskName: name,
      targetFishType: Number(kinds?.[0]),
      roomLimit: roomId,
    })),
  }));
  kit.onPlayer(
    CmdCode.FISHING_MASTER_RECV_REWARD,
    { request: buildProto.FishingMasterRecvAwardReq, reply: buildProto.FishingMasterRecvAwardResp },
    ({ player, request: { taskId }, reply }) => reply({ awards: hunts.claim(player, taskId) }),
  );
  // Adds 20 catches of the first task's first kind, exactly its need, so that one task is done.
  kit.cue('catch the fishing master’s first fish', player =>
    kit.world.tally.add(player, 'catches', PREY[0].need, { kind: PREY[0].kinds[0] }),
  );
});
