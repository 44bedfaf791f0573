/*
 * Opens a view and taps one of its tabs with 200 ms of delay on the line, which parts the fade of
 * the click from that of the answer.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { snapshots } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';

it('lets a page fade as another tab is chosen, and again when the server has filled that', async () => {
  const game = await startInHall();
  await game.open(ViewConstantVals.MALL);
  game.network.latencyMs = 200;
  const fade = vi.spyOn(snapshots, 'leaveAfterimage');
  await game.tap('礼包');
  expect(fade).toHaveBeenCalledTimes(1);
  await game.quiet();
  expect(fade).toHaveBeenCalledTimes(2);
});
