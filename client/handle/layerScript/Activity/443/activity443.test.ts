/*
 * Plays through the task chain of activity 443 from an untouched page to its claimed box.
 * `openChain` enters the hall, opens the view and waits for the progress text. The test then shows
 * that an unfinished chain sends no claim, and that a finished one lets the box and a task be
 * claimed once each.
 */
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

async function openChain() {
  const game = await startInHall({ scenario: '443' });
  await game.open(ViewConstantVals.ACTIVITY, { type: 443 });
  await game.until('taskPro');
  return game;
}

it('opens the box of a task chain once every task is done', async () => {
  const game = await openChain();
  expect(game.texts('taskPro')).toEqual(['0/6']);
  await game.tap('未达成');
  expect(game.sent(CmdCode.CR_FINAL_AWARD)).toEqual([]);

  await game.cue('do the whole task chain');
  // The view is opened anew after the cue, and the wait for 6/6 keeps the taps below from meeting
  // the old state.
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY);
  await game.open(ViewConstantVals.ACTIVITY, { type: 443 });
  await game.until('6/6');
  const firstTask = game.get('list').getComponentsInChildren(newTaskItem)[0].state;
  for (const target of [game.get('taskState'), firstTask]) {
    await game.tap(target);
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER) !== null);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1200);
  }
  // One request for the box and one for the task, so neither tap sets off the other claim.
  expect([game.sent(CmdCode.CR_FINAL_AWARD).length, game.sent(CmdCode.CR_TASK_AWARD).length]).toEqual([1, 1]);
  expect(game.texts('taskState')).toEqual(['已领取']);
  await expectSettled(game);
});
