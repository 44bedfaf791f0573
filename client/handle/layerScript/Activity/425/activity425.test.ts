import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ONLINE_AWARD_SOURCE } from '@game/common/data/artifacts';
import { beanGainOf } from '@game/server/families/beanPacks';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it('doubles the online award, and tells so in the centre', async () => {
  const { game } = await startEvent(425);
  await game.open(ViewConstantVals.ACTIVITY, { type: 425 });
  await game.until('multiple');
  await game.quiet();
  expect(game.texts('425Node')).toEqual(expect.arrayContaining(['2', expect.stringMatching(/^活动时间:\d+月/)]));
  const gainOf = (source: string) => beanGainOf(game.world, game.player, source);
  expect([gainOf(ONLINE_AWARD_SOURCE), gainOf('SC_60')]).toEqual([1, 0]);
  await game.cue('end the event');
  expect(gainOf(ONLINE_AWARD_SOURCE)).toBe(0);
});
