/*
 * Checks that the button in a task's row leads to the tab where the task is done. The lists are
 * scrolled to their end before the task's text is looked up. From that text the helper climbs
 * until an ancestor contains a button, and takes the last one in it.
 */
import { Button, type Node, ScrollView, stage } from '@game/engine';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

/** The button in the row of a task. */
const wayOf = ({ parent }: Node): Node => parent!.getComponentsInChildren(Button).at(-1)?.node ?? wayOf(parent!);

it.each([
  [412, '元宵任务', '制作10个元宵', '制作'],
  [341, '新春任务', '获得10点新春值', '祈愿一次'],
  [342, '暴击福罐', '制作汤圆与礼盒得60积分', '去制作'],
])('event %i leads from a task that is done in it to the tab of that play', async (type, tab, task, play) => {
  const { game, press } = await startEvent(type);
  await press('立即参与');
  await press(tab);
  for (const list of stage.root.getComponentsInChildren(ScrollView)) list.scrollToOffset(list.maxOffset);
  await game.step();
  await press(wayOf(game.get(task) as Node));
  expect(game.texts()).toContain(play);
});
