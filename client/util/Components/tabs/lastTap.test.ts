/*
 * Checks which page an event's hub shows when answers come late. Both tests first let a page load,
 * then slow the line, let requests overlap and compare the names of the active pages.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { ActivitySubContentBaseComponent } from './ActivitySubContentBaseComponent';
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
  // An answer takes 1500 ms each way. The one for the first tap comes at 3000 and the one for
  // `ranks` at 4000, so the last tap, at 3200, falls between them.
  for (const [tab, ms] of [
    [tasks, 1000],
    [ranks, 2200],
    // The first answer is there, and the one for the other tab is still to come.
    [tasks, 6000],
  ] as const) {
    await game.tap(tab);
    await game.step(ms);
  }
  expect(pages()).toEqual(expected);
});

it('stays with the tab that the player has chosen, though the page before it asks for itself meanwhile', async () => {
  const { game } = await startEvent(440);
  await game.open(ViewConstantVals.ACTIVITY_440);
  const hub = game.get(SwitchBaseLayerComponent);
  const shown = () => hub.subContentContainer.children.filter(({ active }) => active);
  const [, , tasks, , stream] = hub.tagList.children;
  await game.tap(tasks);
  await game.quiet();
  const [left] = shown();
  game.network.latencyMs = 1500;
  await game.tap(stream);
  await game.step(300);
  // This question leaves 300 ms after the new tab's, so its answer comes last. A hub that showed
  // whatever came last would go back to the old page.
  left.component(ActivitySubContentBaseComponent).sendLoginMsg(CmdCode.SMSH_TASK_PAGE);
  await game.step(6000);
  expect(shown().map(({ name }) => name)).toEqual(['catch']);
});
