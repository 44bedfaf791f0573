/*
 * Runs the task page of event 325 through the test harness. `openTasks` starts the event with
 * optional cue counts, opens the activity view and waits for a row. The tests then press a claim
 * button, push a page of their own or follow an unfinished task to its room. A row is found as the
 * parent of a text in it.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

async function openTasks(cues?: Record<string, number>) {
  const event = await startEvent(325, [], cues);
  await event.game.open(ViewConstantVals.ACTIVITY, { type: 325 });
  await event.game.until('捕获5条鱼王');
  const rowOf = (text: string) => event.game.get(text).parent!;
  return { ...event, rowOf };
}

it('pays a task once, and shows the rule', async () => {
  const { game, press, rowOf } = await openTasks({ 'catch the kings': 5 });
  await press(rowOf('捕获5条鱼王').get('claim'));
  await closeAwards(game);
  expect(game.sent(CmdCode.WANG_ZHONG_WANG_AWARD)).toHaveLength(1);
  await press('help');
  await game.until('活动规则');
  await press('back');
  await expectSettled(game);
});

it('shows counts as they come, and a cell for each award', async () => {
  const { game, rowOf } = await openTasks();
  // 12 done of 10 needed is shown as it comes, not capped at 10. 20_000 is shortened to '2万', and
  // the single award leaves two of the three cells inactive.
  await game.push(CmdCode.WANG_ZHONG_WANG_PAGE, buildProto.WangZWPageResp, {
    itemList: [
      { taskId: 1, name: '捕获10条', doneCount: 12, needCount: 10, status: 3, awards: [{ id: -1, count: 20_000 }] },
    ],
  });
  const row = rowOf('捕获10条');
  expect(game.texts(row)).toEqual(expect.arrayContaining(['12/10', '2万']));
  expect(row.get('layout').children.map(cell => cell.active)).toEqual([true, false, false]);
});

it('leads to the room that suits the player, as every room will do', async () => {
  const { game, press, rowOf } = await openTasks();
  // Without cues this task isn't done, so the same button leads to a room instead of claiming.
  await press(rowOf('捕获1条鱼王').get('claim'));
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME && GameUtil._gameRoomName === '万', 20_000);
});
