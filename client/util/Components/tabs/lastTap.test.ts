import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { SwitchBaseLayerComponent } from './SwitchBaseLayerComponent';

it('shows the page of the last tap, whatever the taps before have asked for', async () => {
  const { game } = await startEvent(440);
  await game.open(ViewConstantVals.ACTIVITY_440);
  const hub = game.get(SwitchBaseLayerComponent);
  const pages = () => hub.subContentContainer.children.filter(({ active }) => active).map(({ name }) => name);
  const [first, tasks, , , ranks] = hub.tagList.children;
  await game.tap(tasks);
  await game.quiet();
  const expected = pages();
  await game.tap(first);
  await game.quiet();
  game.network.latencyMs = 1500;
  for (const [tab, ms] of [
    [tasks, 1000],
    [ranks, 2200],
    // His first answer is there, and that for the other tab still to come.
    [tasks, 6000],
  ] as const) {
    await game.tap(tab);
    await game.step(ms);
  }
  expect(pages()).toEqual(expected);
});
