/*
 * Opens the activity centre at type 425 and expects its node to show the multiplier 2 and a time
 * text that begins with a month.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it('tells in the centre that the online award is doubled', async () => {
  const { game } = await startEvent(425);
  await game.open(ViewConstantVals.ACTIVITY, { type: 425 });
  await game.until('multiple');
  await game.quiet();
  expect(game.texts('425Node')).toEqual(expect.arrayContaining(['2', expect.stringMatching(/^活动时间:\d+月/)]));
});
