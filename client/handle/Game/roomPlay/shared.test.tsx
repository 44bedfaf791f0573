/*
 * Tests the gift button and the task row that several plays share. Each element is turned into a
 * prefab and put on the canvas of a started room, then judged by its texts, the messages sent or
 * the calls made. The task tests refill a single row, which shows whether anything of an earlier
 * task stays behind.
 */
import { GiftButton, PlayTaskRow } from '@game/assets/fish/game/roomPlay/parts/rewards';
import { TaskState } from '@game/client/util/ConstantVals';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { type Element, Prefab, scenes } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { HIDE_SURPRISE_GIFT, RoomPlayType } from './RoomPlayConfig';
import { type PlayTask, TaskItem } from './TaskItem';

/**
 * The canvas must exist, so a room has to be started before this is called.
 */
const show = async (element: Element) => scenes.canvas!.addChild((await Prefab.from(element)).instantiate());

it('claims the bow play’s gift once, and has its forge refreshed', async () => {
  const [GIFT, FORGE] = [CmdCode.HOU_YI_FIGHTING_DAILY_GIFT, CmdCode.HOU_YI_FIGHTING_FORGE_ROOM_INFO];
  const { game } = await startRoom();
  // The world leaves the command unanswered, so the test pushes the reply itself and credits the
  // wallet by hand.
  game.world.faults.add({ kind: 'swallow', command: GIFT });
  const hidings = game.heard(HIDE_SURPRISE_GIFT);
  await show(<GiftButton play={RoomPlayType.WANPAO} active />);
  await game.tap('surpriseGift');
  game.player.wallet.give(score(500));
  await game.push(GIFT, buildProto.HouYiDailyGiftResp, { awards: [score(500)] });
  // The second tap must not lead to a second request.
  await game.tap('surpriseGift');
  await expectSettled(game);
  expect([hidings, game.sent(GIFT).length, game.sent(FORGE).length]).toEqual([[[false]], 1, 1]);
});

async function taskRow() {
  const { game } = await startRoom();
  const row = (await show(<PlayTaskRow />)).component(TaskItem);
  const claim = vi.fn();
  const task = { taskState: TaskState.Unfinished, taskName: '捕鱼', taskType: 1, doneCount: 0, needCount: 1 };
  return { game, row, claim, fill: (more: Partial<PlayTask>) => row.setData({ ...task, ...more }, claim, 4) };
}

// Type 6 is counted in sixtieths, rounded down: 59 gives 0 and 60 gives 1. The bar then stands at
// 0.1 although 1/60 is about 0.017, so a small beginning stays visible. For type 1, 30,000 is
// written 3w.
it.each([
  [6, 59, 3600, '0 / 60', 0],
  [6, 60, 3600, '1 / 60', 0.1],
  [1, 30_000, 100_000, '3w / 10w', 0.3],
])('shows a task of type %i at %i of %i', async (taskType, doneCount, needCount, text, progress) => {
  const { row, fill } = await taskRow();
  fill({ taskType, doneCount, needCount });
  expect([row.progressLabel.string, row.progressBar.progress]).toEqual([text, progress]);
});

it('serves one task after another', async () => {
  const { game, claim, fill } = await taskRow();
  const locks = (count: number) => ({ id: PropId.LOCK, count });
  fill({ taskState: TaskState.Collectable, awards: [locks(1), locks(2), locks(3)] });
  await game.tap('claimBtn');
  // A collected task must ignore the tap, so `claim` is called once in all, with the index 4 as
  // text.
  fill({ taskState: TaskState.Collected });
  await game.tap('claimBtn');
  // One award after three: the spare cells must be gone, and 25,000 is rounded down to 2w.
  fill({ awards: [score(25_000)] });
  expect(game.texts('task/awards')).toEqual(['2w']);
  expect(claim.mock.calls).toEqual([[expect.anything(), '4']]);
});
